/*
 * Stores the event bonus of a deck and that of a guild.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.GvgEvent;

public class GvgEventCardBonusDataRecord : RecordBase
{
    /// <summary>
    /// The deck alone is the key, so a deck has at most one row, whatever the event.
    /// </summary>
    [PrimaryKey] public int deckDataId { get; set; }
    public int gvgEventMstId { get; set; }
    public float bonus { get; set; }
}

public class GuildGvgEventCardBonusValue : StoredValueBase
{
    public int gvgEventMstId { get; set; }
    public float bonus { get; set; }
}
