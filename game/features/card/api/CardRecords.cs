/*
 * Carries the data of the card requests and answers between CardApi and the server. Each request
 * class has an answer class of the same name, as CardSellReq has CardSellRes. After a success
 * CardApi copies the records of an answer into the local store; prices, messages and the like only
 * reach the caller's callback. The arrays, texts and records are nullable, so a reader must expect
 * an answer without them.
 */
using Duzoru.Data.Card;
using Duzoru.Data.GvgEvent;
using Duzoru.Data.Item;
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Card;

public sealed class CardDataListReq : AppReqBase;

public sealed class CardDataListRes : AppResBase
{
    /// <summary>
    /// The whole collection, not a change to it: CardApi replaces its stored cards with this.
    /// </summary>
    public CardDataRecord[]? cardDataList { get; set; }
}

public sealed class CardSellReq : AppReqBase
{
    public int[]? cardDataIdList { get; set; }
}

public sealed class CardSellRes : AppResBase
{
    /// <summary>
    /// While this is false, CardApi leaves the store as it is.
    /// </summary>
    public bool success { get; set; }
    public string? message { get; set; }
    public int sellPrice { get; set; }
    public int sumMedalCount { get; set; }
    public UserDataRecord? userData { get; set; }
    public ItemDataRecord[]? itemDataList { get; set; }
}

public sealed class CardEvolutionReq : AppReqBase
{
    public int baseCardDataId { get; set; }
}

public sealed class CardEvolutionRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    /// <summary>
    /// The evolved card, stored once the base card has been removed.
    /// </summary>
    public CardDataRecord? cardData { get; set; }
    public UserDataRecord? userData { get; set; }
    public ItemDataRecord[]? itemDataList { get; set; }
    public HomeCardDataRecord[]? homeCardDataList { get; set; }
}

public sealed class CardPreEvolutionReq : AppReqBase
{
    public int baseCardDataId { get; set; }
}

public sealed class CardPreEvolutionRes : AppResBase
{
    /// <summary>
    /// Part of a preview: CardApi stores neither this card nor newCardData.
    /// </summary>
    public CardDataRecord? baseCardData { get; set; }
    public CardDataRecord? newCardData { get; set; }
    public int evolutionCost { get; set; }
    public bool canEvolution { get; set; }
    public string? canEvolutionMessage { get; set; }
}

public sealed class CardLimitBreakReq : AppReqBase
{
    public int baseCardDataId { get; set; }
    /// <summary>
    /// The cards that are used up: after a success CardApi removes these ids from the store.
    /// </summary>
    public int[]? materialDataIds { get; set; }
}

public sealed class CardLimitBreakRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public CardLimitBreakLogData? logData { get; set; }
    public UserDataRecord? userData { get; set; }
    public CardDataRecord? cardData { get; set; }
    public ItemDataRecord[]? itemDataList { get; set; }
    public GvgEventCardBonusDataRecord[]? gvgEventCardBonusDataList { get; set; }
}

public sealed class CardPreLimitBreakReq : AppReqBase
{
    public int baseCardDataId { get; set; }
    public int[]? materialDataIds { get; set; }
}

public sealed class CardPreLimitBreakRes : AppResBase
{
    public CardPreLimitBreakLogDataRecord? preLimitBreakLogData { get; set; }
    public bool canLimitBreak { get; set; }
    public string? errorMessage { get; set; }
}

public sealed class CardProtectReq : AppReqBase
{
    public bool isProtect { get; set; }
    public int cardDataId { get; set; }
}

public sealed class CardProtectRes : AppResBase
{
    /// <summary>
    /// Plays the part that success plays in the answers to selling, evolution and limit break.
    /// </summary>
    public bool isSuccess { get; set; }
    public string? message { get; set; }
    public CardDataRecord? cardData { get; set; }
}
