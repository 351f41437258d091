using Engine;
using LumoCommon;

namespace Duzoru.View.Common;

/// <summary>Covers what a tall screen has above and below a picture in the usual shape.</summary>
public sealed class CommonBelt : SceneSingleton<CommonBelt>
{
    [Authored] Node[] beltObjects = [];

    public void Show() => Set(true);
    public void Hide() => Set(false);

    void Set(bool shown)
    {
        // where there is nothing to cover, not even an edge may show
        foreach (var belt in beltObjects) belt.Active = shown && belt.Area!.Size.Y > 1;
    }
}
