/*
 * Wraps guild role rows in models and finds them by guildRoleMstId. The repository makes a model
 * from each stored row, while the factory wraps a row handed to it, null included.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Guild;

/// <summary>An office in a guild. That of a plain member has no row.</summary>
public sealed record GuildRoleMstModel(GuildRoleMstRecord? guildRoleMstRecord);

public sealed class GuildRoleMstModelFactory : ZephanSingleton<GuildRoleMstModelFactory>
{
    public GuildRoleMstModel Create(GuildRoleMstRecord? guildRoleMstRecord) => new(guildRoleMstRecord);
}

public sealed class GuildRoleMstModelRepository()
    : MstModelRepository<GuildRoleMstModelRepository, GuildRoleMstRecord, GuildRoleMstModel>(
        static row => new(row), static row => row.guildRoleMstId)
{
    /// <summary>
    /// An id without a row gives a model around null, so callers test the record inside and not the
    /// model.
    /// </summary>
    public GuildRoleMstModel GetByGuildRoleMstId(int guildRoleMstId) => Find(guildRoleMstId) ?? new(null);
    [Spare] public void DebugDeleteGuildRoleMstRecord() => Rdb.Instance.DeleteAll<GuildRoleMstRecord>();
}
