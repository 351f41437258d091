/*
 * Posts the medal trade's two requests and puts the answers into the local stores. The list of
 * trades replaces the kept records, while an exchange hands its whole answer to both Rdb and Kvs.
 * The request and answer types above the calls hold the fields that are sent and read.
 */
using Duzoru.Data.Item;
using Duzoru.Data.MedalTrade;
using Duzoru.Data.PresentBox;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.MedalTrade;

public sealed class ExchangeItemReq : AppReqBase
{
    /// <summary>
    /// Comes from the caller unchecked, like num: ExchangeItem copies both into the request as they
    /// are.
    /// </summary>
    public int medalTradeMstId { get; set; }
    public int num { get; set; }
}

public sealed class ExchangeItemRes : AppResBase
{
    public bool success { get; set; }
    public string? message { get; set; }
    public MedalTradeDataRecord? medalTradeData { get; set; }
    public ItemDataRecord? itemData { get; set; }
    public PresentBoxValue? presentBoxValue { get; set; }
}

public sealed class GetMedalTradeDataRes : AppResBase
{
    public MedalTradeDataRecord[]? medalTradeData { get; set; }
}

/// <summary>The medal trade's two calls. A caller finds the store up to date.</summary>
public static class MedalTradeApi
{
    public const string GetMedalTradeDataUrl = "/api/medal_trade/get_medal_trade_data";
    public const string ExchangeItemUrl = "/api/medal_trade/exchange_item";

    /// <summary>
    /// A missing list is written back into the answer as an empty one, so the answer itself holds
    /// an array afterwards, not just the store.
    /// </summary>
    public static void GetMedalTradeData(Action<GetMedalTradeDataRes>? callback, Errors? onError) =>
        Post(GetMedalTradeDataUrl, callback, onError, static answer => Rdb.Instance.Replace(answer.medalTradeData ??= []));

    /// <param name="num">How many trades.</param>
    public static void ExchangeItem(int medalTradeMstId, int num, Action<ExchangeItemRes>? callBack, Errors? onError) =>
        Post(ExchangeItemUrl, new ExchangeItemReq { medalTradeMstId = medalTradeMstId, num = num }, callBack, onError, static answer =>
        {
            // The answer is passed whole, not record by record, so a field added to
            // ExchangeItemRes reaches both stores without a change here.
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            Kvs.Instance.SetDataRecursive(answer);
        });
}
