/*
 * Holds one stored present with its sender, receiver, content and deadline, keyed by
 * presentDataId. PresentBoxDataModel reads it for the views.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.PresentBox;

public class PresentBoxDataRecord : RecordBase
{
    [PrimaryKey] public int presentDataId { get; set; }
    public int toUserId { get; set; }
    public int fromUserId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int receivedDataId { get; set; } // the row that the present became
    public int num { get; set; }
    /// <summary>
    /// May be null; the model turns that into an empty string.
    /// </summary>
    public string? comment { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
    public DateTime receivedTime { get; set; }
    public DateTime truncateDate { get; set; } // the present is lost after this
}
