namespace Engine;

/// <summary>Pulls the mixer.</summary>
public interface ISoundOutput
{
    /// <summary>
    /// Whether it pulls by itself, in real time. Effects are then computed beside the game; otherwise a play waits for
    /// its cue, so that every run sounds the same.
    /// </summary>
    bool IsLive { get; }

    /// <summary>So much game time has passed.</summary>
    void Advance(double seconds);

    /// <summary>While the game is put aside, not even silence need be computed.</summary>
    void Rest(bool rests) { }
}
