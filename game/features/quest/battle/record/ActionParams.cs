using Duzoru.Config.QuestBattle;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Data.QuestBattle;

// One effect played on several characters at once.
public class ActionMultiTargetProcessParam
{
    public SideType SideType { get; set; } = SideType.Lhs;
    public List<int> UserIdList { get; set; } = [];
    public AttackType AttackType { get; set; }
    public ActionFlag ActionFlag { get; set; }
    public AttributeType Attribute { get; set; }
    public DamageEffectType DamageEffectType { get; set; }
    public int AttackValue { get; set; }
    public int CardRarity { get; set; }
}

// A plain motion: entering, dashing on, cheering, dying.
public struct ActionSimpleParam
{
    public float ActionTime { get; set; }
    public int OwnerCharacterId { get; set; }
    public SideType OwnerSide { get; set; }
    public int TargetCharacterId { get; set; }
    public SideType TargetSide { get; set; }
}

// An effect that hangs on an enemy's bone while the enemy is in one state.
public class AnimationStateEffectData
{
    public EnemyAnimationType animationStateType { get; set; }
    public string? boneName { get; set; }
    public string? effectName { get; set; }
}
