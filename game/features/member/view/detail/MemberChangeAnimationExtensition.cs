/*
 * Slides and fades three parts of a page to the sides and back. OutInAnimation clears the view and
 * calls back when done; the caller then swaps the content and starts InAnimation. Both work from
 * the parts array that OnCreated fills, so before that they have nothing to move.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>Parts a member's page like a curtain, so that the next favourite can take her place unseen.</summary>
public sealed class MemberChangeAnimationExtensition : Component
{
    const float AlphaZero = 0, AlphaMax = 1, OutPosX = 1000;

    [Authored] Node leftObject = null!, rightObject = null!, leftItemObject = null!;

    /// <summary>
    /// Delays and durations are set on the component, and those left out are 0. Fade and movement
    /// have their own pairs, so one can lead the other.
    /// </summary>
    [Authored(Optional = true)] float InFadeDelay, InFadeDuration, InMoveDelay, InMoveDuration;
    [Authored(Optional = true)] float OutFadeDelay, OutFadeDuration, OutMoveDelay, OutMoveDuration;
    [Authored(Optional = true)] Ease InFadeEasing = Ease.Linear, InMoveEasing = Ease.Linear;
    [Authored(Optional = true)] Ease OutFadeEasing = Ease.Linear, OutMoveEasing = Ease.Linear;

    (Node Part, Vector2 Home, Vector2 Away)[] parts = [];

    /// <param name="cullingCallback">Called when nothing is seen any more.</param>
    /// <param name="finishCallback">Never called: the way back in is a movement of its own.</param>
    public Tween OutInAnimation(Action? cullingCallback, Action? finishCallback)
    {
        // Each tween is inserted at its delay and not appended, so the three parts move together.
        // The callback waits for the longest of them.
        var all = new Sequence();
        foreach (var (part, _, away) in parts)
            all.Insert(OutFadeDelay, GetCanvasGroup(part).FadeTo(AlphaZero, OutFadeDuration).Ease(OutFadeEasing))
                .Insert(OutMoveDelay, part.Area!.SlideTo(away, OutMoveDuration).Ease(OutMoveEasing));
        return all.On(Node).OnComplete(() => cullingCallback?.Invoke());
    }

    /// <summary>
    /// Leads back to the stored home places and full opacity, whatever state the parts are in when
    /// it starts.
    /// </summary>
    public Tween InAnimation(Action? finishCallback)
    {
        var all = new Sequence();
        foreach (var (part, home, _) in parts)
            all.Insert(InFadeDelay, GetCanvasGroup(part).FadeTo(AlphaMax, InFadeDuration).Ease(InFadeEasing))
                .Insert(InMoveDelay, part.Area!.SlideTo(home, InMoveDuration).Ease(InMoveEasing));
        return all.On(Node).OnComplete(() => finishCallback?.Invoke());
    }

    /// <summary>
    /// Adds a Group where the node has none, since the fade needs one to act on.
    /// </summary>
    public Group GetCanvasGroup(Node part) => part.Get<Group>() ?? part.Add<Group>();

    /// <summary>
    /// The home places are read once, before any slide. Read later, with a part away, they would
    /// make that place its new home.
    /// </summary>
    protected override void OnCreated() => parts = [Way(leftObject, -OutPosX), Way(rightObject, OutPosX), Way(leftItemObject, -OutPosX)];

    /// <summary>
    /// Only X changes: a part at X 50 moved by -1000 has its away place at -950.
    /// </summary>
    static (Node, Vector2, Vector2) Way(Node part, float aside) =>
        (part, part.Area!.AnchoredPosition, part.Area.AnchoredPosition + new Vector2(aside, 0));
}
