using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The clock and the chat's newest line once more, to be seen over the quiz. It waits above the screen.</summary>
public sealed class GvgBattleOverPopupHeaderTimerView : Component
{
    const float SlideTime = 0.3f;

    [Authored] float showPositionY;

    float startPositionY;

    public void Show(float delay) => Slide(showPositionY).Delay(delay);
    public void Hide() => Slide(startPositionY);

    protected override void OnCreated() => startPositionY = Node.Area!.AnchoredPosition.Y;

    Tween Slide(float y)
    {
        Tween.Stop(Node);
        return Node.Area!.SlideYTo(y, SlideTime).Whole().Ease(Ease.InOutCubic);
    }
}
