using Engine;
using LumoCommon;

namespace Duzoru.Manager.Battle;

/// <summary>The ready-made pieces that the stage of every battle holds. Effects are templates, to be copied.</summary>
public abstract class BattleResources<T> : SceneSingleton<T> where T : BattleResources<T>
{
    /// <summary>Groups of markers at which characters stand.</summary>
    [Authored] public Node[] SkeletonCharacterPositionMap { get; private set; } = [];

    [Authored] public Node EffectViewSlot { get; private set; } = null!;

    [Authored] public Node[] DamageEffect { get; private set; } = [];
    [Authored] public Node[] HealEffect { get; private set; } = [];
    [Authored] public Node[] ReviveEffect { get; private set; } = [];
    [Authored] public Node[] SkillEffect { get; private set; } = [];

    // for attack, for defence, for both
    [Authored] public Node[] BuffEffect { get; private set; } = [];
    [Authored] public Node[] DebuffEffect { get; private set; } = [];

    [Authored(Optional = true)] public Node[] StatusEffect { get; private set; } = [];

    /// <summary>All of the above.</summary>
    public IEnumerable<Node> HitEffects =>
        [.. DamageEffect, .. HealEffect, .. ReviveEffect, .. SkillEffect, .. BuffEffect, .. DebuffEffect, .. StatusEffect];
}

/// <summary>For a stage that needs no more than those.</summary>
public sealed class BattleResourceManager : BattleResources<BattleResourceManager>;
