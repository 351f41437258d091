using Duzoru.Data.Guild;
using Duzoru.Data.User;

namespace Duzoru.Net.Http.Guild;

// A player whom a guild could invite or has invited.
public class GuildInvitationData
{
    public UserDataRecord? userData { get; set; }
    public GuildUserConfigValue? guildUserConfigData { get; set; }
    public int totalPower { get; set; }
    public string? guildName { get; set; }
}
