using Engine;

namespace Duzoru.View.Help;

/// <summary>Beside an image: the sign of a category of the help. One that has none keeps the image's own.</summary>
public sealed class HelpEmblem : Component
{
    /// <summary>By the category's id, from 1.</summary>
    [Authored] Sprite[] emblems = [];

    public void Show(int mainCategoryId)
    {
        if (emblems.ElementAtOrDefault(mainCategoryId - 1) is { } emblem) Get<Image>()!.Sprite = emblem;
    }
}
