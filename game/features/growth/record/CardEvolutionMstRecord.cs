/*
 * Holds one row of what an evolution needs and gives: the card, its evolved card, the money and up
 * to five items.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class CardEvolutionMstRecord : CachedRecordBase
{
    public int cardEvolutionMstId { get; set; }
    public int cardMstId { get; set; }
    public int evolvedCardMstId { get; set; }
    public int money { get; set; }
    /// <summary>
    /// The five slots are separate properties, so pair each id with the count of the same digit.
    /// </summary>
    public int itemMstId1 { get; set; }
    public int itemMstNum1 { get; set; }
    public int itemMstId2 { get; set; }
    public int itemMstNum2 { get; set; }
    public int itemMstId3 { get; set; }
    public int itemMstNum3 { get; set; }
    public int itemMstId4 { get; set; }
    public int itemMstNum4 { get; set; }
    public int itemMstId5 { get; set; }
    public int itemMstNum5 { get; set; }
    public DateTime createdTime { get; set; }
}
