using Engine;

namespace Duzoru.View.Card;

/// <summary>The silver medals before and after; what has become more is yellow.</summary>
public sealed class MedalChange : Component
{
    [Authored] Text beforeMedalValueText = null!, afterMedalValueText = null!;

    public void SetView(int before, int after, int most)
    {
        var shown = Math.Min(after, most).Grouped();
        beforeMedalValueText.Content = before.Grouped();
        afterMedalValueText.Content = before < after ? $"<color=yellow>{shown}</color>" : shown;
    }
}
