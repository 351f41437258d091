/*
 * Passes a single fade around the badges whose parents are active when the group starts; later
 * changes there aren't noticed. A BadgeFade ends its own run at full sight, and OnFrame then
 * starts the next.
 */
using Engine;

namespace Duzoru.View.Common;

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
        // The empty list also makes OnFrame return early, so a lone badge keeps its authored
        // colour.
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
