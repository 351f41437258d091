/*
 * Holds the opening of a key area in two shapes: one is a table row, the other keeps its fields
 * out of the database.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.QuestOutBattle;

public class OpenItemQuestListRecord : RecordBase
{
    public int userId { get; set; }
    /// <summary>
    /// One row per area: the user isn't part of the key, so openings of the same area by two users
    /// can't stand side by side.
    /// </summary>
    [PrimaryKey] public int questAreaMstId { get; set; }
    public int itemMstId { get; set; }
    public int usedNum { get; set; }
    public DateTime startDate { get; set; }
    public DateTime endDate { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}

/// <summary>
/// SQLite skips properties marked Ignore, so none of these becomes a column.
/// </summary>
public class OpenItemQuestRecord : RecordBase
{
    [Ignore] public int userOpenItemQuestAreaDataId { get; set; }
    [Ignore] public int userId { get; set; }
    [Ignore] public int questAreaMstId { get; set; }
    [Ignore] public int itemMstId { get; set; }
    [Ignore] public int usedNum { get; set; }
    [Ignore] public DateTime startDate { get; set; }
    [Ignore] public DateTime endDate { get; set; }
    [Ignore] public DateTime createdTime { get; set; }
    [Ignore] public DateTime updatedTime { get; set; }
}
