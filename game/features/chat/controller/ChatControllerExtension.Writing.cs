using Duzoru.Config.Chat;
using Duzoru.EventHandler.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using HarkinGameLib.KeywordFilter;
using Zephan.Chat;
using Zephan.Reflector;

namespace Duzoru.Controller.Chat;

/// <summary>Sending and reporting. Nothing is shown before the relay has brought it back.</summary>
public sealed partial class ChatControllerExtension : IChatSendMessageEventHandler, IChatSendFixedMessageEventHandler,
    IChatSendStampEventHandler, IChatContractEventHandler, IChatInputDisableEventHandler, IChatInputCloseEventHandler,
    IChatUserViewChangeEventHandler, IReportMessageEventHandler
{
    const string Unsent = "メッセージを送信できませんでした\nもう一度お試しください";

    static readonly Popup<ChatContractData> ContractPopup = new("ChatContractPopup");

    ChatContractPopupView? chatContractPopupView;

    public void OnSendFixedMessage(string? fixedMessage) => SendChosen(fixedMessage, MessageType.Fixed);
    public void OnSendStamp(string? replaceMessage) => SendChosen(replaceMessage, MessageType.Stamp);

    public void OnInputFieldClicked()
    {
        chatTop?.OpenChatContractInputField();
        outgoing.Forget();
        controller.Open(ContractPopup, new(this, ""));
    }

    public void OnShowContractPopup(ChatContractPopupView chatContractPopupView)
    {
        this.chatContractPopupView = chatContractPopupView;
        chatTop?.SetChatContractPopupView(chatContractPopupView);
    }

    public void OnSendMessage(string? message)
    {
        if (string.IsNullOrEmpty(message) || currentChatRoom is not { } room || outgoing.IsOnItsWay) return;
        outgoing.Begin();
        TypedText.Check(message, () =>
        {
            if (room != currentChatRoom)
            {
                outgoing.Stop();
                return;
            }
            outgoing.Leave(message, chat.RoomMap[room.roomId].MessageList, After(Patience, () => NotSent(Unsent)));
            Send(message, MessageType.Message);
        }, outgoing.Stop);
    }

    public void OnOpenDisablePopup() => Say(DuzoruChatConfig.SendChatMessageToPenaltyUserMessage);

    // the strip and the list see to these themselves
    public void OnCloseChatInputParts() { }
    public void OnUserViewChange() { }

    public void OnOpenReportMessagePopup(int roomId, int messageId, string? userName)
    {
        if (chatTop != null) ChatReports.Ask(controller, chatTop.GetReportMessagePopupPrefab(), new(roomId, messageId, userName));
    }

    public void OnSendReportMessage(int roomId, int messageId, string? comment, PopupView? popupView)
    {
        if (!ChatReports.Accepts(controller, comment)) return;
        controller.OnHidePopup(popupView, () => WhenConnected(() =>
            chat.ReportMessage(roomId, messageId, comment!, result => ChatReports.Tell(controller, result), controller.OnShowErrorPopup)));
    }

    void SendChosen(string? text, MessageType type)
    {
        if (string.IsNullOrEmpty(text) || currentChatRoom == null) return;
        Send(text, type);
        chatTop?.CloseChatInputList();
    }

    /// <summary>Now or not at all: a text that waited for the line would go out when the player has long sent it again.</summary>
    void Send(string text, MessageType type)
    {
        var roomId = currentChatRoom!.roomId;
        if (!ReflectorConnector.Instance.IsOpen() || !chat.EnteredRoomList.Exists(room => room.roomId == roomId)) NotSent(Unsent);
        else
        {
            chat.SendTextMessageToReflector(roomId, text, (int)type, result =>
            {
                if (result is Result.BLACK or Result.ERROR) NotSent(TypedText.Unfit);
            });
        }
    }

    void NotSent(string reason)
    {
        outgoing.Stop();
        if (chatTop != null) Say(reason);
    }

    /// <summary>The entry popup keeps what the player has written until it is in the room.</summary>
    void LookForOwnText(List<Message> messages)
    {
        if (outgoing.IsBack(messages, OwnId)) controller.OnHidePopup(chatContractPopupView, null);
    }
}
