/*
 * Log what a draw gave: GachaDetailLogRecord for a prize and GachaBonusLogRecord for a bonus. Rows
 * of both kinds point to their draw through gachaLogId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Gacha;

public class GachaDetailLogRecord : RecordBase
{
    public int gachaDetailLogId { get; set; }
    public int userId { get; set; }
    public int gachaLogId { get; set; }
    public int presentDataId { get; set; } // set when the prize went to the present box
    /// <summary>
    /// Read it together with objectId, since the id alone doesn't tell what kind of thing it names.
    /// </summary>
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int objectRarity { get; set; }
    public int objectDataId { get; set; } // the row that the prize became
    public int medalNum { get; set; }
    /// <summary>
    /// An int, as are the other flags here, so compare it with a number; C# doesn't turn it into a
    /// bool.
    /// </summary>
    public int isNew { get; set; }
    public int isChanceUp { get; set; }
    public int objectExpectedType { get; set; }
    public int beforeObjectRarity { get; set; } // shown until the reveal
    public DateTime createdTime { get; set; }
    public int objectNum { get; set; }
}

/// <summary>
/// The amount is called num here and objectNum in the detail row; rarity and medals have no
/// columns.
/// </summary>
public class GachaBonusLogRecord : RecordBase
{
    public int gachaBonusLogId { get; set; }
    public int userId { get; set; }
    public int gachaLogId { get; set; }
    public int presentDataId { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int objectDataId { get; set; }
    public int num { get; set; }
    public DateTime createdTime { get; set; }
}
