/*
 * Holds one stored place for a card at home, with the card in it and its index.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Card;

public class HomeCardDataRecord : RecordBase
{
    [PrimaryKey] public int homeCardDataId { get; set; }
    public int cardDataId { get; set; }
    public int userId { get; set; }
    public int index { get; set; }
    public DateTime createdTime { get; set; }
    public DateTime updatedTime { get; set; }
}
