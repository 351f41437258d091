/*
 * Shows the given picture until the animation sends "OnFinish", then runs the callback from Init
 * and hides the node; other events are ignored.
 */
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>The player's favourite calls the party to face the boss.</summary>
public sealed class QuestBattleDirectionBossWaveShoutView : Component, IAnimationEventReceiver
{
    [Authored] Image favoriteMemberImage = null!;

    Action? onFinish;

    public void Init(Sprite? sprite, Material? material, Action? onFinish)
    {
        favoriteMemberImage.Sprite = sprite;
        favoriteMemberImage.Material = material;
        // Replaces any earlier callback, and null is allowed when no one waits.
        this.onFinish = onFinish;
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName != "OnFinish") return;
        onFinish?.Invoke();
        Node.Active = false;
    }
}
