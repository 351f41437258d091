/*
 * Fills a popup with one row for each boost of the player's own member. The base popup is shown
 * first, then a coroutine adds the rows in list order, waiting for each picture before it starts
 * the next row.
 */
using System.Collections;
using Duzoru.AssetBundle.Item;
using Duzoru.Model.Item;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The boosts that the player took into the battle. One that the master doesn't know is left out.</summary>
public sealed class QuestBattleBoostItemPopupView : PopupView
{
    [Authored] Node boostItemPartsPrefab = null!, boostItemWindow = null!;

    public override void Show(Node container, Action? action)
    {
        base.Show(container, action);
        Run(Fill());
    }

    IEnumerator Fill()
    {
        // Without an own member the list is empty and the window stays without rows.
        var ids = QuestBattleMemberModelRepository.Instance.FindOwn()?.BoostItemMstIdList ?? [];
        foreach (var item in ids.Select(ItemMstModelRepository.Instance.GetByItemMstId).OfType<ItemMstModel>())
        {
            var row = boostItemPartsPrefab.Copy(boostItemWindow).Get<QuestBattleBoostItemParts>()!;
            // The texts go in before the picture is loaded, so a row can be read while its image
            // is still on the way.
            row.SetupText(item.Name, item.Description);
            yield return ItemAssetLoader.Instance.LoadItemLSprite(item, row.SetupImage);
        }
    }
}

public sealed class QuestBattleBoostItemParts : Component
{
    [Authored] Image itemImage = null!;
    [Authored] Text descriptionText = null!, nameText = null!;

    public void SetupText(string name, string description) => (nameText.Content, descriptionText.Content) = (name, description);

    public void SetupImage(Sprite? itemSprite)
    {
        itemImage.Sprite = itemSprite;
        // Without a sprite the image is switched off, so that no blank picture is drawn.
        itemImage.Enabled = itemSprite != null;
    }
}
