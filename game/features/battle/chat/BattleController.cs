using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Battle;
using Duzoru.EventHandler.Chat;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;
using Zephan.Chat;

namespace Duzoru.Controller.Battle;

/// <summary>A battle's scene. Its chat panel speaks to it, as every button does; what comes of that is the chat's business.</summary>
public abstract class BattleController<TChat> : BaseController, IBattleChatEventHandler, IBattleChatOpenEventHandler,
    IChatSendMessageEventHandler, IChatSendFixedMessageEventHandler, IChatSendStampEventHandler, IChatInputDisableEventHandler,
    IChatInputCloseEventHandler, IReportMessageEventHandler where TChat : BattleChat, new()
{
    [Authored] Node plainBackground = null!;

    long firstFrameBack;

    /// <summary>Nothing until the room is joined.</summary>
    protected TChat? chat { get; private set; }

    /// <summary>
    /// The window had been put away, and all that the server has said meanwhile comes in this frame. It changes the models, but nobody
    /// acts it out: the next push tells how things stand now.
    /// </summary>
    public bool IsCatchingUp => World.Frame == firstFrameBack;

    public int ChatRoomId => chat?.ChatRoomId ?? 0;

    public bool GetIsPenalty() => BattleChat.GetIsPenalty();
    public void OnGetChatList() => chat?.OnGetChatList();
    public void OnOpenChatList() => chat?.OnOpenChatList();
    public void OnGetRoomList(List<ChatRoom> rooms) => chat?.OnGetRoomList(rooms);
    public void OnJoinRoom(ChatRoom? room) => chat?.OnJoinRoom(room);
    public void OnEnterRoom(ChatRoom? room, Action? callback) => chat?.OnEnterRoom(room, callback);
    public void GetMessageList() => chat?.GetMessageList();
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

    /// <summary>The battle is seen until the next scene stands, which may still be fetching its background then.</summary>
    public override void PreTransitionSceneAction()
    {
        World.Device.KeepAwake = false;
        BackCanvas.Instance?.Add(plainBackground.Copy(), null);
    }

    protected override void OnSuspended(bool suspended) => firstFrameBack = World.Frame + 1;

    /// <summary>On an object of its own, so that it doesn't hear the panel a second time.</summary>
    protected IEnumerator StartChat(BattleChatTopView panel) => (chat ??= Node.AddChild("Chat").Add<TChat>()).ChatInit(panel);
}
