using LumoCommon.Core.Local;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.GuildGacha;

/// <summary>The box that a guild empties together. The server knows whose it is, and draws one prize at a time.</summary>
public static partial class GuildGachaApi
{
    public static void GetTop(Action<GetTopRes>? callback, Errors? onError) => Post("/api/guild_gacha/get_top", callback, onError);

    public static void GetContentList(Action<GetContentListRes>? callback, Errors? onError) =>
        Post("/api/guild_gacha/get_content_list", callback, onError);

    public static void GachaExec(Action<GachaExecRes>? callback, Errors? onError) =>
        Post("/api/guild_gacha/gacha_exec", callback, onError, Keep);

    static void Keep(GachaExecRes draw)
    {
        Rdb.Instance.Replace(draw.itemDataList ?? []);
        Kvs.Instance.SetDataRecursive(draw);
    }
}
