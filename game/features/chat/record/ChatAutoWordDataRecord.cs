/*
 * Holds the stored row of an automatic phrase, which ChatAutoWordDataModel reads, and a smaller
 * class for passing a phrase around.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Chat;

public class ChatAutoWordDataRecord : RecordBase
{
    public int chatAutoWordDataId { get; set; }
    public int autoWordType { get; set; } // the moment of a battle at which it is said
    public int userId { get; set; }
    public string? message { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}

/// <summary>
/// Just the id and the text, without the user, the moment or the dates.
/// </summary>
public class AutoWord
{
    public int chatAutoWordDataId { get; set; }
    public string? message { get; set; }

    public AutoWord(int chatAutoWordDataId, string? message) =>
        (this.chatAutoWordDataId, this.message) = (chatAutoWordDataId, message);
}
