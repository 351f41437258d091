/*
 * Describes rewards for taking part: the first class ties a prize to a number of participations,
 * the second to a reward type and a result.
 */
namespace Duzoru.Data.GvgBattleEvent;

public class GvgBattleEventParticipationRewardListRecord
{
    public int participationNum { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
}

public class GvgWarMootEventParticipationRewardListRecord
{
    public int rewardType { get; set; }
    public int result { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
}
