using Engine;

namespace LumoCommon.Manager.Sound;

/// <summary>Stands where a control has no <see cref="SoundEventTrigger"/> on purpose, and tells <see cref="ClickCheck"/> why.</summary>
public sealed class NoClick : Component
{
    public enum Reason
    {
        /// <summary>Whatever answers the tap chooses its sound, or refuses it in silence.</summary>
        CodeSounds,

        /// <summary>Nothing is to be heard, as when a tap only hurries a show along.</summary>
        Silent,
    }

    [Authored] public Reason Because { get; private set; }
}
