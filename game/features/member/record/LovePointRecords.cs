/*
 * Stores the love points of each member, and apart from them a row with nothing but an HP bonus.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.LovePoint;

public class LovePointDataRecord : RecordBase
{
    /// <summary>
    /// As the primary key it allows one row per member.
    /// </summary>
    [PrimaryKey] public int qiraMemberMstId { get; set; }
    public int level { get; set; }
    public int exp { get; set; }
    public int hpBonus { get; set; }
}

public class LovePointBonusRecord : RecordBase
{
    public int hpBonus { get; set; }
}
