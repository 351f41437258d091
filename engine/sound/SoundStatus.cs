using Engine.Music;

namespace Engine;

public enum SoundStatus
{
    Stopped,
    Preparing,
    Playing,
    Ended,

    /// The sheet isn't loaded or doesn't hold the cue.
    Failed,
}
