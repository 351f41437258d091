/*
 * Lists the item shop's offers and keeps them current after a purchase. Show stores the crystals
 * and offers, opens the popup, then builds a row for each offer that can be bought. UpdateViewList
 * swaps in a changed offer and refreshes the existing rows, while SetImage loads their pictures.
 * The crystal count must be up to date before rows are set up, because it decides whether their
 * buy buttons are enabled.
 */
using System.Collections;
using Duzoru.Model.Shop;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Shop.ShopConfig;

namespace Duzoru.View.Shop;

/// <summary>The offers for crystals. A special offer stands in the place of its regular one for as long as it can be bought.</summary>
public sealed class ItemShopListPartsPopupView : PopupView
{
    public sealed record InitData(int coinCount, List<ItemShopDataModel> itemShopDataModelAllList);

    readonly List<ItemShopItem> itemShopItemList = [];

    [Authored] Text coinCountText = null!;
    [Authored] ItemShopItem itemShopItemTemplate = null!;
    [Authored] ScrollView itemShopScrollRect = null!;

    /// <summary>
    /// The first holds every offer received, the second the ones chosen for display; the second is
    /// rebuilt from the first whenever an offer changes.
    /// </summary>
    List<ItemShopDataModel> itemShopDataModelAllList = [], itemShopDataModelList = [];
    int coinCount;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var crystals, var offers)) return;
        // Comes first because Initialize compares the prices with coinCount.
        UpdateCoin(crystals);
        SetViewItemShopDataModelList(offers);
        base.Show(container, data, action);
        Initialize();
    }

    /// <summary>
    /// Changes the number shown and the stored count; the rows keep their buttons until they are
    /// set up again.
    /// </summary>
    public void UpdateCoin(int coin) => coinCountText.Content = (coinCount = coin).Grouped();

    public void UpdateViewList(ItemShopDataModel updateItemShopDataModel)
    {
        // Builds a new list with the changed offer in place of the one with the same id, so the
        // order stays. An unknown id changes nothing.
        SetViewItemShopDataModelList(itemShopDataModelAllList
            .ConvertAll(offer => offer.ItemShopMstId == updateItemShopDataModel.ItemShopMstId ? updateItemShopDataModel : offer));
        foreach (var row in itemShopItemList)
        {
            var before = row.ItemShopMstId;
            // A row showing special offer 20 for regular offer 10 finds 20 while it can be bought.
            // Once it is sold out the list holds 10, which the second comparison finds, so the row
            // falls back to the regular offer.
            var offer =
                itemShopDataModelList.Find(shown => shown.ItemShopMstId == before || shown.ItemShopMstId == row.NormalItemShopMstId);
            if (offer is { CanBuyCount: true }) row.Setup(offer, coinCount >= offer.Price);
            else row.Node.Active = false;
            // The id changes when a row has moved to another offer, and then it needs a new
            // picture.
            if (row.ItemShopMstId != before) Run(row.LoadImage());
        }
    }

    /// <summary>
    /// itemShopItemList must not change while this runs, because a List's enumerator throws after a
    /// change.
    /// </summary>
    public IEnumerator SetImage()
    {
        foreach (var row in itemShopItemList) yield return row.LoadImage();
    }

    void SetViewItemShopDataModelList(List<ItemShopDataModel> offers)
    {
        itemShopDataModelAllList = offers;
        // Regular offers set the places and their order. A special one appears through its regular
        // offer, so one without a regular counterpart in the list is not shown.
        itemShopDataModelList =
        [
            .. from regular in offers
               where regular.SaleType == SaleType.Normal
               let special = offers.Find(offer => offer.SaleType == SaleType.Special && offer.NormalItemShopMstId == regular.ItemShopMstId)
               select special is { CanBuyCount: true } ? special : regular,
        ];
    }

    /// <summary>
    /// Offers that are sold out at opening get no row. The rows are added to those already held,
    /// and concealed before they enter.
    /// </summary>
    void Initialize()
    {
        foreach (var offer in itemShopDataModelList.Where(static offer => offer.CanBuyCount))
        {
            var row = itemShopItemTemplate.Node.Copy(itemShopScrollRect.Content).Get<ItemShopItem>()!;
            row.Setup(offer, coinCount >= offer.Price);
            itemShopItemList.Add(row);
        }
        itemShopScrollRect.ElementsEnter(itemShopScrollRect.ElementsConceal());
    }
}
