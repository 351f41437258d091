using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

// What a character's motions set off: callbacks, effects on her bones, and sounds.
public abstract partial class QuestBattleCharacterBase
{
    SkeletonAnimatorEvents? Events => SkeletonObject.Get<SkeletonAnimatorEvents>();

    static IQuestBattleSoundConfig Sounds => BattleSounds.Config;

    public void RegistSkeletonAnimatorEventOnAttack(Action callback) => Events?.OnAttackEvent = callback;
    public void RegistSkeletonAnimatorEventOnEffect(Action callback) => Events?.OnEffectEvent = callback;
    public void ClearSkeletonAnimatorEventOnAttack() => Events?.OnAttackEvent = null;
    public void ClearSkeletonAnimatorEventOnEffect() => Events?.OnEffectEvent = null;

    public void PlayEffect(string boneName, string effectName) => SetEffect(boneName, effectName);

    /// <summary>Without such a bone or effect nothing is shown.</summary>
    public void SetEffect(string boneName, string effectName)
    {
        var figure = SkeletonObject.Get<SkeletonFigure>()!;
        if (!figure.HasBone(boneName) || Resources.GetEffectTemplateByName(effectName) is not { } template) return;
        var follower = template.ShowOn(Node).Add<BoneFollower>();
        (follower.Figure, follower.Bone) = (figure, boneName);
        follower.Follow();
    }

    /// <summary>Effects end by themselves.</summary>
    public void UnsetEffect(string boneName, string effectName) { }

    public static int ConvertCardRarityToSoundRankNum(int cardRarity) => Math.Clamp(cardRarity - 3, 0, 2);

    /// <summary>The cue of a blow: by its attribute and rank for a coach, by its kind for a shadow.</summary>
    public static SoundPlayData? PlayActionSoundForAttack(
        SideType side, AttackEffect attackEffect, AttributeType attributeType, int soundRank) => (side, attackEffect, attributeType) switch
        {
            (SideType.Rhs, AttackEffect.NearBlow or AttackEffect.LongRangeBlow, _) => Sounds.SeHitStab,
            (SideType.Rhs, AttackEffect.NearSlash or AttackEffect.LongRangeSlash, _) => Sounds.SeHitBeat,
            (SideType.Rhs, _, _) => null,
            (_, _, AttributeType.Fire) =>
                Ranked(soundRank, Sounds.SeAttackAttributeFire01, Sounds.SeAttackAttributeFire02, Sounds.SeAttackAttributeFire03),
            (_, _, AttributeType.Water) =>
                Ranked(soundRank, Sounds.SeAttackAttributeWater01, Sounds.SeAttackAttributeWater02, Sounds.SeAttackAttributeWater03),
            (_, _, AttributeType.Wind) =>
                Ranked(soundRank, Sounds.SeAttackAttributeWind01, Sounds.SeAttackAttributeWind02, Sounds.SeAttackAttributeWind03),
            _ => Sounds.SeAttackAttributeVoid,
        };

    public static SoundPlayData HealSound(int soundRank) => Ranked(soundRank, Sounds.SeHeal01, Sounds.SeHeal02, Sounds.SeHeal03);

    public static SoundPlayData BuffSound(bool isDebuff, int soundRank) => isDebuff
        ? Ranked(soundRank, Sounds.SeDebuff01, Sounds.SeDebuff02, Sounds.SeDebuff03)
        : Ranked(soundRank, Sounds.SeBuff01, Sounds.SeBuff02, Sounds.SeBuff03);

    static SoundPlayData Ranked(int soundRank, params SoundPlayData[] cues) => cues[soundRank];
}
