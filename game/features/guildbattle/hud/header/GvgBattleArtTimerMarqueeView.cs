using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>An art's name comes in from the right, rests, and goes out to the left, again and again.</summary>
public sealed class GvgBattleArtTimerMarqueeView : Component
{
    // seconds for each unit of the way
    const float inWordDuration = 0.005f, outWordDuration = 0.02f;

    /// <summary>Its left edge hangs on the box's right one.</summary>
    [Authored] Text textArtName = null!;

    Sequence? sequence;

    public string Text => textArtName.Content;

    public void SetText(string text)
    {
        textArtName.Content = text;
        StartAnimation();
    }

    public void StartAnimation()
    {
        var name = textArtName.Node.Area!;
        var textWidth = textArtName.PreferredWidth;
        var boxWidth = Node.Area!.Size.X;
        name.SizeDelta = name.SizeDelta with { X = textWidth };
        sequence?.Stop();
        sequence = new Sequence().On(this)
            .Append(Move(0, -boxWidth, inWordDuration)).Wait(3)
            .Append(Move(-boxWidth, -(boxWidth + textWidth), outWordDuration)).Wait(1)
            .Loop(Tween.Endless);

        Tween Move(float from, float to, float pace) =>
            Tween.Value(from, to, (from - to) * pace, x => name.AnchoredPosition = name.AnchoredPosition with { X = x }).Ease(Ease.Linear);
    }
}
