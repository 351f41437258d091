/*
 * Finds effect prefabs in BattleResourceManager and shows them at a target. The lookups go by name
 * or by place in a list and give null if there is nothing suitable; EffectView accepts that and
 * shows nothing, so callers hand results on unchecked. Card rarity becomes a trigger number from 1
 * to 3 for effects and a rank one lower for sounds.
 */
using System.Numerics;
using Duzoru.Manager.Battle;
using Duzoru.View.Battle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

// Which effect shows what, and where it is put.
public sealed partial class GvgCharacterActionView
{
    const float ChestHeight = 1.5f;

    static BattleResourceManager Resources => BattleResourceManager.Instance!;

    /// <summary>
    /// Rarity 3 and below gives trigger 1, rarity 4 gives 2, and 5 and above gives 3; the sound
    /// ranks are 0, 1 and 2.
    /// </summary>
    public static int ConvertCardRarityToEffectTriggerNum(int cardRarity) => ConvertCardRarityToSoundRankNum(cardRarity) + 1;
    public static int ConvertCardRarityToSoundRankNum(int cardRarity) => cardRarity switch { < 4 => 0, 4 => 1, _ => 2 };

    public static Node? GetNormalAttackEffectObj() => Resources.DamageEffect.FirstOrDefault();
    public static Node? GetRecoveryEffectObj() => Resources.HealEffect.FirstOrDefault();

    public static Node? GetSkillEffectObj(AttributeType type, int cardRarity)
    {
        // The name is built from the enum member and two digits: Void with rarity 1 looks for
        // CommonPunchVoid01. Renaming a member of AttributeType therefore loses its effects.
        var name = $"CommonPunch{type}{ConvertCardRarityToEffectTriggerNum(cardRarity):00}";
        return Array.Find(Resources.SkillEffect, effect => effect.Name == name);
    }

    public static Node? GetBuffDebuffEffectObj(int actionValue, AttackPattern attackPattern, bool isBoth)
    {
        // A value of 0 has no effect to show. Otherwise the sign picks the list and the kind the
        // place in it, so both lists must follow the order of BuffDebuffVisualEffectType. isBoth
        // outweighs the pattern.
        if (actionValue == 0) return null;
        var kind = isBoth ? BuffDebuffVisualEffectType.Both
            : attackPattern == AttackPattern.BuffDF ? BuffDebuffVisualEffectType.Defence
            : BuffDebuffVisualEffectType.Attack;
        return (actionValue > 0 ? Resources.BuffEffect : Resources.DebuffEffect).ElementAtOrDefault((int)kind);
    }

    /// <summary>Blows and heals meet a figure's chest; a buff rises from her feet.</summary>
    public static Vector3 GetEffectDisplayPosition(AttackType attackType, AttackPattern attackPattern, Vector3 position) =>
        (attackType, attackPattern) switch
        {
            (AttackType.Skill, AttackPattern.BuffAT or AttackPattern.BuffDF) => position,
            (AttackType.None or AttackType.Normal or AttackType.Skill, _) => position + Vector3.UnitY * ChestHeight,
            _ => position,
        };

    /// <summary>The effect takes itself away when it has played.</summary>
    public static void EffectView(
        AttackType attackType, AttackPattern attackPattern, int triggerNum, Node? effectPrefab, Vector3 position, float size)
    {
        if (effectPrefab == null) return;
        var effect = effectPrefab.ShowAt(Resources.EffectViewSlot, GetEffectDisplayPosition(attackType, attackPattern, position));
        effect.Scale = new(size);
        // A prefab without an Effect component still appears, but receives no trigger.
        effect.Get<Effect>()?.Play(triggerNum);
    }

    [Spare]
    public void ActionBuff(AttackPattern attackPattern, int triggerNum) =>
        EffectView(AttackType.Skill, attackPattern, triggerNum, Resources.BuffEffect.ElementAtOrDefault(0), Node.WorldPosition, 1);

    [Spare]
    public void ActionDebuff(AttackPattern attackPattern, int triggerNum) =>
        EffectView(AttackType.Skill, attackPattern, triggerNum, Resources.BuffEffect.ElementAtOrDefault(1), Node.WorldPosition, 1);
}
