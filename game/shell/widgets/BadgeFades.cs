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

/// <summary>Lets marks in one place show themselves in turn. One alone just stays.</summary>
public sealed class BadgeFadeGroup : Component
{
    const int badgeFlipCnt = 2;

    List<BadgeFade> playBadgeList = [];
    int cnt;

    [Authored] BadgeFade[] badgeList = [];

    protected override void OnStarted()
    {
        playBadgeList = [.. badgeList.Where(static badge => badge.Node.Parent is { ActiveInTree: true })];
        if (playBadgeList.Count < badgeFlipCnt) playBadgeList.Clear();
        playBadgeList.ForEach(static badge => badge.SetAlfa(0));
        playBadgeList.FirstOrDefault()?.StartFade();
    }

    protected override void OnFrame()
    {
        if (playBadgeList.Count == 0 || playBadgeList[cnt].IsFadeRun()) return;
        cnt = (cnt + 1) % playBadgeList.Count;
        playBadgeList[cnt].StartFade();
    }
}
