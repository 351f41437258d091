/*
 * Fills the tabs from the groups and marks the chosen one, leaving each tab's look to
 * GachaMenuPartsView.
 */
using Duzoru.Model.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The row of tabs.</summary>
public sealed class GachaMenuParts : Component
{
    /// <summary>The ids of the groups.</summary>
    public enum GachaMenuType { None = 0, Pickup = 1, Event = 2, Rare = 3, Ticket = 4 }

    [Authored] GachaMenuPartsView[] gachaMenuPartsViewList = [];

    public void Initialize(IEnumerable<GachaGroupModel> groups)
    {
        // Pairs by position and stops at the shorter side, so surplus tabs keep their authored
        // look and surplus groups are dropped.
        foreach (var (tab, group) in gachaMenuPartsViewList.Zip(groups)) tab.Initialize(group);
    }

    /// <param name="isGacha">Whether the chosen tab has anything on offer.</param>
    public void OnGachaMenuButtonType(GachaMenuType type, bool isGacha, bool isShowEffect)
    {
        foreach (var tab in gachaMenuPartsViewList)
        {
            tab.SetEnable(tab.MenuType == type);
            if (type == GachaMenuType.Pickup && !isGacha) tab.SetEnableTextWithDisableEfects();
            // Runs after the line that switches the glitter off, so the pickup tab glitters if
            // both conditions hold.
            if (isShowEffect && tab.MenuType == GachaMenuType.Pickup) tab.SetDisableTextWithEnableEfects();
        }
    }
}
