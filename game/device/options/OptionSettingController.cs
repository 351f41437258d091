/*
 * Runs the options scene from loading to leaving. Begin asks the server for the switches and the
 * purchase alert and shows the scene once both have answered. BeforeLeaving and OnClearCache go
 * through SaveSwitches, which runs the step it is given only after a successful save or where none
 * is made. Volumes take their own path, and are written when the scene is disabled or the game
 * quits.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.OptionSetting;
using Duzoru.EventHandler.OptionSetting;
using Duzoru.Manager.Common;
using Duzoru.Net.Http.Coin;
using Duzoru.Net.Http.Config;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Duzoru.View.OptionSetting;
using Engine;
using Zephan.Http.Util;
using Zephan.ZephanPush;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.OptionSetting;

/// <summary>Volumes, reminders, the chat's phrases and the cache. The server learns the switches on every way out.</summary>
public sealed partial class OptionSettingController : BaseController, IOptionSettingEventHandler
{
    const string Question = "DeleteCacheConfirmPopup";
    const string Cleared = "キャッシュを消去しました。\nタイトル画面に戻ります", NotSaved = "設定を保存できませんでした";

    static readonly Popup<GeneralPopupView.InitData> AfterClearing = new("DeleteCacheAfterConfirmPopup");

    VolumeConfigValue? volumeConfigValue;
    GetPushNotificationConfigRes? getPushNotificationConfigRes;
    bool isSaving, isCacheCleared;

    [Authored] SoundSettingGaugeView soundSettingGaugeView = null!;
    [Authored] OptionSettingPartsView pushOptionSettingPartsView = null!;

    public override bool IsAutoTransition => false;

    /// <summary>The only way on leads to the title, so the switches are saved first, if there is a line.</summary>
    public void OnClearCache() => SaveSwitches(() =>
    {
        // Set before the clearing, so that neither SaveVolumeInfo nor SaveSwitches writes anything
        // back afterwards.
        isCacheCleared = true;
        footerExtension?.StopFooterPolling();
        LocalCaches.Clear();
        OnHidePopup(Question, () => Open(AfterClearing, new(Cleared, ToTitle, null)));
    }, isOptional: true);

    public void LoadVolumeInfo() => soundSettingGaugeView.SetSliderValue(volumeConfigValue = VolumeConfigValue.GetVolumeConfigValue());

    public void SaveVolumeInfo()
    {
        // Null until LoadVolumeInfo has run: leaving earlier mustn't store sliders that were never
        // filled.
        if (volumeConfigValue == null || isCacheCleared) return;
        soundSettingGaugeView.GetSliderValue(volumeConfigValue);
        VolumeConfigValue.SetVolumeConfigValue(volumeConfigValue);
        soundSettingGaugeView.KeepHeardValue();
    }

    /// <summary>
    /// Writes the toggles into the object the server sent, so isNotification, which has no toggle
    /// here, keeps its value. NotificationHelper is given that object too.
    /// </summary>
    public void SetPushNotificationConfig()
    {
        if (getPushNotificationConfigRes is not { } settings) return;
        settings.isGvgNotification = pushOptionSettingPartsView.IsGuildBattleToggle();
        settings.isGvgCallMemberNotification = pushOptionSettingPartsView.IsGroupChatToggle();
        settings.isEventNotification = pushOptionSettingPartsView.IsOtherEventToggle();
        settings.isStaminaNotification = pushOptionSettingPartsView.IsStaminaFullToggle();
        NotificationHelper.GetPushNotificationConfigRes = settings;
    }

    protected override void BeforeLeaving(Action leave) => SaveSwitches(leave);

    protected override void OnStarted() => Run(Begin());
    protected override void OnDisabled() => SaveVolumeInfo();
    protected override void OnQuit() => SaveVolumeInfo();

    IEnumerator Begin()
    {
        // Stays null only where the request brings no answer, since an empty one becomes new
        // settings.
        GetPushNotificationConfigRes? switches = null;
        bool? alertsOfPurchases = null;
        var alertIsAnswered = false;
        var asking = ConfigApi.GetPushNotificationConfig(answer => switches = answer ?? new(), errors =>
        {
            EventMask.Instance?.Hide(MaskType.Transition);
            OnShowErrorPopup(errors, OnTransitionSceneBackStart, null);
        });
        // Asked for alongside the switches. A failure counts as an answer too, with the alert left
        // null, so the wait below ends and the toggle is barred.
        CoinApi.Instance.GetPurchaseAlertSetting(
            setting => (alertsOfPurchases, alertIsAnswered) = (setting.AlertPurchase, true), () => alertIsAnswered = true);
        yield return asking;
        if (switches == null) yield break;
        yield return Wait.Until(() => alertIsAnswered);

        // Until this is set, SaveSwitches finds nothing to save and lets the player go at once.
        getPushNotificationConfigRes = switches;
        pushOptionSettingPartsView.Init(switches.isGvgNotification, switches.isEventNotification, switches.isGvgCallMemberNotification,
            switches.isStaminaNotification, alertsOfPurchases);
        LoadVolumeInfo();
        LoadChatInfo();
        StartTransitionInAnimation();
    }

    void SaveSwitches(Action leave, bool isOptional = false)
    {
        if (isSaving || isCacheCleared) return;
        // && binds tighter than ||. Offline, clearing goes on without saving, while leaving still
        // sends the request and doesn't go on if it fails.
        if (getPushNotificationConfigRes is not { } settings || isOptional && !Reachability.Reachable)
        {
            leave();
            return;
        }
        // settings is the same object as the field, so the toggles must be read into it before it
        // is sent.
        SetPushNotificationConfig();
        isSaving = true;
        ConfigApi.UpdatePushNotificationConfig(settings, answer =>
        {
            isSaving = false;
            // An answer without success, or none, keeps the player here: leave isn't called, and
            // the server's reason is shown if it gave one.
            if (answer is not { success: true })
            {
                OnShowOkPopup(answer?.message is { Length: > 0 } reason ? reason.Literal() : NotSaved, null, null);
                return;
            }
            LocalPushManager.Instance?.CheckNotificationSettings();
            ZephanPush.SetIntTag("35-isEventNotification", settings.isEventNotification ? 1 : 0);
            leave();
        }, errors =>
        {
            // Released on failure too, or no later attempt to save or leave would get through.
            isSaving = false;
            OnShowErrorPopup(errors);
        });
    }
}
