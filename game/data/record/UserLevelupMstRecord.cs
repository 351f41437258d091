/*
 * Ties a player level to its experience and to the limits on deck cost, stamina, HP, friends and
 * sub deck cards.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class UserLevelupMstRecord : CachedRecordBase
{
    public int level { get; set; }
    public int levelupExp { get; set; }
    public int maxDeckCost { get; set; }
    public int maxStamina { get; set; }
    public int maxHp { get; set; }
    public int maxFriend { get; set; }
    public int maxTeamSubDeckCardNum { get; set; }
    public DateTime createdTime { get; set; }
}
