/*
 * Holds two small stored values: a deck change level and a deck's id.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Deck;

public class DeckConfigValue : StoredValueBase
{
    public int deckChangeLevel { get; set; }
}

public class GvgDeckValue : StoredValueBase
{
    public int deckDataId { get; set; }
}
