/*
 * Picks the sound cue for an attack, a buff, a debuff or a heal from the action's attribute and
 * rank. The cues are default properties of the interface, so a class that implements it can put a
 * sound of its own in the place of one, and AttackSound, BuffSound and HealSound then return that
 * one. These three choose a set of cues and leave the choice within it to Ranked.
 */
using LumoCommon.Manager.Sound;

namespace Duzoru.Config.Battle;

/// <summary>What blows, help and harm sound like in both battles. Each comes in three ranks, from 0 to 2.</summary>
public interface IActionSoundConfig
{
    SoundPlayData SeAttackAttributeVoid => new("login/se_common", "se_common_001");
    SoundPlayData SeAttackAttributeFire01 => new("login/se_common", "se_common_007");
    SoundPlayData SeAttackAttributeFire02 => new("login/se_common", "se_common_030");
    SoundPlayData SeAttackAttributeFire03 => new("login/se_common", "se_common_031");
    SoundPlayData SeAttackAttributeWater01 => new("login/se_common", "se_common_008");
    SoundPlayData SeAttackAttributeWater02 => new("login/se_common", "se_common_032");
    SoundPlayData SeAttackAttributeWater03 => new("login/se_common", "se_common_033");
    SoundPlayData SeAttackAttributeWind01 => new("login/se_common", "se_common_009");
    SoundPlayData SeAttackAttributeWind02 => new("login/se_common", "se_common_034");
    SoundPlayData SeAttackAttributeWind03 => new("login/se_common", "se_common_035");
    SoundPlayData SeBuff01 => new("login/se_common", "se_common_011");
    SoundPlayData SeBuff02 => new("login/se_common", "se_common_039");
    SoundPlayData SeBuff03 => new("login/se_common", "se_common_040");
    SoundPlayData SeDebuff01 => new("login/se_common", "se_common_012");
    SoundPlayData SeDebuff02 => new("login/se_common", "se_common_041");
    SoundPlayData SeDebuff03 => new("login/se_common", "se_common_042");
    SoundPlayData SeHeal01 => new("login/se_common", "se_common_010");
    SoundPlayData SeHeal02 => new("login/se_common", "se_common_036");
    SoundPlayData SeHeal03 => new("login/se_common", "se_common_037");

    /// <summary>
    /// Void, like a value without an arm of its own here, gets the one void cue whatever the rank.
    /// </summary>
    SoundPlayData AttackSound(BattleConfig.AttributeType attribute, int rank) => attribute switch
    {
        BattleConfig.AttributeType.Fire => Ranked(rank, SeAttackAttributeFire01, SeAttackAttributeFire02, SeAttackAttributeFire03),
        BattleConfig.AttributeType.Water => Ranked(rank, SeAttackAttributeWater01, SeAttackAttributeWater02, SeAttackAttributeWater03),
        BattleConfig.AttributeType.Wind => Ranked(rank, SeAttackAttributeWind01, SeAttackAttributeWind02, SeAttackAttributeWind03),
        _ => SeAttackAttributeVoid,
    };

    SoundPlayData BuffSound(bool isDebuff, int rank) =>
        isDebuff ? Ranked(rank, SeDebuff01, SeDebuff02, SeDebuff03) : Ranked(rank, SeBuff01, SeBuff02, SeBuff03);

    SoundPlayData HealSound(int rank) => Ranked(rank, SeHeal01, SeHeal02, SeHeal03);

    /// <summary>
    /// Ranks count from 0 and the cue names from 01: rank 0 gives the first cue, rank 2 the third.
    /// A rank out of range is clamped, so -1 sounds like 0 and 5 like 2. At least one cue must be
    /// passed, since Math.Clamp throws when its upper bound is -1.
    /// </summary>
    private static SoundPlayData Ranked(int rank, params ReadOnlySpan<SoundPlayData> cues) => cues[Math.Clamp(rank, 0, cues.Length - 1)];
}
