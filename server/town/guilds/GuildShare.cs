using Duzoru.Data.Guild;

namespace Server;

/// Two of the town's guilds have a place that waits for a prepared account.
static class GuildShare
{
    const int VeteransGuild = 1, LeadersGuild = 2;

    /// Before `Stage.Company`, where other features may count on it.
    [Prepares(Stage.Decks)]
    static void Join(Call call, Account account)
    {
        if (account.IsRegular) return;
        var guilds = new Guilds(call.At(account.Began.AddDays(7)));
        var guild = guilds.Admit(guilds.Find(account.IsVeteran ? VeteransGuild : LeadersGuild)!, call.UserId);
        if (!account.IsLeader) return;
        guilds.Save(guild.WithRole(guild.MasterId, GuildRoleMstEnum.None).WithRole(call.UserId, GuildRoleMstEnum.Master));
    }
}
