using Duzoru.Config.QuestMenu;
using Engine;
using Zephan;

namespace Duzoru.View.QuestMenu;

/// <summary>Cuts a built-in picture into sky, scenery and ground, for trying backgrounds without downloading them.</summary>
public static class QuestMenuBGCreater
{
    /// <summary>Where the pictures of <see cref="QuestMenuConfig.DebugImageFilePath"/> are drawn.</summary>
    const string Drawing = "battle/ground/";

    static readonly Rect[] ImageRect = [new(0, 768, 1024, 256), new(0, 512, 1024, 256), new(0, 0, 1024, 512)];

    /// <returns>Nothing when there is no such picture.</returns>
    public static List<Sprite>? CreateBGSprete(string fileName)
    {
        if (DefaultContainer.Resolve<Sprites>().Get(Drawing + fileName).Texture is not { IsPlaceholder: false } texture) return null;
        return [.. ImageRect.Select(strip =>
            new Sprite(texture, strip, new(0.5f)) { Name = QuestMenuConfig.DebugImageFilePath + fileName })];
    }

    [Spare] public static void DestroyBGSprete(List<Sprite>? list) => list?.Clear();
}
