/*
 * Opens and closes popups while a mask covers the scene during their movement. Opening goes
 * through OpenMasked, which lowers the mask once the popup is shown or can't be found. Closing
 * goes through OnHidePopup, which finishes the chat first if needed, and then
 * OnHidePopupWaitCallback, which raises the mask and lets its caller decide when it falls.
 * popupParts holds the popups themselves, and isPopupMoving follows the mask.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    /// <summary>
    /// OnHidePopup and IsTopOfPopup compare such names with the name of the popup's node, so the
    /// two must match exactly.
    /// </summary>
    public const string CommonOKPopupName = "CommonOKPopup";
    public const string CommonConfirmPopupName = "CommonConfirmPopup";
    public const string BanPopupName = "BanPopup";
    public const string ForceUpdateIosPopupName = "ForceUpdateIosPopup";
    public const string ForceUpdateAndroidPopupName = "ForceUpdateAndroidPopup";
    public const string MaintenancePopupName = "MaintenancePopup";
    public const string CommonBackToTopPopupName = "CommonBackToTopPopup";
    public const string CommonWebViewPopupWithTitlePartsName = "CommonWebViewPopupWithTitleParts";
    public const string DisclaimerConfirmPopupName = "DisclaimerConfirmPopup";

    /// <summary>A popup opens or closes, and the scene's mask is up for it.</summary>
    bool isPopupMoving;

    /// <summary>
    /// Without popupParts the comparison with true gives false, which OpenMasked treats like a
    /// popup that wasn't found.
    /// </summary>
    public virtual void OnShowPopup(string pagePopupName, Action? action) =>
        OpenMasked(pagePopupName, done => popupParts?.Show(pagePopupName, done) == true, action);

    public virtual void OnShowPopup<T>(string pagePopupName, T data, Action? action)
    {
        // Read before the popup opens, so that it holds the music from before. The overload
        // without data doesn't record it.
        beforeSoundPlayingData = SoundManager.Instance?.GetPlayingBgm().FirstOrDefault();
        OpenMasked(pagePopupName, done => popupParts?.Show(pagePopupName, data, done) == true, action);
    }

    /// <summary>The checked way to open a popup.</summary>
    /// <param name="shown">Called when it has come to rest.</param>
    public void Open<TData>(Popup<TData> popup, TData data, Action? shown = null) => OnShowPopup(popup.Name, data, shown);

    public void Open(PlainPopup popup, Action? shown = null) => OnShowPopup(popup.Name, shown);

    /// <summary>
    /// A popup that is null or already gone counts as closed: the action runs at once and no mask
    /// is raised. For the chat, Hide is handed to CloseChatLine instead of being called here.
    /// </summary>
    public virtual void OnHidePopup(PopupView? popupView, Action? action)
    {
        if (!popupView.IsAlive()) action?.Invoke();
        else if (IsChat(popupView)) Run(CloseChatLine(Hide));
        else Hide();

        void Hide() => OnHidePopupWaitCallback(popupView!, giveBack =>
        {
            // The mask falls before the action runs. If the action opens another popup, that one
            // raises the mask anew, and lowering it afterwards would uncover the scene too early.
            giveBack();
            if (IsPage(popupView!)) TellOverdue(AppConfig.ErrorHandler.OnPageClosed);
            action?.Invoke();
        });
    }

    /// <summary>
    /// If no popup has that name, null is passed on and the action still runs.
    /// </summary>
    public virtual void OnHidePopup(string popupName, Action? action) =>
        OnHidePopup(popupParts?.CurrentPopupList.FirstOrDefault(popup => popup.Node.Name == popupName), action);

    /// <summary>
    /// The action is given HideMask and must call it, or the mask stays up.
    /// </summary>
    public virtual void OnHidePopupWaitCallback(PopupView popupView, Action<Action> action)
    {
        // they would go on at full size and strength while the popup shrinks and fades
        foreach (var particles in popupView.Node.FindAllDown<ParticleSystem>()) particles.Node.Active = false;
        ShowMask();
        popupParts?.Hide(popupView, () => action(HideMask));
    }

    /// <summary>
    /// With no popup open, the action runs at once.
    /// </summary>
    public void OnHideTopPopup(Action? action) => OnHidePopup(popupParts?.Popup, action);

    /// <summary>One after the other, from the top.</summary>
    public void OnHidePopupAll(Action? action)
    {
        Run(Steps());
        IEnumerator Steps()
        {
            // The top popup is looked up anew each round, so one that opens in the meantime is
            // closed too. The action runs once none is left, even if there was none to begin with.
            while (popupParts?.Popup is { } popup)
            {
                var hidden = false;
                OnHidePopup(popup, () => hidden = true);
                yield return Wait.Until(() => hidden);
            }
            action?.Invoke();
        }
    }

    public bool IsActivePopupInPopupList(string name) => popupParts?.IsActivePopup(name) == true;

    public bool IsTopOfPopup(string name) => popupParts?.Popup?.Node.Name == name;

    /// <summary>Whether one is up that nothing may cover, because it ends at the title.</summary>
    public bool IsOpenServiceErrorPopup() =>
        IsActivePopupInPopupList(ForceUpdateAndroidPopupName) || IsActivePopupInPopupList(ForceUpdateIosPopupName)
        || IsActivePopupInPopupList(MaintenancePopupName) || IsActivePopupInPopupList(CommonBackToTopPopupName);

    public void AddPopupViewList(PopupView[] popupViews) => popupParts?.Add(popupViews);

    /// <summary>
    /// The show function must return false if it can't open the popup, and otherwise call what it
    /// is given when done. For an unknown name the mask goes up and down again, a warning is
    /// logged, and the action is never called.
    /// </summary>
    void OpenMasked(string name, Func<Action, bool> show, Action? action)
    {
        ShowMask();
        if (show(Shown)) return;
        HideMask();
        Log.Warning("ポップアップは見つかりませんでした：" + name);

        void Shown()
        {
            // Lowered first, for the action may open the next popup and need the mask itself.
            HideMask();
            action?.Invoke();
        }
    }

    void ShowMask()
    {
        // The flag changes even when there is no EventMask to show.
        isPopupMoving = true;
        EventMask.Instance?.Show(MaskType.Scene);
    }

    void HideMask()
    {
        isPopupMoving = false;
        EventMask.Instance?.Hide(MaskType.Scene);
    }
}
