/*
 * Holds a board thread as a row of the local store, keyed by its id, for BbsThreadRepository to
 * query and BbsThreadModel to present.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Bbs;

public class BbsThreadDataRecord : RecordBase
{
    [PrimaryKey] public int bbsThreadDataId { get; set; }
    public int userId { get; set; }
    public int icon { get; set; }
    public int category { get; set; }
    /// <summary>
    /// For an official thread, BbsThreadModel takes this as the icon's id instead of icon.
    /// </summary>
    public int qiraMemberMstId { get; set; }
    public string? title { get; set; }
    public string? kanaName { get; set; } // how the title is read
    public int favoriteQiraMember { get; set; }
    public string? description { get; set; }
    public int replyCount { get; set; }
    public bool isFavorite { get; set; }
    public int lastBbsReplyDataId { get; set; }
    /// <summary>
    /// Above 0 means reported; saving a model writes 1 or 0.
    /// </summary>
    public int reportFlag { get; set; }
    public DateTime favoriteCreatedTime { get; set; }
    public int status { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
