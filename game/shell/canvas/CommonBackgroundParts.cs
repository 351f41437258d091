using Engine;

namespace Duzoru.View.Common;

/// <summary>A background made of pictures, which it lets go of when it leaves.</summary>
public sealed class CommonBackgroundParts : Component
{
    [Authored] Image[] backgroundImages = [];

    public Group? GetCanvasGroup() => Get<Group>();

    protected override void OnDestroyed()
    {
        foreach (var image in backgroundImages) image.Sprite = null;
    }
}
