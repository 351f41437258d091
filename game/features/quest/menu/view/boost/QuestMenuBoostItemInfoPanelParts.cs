/*
 * Fills a row with a boost's icon, description, count and remaining time. A click on its button
 * stores the choice in the shared data, from which the confirmation reads it.
 */
using Duzoru.Config;
using Duzoru.Data.Item;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>A row of the list of boosts.</summary>
public sealed class QuestMenuBoostItemInfoPanelParts : Component
{
    const float TimerUpdateTime = QuestMenuBoostItemStatusPanelButton.TimerUpdateTime;

    [Authored] RewardIcon itemImage = null!;
    [Authored] Text descriptionText = null!;
    [Authored] Text inventoryNumText = null!;
    [Authored] QuestMenuBoostItemPopupButton useButton = null!;
    [Authored] Node UnownedButton { get; set; } = null!;

    /// <summary>There while this boost runs.</summary>
    [Authored] RemainingTime useStatusPlate = null!;

    public void Setup(QuestMenuBoostItemPopupData bridgeData, ItemModel itemModel, UseBoostItemRecord? useBoostItemRecord)
    {
        itemImage.Show(new(ObjectType.Item, itemModel.ItemMstId));
        descriptionText.Content = itemModel.Description;
        inventoryNumText.Content = itemModel.Count.Grouped();
        // Exactly one of the two buttons is there: at a count of 0 the row stays visible but
        // offers no use.
        useButton.Node.Active = itemModel.Count > 0;
        UnownedButton.Active = itemModel.Count < 1;
        useButton.OnSelectAction = () =>
        {
            bridgeData.SetBoostItemUseInfo(itemModel, itemImage.Sprite);
            // The row's place is read at the click and not at setup.
            bridgeData.SetBoostItemSelectEntry(Node.Index);
        };
        useStatusPlate.Interval = TimerUpdateTime;
        // Without a record the end is the default time, which stands for no running boost. With 90
        // seconds left the text is "残り1分", with 45 it is "残り45秒".
        useStatusPlate.ShowAs(useBoostItemRecord?.endTime ?? default, static left => $"残り{QuestMenuMiscUtil.BoostTime(left)}");
    }
}
