using Duzoru.Data.Guild;
using Duzoru.Data.GvgEvent;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using Zephan.Http.Util;

namespace Duzoru.Net.Http.Guild;

public sealed class GuildDataRes : AppResBase
{
    public GuildDataValue? guildData { get; set; }
    public GuildOwnDataValue? guildOwnData { get; set; }
    public GuildUserConfigValue? myGuildUserConfigData { get; set; }
    public GuildGvgEventCardBonusValue? guildGvgEventCardBonusData { get; set; }
}

public static class GuildApi
{
    const string GetGuildDataUrl = "/api/guild/guild_data";

    /// <summary>The player's own guild, which every scene's header goes by afterwards.</summary>
    /// <param name="isSetKvs">Also replace what the guild's screens have stored.</param>
    public static INubboAPI GetGuildData(Action<GuildDataRes?> callback, Action<IEnumerable<NubboResError>>? onError, bool isSetKvs, bool isBackgroundConnection) =>
        AppMsgPackDataApi.Post<GuildDataRes>(GetGuildDataUrl, answer =>
        {
            Kvs.Instance.SetData(new OwnGuildDataValue { guildData = answer?.guildData, guildOwnData = answer?.guildOwnData, cachedTime = ServerTime.Now });
            if (isSetKvs) Store(answer);
            callback(answer);
        }, onError, isBackgroundConnection);

    static void Store(GuildDataRes? answer)
    {
        foreach (var type in (Type[])[typeof(GuildDataValue), typeof(GuildOwnDataValue), typeof(GuildUserConfigValue), typeof(GuildGvgEventCardBonusValue)])
            Kvs.Instance.Delete(type);
        Kvs.Instance.SetDataRecursive(answer);
    }
}
