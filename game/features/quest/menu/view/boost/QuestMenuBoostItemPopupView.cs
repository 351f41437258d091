using Duzoru.Config;
using Duzoru.Config.Battle;
using Duzoru.Data.Item;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Every boost of the game, also those that the player has none of.</summary>
public sealed class QuestMenuBoostItemPopupView : PopupView, IReads<QuestMenuBoostItemPopupData>
{
    public enum ItemEffectType { StaminaUp = 1, ExpBoost = 2, JobExpBoost = 3, GoldBoost = 4, DropBoost = 5, ExpUp = 6, JobExpUp = 7 }

    const string PanleNameFormat = "{0:d3}BoostItemPanle";

    [Authored] ScrollView boostItemContentList = null!;
    [Authored] QuestMenuBoostItemInfoPanelParts panelTemplate = null!;
    [Authored] QuestMenuBoostItemPopupButton closeButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMenuBoostItemPopupData bridgeData) return;
        closeButton.OnSelectAction = () => bridgeData.SetBoostItemUseInfo(null, null);
        base.Show(container, data, action);
        var list = new ListEntrance(boostItemContentList);
        foreach (var (index, item) in bridgeData.PossessionItemList.Where(static item => item.Type == (int)BattleConfig.ItemType.Boost)
            .Index())
        {
            var running = bridgeData.BoostItemList.FirstOrDefault(boost => boost.effectItemMstId == item.ItemMstId);
            list.Add(panelTemplate, PanleNameFormat.With(index + 1)).Setup(bridgeData, item, running);
        }
    }
}

/// <summary>A row of the list of boosts.</summary>
public sealed class QuestMenuBoostItemInfoPanelParts : Component
{
    [Authored] RewardIcon itemImage = null!;
    [Authored] Text descriptionText = null!;
    [Authored] Text inventoryNumText = null!;
    [Authored] QuestMenuBoostItemPopupButton useButton = null!;
    [Authored] Node unownedButton = null!;

    /// <summary>There while this boost runs.</summary>
    [Authored] RemainingTime useStatusPlate = null!;

    public void Setup(QuestMenuBoostItemPopupData bridgeData, ItemModel itemModel, UseBoostItemRecord? useBoostItemRecord)
    {
        itemImage.Show(new(ObjectType.Item, itemModel.ItemMstId));
        descriptionText.Content = itemModel.Description;
        inventoryNumText.Content = itemModel.Count.Grouped();
        (useButton.Node.Active, unownedButton.Active) = (itemModel.Count > 0, itemModel.Count < 1);
        useButton.OnSelectAction = () =>
        {
            bridgeData.SetBoostItemUseInfo(itemModel, itemImage.Sprite);
            bridgeData.SetBoostItemSelectEntry(Node.Index);
        };
        useStatusPlate.ShowAs(useBoostItemRecord?.endTime ?? default, static left => $"残り{QuestMenuMiscUtil.BoostTime(left)}");
    }
}
