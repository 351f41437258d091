namespace Duzoru.Config.QuestBattle;

public enum SideType
{
    Lhs = 1, // the player's side
    Rhs = 2,
}

// What an action does to its target, as the server counts it.
public enum ActionFlag
{
    None = 0,
    Damage = 1,
    Recovery = 2,
    AttackBuff = 3,
    DefenceBuff = 4,
}

// The same as the characters play it: two buffs at once are one effect.
public enum ActionDetailFlag
{
    None = 0,
    Damage = 1,
    Recovery = 2,
    AttackBuff = 3,
    AttackDebuff = 4,
    DefenceBuff = 5,
    DefenceDebuff = 6,
    AttackBuffDefenceBuff = 7,
    AttackBuffDefenceDebuff = 8,
    AttackDebuffDefenceBuff = 9,
    AttackDebuffDefenceDebuff = 10,
}

public enum AttackEffect
{
    None = 0,
    NearBlow = 1,
    LongRangeBlow = 2,
    NearSlash = 3,
    LongRangeSlash = 4,
    NearMagic = 5,
    LongRangeMagic = 6,
}

// The names are those of the animations in every enemy's skeleton.
public enum EnemyAnimationType
{
    Attack = 0,
    Attack2 = 1,
    Backstep = 2,
    Damage = 3,
    Frontstep = 4,
    Idle = 5,
    Modechange = 6,
    Skill = 7,
    Init = 8,
    Dead = 9,
    Pop = 10,
}
