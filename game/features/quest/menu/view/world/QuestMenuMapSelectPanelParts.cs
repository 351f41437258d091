using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>A map's page: its monitor, its name, and how far the player has come in each difficulty.</summary>
public sealed class QuestMenuMapSelectPanelParts : Component
{
    const string CompTextFormat = "{0}%";

    [Authored] Image mapImage = null!;
    [Authored] Text questTitleText = null!;
    [Authored] Node progress = null!;
    [Authored] Node comingSoon = null!;

    /// <summary>The easiest first.</summary>
    [Authored] Text[] compTexts = [];

    /// <param name="progressList">Nothing for a page that is no map.</param>
    public void SetData(Sprite? sprite, string title, List<int>? progressList)
    {
        mapImage.Sprite = sprite;
        progress.Active = questTitleText.Node.Active = progressList != null;
        comingSoon.Active = progressList == null;
        questTitleText.Content = title;
        foreach (var (level, text) in compTexts.Index()) text.Content = CompTextFormat.Filled(progressList?.ElementAtOrDefault(level) ?? 0);
    }
}
