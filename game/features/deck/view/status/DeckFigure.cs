using Engine;
using static Duzoru.Controller.Deck.DeckCardSelectController;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>A total that tells by an arrow and its colour whether it has risen or fallen.</summary>
public sealed class DeckFigure : Component
{
    public const string DefaultTextHexColor = "#1946a1", UpTextHexColor = "#ff9600", DownTextHexColor = "#006cff";
    const float ArrowFadeTime = 0.1f;

    [Authored] Text valueText = null!;
    [Authored] Image upArrowImage = null!, downArrowImage = null!;

    /// <summary>How far the figure steps aside for its arrow. One that changes while it's seen keeps that room free instead.</summary>
    [Authored(Optional = true)] float space;

    public static PrevStatus.Status Compare(int value, int before) =>
        value > before ? PrevStatus.Status.Up : value < before ? PrevStatus.Status.Down : PrevStatus.Status.NoChange;

    public void Show(int value) => Show(value, PrevStatus.Status.NoChange);
    public PrevStatus.Status Show(int value, int before) => Show(value, Compare(value, before));

    public PrevStatus.Status Show(int value, PrevStatus.Status change)
    {
        var isUp = change == PrevStatus.Status.Up;
        var isDown = change == PrevStatus.Status.Down;
        valueText.Content = Number(value);
        valueText.Color = Color.Parse(isUp ? UpTextHexColor : isDown ? DownTextHexColor : DefaultTextHexColor);
        valueText.Node.Area!.OffsetMax = new(isUp || isDown ? space : 0, 0);
        Fade(upArrowImage, isUp);
        Fade(downArrowImage, isDown);
        return change;
    }

    static void Fade(Image arrow, bool isShown)
    {
        Tween.Stop(arrow);
        arrow.FadeTo(isShown ? 1 : 0, ArrowFadeTime);
    }
}
