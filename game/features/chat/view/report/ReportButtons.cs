/*
 * The two buttons of a report: one asks for the popup about a message, the other sends the reason
 * typed there. Setters put the ids in beforehand, and a tap only passes them on.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>The small flag beside somebody else's message.</summary>
public sealed class ReportMessagePopupButton : ChatRoomButton<IReportMessageEventHandler>
{
    int messageId;
    string? userName;

    public void SetMessageId(int id) => messageId = id;
    public void SetUserName(string? name) => userName = name;
    public override void Execute(IReportMessageEventHandler controller) => controller.OnOpenReportMessagePopup(roomId, messageId, userName);
}

public sealed class SendReportMessageButton : ChatRoomButton<IReportMessageEventHandler>
{
    int messageId;

    [Authored] TextInput reportMessageText = null!;

    public void SetMessageId(int id) => messageId = id;

    /// <summary>
    /// Reads the reason at the tap, and finds the popup by going up from its own node.
    /// </summary>
    public override void Execute(IReportMessageEventHandler controller) =>
        controller.OnSendReportMessage(roomId, messageId, reportMessageText.Value, Node.FindUp<PopupView>());
}
