/*
 * Opens and closes a speech balloon by width and fades its text in and out. Size and text each
 * have one tween field, so a new resize stops only the last resize and a new fade only the last
 * fade. Subclasses choose the words and where a tap leads, and call the protected methods here.
 */
using System.Numerics;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>What a figure on the stage says in. Whatever it is asked to do ends what it was doing, and that calls back no more.</summary>
public abstract class AvatarBalloon : Component
{
    const float commentOpenAnimationTime = 0.2f, commentCloseAnimationTime = 0.2f;
    const float commentTextShowTime = 0.15f, commentTextClearTime = 0.15f;

    [Authored] protected Button commentButton = null!;
    [Authored] protected Text commentText = null!;
    [Authored] HyphenationTextComponent hyphenationText = null!;

    // these two tell that a tap leads somewhere
    [Authored] Image buttonOnBackgroundImage = null!, buttonOnArrowImage = null!;

    /// <summary>
    /// The authored size, taken before OnCreated sets the width to zero. Every resize aims at a
    /// part of it, so an interrupted one doesn't distort the next.
    /// </summary>
    Vector2 fullSize;
    Tween? unfolding, fading;

    /// <summary>
    /// True from the start of Unfold to the end of Fold, so also while the balloon is still
    /// closing.
    /// </summary>
    public bool IsOpen => commentButton.Node.Active;

    protected TransitionSceneButtonWithValue transitionButton => commentButton.Get<TransitionSceneButtonWithValue>()!;

    public void HideCommentTextImmediately()
    {
        // A fade still running would write its own alpha over the zero.
        fading?.Stop();
        commentText.Color = commentText.Color.WithAlpha(0);
    }

    protected override void OnCreated()
    {
        var area = commentButton.Node.Area!;
        fullSize = area.Size;
        area.Size = fullSize with { X = 0 };
        buttonOnBackgroundImage.Node.Scale = new Vector3(0, 1, 1);
        buttonOnArrowImage.Color = Color.Clear;
        commentButton.Node.Active = false;
    }

    protected void Unfold(bool leadsSomewhere, Action? callback)
    {
        commentButton.Node.Active = true;
        buttonOnBackgroundImage.Node.Active = buttonOnArrowImage.Node.Active = leadsSomewhere;
        Resize(1, commentOpenAnimationTime, () =>
        {
            // The arrow appears only at full width, and Fold clears it before the width shrinks.
            buttonOnArrowImage.Color = Color.White;
            callback?.Invoke();
        });
    }

    protected void Fold(Action? callback)
    {
        buttonOnArrowImage.Color = Color.Clear;
        Resize(0, commentCloseAnimationTime, () =>
        {
            commentButton.Node.Active = false;
            callback?.Invoke();
        });
    }

    protected void FadeIn(string? text, Action? callback)
    {
        // Only alpha is reset, so a text colour set just before this call is kept.
        HideCommentTextImmediately();
        hyphenationText.SetText(text);
        fading = commentText.FadeTo(1, commentTextShowTime).OnComplete(() => callback?.Invoke());
    }

    protected void FadeOut(Action? callback)
    {
        fading?.Stop();
        fading = commentText.FadeTo(0, commentTextClearTime).OnComplete(() =>
        {
            // The words stay until they have faded. If a FadeIn stops this fade, the emptying is
            // dropped too and can't wipe the new text.
            hyphenationText.SetText("");
            callback?.Invoke();
        });
    }

    void Resize(float part, float seconds, Action done)
    {
        unfolding?.Stop();
        // Part runs from 0 for closed to 1 for open and drives the balloon's width and the
        // background's X scale together, while the height stays.
        unfolding = new Sequence()
            .Append(commentButton.Node.Area!.SizeTo(fullSize with { X = fullSize.X * part }, seconds))
            .Join(buttonOnBackgroundImage.Node.ScaleXTo(part, seconds))
            .OnComplete(done);
    }
}
