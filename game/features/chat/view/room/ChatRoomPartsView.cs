/*
 * Shows one open chat room and remembers which messages it has already handed to its list.
 * SetMessageList takes the room's whole known history each time, works out which rows are new and
 * passes those to chatList. The remembered ids belong to one room, so ClearMessageList has to run
 * before another room's messages are set. The footer methods each choose a set of buttons, and
 * ShowButtons switches the rest off.
 */
using Duzoru.Model.Chat;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;

namespace Duzoru.View.Chat;

/// <summary>An open room: its name, its latest messages, and the buttons that its kind has.</summary>
public sealed class ChatRoomPartsView : Component
{
    public const int MaxMessageNum = 50;
    public const int ChatRoomListVerticalLayoutGroupPaddingBottomDefault = 140, ChatRoomListVerticalLayoutGroupPaddingBottomGuild = 20;
    public const float ChatRoomListScrollbarTopDefault = 10;
    public const float ChatRoomListScrollbarBottomDefault = 128, ChatRoomListScrollbarBottomGuild = 10;

    /// <summary>The ids of the last update; null until the room's history has come.</summary>
    HashSet<int>? alreadyReadMessageList;

    [Authored] ChatListView chatList = null!;
    /// <summary>
    /// Show sets this parameter by name, so the name declared here and the one in Show must stay
    /// the same.
    /// </summary>
    [Authored, Asks("bool TransitionIn")] Animator pageTransitionAnimator = null!;
    [Authored] Text chatRoomNameHeadingText = null!;
    [Authored] ChatShowPopupButtonView chatMainChangeRoomNameButon = null!;
    [Authored] ChatExitButtonView exitChatRoomButton = null!;
    [Authored] ChatShowPopupButtonView groupChatAddMemberButton = null!;
    [Authored] ChatShowPopupButtonView groupChatMemberButton = null!;
    [Authored] ChatLeaveGroupButtonView groupChatLeaveButton = null!;
    [Authored] ChatRemoveGroupButtonView groupChatRemoveButton = null!;
    [Authored] ChatRemoveDirectButtonView directChatRemoveButton = null!;
    [Authored] Column chatRoomListContent = null!;
    [Authored] Node chatRoomListScrollbar = null!;
    [Authored] Node popupButtonBackgroundImage = null!;

    public void Show() => pageTransitionAnimator.SetBool("TransitionIn", true);
    public void SetChatRoomName(string? roomName) => chatRoomNameHeadingText.SetLine(roomName);
    public void SetStampModelList(List<ChatStampMstModel> stampModelList) => chatList.Init(stampModelList);
    public void AvatarSetActive(bool isActive) => chatList.AvatarSetActive(isActive);

    /// <param name="messageList">All that is known of the room, the oldest first.</param>
    public void SetMessageList(IEnumerable<Message> messageList, int selfUserId)
    {
        // Older messages fall out at the front: with 1 to 50 shown and 51 arriving, this holds 2
        // to 51, and only 51 counts as new.
        var shown = messageList.TakeLast(MaxMessageNum).ToList();
        // a live message may overtake the history, whose rows belong above it
        if (shown.SkipWhile(IsRead).Any(IsRead)) ClearMessageList();
        // Only the messages after the leading run of read ones are new. With 1, 2, 3 read, the
        // list 1 to 4 gives 4 as new and live. With only 5 read, the list 3, 4, 5 has a read
        // message behind unread ones, so the rows were cleared just above, and all three come as
        // history, not live.
        chatList.Show(shown, [.. shown.SkipWhile(IsRead)], selfUserId, isLive: alreadyReadMessageList != null);
        // Has to follow chatList.Show, because IsRead and isLive look at the ids of the previous
        // update. An empty first history still leaves a set that isn't null, so the next message
        // counts as live.
        alreadyReadMessageList = [.. shown.Select(static message => message.messageId)];

        bool IsRead(Message message) => alreadyReadMessageList?.Contains(message.messageId) == true;
    }

    public void ClearMessageList()
    {
        // Without this reset, IsRead would go on skipping messages whose rows are gone.
        alreadyReadMessageList = null;
        chatList.ClearMessage();
    }

    /// <summary>
    /// With nothing passed, ShowButtons hides the whole footer.
    /// </summary>
    public void DisableButtons() => ShowButtons();

    public void SetFooterGroupChat(bool isMaster)
    {
        exitChatRoomButton.SetChatRoomType(ChatRoomType.Group);
        // The master can remove the group, add members and rename it; another member can only
        // leave. Both get the exit and the member list.
        Component[] own = isMaster
            ? [groupChatRemoveButton, groupChatAddMemberButton, chatMainChangeRoomNameButon]
            : [groupChatLeaveButton];
        ShowButtons([exitChatRoomButton, groupChatMemberButton, .. own]);
    }

    public void SetFooterDirectChat(int roomId)
    {
        exitChatRoomButton.SetChatRoomType(ChatRoomType.Direct);
        // The remove button sends this id when pressed, so it must be set for each room that
        // opens.
        directChatRemoveButton.SetRoomId(roomId);
        ShowButtons(exitChatRoomButton, directChatRemoveButton);
    }

    /// <summary>The guild's room has no buttons, so its rows reach further down.</summary>
    public void SetChatRoomScrollControllByIsGuild(bool isGuild)
    {
        var (padding, barBottom) = isGuild
            ? (ChatRoomListVerticalLayoutGroupPaddingBottomGuild, ChatRoomListScrollbarBottomGuild)
            : (ChatRoomListVerticalLayoutGroupPaddingBottomDefault, ChatRoomListScrollbarBottomDefault);
        popupButtonBackgroundImage.Active = !isGuild;
        chatRoomListContent.Padding = chatRoomListContent.Padding with { Bottom = padding };
        var bar = chatRoomListScrollbar.Area!;
        // Changes only the vertical offsets. The top one is negative because it is measured
        // downwards from the upper edge.
        bar.OffsetMin = bar.OffsetMin with { Y = barBottom };
        bar.OffsetMax = bar.OffsetMax with { Y = -ChatRoomListScrollbarTopDefault };
    }

    void ShowButtons(params Component[] shown)
    {
        // A new footer button must be added here too, or it keeps its state from the room before.
        Component[] all =
        [
            chatMainChangeRoomNameButon, exitChatRoomButton, groupChatAddMemberButton, groupChatMemberButton, groupChatLeaveButton,
            groupChatRemoveButton, directChatRemoveButton,
        ];
        foreach (var button in all) button.Node.Active = shown.Contains(button);
    }
}
