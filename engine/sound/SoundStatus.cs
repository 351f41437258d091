namespace Engine;

public enum SoundStatus
{
    Stopped,
    Preparing,
    Playing,
    Ended,

    /// <summary>The sheet isn't loaded or doesn't hold the cue.</summary>
    Failed,
}
