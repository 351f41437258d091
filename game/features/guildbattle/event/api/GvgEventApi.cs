/*
 * Fetches the card bonus records of the event and puts them into the local Rdb, so that they can
 * be read there after the call.
 */
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.GvgEvent;

/// <summary>What the player's decks are worth in the event.</summary>
public static class GvgEventApi
{
    public const string GetGvgEventCardBonusDataListUrl = "/api/gvg_event/get_gvg_event_card_bonus_data_list";

    /// <summary>
    /// The last argument is the storing step. A missing list counts as an empty one, so Replace is
    /// never handed null.
    /// </summary>
    public static INubboAPI GetGvgEventCardBonusDataList(Action<GetGvgEventCardBonusDataListRes>? callback, Errors? onError) =>
        Post(GetGvgEventCardBonusDataListUrl, callback, onError,
            static answer => Rdb.Instance.Replace(answer.gvgEventCardBonusDataList ?? []));

    public sealed class GetGvgEventCardBonusDataListRes : AppResBase
    {
        public GvgEventCardBonusDataRecord[]? gvgEventCardBonusDataList { get; set; }
    }
}
