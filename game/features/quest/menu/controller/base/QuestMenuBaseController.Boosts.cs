/*
 * Lets the player use a boost item from the header: a press on a free place loads the stock, a
 * list opens, a question follows, and the item is used on the server. Plate, list and question
 * share one data object, Boosts, and the item chosen in it decides what a button press means. The
 * stock must be in it before the list opens.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Item;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.QuestMenu;

public abstract partial class QuestMenuBaseController : IQuestMenuBoostItemPlateEventHandler, IQuestMenuUseBoostItemPopupButtonEventHandler
{
    static readonly Popup<QuestMenuBoostItemPopupData> BoostList = new("BoostItemUsePopup"), BoostQuestion = new("BoostItemConfirmPopup");

    QuestMenuBoostItemPopupData Boosts => initialData.boostItemBridgeData;

    public void OnSelectBoostItemButton(int id, UseBoostItemRecord? useBoostItemRecord)
    {
        if (useBoostItemRecord != null) RewardDetailExtension.Show(new(ObjectType.Item, useBoostItemRecord.effectItemMstId));
        else Run(OfferBoosts());
    }

    /// <summary>The buttons have chosen an item or dropped the choice before this hears of them.</summary>
    public void OnSelectPopupButton(PopupView popupView, Action? action)
    {
        // No item closes either popup, an item in the list leads to the question, and an item in
        // the question is used.
        switch (popupView, Boosts.ItemModel)
        {
            case (QuestMenuBoostItemPopupView or QuestMenuBoostItemConfirmPopupView, null):
                OnHidePopup(popupView, action);
                break;
            case (QuestMenuBoostItemPopupView, _):
                Open(BoostQuestion, Boosts, action);
                break;
            case (QuestMenuBoostItemConfirmPopupView, { } item):
                OnHidePopupAll(() => ExecuteUseBoostItem(item));
                break;
        }
    }

    protected void InitBoostItemPlate()
    {
        // The tutorial switches the header off before this runs, and a hidden plate gets no data.
        if (boostItemStatusPanelParts.Node.Active) boostItemStatusPanelParts.SetBridgeData(Boosts);
    }

    IEnumerator OfferBoosts()
    {
        List<ItemModel>? stock = null;
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(found => stock = found, OnShowErrorPopup);
        // Still null means that the load failed and the error was shown, so neither the list nor
        // the shop is offered.
        if (stock == null) yield break;
        Boosts.PossessionItemList = stock;
        if (Boosts.HasAny) Open(BoostList, Boosts);
        else OnShowConfirmPopup(QuestMenuConfig.NotPossessingBoostItemMessage, () => OnTransitionSceneStart(SceneType.ShopTop), null, null);
    }

    void ExecuteUseBoostItem(ItemModel item)
    {
        Log.Debug($"[ExecuteUseBoostItem] Use Boost Item : {item.ItemMstId}");
        ItemApi.UseItemData(item.ItemMstId, QuestMenuBoostItemConfirmPopupView.UseBoostItemNum, _ =>
        {
            // The answer may arrive after the player has left the scene, when there is no plate
            // left to update.
            if (this.IsAlive()) boostItemStatusPanelParts.UpdateItemButtonStatus(isForceUpdate: true);
        }, OnShowErrorPopup);
    }
}
