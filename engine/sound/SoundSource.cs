namespace Engine;

/// <summary>Plays cues from an object: one at a time, and none when the object is gone.</summary>
public sealed class SoundSource : Component
{
    SoundPlayer? player;

    /// <summary>The player behind it, for whoever wants to follow one sound.</summary>
    public SoundPlayer Player => player ??= new SoundPlayer(World.Sounds);

    protected internal override void OnDestroyed() => player?.Stop();
}
