/*
 * Carries the members offered for a change of places, and the outcome of a change with both users
 * and the skill points used.
 */
namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleChangeMemberData
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int cardMstId { get; set; }
    public int maxHp { get; set; }
    public int isAi { get; set; }
    public int roleType { get; set; }
    public int totalPower { get; set; }
    /// <summary>
    /// 0 blocks the change only while the player stands in front.
    /// </summary>
    public int isFrontRowChange { get; set; }
    public int level { get; set; }
}

[Dump]
public class GvgBattleChangePartyInfluenceData
{
    public int gvgHistoryId { get; set; }
    public int usedSp { get; set; }
    public int actionUserId { get; set; }
    public int receivedUserId { get; set; }
}
