using Engine;

namespace Duzoru.View.Shop;

/// <summary>A button and the grey one that stands in its place while it can't be pressed.</summary>
public sealed class ButtonTwins : Component
{
    [Authored] Node working = null!;
    [Authored] Node greyed = null!;

    public void Switch(bool on) => (working.Active, greyed.Active) = (on, !on);
}
