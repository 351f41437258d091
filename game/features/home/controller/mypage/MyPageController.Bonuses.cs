/*
 * Shows the login bonuses and then the help pack bonuses as two queues of popups. Each coroutine
 * fills its queue, opens the first popup and waits for a flag. Closing a popup removes the head of
 * its queue and calls the setter again, which opens the next one or, when the queue is empty, sets
 * the flag and lets the coroutine go on. Frames are loaded before a popup opens, but only for a
 * limited time.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config.Login;
using Duzoru.Data.MyPage;
using Duzoru.Manager.Common;
using Duzoru.Model.MyPage;
using Duzoru.Model.QiraMember;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.MyPage;

// The day's bonuses, one popup after the other. The server has paid them already.
public sealed partial class MyPageController
{
    /// <summary>By the master's display type; each is the name of a template.</summary>
    public enum LoginBonusPopup
    {
        StandardLoginBonusPopup = 1,
        EventLoginBonusPopup = 2,
        BeginnerLoginBonusPopup = 3,
        BirthdayLoginBonusPopup = 4,
    }

    const int LoginVoice = 3, BirthdayVoice = 34;

    static readonly Popup<HelpPackLoginBonusPopupData> PackPopup = new(nameof(HelpPackLoginBonusPopup));

    // the first of each is the one on the screen
    Queue<LoginBonusDataModel> loginBonusDataList = [];
    Queue<HelpPackDataRecord> helpPackDataRecordList = [];
    /// <summary>
    /// Each ends the wait of its own coroutine, and is set only when the matching queue is found
    /// empty.
    /// </summary>
    bool isFinishLoginBonus, isHelpPackLoginBonus;

    public IEnumerator ShowLoginBonus()
    {
        // Higher display types come first, so a birthday bonus (4) is shown before a standard one
        // (1); within one type the higher id leads.
        loginBonusDataList = new(LoginBonusDataModelRepository.Instance.GetAll(mypageRes.loginBonusDataList).Where(CanBeShown)
            .OrderByDescending(static bonus => bonus.DisplayType).ThenByDescending(static bonus => bonus.LoginBonusMstId));
        SetLoginBonus(null);
        // With no bonus to show, SetLoginBonus has set the flag by now and there is no wait at
        // all.
        if (!isFinishLoginBonus) yield return Wait.Until(() => isFinishLoginBonus);
    }

    /// <param name="hidePopupEnd">Called once, before the next popup opens or when there is none.</param>
    public void SetLoginBonus(Action? hidePopupEnd)
    {
        // Only looks at the head. It stays in the queue while its popup is open, and
        // OnHideLoginBonusPopup takes it out.
        if (!loginBonusDataList.TryPeek(out var bonus))
        {
            isFinishLoginBonus = true;
            hidePopupEnd?.Invoke();
            return;
        }
        var kind = LoginBonusMstModelRepository.Instance.GetByLoginBonusId(bonus.LoginBonusMstId)!;
        if (SoundManager.Instance is { IsReady: true } sounds) sounds.LoadCueSheet(StampCell.Sheet, isStreamingFiles: false);
        // A birthday bonus speaks with the voice of the member named in the master, a looping one
        // with the player's favourite. Other cycle types say nothing.
        if (kind.CycleType == (int)CycleType.BirthDay) Say(kind.QiraMemberMstId, BirthdayVoice);
        if (kind.CycleType == (int)CycleType.Loop) Say(userModel.FavoriteQiraMember1, LoginVoice);
        Run(LoadFrame(kind.AssetBundleName, kind.ResourceName, frame =>
        {
            // Called only once the frame is ready or given up, so the popup before isn't let go
            // until the next one can follow.
            hidePopupEnd?.Invoke();
            OnShowPopup(((LoginBonusPopup)kind.DisplayType).ToString(), LoginBonusPopupData.Of(bonus, kind, userModel, frame), null);
        }));
        LocalPushManager.Instance?.AddGvgBattleStartTimeLocalNotifications();
    }

    public void OnHideLoginBonusPopup(PopupView popupView, Action? action)
    {
        // Has to come before the hiding, or SetLoginBonus would find the same bonus at the head
        // and show it again.
        loginBonusDataList.TryDequeue(out _);
        OnHidePopupWaitCallback(popupView, SetLoginBonus);
    }

    /// <summary>
    /// Ties the stamps to the popup: whenever a stamp's animation leaves the NowState, the whole
    /// popup shakes. A popup without stamps may pass null.
    /// </summary>
    public void OnChangeAnimation(Animator popupAnimator, Animator[]? stampAnimators)
    {
        foreach (var stamp in stampAnimators ?? [])
            SetAnimationExitCallBack(stamp.Node, BaseLoginBonusPopup.NowState, Shake);

        void Shake() => popupAnimator.SetTrigger(BaseLoginBonusPopup.ShakeTrigger);
    }

    public IEnumerator ShowHelpPackLoginBonus()
    {
        helpPackDataRecordList = new(mypageRes.helpPackDataList ?? []);
        SetHelpPackLoginBonus();
        if (!isHelpPackLoginBonus) yield return Wait.Until(() => isHelpPackLoginBonus);
    }

    public void SetHelpPackLoginBonus()
    {
        // Both the flag and the next pack come from one look at the queue: an empty one gives true
        // and no pack, which ends the wait.
        isHelpPackLoginBonus = !helpPackDataRecordList.TryPeek(out var pack);
        if (pack == null) return;
        Run(LoadFrame(pack.assetBundleName, pack.resourceName,
            frame => Open(PackPopup, new(pack, QiraMemberMstModelRepository.Instance.GetAll(), userModel, frame))));
    }

    public void OnHideHelpPackLoginBonusPopup(PopupView popupView, Action? action)
    {
        // As with the login bonuses, the shown pack must be gone before the next look at the
        // queue.
        helpPackDataRecordList.TryDequeue(out _);
        OnHidePopup(popupView, SetHelpPackLoginBonus);
    }

    // For controls that close whatever is on top. A bonus popup's own Close goes through its queue.
    [Spare] public void ShowBeginnerLoginBonusPopup() => popupParts?.Popup?.Close();

    [Spare] public void ShowStandardLoginBonusPopup() => popupParts?.Popup?.Close();

    [Spare] public void ShowHelpPackLoginBonusPopup() => popupParts?.Popup?.Close();

    static bool CanBeShown(LoginBonusDataModel bonus)
    {
        // The enum's name is used as the template's name, and an undefined value such as 7 would
        // turn into "7", for which there is no member. Such a bonus is left out with a warning, so
        // the rest of the queue still shows.
        if (Enum.IsDefined((LoginBonusPopup)bonus.DisplayType)) return true;
        Log.Warning($"Login bonus {bonus.LoginBonusMstId} has no row, or the unknown display type {bonus.DisplayType}");
        return false;
    }

    /// <summary>
    /// Always ends by calling show, with null when there is no name, no picture or not enough time,
    /// so a missing frame can't hold up the queue.
    /// </summary>
    IEnumerator LoadFrame(string? bundle, string? name, Action<Sprite?> show)
    {
        Sprite? frame = null;
        if (!string.IsNullOrEmpty(bundle) && !string.IsNullOrEmpty(name))
        {
            var load = Run(Pictures.LoadSprite(bundle, name, sprite => frame = sprite));
            // The load runs as its own coroutine so that the wait can be cut short. A picture that
            // comes later only sets the local variable and is not shown.
            yield return Together.AwaitAtMost(Pictures.Patience, () => load.Ended);
        }
        show(frame);
    }

    void Say(int member, int voice)
    {
        // Silences what is still being said, so that the greetings of two bonuses in a row don't
        // overlap.
        MemberVoices.StopAll();
        Greet(member, voice);
    }
}
