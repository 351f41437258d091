/*
 * Sends the lottery's requests and keeps the local tables in step with the answers.
 * GetGachaTopInfo replaces the stored offers, while GachaExec makes a draw and lets Keep store
 * what it changed. Both hand their storing step to Post together with the caller's callbacks.
 * GetGachaRateInfo has no such step, so its answer goes to the callback alone.
 */
using Duzoru.Config.Gacha;
using Duzoru.Data.Card;
using Duzoru.Data.Gacha;
using Duzoru.Data.Item;
using Duzoru.Net.Http.Coin;
using LumoCommon.Core.Local;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Gacha;

public static class GachaApi
{
    public const string GetGachaTopUrl = "/api/gacha/get_gacha_top";
    public const string GetGachaRateUrl = "/api/gacha/get_gacha_rate";
    public const string GachaExecUrl = "/api/gacha/gacha_exec";

    static Rdb Store => Rdb.Instance;

    /// <summary>Afterwards the lottery's tables hold what is on offer now, and nothing else.</summary>
    public static void GetGachaTopInfo(Action<GetGachaTopRes>? callback, Errors? onError) => Post(GetGachaTopUrl, callback, onError, top =>
    {
        // Old rows must go before the answer is stored; the other way round, the new ones would be
        // deleted.
        ForgetOffers();
        Store.DeleteAll<GachaBonusItemRecord>();
        Store.RegistrationDataAtLocalDB(top);
    });

    [Spare]
    public static void GetGachaRateInfo(int gachaSeriesMstId, int qiraMemberMstId, Action<GetGachaRateRes>? callback, Errors? onError) =>
        Post(GetGachaRateUrl, new GetGachaRateReq { gachaSeriesMstId = gachaSeriesMstId, qiraMemberMstId = qiraMemberMstId },
            callback, onError);

    /// <summary>Calls back when the crystals have been counted anew, or that has failed: the draw is paid for either way.</summary>
    public static void GachaExec(int gachaMstId, GachaType gachaType, int qiraMemberMstId, Action<GachaExecRes>? callback, Errors? onError)
    {
        var request = new GachaExecReq { gachaMstId = gachaMstId, gachaType = (int)gachaType, qiraMemberMstId = qiraMemberMstId };
        Post(GachaExecUrl, request, CoinApi.AfterBalance(callback), onError, Keep);
    }

    /// <summary>
    /// Tables that a draw makes stale are emptied, whereas the offers stay and only the series and
    /// the lottery drawn from are exchanged.
    /// </summary>
    static void Keep(GachaExecRes draw)
    {
        // these are fetched again when they are needed next
        Store.DeleteAll<CardDataRecord>();
        Store.DeleteAll<ItemDataRecord>();
        Store.DeleteAll<GachaBirthdayDataRecord>();
        Kvs.Instance.SetDataRecursive(draw);
        // Series and member identify a row together: (5, 1) and (5, 2) are different rows.
        Replace(draw.gachaSeriesData, static row => (row.gachaSeriesMstId, row.qiraMemberMstId));
        Replace(draw.gachaData, static row => (row.gachaMstId, row.qiraMemberMstId));
    }

    /// <summary>These tables have no key that the store could go by.</summary>
    static void Replace<T>(T? changed, Func<T, (int, int)> key) where T : RecordBase
    {
        // An answer without this row leaves the table untouched.
        if (changed == null) return;
        var rows = Store.GetDataSync<T>().ToList();
        // FindIndex gives -1 if no row has the key, and the new row is then appended. Otherwise it
        // takes the old one's place, which keeps the order of the list.
        var place = rows.FindIndex(row => key(row) == key(changed));
        if (place < 0) rows.Add(changed);
        else rows[place] = changed;
        Store.Replace([.. rows]);
    }

    /// <summary>
    /// GachaBonusItemRecord isn't among these; GetGachaTopInfo deletes it separately. A new table
    /// of offers has to be added here, or its old rows outlive the next fetch.
    /// </summary>
    internal static void ForgetOffers()
    {
        Store.DeleteAll<GachaGroupRecord>();
        Store.DeleteAll<GachaSeriesDataRecord>();
        Store.DeleteAll<GachaDataRecord>();
        Store.DeleteAll<GachaPickupDataRecord>();
        Store.DeleteAll<GachaPickupCardRecord>();
        Store.DeleteAll<GachaBirthdayDataRecord>();
        Store.DeleteAll<GachaMedalRecord>();
    }
}
