/*
 * Slides one message in and later fades it out, slides it back and destroys its node. Play leaves
 * by itself, while PlayNoHide stays until HideForce is called.
 */
using Engine;

namespace Duzoru.View.QuestBattle;

public sealed class QuestBattleSystemMessageView : Component
{
    const float showAnimationDuration = 0.2f, hideAnimationDuration = 0.2f, showMessageDuration = 3;
    const float HiddenY = 430, ShownY = 445;

    [Authored] Text text = null!;
    [Authored] Group canvasGroup = null!;

    /// <summary>Nothing once it is on its way out.</summary>
    Sequence? showAnimation;

    /// <summary>
    /// Alpha is 1 from the start, so only the slide is seen.
    /// </summary>
    public void Play(string message) => showAnimation = Enter(message, alpha: 1).Wait(showMessageDuration).Call(HideForce);

    public void PlayNoHide(string message) => showAnimation = Enter(message, alpha: 0);

    public void HideForce()
    {
        // Null means not yet played or already leaving, so a second call starts no second exit.
        if (showAnimation == null) return;
        showAnimation.Stop();
        showAnimation = null;
        // The entrance may have been stopped half faded, and the exit begins from full.
        canvasGroup.Alpha = 1;
        canvasGroup.FadeTo(0, hideAnimationDuration);
        Node.Area!.SlideYTo(HiddenY, hideAnimationDuration).OnComplete(Node.Destroy);
    }

    Sequence Enter(string message, float alpha)
    {
        // it may hold a coach's name, or the server's words
        (text.Content, canvasGroup.Alpha) = (message.Literal(), alpha);
        var area = Node.Area!;
        area.AnchoredPosition = area.AnchoredPosition with { Y = HiddenY };
        return new Sequence().Append(canvasGroup.FadeTo(1, showAnimationDuration)).Join(area.SlideYTo(ShownY, showAnimationDuration));
    }
}
