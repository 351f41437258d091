/*
 * Carries what the player asks about decks to the server, one class per request. Where a request
 * has them, deckDataId names the deck and teamId the team whose sub deck is meant. The controllers
 * hand these values to DeckApi as plain arguments.
 */
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Deck;

public sealed class DeckDataListReq : AppReqBase;

public sealed class UpdateDeckCardDataReq : AppReqBase
{
    public int deckDataId { get; set; }
    public int[]? cardDataIds { get; set; }
}

public sealed class UpdateSubDeckCardDataReq : AppReqBase
{
    public int deckDataId { get; set; }
    public int[]? cardDataIds { get; set; }
    public int teamId { get; set; }
}

public sealed class UpdateIsGvgDeckReq : AppReqBase
{
    public int deckDataId { get; set; }
}

public sealed class DeckCopyReq : AppReqBase
{
    public int deckDataId { get; set; }
}

public sealed class DeckDeleteReq : AppReqBase
{
    public int deckDataId { get; set; }
}

public sealed class DeckRenameReq : AppReqBase
{
    public int deckDataId { get; set; }
    public string? deckName { get; set; }
}

/// <summary>
/// Has no deckDataId because the deck doesn't exist yet; its number comes back in DeckCreateRes.
/// </summary>
public sealed class DeckCreateReq : AppReqBase
{
    public int[]? cardDataIds { get; set; }
}

public sealed class DeckRecommendReq : AppReqBase
{
    /// <summary>
    /// The DeckRecommendType as an int.
    /// </summary>
    public int recommendType { get; set; }
}

public sealed class SetRecommendAllSubDeckReq : AppReqBase
{
    public int deckDataId { get; set; }
}

public sealed class GetRecommendSubDeckReq : AppReqBase
{
    public int deckDataId { get; set; }
    public int teamId { get; set; }
}

public sealed class ResetSubDeckReq : AppReqBase
{
    public int deckDataId { get; set; }
}
