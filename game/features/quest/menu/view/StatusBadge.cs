using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>New, cleared or complete: stages and areas number these alike.</summary>
public sealed class StatusBadge : Component
{
    [Authored] Sprite[] badges = [];

    public void Show(int status)
    {
        Node.Active = status >= (int)StageStatus.New && status <= badges.Length;
        if (Node.Active) Get<Image>()!.Sprite = badges[status - 1];
    }
}
