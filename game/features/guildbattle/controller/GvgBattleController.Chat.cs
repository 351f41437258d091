using System.Collections;
using Duzoru.EventHandler.Battle;
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Zephan.Chat;

namespace Duzoru.Controller.GvgBattle;

// The chat's panel speaks to the scene, as every button does. What comes of it is the chat's business.
public sealed partial class GvgBattleController : IBattleChatEventHandler, IBattleChatOpenEventHandler, IChatSendMessageEventHandler,
    IChatSendFixedMessageEventHandler, IChatSendStampEventHandler, IChatInputDisableEventHandler, IChatInputCloseEventHandler,
    IReportMessageEventHandler
{
    /// <summary>On an object of its own, so that it doesn't hear the panel a second time. Nothing until the room is joined.</summary>
    GvgBattleChat? chat;

    public IEnumerator ChatInit(Action? callback)
    {
        yield return (chat ??= Node.AddChild("Chat").Add<GvgBattleChat>()).ChatInit(Ui!.BattleChatTop);
        callback?.Invoke();
    }

    public void OnGetChatList() => chat?.OnGetChatList();
    public void OnOpenChatList() => chat?.OnOpenChatList();
    public void OnGetRoomList(List<ChatRoom> rooms) => chat?.OnGetRoomList(rooms);
    public void OnGetMessageList(int roomId, List<Message> messages) => chat?.OnGetMessageList(roomId, messages);
    public void OnGetRoomMemberList(int roomId, List<ChatUserInfo> members) => chat?.OnGetRoomMemberList(roomId, members);

    public void OnSendMessage(string? message) => chat?.OnSendMessage(message);
    public void OnSendFixedMessage(string? fixedMessage) => chat?.OnSendFixedMessage(fixedMessage);
    public void OnSendStamp(string? replaceMessage) => chat?.OnSendStamp(replaceMessage);
    public void OnOpenDisablePopup() => chat?.OnOpenDisablePopup();
    public void OnCloseChatInputParts() => chat?.OnCloseChatInputParts();

    public void OnOpenReportMessagePopup(int roomId, int messageId, string? userName) =>
        chat?.OnOpenReportMessagePopup(roomId, messageId, userName);

    public void OnSendReportMessage(int roomId, int messageId, string? comment, PopupView? popupView) =>
        chat?.OnSendReportMessage(roomId, messageId, comment, popupView);

    public void OnReportMessage(bool result) => chat?.OnReportMessage(result);
}
