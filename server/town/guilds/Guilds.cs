using Duzoru.Data.Guild;

namespace Server;

/// The guilds that a player has founded or changed. All others are as their rows say.
sealed class GuildRegister
{
    public int LastId { get; set; } = 100;
    public Dictionary<int, Guild> Changed { get; set; } = [];
}

/// All guilds as they are now.
sealed class Guilds(Call call)
{
    readonly GuildRegister register = call.World.Shared<GuildRegister>();
    readonly Town town = Town.Of(call.Master);

    /// By id, without the dissolved.
    public IEnumerable<Guild> All =>
        town.Guilds.Keys.Union(register.Changed.Keys).Order().Select(id => Find(id)!).Where(g => !g.IsDissolved);

    /// The caller's.
    public Guild? Own => Of(call.UserId);

    /// Also a dissolved one.
    public Guild? Find(int id) => register.Changed.GetValueOrDefault(id) ?? town.Guilds.GetValueOrDefault(id);

    public Guild? Of(int userId) => register.Changed.Values.FirstOrDefault(guild => guild.Member(userId) != null)
        ?? (town.Fellow(userId)?.Row.TownGuildMstId is { } home && !register.Changed.ContainsKey(home) ? Find(home) : null);

    public int NewId() => ++register.LastId;

    public Guild Save(Guild guild) => register.Changed[guild.Id] = guild;

    /// Moves a coach in, and out of the guild that she was in. Whether she may is for the caller to say.
    public Guild Admit(Guild guild, int userId, GuildRoleMstEnum role = GuildRoleMstEnum.None)
    {
        if (Of(userId) is { } former && former.Id != guild.Id) Save(former.Without(userId));
        var joined = Save(guild.With(new(userId, role, call.Now.DateTime)));
        if (town.Fellow(userId) == null) call.As(userId).Announce(Deed.GuildJoined, guild.Id);
        return joined;
    }
}
