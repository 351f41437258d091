using System.Collections;
using Duzoru.Config;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common.Footer;
using Engine;
using Zephan.Chat;
using static Duzoru.View.Chat.NormalChatTopPopupView;

namespace Duzoru.Controller.Chat;

/// <summary>The messages of the room on show, and the marks for those that wait elsewhere.</summary>
public sealed partial class ChatControllerExtension
{
    Routine? newMessagePollingCor;

    SeenMarks seen => field ??= new();

    /// <param name="messageList">All that the chat client holds of the room.</param>
    public void OnGetMessageList(int roomId, List<Message> messageList)
    {
        if (chatTop == null || currentChatRoom?.roomId != roomId) return;
        if (chat.RoomMap.GetValueOrDefault(roomId) is not { ReflectorRoom.HasJoinedRoom: true } room) return;
        var messages = messageList.OrderBy(static message => message.createdTime).ThenBy(static message => message.messageId).ToList();
        if (messages is [.., var newest]) seen.Mark(room.RoomData, newest.messageId);
        chatTop.SetChatRoomMessageList(messages, OwnId);
        LookForOwnText(messages);
        AskUnread();
    }

    public void SetNewMessageView(IEnumerable<NewMessageList> entries)
    {
        if (chatTop == null) return;
        var unread = entries.ToLookup(static entry => (ChatRoomType)entry.roomType, static entry => entry.roomId);
        var guild = unread[ChatRoomType.Guild].Contains(known.guildRoomId);
        var group = unread.Contains(ChatRoomType.Group);
        var direct = unread.Contains(ChatRoomType.Direct);
        chatTop.SetTabButtonAttentionIcon(TabButtonType.Guild, guild);
        chatTop.SetTabButtonAttentionIcon(TabButtonType.Group, group);
        chatTop.SetTabButtonAttentionIcon(TabButtonType.Direct, direct);
        foreach (var roomId in unread[ChatRoomType.Group]) chatTop.SetGroupRoomListNewMessageBadge(roomId);
        foreach (var roomId in unread[ChatRoomType.Direct]) chatTop.SetDirectRoomListNewMessageBadge(roomId);
        if (direct) chatTop.DirectChatUpdateView();
        FooterCanvas.Instance?.SetChatBadgeActive(guild || group || direct);
    }

    public void StopNewMessagePolling()
    {
        newMessagePollingCor?.Stop();
        newMessagePollingCor = null;
    }

    /// <summary>After a failed opening, a list is the first thing that is shown: then the polling begins here.</summary>
    void MarkRows()
    {
        if (newMessagePollingCor != null) AskUnread();
        else StartNewMessagePolling(isInit: false);
    }

    /// <summary>Once for each opening of the popup.</summary>
    void StartNewMessagePolling(bool isInit) => newMessagePollingCor ??= Run(NewMessagePolling(isInit));

    IEnumerator NewMessagePolling(bool isInit)
    {
        for (; ; isInit = false)
        {
            AskUnread(isBackground: !isInit);
            yield return Wait.Seconds(Math.Max(LoadedConfig.GetNewMessageApiIntervalSec, 1));
        }
    }

    /// <summary>Fails in silence: the next poll brings the marks.</summary>
    void AskUnread(bool isBackground = true) =>
        ChatApi.GetNewMessage(answer => SetNewMessageView(answer.newMessageList?.Where(seen.IsUnread) ?? []), null, isBackground);
}
