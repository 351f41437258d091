/*
 * Links a character's motions to what is seen and heard. Callbacks are stored on the
 * SkeletonAnimatorEvents of the current figure, effects are shown on the slot and follow a bone,
 * and sounds come from the battle's sound config. SetEffect is reached from clip events through
 * PlayEffect and from QuestCharacterEffectSetting, and it needs SkeletonObject to be set first.
 */
using Duzoru.Config.Battle;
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
    IActionSoundConfig actionSounds = null!;

    /// <summary>
    /// Looked up at every use; on a figure without this component, registering and clearing do
    /// nothing.
    /// </summary>
    SkeletonAnimatorEvents? Events => SkeletonObject.Get<SkeletonAnimatorEvents>();

    static IQuestBattleSoundConfig Sounds => BattleSounds.Config;

    /// <summary>
    /// There is room for one callback, so a second registration replaces the first.
    /// </summary>
    public void RegistSkeletonAnimatorEventOnAttack(Action callback) => Events?.OnAttackEvent = callback;
    [Spare] public void RegistSkeletonAnimatorEventOnEffect(Action callback) => Events?.OnEffectEvent = callback;
    public void ClearSkeletonAnimatorEventOnAttack() => Events?.OnAttackEvent = null;
    [Spare] public void ClearSkeletonAnimatorEventOnEffect() => Events?.OnEffectEvent = null;

    public void PlayEffect(string boneName, string effectName) => SetEffect(boneName, effectName);

    /// <summary>Without such a bone or effect nothing is shown.</summary>
    public void SetEffect(string boneName, string effectName)
    {
        var figure = SkeletonObject.Get<SkeletonFigure>()!;
        // Only templates the stage already has are used here; nothing is loaded, unlike in
        // LoadEffectPrefab.
        if (!figure.HasBone(boneName) || Resources.GetEffectTemplateByName(effectName) is not { } template) return;
        var follower = template.ShowOn(Node).Add<BoneFollower>();
        (follower.Figure, follower.Bone) = (figure, boneName);
        follower.Follow();
    }

    /// <summary>Effects end by themselves.</summary>
    public void UnsetEffect(string boneName, string effectName) { }

    /// <summary>
    /// Rarity 3 and below gives 0, 4 gives 1, 5 and above gives 2.
    /// </summary>
    public static int ConvertCardRarityToSoundRankNum(int cardRarity) => Math.Clamp(cardRarity - 3, 0, 2);

    /// <summary>The cue of a blow: by its attribute and rank for a coach, by its kind for a shadow.</summary>
    public SoundPlayData? PlayActionSoundForAttack(SideType side, AttackEffect attackEffect, AttributeType attributeType, int soundRank) =>
        side != SideType.Rhs ? actionSounds.AttackSound(attributeType, soundRank) : attackEffect switch
        {
            AttackEffect.NearBlow or AttackEffect.LongRangeBlow => Sounds.SeHitStab,
            AttackEffect.NearSlash or AttackEffect.LongRangeSlash => Sounds.SeHitBeat,
            _ => null,
        };

    public SoundPlayData HealSound(int soundRank) => actionSounds.HealSound(soundRank);

    public SoundPlayData BuffSound(bool isDebuff, int soundRank) => actionSounds.BuffSound(isDebuff, soundRank);

    /// <summary>
    /// OnCreated calls this before DoAwake; until then actionSounds is null and the sound methods
    /// that read it cannot work.
    /// </summary>
    void InitializeActionSound() => actionSounds = Sounds;
}
