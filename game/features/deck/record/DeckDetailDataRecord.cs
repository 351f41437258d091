/*
 * Ties one card to one deck as a SQLite row keyed by deckDetailDataId, with its index, side and
 * team.
 */
using LumoCommon.Core.Local;
using SQLite;

namespace Duzoru.Data.Deck;

public class DeckDetailDataRecord : RecordBase
{
    [PrimaryKey] public int deckDetailDataId { get; set; }
    public int deckDataId { get; set; }
    public int cardDataId { get; set; }
    public int index { get; set; }
    public bool isSubDeck { get; set; }
    public int teamId { get; set; }
}
