/*
 * Keeps a SQLite row with a user's count for one medal trade and the time that goes with its
 * reset.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.MedalTrade;

public class MedalTradeDataRecord : RecordBase
{
    [PrimaryKey] public int medalTradeDataId { get; set; }
    public int medalTradeMstId { get; set; }
    public int userId { get; set; }
    public DateTime resetTime { get; set; }
    public int count { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
