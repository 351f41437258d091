namespace Duzoru.Config.QuestBattle;

public enum SideType
{
    Lhs = 1, // the player's side
    Rhs = 2,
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

public enum EnemyAnimationEventType { AttackEvent = 0, EffectEvent = 1, ShaderOn = 2 }

// The events of an enemy's motion to which its skills tie their effects.
public enum ActionEventKeyType { AttackEvent = 0, EffectEvent = 1 }

public enum ActionType { Default = 0, NormalAttack = 1, Skill = 5 }

public enum QuestRewardType { Bronze = 1, Silver = 2, Gold = 3 }

public enum QuestBattleStatus { Create = 0, InBattle = 1, WaveClear = 2, StageFinished = 3 }

public enum QuestBattleResultType { InPlay = 0, Win = 1, Lose = 2, Outtime = 3 }

public enum TeamBurstEffectType
{
    None = 0,
    MainAttack = 1,
    AttackDefenceBuff = 2,
    HealSpeedUp = 3,
    DefenceDebuff = 4,
    EnemyStop = 5,
    AttackSpeedUp = 6,
    SpRecoverySpeedUp = 7,
}

// What a coach chooses to join a burst with: an attribute and a team.
public enum TeamBurstSymbolId
{
    FireTeamRowan = 1, FireTeamCedar, FireTeamLinden, FireTeamMaple, FireTeamWillow,
    WaterTeamRowan = 6, WaterTeamCedar, WaterTeamLinden, WaterTeamMaple, WaterTeamWillow,
    WindTeamRowan = 11, WindTeamCedar, WindTeamLinden, WindTeamMaple, WindTeamWillow,
}
