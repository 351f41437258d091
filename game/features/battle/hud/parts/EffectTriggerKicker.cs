using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Extension;

namespace Duzoru.View.Battle;

/// <summary>Holds an effect back for a while, with its sound and its end, and then starts all together. It stands before them.</summary>
public sealed class EffectTriggerKicker : Component
{
    [Authored(Optional = true)] int triggerIndex;
    [Authored(Optional = true)] float delay;

    Component?[] components = [];

    public void Play()
    {
        foreach (var component in components) component?.Enabled = true;
        Get<Effect>()!.Play(triggerIndex);
    }

    protected override void OnCreated()
    {
        if (Get<Effect>() is not { } effect)
        {
            Node.Destroy();
            return;
        }
        components = [effect, Get<SoundSource>(), Get<EffectDel>()];
        foreach (var component in components) component?.Enabled = false;
        this.DelayExecute(delay, Play);
    }
}
