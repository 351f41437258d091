using Duzoru.Data.Guild;

namespace Server.Halls;

/// The places that guilds took in past events, and the titles that came with them.
sealed class GuildHonours
{
    /// The oldest first.
    public List<GuildHistoryRecord> Places { get; set; } = [];

    /// The newest first.
    public static GuildHistoryRecord[] Of(Call call, Guild guild) =>
        [.. call.World.Shared<GuildHonours>().Places.Where(place => place.guildDataId == guild.Id).Reverse()];
}
