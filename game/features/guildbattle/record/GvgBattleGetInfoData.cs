/*
 * Gathers the values and records of a battle in one object, where each part may be null, beside a
 * pair of flags for guild membership and an active battle.
 */
namespace Duzoru.Data.GvgBattle;

public class GvgBattleGetInfoData
{
    public GvgBattleValue? gvgData { get; set; }
    public GvgBattleGeneralValue? general { get; set; }
    public GvgBattleGuildRecord[]? guild { get; set; }
    public GvgBattleGuildMemberRecord[]? member { get; set; }
    public GvgBattleCardRecord[]? card { get; set; }
    public GvgBattleArtRecord[]? art { get; set; }
    public GvgBattleCounterFlagRecord[]? counterFlag { get; set; }
    public GvgBattleSiegeValue? siege { get; set; }
}

public class GvgBattleTransitionData
{
    public bool isGuildMember { get; set; }
    public bool isGvgActive { get; set; }
}
