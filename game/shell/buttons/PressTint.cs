using Engine;

namespace Duzoru.View.Common;

/// <summary>Shades a row under the finger. One that is as wide as the screen shouldn't shrink as buttons do.</summary>
public sealed class PressTint : Component, IPressHandler, IReleaseHandler
{
    const float Seconds = 0.08f;

    static readonly Color shade = Color.Parse("#efdcf2");

    Tween? tween;

    public void OnPointerDown(Pointer pointer) => Paint(shade);
    public void OnPointerUp(Pointer pointer) => Paint(Color.White);

    protected override void OnDisabled()
    {
        tween?.Stop();
        Get<Image>()!.Color = Color.White;
    }

    void Paint(Color color)
    {
        tween?.Stop();
        tween = Get<Image>()!.ColorTo(color, Seconds);
    }
}
