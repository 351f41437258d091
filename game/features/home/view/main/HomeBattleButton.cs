/*
 * Lets a large battle button grow in and shrink away by scale and opacity together. Init puts it
 * away without animation, Show and Hide animate it, and both share one tween so that a new move
 * replaces the running one. The three subclasses add nothing but their types, by which other
 * components refer to them.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>Comes and goes in the place of its siblings. Where it leads is up to the transition button beside it.</summary>
public abstract class HomeBattleButton : Component
{
    const float animationDuration = 0.5f;

    [Authored] Node effect = null!;

    Tween? moving;

    public bool IsShow => Node.Active;

    public void Init()
    {
        moving?.Stop();
        Node.Active = false;
        Node.Scale = Vector3.Zero;
        effect.Active = false;
    }

    public void Show(Action? callback)
    {
        Node.Active = effect.Active = true;
        MoveTo(1, callback);
    }

    /// <summary>
    /// The node stays active until it has shrunk, so IsShow is still true on the way out. The
    /// callback runs once the node is inactive.
    /// </summary>
    public void Hide(Action? callback)
    {
        effect.Active = false;
        MoveTo(0, () =>
        {
            Node.Active = false;
            callback?.Invoke();
        });
    }

    public void SetParticleActive(bool isActive) => effect.Active = isActive;

    void MoveTo(float presence, Action? callback)
    {
        moving?.Stop();
        moving = new Sequence()
            .Append(Node.ScaleTo(presence, animationDuration).Ease(Ease.OutExpo))
            .Join(Get<Group>()!.FadeTo(presence, animationDuration).Ease(Ease.OutExpo))
            .OnComplete(() => callback?.Invoke());
    }
}

public sealed class TransitionQuestBattleButton : HomeBattleButton;

public sealed class TransitionGvgBattleButton : HomeBattleButton;

public sealed class TransitionGvgBattleEventButton : HomeBattleButton;
