using Engine;

namespace Duzoru.View.Battle;

/// <summary>
/// In both battles the server says something every second. When it hasn't been heard for a few, this small sign tells that the line is
/// being mended; nothing is sent until it goes. It is enabled when the battle begins to listen.
/// </summary>
public sealed class LineSignView : Component
{
    /// <summary>The way into a room takes up to three seconds on a slow line.</summary>
    const float Patience = 4;

    [Authored] Node sign = null!;

    float silence;

    public bool IsShown => sign.Active;

    /// <summary>True when the line had been silent for so long that what was sent may be lost.</summary>
    public bool Hear()
    {
        var wasShown = IsShown;
        silence = 0;
        sign.Active = false;
        return wasShown;
    }

    protected override void OnFrame()
    {
        silence += World.Delta;
        if (silence >= Patience) sign.Active = true;
    }
}
