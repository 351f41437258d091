using Engine;

namespace Duzoru.View.Common;

/// <summary>A mark that rises slowly into sight and vanishes at once.</summary>
public sealed class BadgeFade : Component
{
    /// <summary>What the speed counts by, whatever the screen's own pace.</summary>
    const float FramesPerSecond = 30;

    float alfa;
    bool isFadeRun;

    [Authored] Image image = null!;

    /// <summary>By how much it rises in a thirtieth of a second.</summary>
    [Authored(Optional = true)] float speed = 0.01f;

    public void SetAlfa(float alfa) => image.Color = Color.White.WithAlpha(this.alfa = alfa);
    public void StartFade() => isFadeRun = true;
    public bool IsFadeRun() => isFadeRun;

    protected override void OnFrame()
    {
        if (!isFadeRun) return;
        isFadeRun = alfa < 1;
        SetAlfa(isFadeRun ? alfa + speed * World.Delta * FramesPerSecond : 0);
    }
}
