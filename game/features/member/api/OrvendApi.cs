/*
 * Fetches the top data of the Orvend award and reports back which report was shown. Both calls go
 * through the shared Post of FeatureApi and store nothing here.
 */
using Duzoru.Data.OrvendAward;
using Duzoru.Net.Common;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.OrvendAward;

public static class OrvendApi
{
    const string GetOrvendTopUrl = "/api/orvend/get_orvend_top";
    const string SetOrvendReportUrl = "/api/orvend/set_orvend_report";

    public sealed class GetOrvendTopRes : AppResBase
    {
        /// <summary>The award that runs now; 0 for none.</summary>
        public int orvendMstId { get; set; }

        /// <summary>
        /// Can be null, so check it before going through the records.
        /// </summary>
        public OrvendTopRecord[]? orvendDataList { get; set; }
    }

    /// <summary>
    /// A report is named by both values together, the member's id within the award and the type.
    /// </summary>
    public sealed class SetOrvendReportReq : AppReqBase
    {
        public int orvendQiraMemberMstId { get; set; }
        public int orvendType { get; set; }
    }

    /// <summary>
    /// Adds nothing to CommonRes; it only gives this call an answer type of its own.
    /// </summary>
    public sealed class SetOrvendReportRes : CommonRes;

    public static INubboAPI GetOrvendTop(Action<GetOrvendTopRes>? callback, Errors? onError) =>
        Post(GetOrvendTopUrl, callback, onError);

    /// <summary>Tells that the player is shown this report, so that it doesn't come again.</summary>
    public static INubboAPI SetOrvendReport(
        int orvendQiraMemberMstId, int orvendType, Action<SetOrvendReportRes>? callback, Errors? onError) =>
        Post(SetOrvendReportUrl, new SetOrvendReportReq { orvendQiraMemberMstId = orvendQiraMemberMstId, orvendType = orvendType },
            callback, onError);
}
