/*
 * Carries the data of the lottery's requests and answers. GachaApi fills the two request types
 * from its parameters and gets the three answer types back. The answer with the offers goes into
 * the local tables as a whole, while from a draw's answer the series and lottery rows are merged
 * one by one. Records and arrays in the answers may be null, so their readers have to expect that.
 */
using Duzoru.Data.Gacha;
using Duzoru.Data.PresentBox;
using Duzoru.Data.StoreReview;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Gacha;

public sealed class GetGachaRateReq : AppReqBase
{
    public int gachaSeriesMstId { get; set; }
    public int qiraMemberMstId { get; set; }
}

public sealed class GachaExecReq : AppReqBase
{
    public int gachaMstId { get; set; }
    /// <summary>
    /// Travels as a plain number, cast from GachaType in GachaExec.
    /// </summary>
    public int gachaType { get; set; }
    public int qiraMemberMstId { get; set; }
}

/// <summary>All that the lottery offers.</summary>
public sealed class GetGachaTopRes : AppResBase
{
    public GachaGroupRecord[]? gachaGroupList { get; set; }
    public GachaSeriesDataRecord[]? gachaSeriesList { get; set; }
    public GachaDataRecord[]? gachaList { get; set; }
    public GachaPickupDataRecord[]? gachaPickupList { get; set; }
    public GachaPickupCardRecord[]? gachaPickupCardList { get; set; }
    public GachaBirthdayDataRecord[]? gachaBirthdayDataList { get; set; }
    public GachaMedalRecord? medalInfo { get; set; }
    public string? gachaTopNoticeMessage { get; set; }
    public GachaBonusItemRecord? bonusItemInfo { get; set; }
}

public sealed class GetGachaRateRes : AppResBase
{
    /// <summary>
    /// Not stored by GetGachaRateInfo, so the callback has to keep what it needs.
    /// </summary>
    public GachaRateDetailDataRecord[]? gachaRateDetail { get; set; }
}

/// <summary>What one draw brought.</summary>
public sealed class GachaExecRes : AppResBase
{
    public int ownCardNum { get; set; }
    public int maxCardNum { get; set; }
    public int medalItemMstId { get; set; }
    public int medalTotalNum { get; set; }

    /// <summary>Cards beyond the player's limit.</summary>
    public bool isSendPresentBox { get; set; }

    public int gachaMstId { get; set; }
    public int drawTotalCount { get; set; }
    public int drawDailyCount { get; set; }
    public int itemNum { get; set; }

    /// <summary>How much the animation lets the player hope: 1 to 3.</summary>
    public int expectedType { get; set; }

    public GachaDetailLogRecord[]? gachaDetailLog { get; set; }
    public GachaBonusLogRecord[]? gachaBonusLog { get; set; }
    /// <summary>
    /// A different type from the GachaBirthdayDataRecord of the offers, whose table Keep empties
    /// without putting a row back.
    /// </summary>
    public GachaExecBirthdayDataRecord? gachaBirthdayData { get; set; }
    /// <summary>
    /// Replaces the stored row with the same series and member, or is added if there is none.
    /// </summary>
    public GachaSeriesDataRecord? gachaSeriesData { get; set; }
    /// <summary>
    /// Merged like the series, by the lottery and member ids inside this record and not by the
    /// gachaMstId of the answer itself.
    /// </summary>
    public GachaDataRecord? gachaData { get; set; }
    public PresentBoxValue? presentBoxValue { get; set; }
    public ReviewDataValue? reviewDataValue { get; set; }
}
