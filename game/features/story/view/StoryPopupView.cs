using System.Numerics;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// What the players of conversations have in common: one line after the other, each letter by letter, with a tap for the next.
/// </summary>
public abstract class StoryPopupView : PopupView
{
    const float FadeTime = 0.3f;
    const float ArrowMovePos = 10, ArrowMoveSpeed = 0.4f;

    LineReveal reveal = null!;

    /// <summary>Asks for the next line.</summary>
    [Authored] Image arrowImage = null!;

    // they cover the screen: nothing that grows
    protected StoryPopupView() => AppearDisappearSize = Vector3.One;

    protected bool isWindowOpen { get; private set; }

    /// <summary>The pictures of all speakers are there.</summary>
    protected bool isFinishLoadEmotionSprite { get; set; }

    protected int nextMessageIndex { get; private set; }

    protected bool isMessageAnim => reveal.IsRunning;

    /// <summary>It has come to its end, and fades.</summary>
    protected bool isAnimationEnd { get; private set; }

    protected abstract Text MessageText { get; }
    protected abstract int LineCount { get; }

    /// <summary>Shows who speaks a line, and answers what is said.</summary>
    protected abstract string Begin(int line);

    /// <summary>Told when the last line has faded away.</summary>
    protected abstract void TellEnd();

    public override void Show<T>(Node container, T data, Action? action)
    {
        reveal = new LineReveal(MessageText);
        MessageText.Content = "";
        arrowImage.Enabled = false;
        arrowImage.Node.MoveYTo(arrowImage.Node.Position.Y - ArrowMovePos, ArrowMoveSpeed).Ease(Ease.OutSine)
            .Loop(Tween.Endless, LoopType.BackAndForth);
        base.Show(container, data, () =>
        {
            action?.Invoke();
            Get<Group>()!.FadeTo(1, FadeTime).OnComplete(() => isWindowOpen = true);
        });
    }

    /// <summary>Bound to a tap on the window.</summary>
    public virtual void Next()
    {
        if (isMessageAnim) reveal.Complete();
        else if (isFinishLoadEmotionSprite && !isAnimationEnd) StartMessageAnimation();
    }

    public virtual void Skip() => End();

    protected virtual void OnLineShown() => arrowImage.Enabled = true;

    protected virtual void End()
    {
        if (isAnimationEnd) return;
        isAnimationEnd = true;
        Get<Group>()!.FadeTo(0, FadeTime).OnComplete(TellEnd);
    }

    void StartMessageAnimation()
    {
        if (nextMessageIndex >= LineCount)
        {
            End();
            return;
        }
        arrowImage.Enabled = false;
        var words = Begin(nextMessageIndex++);
        reveal.Start(words, OnLineShown);
    }
}
