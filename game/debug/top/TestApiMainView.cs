using Engine;

namespace Duzoru.Development.View;

/// <summary>A place for whatever a call under development has to say.</summary>
public sealed class TestApiMainView : Component
{
    [Authored] Text resultText = null!;

    [Spare] public void SetResultText(string text) => resultText.Content = text;
}
