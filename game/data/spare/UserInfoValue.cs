/*
 * Keeps the player's userId and guildId together as one settings object.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.User;

public class UserInfoValue : StoredValueBase
{
    public int userId { get; set; }
    public int guildId { get; set; }
}
