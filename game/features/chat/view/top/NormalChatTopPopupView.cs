/*
 * Runs the chat popup: tabs on top, one main view below and an input bar that works only in a
 * room. Show hands the popup to its controller, which then picks the tabs and views. Changes of
 * view go through ChangeMainView, which covers the popup, switches, and lifts the cover after
 * TransitionTime. The routine in release is the pending lift, and there must be no more than one.
 */
using Duzoru.Controller.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

/// <summary>The chat outside of battles: three tabs above one thing at a time. Its controller says which.</summary>
public sealed partial class NormalChatTopPopupView : PopupView, IReads<NormalChatPopupData>
{
    /// <summary>
    /// The numbers are used as the state of mainViewChanger, so they must match the order of its
    /// authored states.
    /// </summary>
    public enum MainViewType
    {
        None = 0, ChatRoom = 1, GuildChatUnusable = 2, GroupChatUnusable = 3, GroupChatTop = 4, DirectChatUnusable = 5, DirectChatTop = 6,
    }

    /// <summary>
    /// The numbers index the arrays of ChatTabPartsView.
    /// </summary>
    public enum TabButtonType { Guild = 0, Group = 1, Direct = 2 }

    public const float TransitionTime = 0.1f;

    /// <summary>
    /// Stays null if Show was given data of another type, and OnDestroyed then has nobody to tell.
    /// </summary>
    ChatControllerExtension? controller;
    Routine? release;

    [Authored] ChatTabPartsView chatTabParts = null!;
    [Authored] ViewChanger mainViewChanger = null!;
    [Authored] ChatRoomPartsView chatRoomParts = null!;
    [Authored] GroupChatUnusablePartsView groupChatUnusableParts = null!;
    [Authored] GroupChatTopPartsView groupChatTopParts = null!;
    [Authored] DirectChatTopPartsView directChatTopParts = null!;
    [Authored] ChatInputPartsView chatInputParts = null!;
    /// <summary>Covers all but the way out.</summary>
    [Authored] Node touchDisableParts = null!;
    [Authored] ReportMessagePopup reportMessagePopupPrefab = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type opens nothing, and the caller's action isn't run either.
        if (data is not NormalChatPopupData start) return;
        controller = start.controller;
        // The controller's call is appended to the caller's action and so runs after it; a null
        // action leaves just the controller's.
        base.Show(container, data, action + (() => controller.OnShowNormalChatTopPopup(this, start.directUserId, start.directUserName)));
        chatInputParts.Init();
        chatInputParts.Fill(start.fixedMessageModelList, start.stampModelList);
        chatRoomParts.SetStampModelList(start.stampModelList);
        ShowNothing();
    }

    public override void PopupAnimation(Action? action, bool show)
    {
        if (!show)
        {
            // Avatars go before the closing animation starts, in the room as well as in the direct
            // list.
            chatRoomParts.AvatarSetActive(false);
            directChatTopParts.AvatarSetActive(false);
        }
        base.PopupAnimation(action, show);
    }

    public void SetTabButtonSelected(TabButtonType tab)
    {
        chatTabParts.SelectedTabButtonIndex = (int)tab;
        // Only covers the area: the old view stays visible underneath until the controller shows
        // the next one.
        HideMainView();
    }

    /// <summary>-1 before the first.</summary>
    [Spare] public TabButtonType GetTabButtonSelected() => (TabButtonType)chatTabParts.SelectedTabButtonIndex;

    public void SetTabButtonAttentionIcon(TabButtonType tab, bool isShown) => chatTabParts.SetAttentionIcon(tab, isShown);

    /// <summary>Keeps fingers off until something else is shown.</summary>
    public void HideMainView()
    {
        // A lift still pending from the last change would otherwise uncover the old view while the
        // next is awaited.
        release?.Stop();
        touchDisableParts.Active = true;
    }

    public void SetTouchAble() => touchDisableParts.Active = false;

    /// <summary>Leaves the tabs, with which the player can try again.</summary>
    public void ShowNothing() => ChangeMainView(MainViewType.None);

    public void OpenChatContractInputField() => CloseChatInputList();
    public void CloseChatInputList() => chatInputParts.CloseChatInputList();
    public void SetChatContractPopupView(ChatContractPopupView view) => chatInputParts.SetChatContractPopupView(view);
    public ReportMessagePopup GetReportMessagePopupPrefab() => reportMessagePopupPrefab;

    protected override void OnDestroyed() => controller?.OnHideNormalChatTopPopup();

    /// <summary>Only in a room is there anything to write, or to be barred from.</summary>
    void ChangeMainView(MainViewType type, bool isPenalty = false)
    {
        HideMainView();
        mainViewChanger.Current = (int)type;
        chatInputParts.SetEnabled(type == MainViewType.ChatRoom);
        // Views that don't pass isPenalty send true here, which undoes what a penalised room has
        // set before.
        chatInputParts.SetPenaltyEnabled(!isPenalty);
        if (type == MainViewType.ChatRoom) chatRoomParts.Show();
        else CloseChatInputList();
        // Two changes 0.05 seconds apart leave one timer, since HideMainView stopped the first;
        // the cover lifts 0.15 seconds after the first change.
        release = After(TransitionTime, SetTouchAble);
    }
}
