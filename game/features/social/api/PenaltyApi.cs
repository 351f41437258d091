/*
 * Fetches the player's penalty data and brings the local store in line with the answer before the
 * caller hears of it.
 */
using Duzoru.Data.Penalty;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Penalty;

public sealed class PenaltyUserDataRes : AppResBase
{
    public PenaltyUserDataRecord? penaltyUserData { get; set; }
}

public static class PenaltyApi
{
    const string GetPenaltyUserDataUrl = "/api/penalty/get_penalty_user_data";

    public static INubboAPI GetPenaltyUserData(Action<PenaltyUserDataRes?> callback, Errors? onError) =>
        AppMsgPackDataApi.Post<PenaltyUserDataRes>(GetPenaltyUserDataUrl, answer =>
        {
            // Cleared first, so that no earlier penalty outlives the answer; the callback comes
            // last and finds the store already changed.
            Rdb.Instance.DeleteAll<PenaltyUserDataRecord>();
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            callback(answer);
        }, onError, isWithoutMask: true);
}
