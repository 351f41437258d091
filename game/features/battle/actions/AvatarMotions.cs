namespace Duzoru.View.Battle;

// The names of all three are those in the avatar's graph.

public enum CharacterState
{
    None = 0, Idle, Idle2, Walk, Dash, Art,
    Attack1 = 6, Attack2, Attack3,
    SkillAttack1 = 9, SkillAttack2, SkillAttack3,
    Recovery1 = 12, Recovery2, Recovery3,
    Buffer1 = 15, Buffer2, Buffer3,
    BackAttack = 18, FrontStep, BackstepLoop, Damage, Dead, Revival,
    QuizIdle = 24, QuizSuccess, QuizFail,
    BurstCardCharge = 27, BurstCardChargeZero, TeamBurst, TeamBurst2, TeamBurst3,
    SkillSupport = 32, Victory, Skill, Attack, Frontstep, Backstep,
}

/// <summary>Switches, but for <see cref="RoleType"/> and <see cref="SkillRank"/>, which are numbers.</summary>
public enum AvatarMotionFlag
{
    None = 0, Action, Dead, Walk, Dash, Attack, BackAttack, Recovery, Support,
    Skill1 = 9, Skill2, GvgVictory, QuizResult, IsFront, RoleType, SkillRank, FrontGroup,
}

public enum AvatarMotionTrigger { Art = 0, Damage, MoveEnd, QuizAnswer, QuizEnd, Buff, BackStep, AttackEnd }
