/*
 * Fetches the presents that wait and those already received, and takes presents by their ids. Each
 * call posts through FeatureApi together with a static function that puts the answer into the
 * local stores: records into Rdb, the number of presents into Kvs. The two lists replace what was
 * stored, while taking presents touches several tables and goes through Keep.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Costume;
using Duzoru.Data.Item;
using Duzoru.Data.Job;
using Duzoru.Data.PresentBox;
using Duzoru.Data.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Coin;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.PresentBox;

public sealed class GetPresentDataRes : AppResBase
{
    public PresentBoxDataRecord[]? presentData { get; set; }

    /// <summary>All that wait, which may be more than are listed.</summary>
    public int presentNum { get; set; }
}

public sealed class GetReceiveHistoryRes : AppResBase
{
    public PresentHistoryRecord[]? presentReceivedHistoryInfo { get; set; }
}

/// <summary>The box in which rewards wait until the player takes them.</summary>
public static class PresentBoxApi
{
    public const string GetPresentDataUrl = "/api/present/get_present_data";
    public const string GetReceiveHistoryUrl = "/api/present/get_receive_history";
    public const string GainPresentUrl = "/api/present/gain_present";

    public sealed class GainPresentReq : AppReqBase
    {
        /// <summary>
        /// Empty rather than null, so a request without ids still carries an array.
        /// </summary>
        public int[] presentDataId { get; set; } = [];
    }

    public sealed class GainPresentRes : AppResBase
    {
        public int gainCount { get; set; }

        /// <summary>Those that still wait.</summary>
        public PresentBoxDataRecord[]? presentDataList { get; set; }
        public int presentNum { get; set; }

        /// <summary>
        /// From here on come the records that the presents may have changed. Keep stores them, and
        /// those that the answer lacks stay null.
        /// </summary>
        public UserDataRecord? userData { get; set; }
        public ItemDataRecord[]? itemDataList { get; set; }
        public CardDataRecord[]? cardDataList { get; set; }
        public JobDataRecord[]? jobDataList { get; set; }
        public CostumeDataRecord[]? costumeDataList { get; set; }
    }

    /// <summary>
    /// A property, so the instance is looked up at each use and not held from the first one.
    /// </summary>
    static Rdb Store => Rdb.Instance;

    public static INubboAPI GetPresentData(Action<GetPresentDataRes>? callback, Errors? onError) =>
        Post(GetPresentDataUrl, callback, onError, static answer =>
        {
            // A missing list counts as an empty one, so no old presents stay behind.
            Store.Replace(answer.presentData ?? []);
            Kvs.Instance.SetData(new PresentBoxValue { presentNum = answer.presentData?.Length ?? 0 });
        });

    public static INubboAPI GetReceiveHistory(Action<GetReceiveHistoryRes>? callback, Errors? onError) =>
        Post(GetReceiveHistoryUrl, callback, onError, static answer => Store.Replace(answer.presentReceivedHistoryInfo ?? []));

    /// <summary>Calls back once the crystals have been asked for, however that ended: the presents are the player's by then.</summary>
    public static INubboAPI GainPresent(int[] presentDataId, Action<GainPresentRes>? callback, Errors? onError) =>
        Post(GainPresentUrl, new GainPresentReq { presentDataId = presentDataId }, CoinApi.AfterBalance(callback), onError, Keep);

    /// <summary>
    /// Stores what taking the presents has changed. The arrays go to UpdateKept and not to Replace
    /// with an empty default, as the lists above do: there, an array missing from the answer would
    /// empty its whole table, though the player still owns those things.
    /// </summary>
    static void Keep(GainPresentRes answer)
    {
        // a new ring changes the bonus of all rings together
        Store.DeleteAll<JobBonusRecord>();
        // The server's count is used here, as it also covers presents that aren't listed.
        Kvs.Instance.SetData(new PresentBoxValue { presentNum = answer.presentNum });
        Store.RegistrationDataAtLocalDB(answer.userData);
        Store.UpdateKept(answer.itemDataList);
        Store.UpdateKept(answer.cardDataList);
        Store.UpdateKept(answer.jobDataList);
        Store.UpdateKept(answer.costumeDataList);
    }
}
