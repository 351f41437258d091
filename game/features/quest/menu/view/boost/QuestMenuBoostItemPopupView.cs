/*
 * Lists the boosts from the shared QuestMenuBoostItemPopupData, one row for each, and lets the
 * rows slide in. Choosing a row writes the item into that data, and closing takes it out again.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Every boost of the game, also those that the player has none of.</summary>
public sealed class QuestMenuBoostItemPopupView : PopupView, IReads<QuestMenuBoostItemPopupData>
{
    /// <summary>Other names for BattleConfig.ItemEffectType, which the game goes by.</summary>
    public enum ItemEffectType { StaminaUp = 1, ExpBoost = 2, JobExpBoost = 3, GoldBoost = 4, DropBoost = 5, ExpUp = 6, JobExpUp = 7 }

    /// <summary>
    /// The row's number counts from 1 and has three digits, so the first row is
    /// "001BoostItemPanle".
    /// </summary>
    const string PanleNameFormat = "{0:d3}BoostItemPanle";

    [Authored] ScrollView boostItemContentList = null!;
    [Authored] QuestMenuBoostItemInfoPanelParts panelTemplate = null!;
    [Authored] QuestMenuBoostItemPopupButton closeButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type leaves the popup unshown.
        if (data is not QuestMenuBoostItemPopupData bridgeData) return;
        closeButton.OnSelectAction = () => bridgeData.SetBoostItemUseInfo(null, null);
        base.Show(container, data, action);
        var list = new ListEntrance(boostItemContentList);
        list.Refill(() =>
        {
            foreach (var (index, item) in bridgeData.Boosts.Index())
            {
                // Matched by item, so a row shows time only for its own boost and not for another
                // with the same effect. The list is sorted by end, so of several the first to end
                // is taken.
                var running = bridgeData.BoostItemList.FirstOrDefault(boost => boost.effectItemMstId == item.ItemMstId);
                list.Add(panelTemplate, PanleNameFormat.Filled(index + 1)).Setup(bridgeData, item, running);
            }
        });
    }
}
