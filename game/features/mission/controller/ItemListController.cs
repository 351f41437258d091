/*
 * Lists the items that the player holds, a page at a time. OnStarted reads the masters and then
 * runs InitializeItemData, which fetches the stock and the user, sets up the paging and draws the
 * first page. ChangePage only redraws from itemModelList and fetches nothing. After an item is
 * used, InitializeItemData runs again to bring the list up to date.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Item;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.Controller.Item;

/// <summary>The items that the player holds, to use them or to go where they are spent.</summary>
public sealed partial class ItemListController : BaseController, IItemListEventHandler, IPagingEventHandler
{
    const int PageMaxNum = 20;

    [Authored] Node itemList = null!, backgroundTemplate = null!;
    [Authored] ScrollView itemScrollViewObj = null!;
    [Authored] ItemButtonView itemButtonTemplate = null!;
    [Authored] Node noDataTextObj = null!;
    [Authored] PagingPartsView pagingPartsView = null!;

    List<ItemMstModel> itemMstList = [];

    /// <summary>Those within their period.</summary>
    List<ItemModel> itemModelList = [];

    /// <summary>
    /// Each row needs it, so InitializeItemData draws nothing while it is null.
    /// </summary>
    UserModel? userModelRecord;

    public override void OnTransitionSceneBackStart() => ClosePopupOr(base.OnTransitionSceneBackStart);

    public void ChangePage(int page)
    {
        pagingPartsView.UpdatePageIndex(page);
        SetItemData(page);
    }

    protected override void OnStarted()
    {
        Run(SetBackground(backgroundTemplate.Copy(), null));
        // The masters come first, because a tap looks its item up in itemMstList, and one that
        // isn't there is refused.
        GetItemMstList();
        InitializeItemData();
    }

    /// <summary>Without any, the stored masters are gone, and only a login brings them back.</summary>
    void GetItemMstList()
    {
        itemMstList = ItemMstModelRepository.Instance.GetAll();
        if (itemMstList.Count == 0) ToTitle();
    }

    void InitializeItemData()
    {
        Run(Steps());
        IEnumerator Steps()
        {
            List<ItemModel>? all = null;
            yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(found => all = found, OnShowErrorPopup);
            // Nothing was found or fetched, so the page is left as it stands.
            if (all == null) yield break;
            itemModelList = all.FindAll(static item => item.IsUseItem());
            yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModelRecord = user, OnShowErrorPopup);
            if (userModelRecord == null) yield break;

            // Items used up stay in the stock with a count of 0, and are left out of both the rows
            // and the number of pages.
            var count = CreatePossesionItemList(itemModelList).Count;
            itemScrollViewObj.Node.Active = count > 0;
            pagingPartsView.Node.Active = count > 0;
            noDataTextObj.Active = count < 1;
            // Rounds up: 40 items give 59 / 20 = 2 pages, 41 give 60 / 20 = 3, and none gives 19 /
            // 20 = 0.
            pagingPartsView.SetData((count + PageMaxNum - 1) / PageMaxNum, isSkipButton: false, 1, isInputText: false);
            // Back to the first page, since the page that was open may no longer exist after a
            // use.
            SetItemData(1);
        }
    }

    void SetItemData(int nowPage)
    {
        ResetItems();
        // Pages count from 1, so page 2 skips 20 items and shows the 21st to the 40th. A page past
        // the end has no rows.
        foreach (var item in CreatePossesionItemList(itemModelList).Skip((nowPage - 1) * PageMaxNum).Take(PageMaxNum))
        {
            var row = itemButtonTemplate.Node.Copy(itemList);
            row.Name = $"Item{item.ItemMstId}";
            row.Get<ItemButtonView>()!.Setup(userModelRecord!, item, item.ItemMst,
                show => Run(ItemAssetLoader.Instance.LoadItemSSprite(item.ItemMst, show)));
        }
        // Set for each page, so that the position of the last one isn't carried over.
        itemScrollViewObj.Position = Vector2.UnitY;
    }

    static List<ItemModel> CreatePossesionItemList(List<ItemModel> items) => items.FindAll(static item => item.Count > 0);

    void ResetItems()
    {
        // Loops over a copy, because destroying a row changes the children that are being walked
        // through.
        foreach (var row in itemList.Children.ToArray()) row.DestroyNow();
    }
}
