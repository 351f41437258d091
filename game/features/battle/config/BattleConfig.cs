/*
 * Gives names to the numbered kinds that battles work with; nothing here runs. The enumerations
 * are nested in the static class, so a using static of it lets code such as BattleActionBehaviour
 * write BattleType alone. Each member has its number written out, so inserting one doesn't shift
 * the rest.
 */
namespace Duzoru.Config.Battle;

// What the quest battle and the guild battle share.
public static partial class BattleConfig
{
    public enum BattleType
    {
        None = 0,
        GvG = 1,
        Quest = 2,
    }

    public enum AttributeType
    {
        Void = 0,
        Fire = 1,
        Water = 2,
        Wind = 3,
    }

    [Spare]
    public enum EnemyRank
    {
        Normal = 0,
        Mega = 1,
        King = 2,
    }

    /// <summary>
    /// EnemyRatio subtracts 1 to find the column, so XLarge reads the fourth. A fifth size would
    /// get the default ratio until the tables have a column for it.
    /// </summary>
    public enum EnemySize
    {
        Small = 1,
        Middle = 2,
        Large = 3,
        XLarge = 4,
    }

    public enum AttackType
    {
        None = 0,
        Normal = 1,
        /// <summary>
        /// The numbers 2 to 4 have no name, so a cast from them gives a value that matches no
        /// member.
        /// </summary>
        Skill = 5,
    }

    public enum AttackPattern
    {
        None = 0,
        Attack = 1,
        Heal = 2,
        BuffAT = 3,
        BuffDF = 4,
    }

    public enum DamageEffectType
    {
        Blow = 0,
        Slash = 1,
        Magic = 2,
    }

    public enum RoleType
    {
        Attack = 1,
        Recovery = 2,
        Support = 3,
    }

    [Spare]
    public enum BossEffect
    {
        Appear = 0,
        RareAppear = 1,
    }

    public enum ItemType
    {
        StaminaRecover = 1,
        Medal = 2,
        GachaTicket = 3,
        Evolve = 4,
        Boost = 5,
        QuestOpen = 6,
        AddExp = 7,
        ResetExp = 8,
        GetExp = 9,
        GetJobExp = 10,
    }

    /// <summary>
    /// Not interchangeable with ItemType by number: GetExp is 6 here and 9 there.
    /// </summary>
    public enum ItemEffectType
    {
        StaminaRecover = 1,
        ExpUp = 2,
        JobExpUp = 3,
        GoldUp = 4,
        DropUp = 5,
        GetExp = 6,
        GetJobExp = 7,
    }

    [Spare]
    public enum BuffVisualEffectType
    {
        Buff = 0,
        DeBuff = 1,
    }

    public enum BuffDebuffVisualEffectType
    {
        Attack = 0,
        Defence = 1,
        Both = 2,
    }

    [Spare]
    public enum EnemyDeadVisualEffectType
    {
        Normal = 0,
        Boss = 1,
    }

    [Spare]
    public enum BackgroundType
    {
        Far = 0,
        Near = 1,
        Floor = 2,
    }

    [Spare]
    public enum AiModeStatusType
    {
        Normal = 0,
        SpRecovery = 1,
    }
}
