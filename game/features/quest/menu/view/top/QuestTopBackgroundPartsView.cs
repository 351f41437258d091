using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>The map behind the menu, which clears like a morning.</summary>
public sealed class QuestTopBackgroundPartsView : Component
{
    const float FadeSeconds = 1;

    [Authored] Image picture = null!;

    protected override void OnCreated() => picture.FadeTo(1, FadeSeconds);
}
