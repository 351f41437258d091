/*
 * Keeps one tab of a row open and puts reward badges on the tabs. A tap runs the button's Execute,
 * which passes its authored number to the handler; the row itself changes its look when SetInit or
 * SetUI is called.
 */
using Duzoru.EventHandler.Mission;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Mission;

/// <summary>The three tabs, and which of them have a reward waiting.</summary>
public sealed class MissionTabParts : Component
{
    [Authored] MissionTabButton[] tabButtons = [];

    public void SetUI(int tabIdx, bool isClick) => SetInit(tabIdx);

    public void SetInit(int tabIdx)
    {
        // Tabs count from 0 here but from 1 in SetBadge: tabIdx 1 opens the second tab, whose
        // badge goes by type 2.
        foreach (var (index, tab) in tabButtons.Index()) tab.SetOpen(index == tabIdx);
    }

    public void InitBadge() => SetBadge([]);

    /// <param name="typeId">Tabs, counted from 1.</param>
    public void SetBadge(List<int> typeId)
    {
        foreach (var (index, tab) in tabButtons.Index()) tab.SetAchievementBadge(typeId.Contains(index + 1));
    }
}

public sealed class MissionTabButton : BaseButton<IMissionTabHandler>
{
    bool isClick;

    [Authored] int tabIdx;
    [Authored] Node achievementBadge = null!;
    [Authored] Node whileOpen = null!;
    [Authored] Node whileClosed = null!;

    public void SetOpen(bool isOpen) => (whileOpen.Active, whileClosed.Active) = (isOpen, !isOpen);
    public void SetAchievementBadge(bool isView) => achievementBadge.Active = isView;
    [Spare] public void SetTabIdx(int index) => tabIdx = index;
    [Spare] public bool GetIsClick() => isClick;

    /// <summary>
    /// The flag flips before it is sent, so the first tap reports true and the second false.
    /// </summary>
    public override void Execute(IMissionTabHandler controller) => controller.OnChangeTab(tabIdx, isClick = !isClick);
}
