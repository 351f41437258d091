using Duzoru.Data.GvgBattle;
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.GvgBattle;

public sealed class GvgBattleGetInfoRes : AppResBase
{
    public GvgBattleTransitionData? gvgTransitionValue { get; set; }
    public GvgBattleGetInfoData[]? battleContextRes { get; set; }
}

public static class GvgBattleApi
{
    const string GetInfoUrl = "/api/gvg/get_info";

    /// <summary>Whether the player may enter today's battle, and how it stands.</summary>
    public static INubboAPI GetInfo(Action<GvgBattleGetInfoRes?>? callback, Action<IEnumerable<NubboResError>>? onError) =>
        AppMsgPackDataApi.Post(GetInfoUrl, callback, onError);
}
