/*
 * Holds one action for the stage to play: who acts, with what kind of attack, and what it does to
 * each target. The details are added one by one through AddActionDetailData, and Clear readies the
 * object for another action.
 */
using Duzoru.Config.QuestBattle;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Data.QuestBattle;

// One action of one character as the stage plays it, with an entry for every target.
public class ActionData
{
    public int QuestHistoryId { get; set; }
    public AttackEffect AttackEffect { get; set; } = AttackEffect.NearBlow;
    public AttributeType AttributeType { get; set; }
    public AttackType AttackType { get; set; }
    public int CardMstId { get; set; }
    public int SkillMstId { get; set; }
    /// <summary>
    /// -1 stands for no user, as it does for a target.
    /// </summary>
    public int ActionUserId { get; set; } = -1;
    public SideType ActionUserSide { get; set; } = SideType.Lhs;
    public List<ActionDetailData> ActionDetailDataList { get; set; } = [];

    public void Clear()
    {
        AttackEffect = AttackEffect.NearBlow;
        AttackType = AttackType.None;
        AttributeType = AttributeType.Void;
        ActionUserId = -1;
        // The list is emptied, not replaced, so anyone who still holds it loses the entries too.
        ActionDetailDataList.Clear();
    }

    /// <summary>
    /// The new entry is returned so that the caller can fill in what the parameters leave out, such
    /// as SubActionValue or HpVariationIndex.
    /// </summary>
    public ActionDetailData AddActionDetailData(
        SideType side, int userId, ActionDetailFlag flag, int actionValue, int beforeHp, int killed)
    {
        var detail = new ActionDetailData(side, userId, flag, actionValue, beforeHp, killed);
        ActionDetailDataList.Add(detail);
        return detail;
    }
}

public class ActionDetailData(
    SideType targetSide, int targetUserId, ActionDetailFlag flag, int actionValue, int beforeHp, int killed)
{
    public int TargetUserId { get; } = targetUserId;
    public SideType TargetSide { get; } = targetSide;
    public int HpVariationIndex { get; set; } = -1; // the change in the gauge's queue, once there is one
    public int ActionValue { get; set; } = actionValue;
    public int SubActionValue { get; set; } // the defence half of a pair of buffs
    public int BeforeHp { get; } = beforeHp;
    /// <summary>
    /// The number becomes a flag: 0 gives false, 1 or more gives true.
    /// </summary>
    public bool Killed { get; set; } = killed > 0;
    public ActionDetailFlag ActionDetailFlag { get; set; } = flag;

    public bool IsSetTargetUserId => TargetUserId != -1;
}
