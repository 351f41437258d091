using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>What the events in a coach's clips call.</summary>
public sealed class SkeletonAnimatorEvents : Component
{
    /// <summary>Named here for the content check: an act waits for all of this.</summary>
    [Authored, Asks("event AttackEvent", "state SkillAttack1", "state SkillAttack2", "state SkillAttack3",
        "state Dead", "state TeamBurst2")]
    Animator? skeletonAnimator;

    public Action? OnAttackEvent { get; set; }
    public Action? OnEffectEvent { get; set; }

    public void AttackEvent() => OnAttackEvent?.Invoke();
    public void EffectEvent() => OnEffectEvent?.Invoke();

    /// <param name="text">Bones and their effects: "HandR@Sparks, Head@Halo".</param>
    public void PlayEffect(string text)
    {
        foreach (var pair in text.Split(','))
            if (pair.Split('@', StringSplitOptions.TrimEntries) is [var bone, var effect, ..])
                Node.FindUp<QuestBattleCharacterBase>()?.PlayEffect(bone, effect);
    }
}
