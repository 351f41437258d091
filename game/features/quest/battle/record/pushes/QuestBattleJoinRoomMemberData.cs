/*
 * Carries a member who joins the room. The constructor of QuestBattleMemberRecord takes its fields
 * by name, so a property renamed here must be renamed there as well.
 */
namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleJoinRoomMemberData
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int guildDataId { get; set; }
    public int currentCostumeMstId { get; set; }
    public int favoriteQiraMember1 { get; set; }
    public int roleType { get; set; }
    public int memberRank { get; set; }
    public int hp { get; set; }
    public int questSp { get; set; }
    public int attack { get; set; }
    public int defence { get; set; }
    public int maxHp { get; set; }
    public int modeType { get; set; }
    public int maxModeChangeNum { get; set; }
}
