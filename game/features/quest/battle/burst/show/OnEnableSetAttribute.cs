using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>Lights a joiner's place in the colour of her symbol, once the place is seen.</summary>
public sealed class OnEnableSetAttribute : Component
{
    /// <summary>From fire on.</summary>
    [Authored] Node[] playerBackSlopeList = [];

    public AttributeType Attribute { get; set; }

    protected override void OnEnabled() => playerBackSlopeList.ElementAtOrDefault((int)Attribute - 1)?.Active = true;
}

/// <summary>A coach who has joined before the ring is there steps into it when it comes.</summary>
public sealed class OnEnableAnimatorSetTrigger : Component
{
    protected override void OnEnabled() => Get<Animator>()!.SetTrigger("PlayerLoaded");
}
