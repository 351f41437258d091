using Duzoru.Data.Guild;

namespace Server.Halls;

static class GuildCalls
{
    /// Nobody has founded a guild here yet.
    [Answers("/api/guild/guild_data")]
    static object Data(Call call) => new { guildOwnData = new GuildOwnDataValue { createdTime = call.Now.DateTime }, myGuildUserConfigData = new GuildUserConfigValue() };
}
