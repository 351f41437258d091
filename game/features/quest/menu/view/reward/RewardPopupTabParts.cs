using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

public sealed class RewardPopupTabParts : Component
{
    [Authored] RewardPopupTabButton[] tabButtons = [];

    public void Select(int tabIndex)
    {
        foreach (var (index, tab) in tabButtons.Index()) tab.Node.ShowChosen(index == tabIndex);
    }
}

/// <summary>Tells the list of rewards that it stands in, not the scene.</summary>
public sealed class RewardPopupTabButton : Component, ITapHandler
{
    [Authored] int tabIdx;

    public void OnPointerClick(Pointer pointer) => Node.FindUp<QuestEventRewardListPopup>()?.OnClickTab(tabIdx);
}
