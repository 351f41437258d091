/*
 * Holds enums whose numbers matter: AttributeType also serves as an index, minus one for sprites
 * that start from fire and unchanged for the flares, so renumbering shifts pictures.
 */
namespace Duzoru.Config.Battle;

// What the quest battle and the guild battle share.
public static partial class BattleConfig
{
    public enum AttributeType
    {
        Void = 0,
        Fire = 1,
        Water = 2,
        Wind = 3,
    }

    public enum AttackType
    {
        None = 0,
        Normal = 1,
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
}
