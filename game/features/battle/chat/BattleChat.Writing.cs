using Duzoru.Config;
using Duzoru.Config.Chat;
using Duzoru.Controller.Chat;
using Duzoru.View.Chat;
using Duzoru.View.Common;
using Zephan.Reflector;

namespace Duzoru.Controller.Battle;

// Sending and reporting. Nothing is shown before the relay has brought it back.
public abstract partial class BattleChat
{
    const string Unsent = "メッセージを送信できませんでした";

    public void OnSendFixedMessage(string? fixedMessage) => SendChosen(fixedMessage, MessageType.Fixed);
    public void OnSendStamp(string? replaceMessage) => SendChosen(replaceMessage, MessageType.Stamp);

    /// <summary>What is too long is cut, between two letters.</summary>
    public void OnSendMessage(string? message)
    {
        if (string.IsNullOrEmpty(message)) return;
        var length = Math.Min(message.Length, LoadedConfig.MaxFreeMessageLength);
        var text = message[..(length < message.Length && char.IsLowSurrogate(message[length]) ? length - 1 : length)];
        TypedText.Check(text, () => Send(text, MessageType.Message));
    }

    public void OnOpenDisablePopup() => Controller.OnShowOkPopup(DuzoruChatConfig.SendChatMessageToPenaltyUserMessage, null, null);

    /// <summary>The strip sees to that itself.</summary>
    public void OnCloseChatInputParts() { }

    public void OnOpenReportMessagePopup(int roomId, int messageId, string? userName)
    {
        if (battleChatTop != null)
            ChatReports.Ask(Controller, battleChatTop.GetReportMessagePopupTemplate(), new(roomId, messageId, userName));
    }

    public void OnSendReportMessage(int roomId, int messageId, string? comment, PopupView? popupView)
    {
        if (!ChatReports.Accepts(Controller, comment)) return;
        Controller.OnHidePopup(popupView,
            () => chat.ReportMessage(roomId, messageId, comment!, OnReportMessage, Controller.OnShowErrorPopup));
    }

    public void OnReportMessage(bool result)
    {
        if (battleChatTop != null) ChatReports.Tell(Controller, result);
    }

    /// <summary>Tells the player without covering the battle.</summary>
    protected abstract void ShowNotice(string words);

    void SendChosen(string? text, MessageType type)
    {
        if (string.IsNullOrEmpty(text)) return;
        Send(text, type);
        battleChatTop?.CloseChatInputList();
    }

    /// <summary>Now or not at all: a cheer that waited for the line would come when its moment is over.</summary>
    void Send(string text, MessageType type)
    {
        if (battleChatTop == null) return;
        var isThere = ReflectorConnector.Instance.IsOpen() && chat.EnteredRoomList.Exists(room => room.roomId == ChatRoomId);
        if (isThere) chat.SendTextMessageToReflector(ChatRoomId, text, (int)type);
        else ShowNotice(Unsent);
    }
}
