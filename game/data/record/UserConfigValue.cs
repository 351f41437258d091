/*
 * Keeps the player limits and prices under the same names that LoadedConfig reads from its
 * userConfig section.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.User;

public class UserConfigValue : StoredValueBase
{
    public int staminaRecoverSec { get; set; }
    public int userNameNum { get; set; }
    public int userCommentNum { get; set; }
    public int changeNameCoin { get; set; }
    public int presentMaxViewNum { get; set; }
    public int homeCardMaxNum { get; set; }
}
