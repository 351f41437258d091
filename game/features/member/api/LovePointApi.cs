/*
 * Fetches the love points and puts them into Rdb before the callback runs, so that it can read
 * them there.
 */
using Duzoru.Data.LovePoint;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Net.Http.LovePoint;

public static class LovePointApi
{
    const string GetLovePointDataListUrl = "/api/love_point/get_love_point_data_list";

    public sealed class GetLovePointDataListRes : AppResBase
    {
        public LovePointDataRecord[]? lovePointDataList { get; set; }
    }

    public static INubboAPI GetLovePointDataList(Action<GetLovePointDataListRes?>? callback, Errors? onError) =>
        AppMsgPackDataApi.Post<GetLovePointDataListRes>(GetLovePointDataListUrl, answer =>
        {
            // A null answer or list is passed on as an empty list.
            Rdb.Instance.Replace(answer?.lovePointDataList ?? []);
            callback?.Invoke(answer);
        }, onError);
}
