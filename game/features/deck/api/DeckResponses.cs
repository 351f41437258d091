/*
 * Holds the server's answers to the deck requests. Many of them pair a flag and a message for the
 * player with records of the decks, details or cards concerned. The flag is called success in some
 * classes and result in others. Reference members are nullable, and the controllers also allow for
 * a null answer, so a reader has to provide for both.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Deck;

public sealed class DeckDataListRes : AppResBase
{
    public GvgDeckValue? gvgDeckData { get; set; }
    public DeckDataRecord[]? deckDataList { get; set; }

    /// <summary>True once the team change is done, or while it isn't due.</summary>
    public bool isForceUpdateSubDeck { get; set; }
}

public sealed class DeckDetailDataListRes : AppResBase
{
    public DeckDetailDataRecord[]? deckDetailDataList { get; set; }
}

public sealed class UpdateDeckCardDataRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    /// <summary>
    /// SaveMainDeck hands this to the result popup as hasTakenSupporters: the new main deck took
    /// cards out of sub decks. A null answer counts as false there.
    /// </summary>
    public bool isConvertSubDeckCardData { get; set; }
    public GvgEventCardBonusDataRecord? gvgEventCardBonusData { get; set; }
}

public sealed class UpdateSubDeckCardDataRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public bool isConvertSubDeckCardData { get; set; }
    public TeamSubDeckPower[]? teamSubDeckPowerList { get; set; }
    public DeckDataRecord[]? deckDataList { get; set; }
    public DeckDetailDataRecord[]? deckDetailDataList { get; set; }
    public CardDataRecord[]? cardDataList { get; set; }
}

public sealed class UpdateIsGvgDeckRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
}

public sealed class DeckCopyRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public string? deckName { get; set; }
    public GvgEventCardBonusDataRecord? gvgEventCardBonusData { get; set; }
}

public sealed class DeckDeleteRes : AppResBase
{
    public bool result { get; set; }
    public string? message { get; set; }
    /// <summary>
    /// DeckEditController writes these to the local database before it shows the message.
    /// </summary>
    public CardDataRecord[]? cardDataList { get; set; }
}

public sealed class DeckRenameRes : AppResBase
{
    public bool result { get; set; }
    public string? message { get; set; }
}

public sealed class DeckCreateRes : AppResBase
{
    public bool result { get; set; }
    public string? message { get; set; }
    public string? deckName { get; set; }
    /// <summary>
    /// The card selection goes on to the edit scene with this number. A null answer becomes 0
    /// there, and the edit scene sends 0 on to DeckTop.
    /// </summary>
    public int deckDataId { get; set; }
    public CardDataRecord[]? cardDataList { get; set; }
    public GvgEventCardBonusDataRecord? gvgEventCardBonusData { get; set; }
}

public sealed class DeckRecommendRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    /// <summary>
    /// The order counts, as it becomes the order of the choice. Ids that aren't among the player's
    /// candidates are dropped.
    /// </summary>
    public int[]? cardDataIds { get; set; }
    public DeckDataRecord? deckData { get; set; }
}

public sealed class SetRecommendAllSubDeckRes : AppResBase
{
    public TeamSubDeckPower[]? teamSubDeckPowerList { get; set; }
    public DeckDataRecord[]? deckDataList { get; set; }
    public DeckDetailDataRecord[]? deckDetailDataList { get; set; }
    public CardDataRecord[]? cardDataList { get; set; }
}

public sealed class GetRecommendSubDeckRes : AppResBase
{
    public int[]? cardDataIds { get; set; }
    public SubDeckData? subDeckData { get; set; }
}

public sealed class ResetSubDeckRes : AppResBase
{
    /// <summary>
    /// The edit scene reports the reset and reloads the deck when this is true.
    /// </summary>
    public bool success { get; set; }
    public string? message { get; set; }
    public DeckDataRecord[]? deckDataList { get; set; }
    public DeckDetailDataRecord[]? deckDetailDataList { get; set; }
    public CardDataRecord[]? cardDataList { get; set; }
}

/// <summary>
/// One team's sub deck totals in pairs, so a change is after minus before: an attack of 1200 before
/// and 1500 after is a gain of 300.
/// </summary>
public sealed class TeamSubDeckPower
{
    public int teamId { get; set; }
    public int beforeSubDeckTotalAttack { get; set; }
    public int afterSubDeckTotalAttack { get; set; }
    public int beforeSubDeckTotalDefence { get; set; }
    public int afterSubDeckTotalDefence { get; set; }
}

public sealed class SubDeckData
{
    public int attack { get; set; }
    public int defence { get; set; }
}
