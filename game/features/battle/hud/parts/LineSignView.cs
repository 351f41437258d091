using Duzoru.Net.Common;
using Engine;
using Zephan.Http;
using Zephan.Reflector;

namespace Duzoru.View.Battle;

/// <summary>
/// In both battles the server says something every second. When it hasn't been heard for a few, this small sign tells that the line is
/// being mended; nothing is sent until it goes. It is enabled when the battle begins to listen. What the server says when it can't save
/// has a sign of its own: only the player can help then.
/// </summary>
public sealed class LineSignView : Component
{
    /// <summary>The way into a room takes up to three seconds on a slow line.</summary>
    const float Patience = 4;

    /// <summary>What can't be saved is tried again every second, and what changes nothing may go well in between.</summary>
    const float ReadingTime = 3;

    const string StandsStill = "response:stands_still";

    [Authored] Node sign = null!;
    [Authored] Node unsaved = null!;

    float silence, unsavedFor;

    public bool IsShown => sign.Active;

    public void Listen(ReflectorConnection line) => line.Attach(StandsStill, _ => ShowUnsaved());

    /// <summary>False for a refusal that has another reason, which the caller tells.</summary>
    public bool TryExplain(NubboResError? refusal)
    {
        if (refusal?.code != NetErrorCode.DB_REGISTER_ERROR) return false;
        ShowUnsaved();
        return true;
    }

    /// <summary>True when the line had been silent for so long that what was sent may be lost.</summary>
    public bool Hear()
    {
        var wasShown = IsShown;
        silence = 0;
        sign.Active = false;
        return wasShown;
    }

    void ShowUnsaved()
    {
        Hear();
        unsavedFor = ReadingTime;
    }

    protected override void OnFrame()
    {
        silence += World.Delta;
        if (silence >= Patience) sign.Active = true;
        unsavedFor -= World.Delta;
        unsaved.Active = unsavedFor > 0;
    }
}
