using Duzoru.Net.Common;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.StoreReview;

/// <summary>Tells the server how long the player doesn't want to be asked for a review.</summary>
public static class StoreReviewApi
{
    public const string SetReviewDataUrl = "/api/store_review/set_review_data";

    public sealed class SetReviewDataReq : AppReqBase
    {
        public int stopDaysType { get; set; }
    }

    public sealed class SetReviewDataRes : AppResBase
    {
        public bool success { get; set; }
    }

    public static void SetReviewData(int stopDaysType, Action<SetReviewDataRes>? callback, Errors? onError) =>
        Post(SetReviewDataUrl, new SetReviewDataReq { stopDaysType = stopDaysType }, callback, onError);
}
