using Duzoru.Data.Guild;
using Duzoru.Data.User;

namespace Duzoru.Model.Guild;

// One member of a guild, as the server sends it.
public class GuildMemberInfo
{
    public GuildUserDataRecord? guildUserData { get; set; }
    public UserDataRecord? userData { get; set; }
    public GuildUserConfigValue? guildUserConfigData { get; set; }
    public int totalPower { get; set; }
    public int gvgJobRoleType { get; set; }
    public float gvgEventCardBonus { get; set; }
}
