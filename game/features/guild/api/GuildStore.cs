using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using Duzoru.Net.Common;
using LumoCommon.Core.Local;
using Zephan.Http;
using Zephan.Http.Util;

namespace Duzoru.Net.Http.Guild;

/// <summary>
/// What the guild's calls keep: the guild that was looked at last with its members, and apart from it the player's own,
/// which the header goes by.
/// </summary>
static class GuildStore
{
    /// <summary>A call that changes something. An answer that says that it didn't is an error, and nothing of it is kept.</summary>
    public static INubboAPI Change<Req, Res>(string url, Req? req, Action<Res>? callback, Errors? onError,
        Action<Res>? store = null) where Res : CommonRes, new() =>
        FeatureApi.Post(url, req, (Res answer) =>
        {
            if (answer.success) (store + callback)?.Invoke(answer);
            else onError?.Invoke(Declined(answer.message));
        }, onError);

    public static NubboResError[] Declined(string? reason) => [new() { reason = reason is { Length: > 0 } ? reason : "変更できませんでした" }];

    /// <summary>What the answer lacks is gone from the store too.</summary>
    public static void Keep<T>(T? value) where T : StoredValueBase
    {
        if (value == null) Kvs.Instance.Delete<T>();
        else Kvs.Instance.SetData(value);
    }

    public static void KeepAll(GuildDataRes answer)
    {
        Keep(answer.guildData);
        Keep(answer.guildOwnData);
        Keep(answer.myGuildUserConfigData);
        Keep(answer.guildGvgEventCardBonusData);
    }

    public static void KeepOwn(GuildDataValue? guild, GuildOwnDataValue? membership) =>
        Keep(new OwnGuildDataValue { guildData = guild, guildOwnData = membership, cachedTime = ServerTime.Now });

    public static void KeepGuildAndMembers(GuildDataValue? guild, GuildMemberInfo[]? members)
    {
        Keep(guild);
        KeepMembers(members);
    }

    public static void KeepMembers(GuildMemberInfo[]? members) => Rdb.Instance.Replace(Array.ConvertAll(members ?? [], static member =>
    {
        var row = new GuildUserDataUnionRecord();
        row.SetRecord(member);
        return row;
    }));
}
