/*
 * Asks the server for the tips and swaps the stored rows for the answer before the caller hears of
 * it.
 */
using Duzoru.Data.Mst;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.Tips;

public static class TipsApi
{
    const string TipsUrl = "/api/tips/";
    const string GetTipsMstListUrl = TipsUrl + "get_tips_mst_list";

    public sealed class GetTipsMstListRes : AppResBase
    {
        public TipsMstRecord[]? tipsMstList { get; set; }
    }

    /// <summary>The tips come with every login and replace those of the last one.</summary>
    public static INubboAPI GetTipsMstList(Action<GetTipsMstListRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetTipsMstListRes>(GetTipsMstListUrl, answer =>
        {
            // Clearing comes first; after storing, it would take the fresh tips along.
            Rdb.Instance.DeleteAll<TipsMstRecord>();
            Rdb.Instance.RegistrationDataAtLocalDB(answer);
            // Called last, so a callback that reads the tips finds the new rows.
            callback?.Invoke(answer);
        }, onError, isWithoutMask: true);
}
