/*
 * Fills the question that stands before a draw paid with crystals. Show accepts only its own
 * InitialData, has Initialize write the texts and set up the draw button, and then passes on to
 * the base class. Nothing is spent here; the balance is worked out for display alone. The medal
 * and the bonus item each have a GachaExtraRow, which hides itself when it has no item.
 */
using Duzoru.AssetBundle.Item;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

/// <summary>Asks before crystals are spent, and tells what comes with the cards.</summary>
public sealed class GachaConfirmPopupParts : PopupView
{
    public sealed record InitialData(GachaSeriesModel gachaSeriesModel, GachaModel gachaModel, GachaMedalModel? gachaMedalModel, int coin);

    [Authored] Text gachaConfirmHeadingValueText = null!, gachaTimeValueText = null!;
    [Authored] Text beforeCrystalCountValueText = null!, afterCrystalCountValueText = null!;
    [Authored] GachaExecSingleButton gachaExecSingleButton = null!;
    [Authored] GachaExtraRow medalRow = null!;

    /// <summary>Only the popup of offers with a bonus item has it.</summary>
    [Authored(Optional = true)] GachaExtraRow? bonusItemRow;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type, or null, ends the call before base.Show, so the popup is neither
        // filled nor shown.
        if (data is not InitialData asked) return;
        Initialize(asked.gachaSeriesModel, asked.gachaModel, asked.gachaMedalModel, asked.coin);
        base.Show(container, data, action);
    }

    public void Initialize(GachaSeriesModel gachaSeriesModel, GachaModel gachaModel, GachaMedalModel? gachaMedalModel, int coin)
    {
        var cards = gachaModel.RepeatCount.Grouped();
        gachaConfirmHeadingValueText.Content = GachaConfirmText.Filled(Yellow, NameOf(gachaSeriesModel, gachaModel), cards);
        gachaTimeValueText.Content = GachaTimeText.Filled(cards, gachaModel.Price.Grouped());
        beforeCrystalCountValueText.Content = coin.Grouped();
        // With 3000 coins and a price of 500 this shows 2500.
        afterCrystalCountValueText.Content = (coin - gachaModel.Price).Grouped();
        gachaExecSingleButton.Initialize(gachaModel, isTicket: false, iconSprite: null);
        medalRow.Show(gachaMedalModel);
        // The bonus item is looked up only for an offer that is flagged for it; otherwise the row
        // gets null and hides. A popup without the row skips the whole call, lookup included.
        bonusItemRow?.Show(gachaModel.isBonusItemAdd ? GachaBonusItemModelRepository.Instance.GetGachaBonusItem() : null);
    }
}

/// <summary>An item that comes with the cards, and how long it can be used.</summary>
public sealed class GachaExtraRow : Component
{
    [Authored] Text medalNameText = null!, medalTimeLimitText = null!;
    [Authored] Image medalIconImage = null!;

    public void Show(GachaExtraModel? extra)
    {
        // A missing extra and an id without an item both end in null, and the row is hidden.
        var item = extra == null ? null : ItemMstModelRepository.Instance.GetByItemMstId(extra.ItemMstId);
        // Set both ways, so a row that was hidden comes back when Show gets an item again.
        Node.Active = item != null;
        if (item == null) return;
        medalNameText.Content = item.Name;
        medalTimeLimitText.WriteEnd(MedalTimeLimitText, item.EndTime);
        GachaPictures.Load(ItemAssetLoader.Instance.LoadItemSSprite(item, sprite => medalIconImage.Reveal(sprite)));
    }
}
