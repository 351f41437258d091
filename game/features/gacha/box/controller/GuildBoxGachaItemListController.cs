/*
 * Lists the contents of the guild's box, twenty to a page. OnStarted fetches the whole list once
 * into getContentListRes, and changing the page only cuts another slice from it, without a new
 * request. The first page and later ones all go through SetItemData, which conceals the elements,
 * rebuilds the rows and plays their entrance. A tap on a prize arrives at OnOpenItemDetailPopup,
 * which chooses the popup by type.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Net.Http.GuildGacha;
using Duzoru.Util.Extensions;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Duzoru.View.GuildBoxGacha;
using Engine;
using LumoCommon.Util;
using static Duzoru.View.CardDetail.CardDataDetailPopupParts;

namespace Duzoru.Controller.GuildBoxGacha;

/// <summary>What the guild's box holds, and how much of it is left.</summary>
public sealed class GuildBoxGachaItemListController : BaseController, IItemDetailPopupEventHandler, IPagingEventHandler
{
    const int PageMaxNum = 20;

    static readonly Popup<InitData> CardPopup = new(nameof(CardDataDetailPopupParts));

    [Authored] Node itemList = null!, itemButtonPrefab = null!;
    [Authored] ScrollView scrollRect = null!;
    [Authored] PagingPartsView pagingPartsView = null!;

    GuildGachaApi.GetContentListRes getContentListRes = new();
    UIScrollRectExtParam? extParam;

    GuildGachaApi.Content[] Contents => getContentListRes.contentList ?? [];

    public void ChangePage(int page)
    {
        pagingPartsView.UpdatePageIndex(page);
        SetItemData(page);
    }

    public void OnOpenItemDetailPopup(int type, int id)
    {
        // A type without a case here, such as Money, opens nothing.
        switch ((ObjectType)type)
        {
            case ObjectType.Item or ObjectType.RareItem: Run(ShowItemDetailPopup(id)); break;
            case ObjectType.Card or ObjectType.RareCard: ShowCardDetailPopup(id); break;
            case ObjectType.CurrentCoin or ObjectType.FreeCoin: Run(ShowCoinDetailPopup()); break;
        }
    }

    /// <summary>
    /// Hands the earlier state back in and keeps what is returned, which IStartAnimation needs for
    /// the entrance.
    /// </summary>
    public void PrepareAnimation() => extParam = scrollRect.ElementsConceal(extParam);

    public void StartAnimation() => Run(IStartAnimation());

    protected override void OnStarted() => GuildGachaApi.GetContentList(answer =>
    {
        getContentListRes = answer;
        // Rounds up to whole pages: 40 prizes give 59 / 20 = 2, 41 give 60 / 20 = 3, and an empty
        // box gives 0.
        pagingPartsView.SetData((Contents.Length + PageMaxNum - 1) / PageMaxNum, isSkipButton: false, pageNum: 1, isInputText: false);
        SetItemData(1);
    }, errors => OnShowErrorPopup(errors, OnTransitionSceneBackStart, null));

    void SetItemData(int nowPage)
    {
        // Has to come before StartAnimation, which uses extParam without a null check.
        PrepareAnimation();
        // Pages count from 1: page 2 skips 20 and takes the 21st to the 40th. The last page may be
        // shorter.
        CreateItemList(Contents.Skip((nowPage - 1) * PageMaxNum).Take(PageMaxNum));
        StartAnimation();
    }

    void CreateItemList(IEnumerable<GuildGachaApi.Content> itemDataList)
    {
        SceneObjectUtil.DeleteAllChildren(itemList);
        foreach (var content in itemDataList)
            itemButtonPrefab.Copy(itemList).Get<GuildBoxGachaItemPrefabView>()!.SetData(content, getContentListRes.isJoinGuild);
        // Stops a scroll still in motion and returns the list to its origin, or the new page would
        // open where the last one was left.
        scrollRect.Velocity = default;
        itemList.Area!.AnchoredPosition = default;
    }

    IEnumerator IStartAnimation()
    {
        var isIn = false;
        scrollRect.ElementsEnter(extParam!, () => isIn = true);
        yield return Wait.Until(() => isIn);
    }

    /// <summary>
    /// A rare item is shown as a plain Item, and either kind of coin as FreeCoin, which needs no
    /// id.
    /// </summary>
    IEnumerator ShowItemDetailPopup(int itemMstId) => ShowDetail(new(ObjectType.Item, itemMstId));
    IEnumerator ShowCoinDetailPopup() => ShowDetail(new(ObjectType.FreeCoin));

    /// <summary>Once the picture is at hand, so that the popup doesn't open empty.</summary>
    IEnumerator ShowDetail(Reward prize) => this.Await(prize.LoadPicture, _ => RewardDetailExtension.Show(prize));

    void ShowCardDetailPopup(int cardMstid)
    {
        // An id that the repository doesn't know opens no popup.
        if (CardModelRepository.Instance.GetCardModel(cardMstid) is { } card)
            Open(CardPopup, new(ParentSceneType.Other, card, false) { voiceButtonVisibility = true });
    }
}
