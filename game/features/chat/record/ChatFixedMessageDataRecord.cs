/*
 * Holds the stored row of a fixed phrase, which ChatFixedMessageDataModel wraps, and a smaller
 * class for passing a phrase around.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Chat;

public class ChatFixedMessageDataRecord : RecordBase
{
    public int chatFixedMessageDataId { get; set; }
    public int chatFixedMessageMstId { get; set; }
    public int userId { get; set; }
    public string? fixedMessage { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}

/// <summary>
/// Just the row's id and its text, without the user or the dates.
/// </summary>
public class FixedMessage
{
    public int chatFixedMessageDataId { get; set; }
    public string? fixedMessage { get; set; }

    public FixedMessage(int chatFixedMessageDataId, string? fixedMessage) =>
        (this.chatFixedMessageDataId, this.fixedMessage) = (chatFixedMessageDataId, fixedMessage);
}
