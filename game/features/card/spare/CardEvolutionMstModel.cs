/*
 * Reads the evolution row column by column, and can empty its table. These properties ask the row
 * each time, whereas Items copied the same five pairs when the model was made.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Card;

public sealed partial class CardEvolutionMstModel
{
    public int CardMstId => row.cardMstId;
    public int EvolvedCardMstId => row.evolvedCardMstId;

    public int ItemMstId1 => row.itemMstId1;
    public int ItemMstNum1 => row.itemMstNum1;
    public int ItemMstId2 => row.itemMstId2;
    public int ItemMstNum2 => row.itemMstNum2;
    public int ItemMstId3 => row.itemMstId3;
    public int ItemMstNum3 => row.itemMstNum3;
    public int ItemMstId4 => row.itemMstId4;
    public int ItemMstNum4 => row.itemMstNum4;
    public int ItemMstId5 => row.itemMstId5;
    public int ItemMstNum5 => row.itemMstNum5;
}

public sealed partial class CardEvolutionMstModelRepository
{
    /// <summary>
    /// Deletes the rows of all cards, not of one; models already handed out still hold theirs.
    /// </summary>
    public void DebugDeleteCardEvolutionMstRecord() => Rdb.Instance.DeleteAll<CardEvolutionMstRecord>();
}
