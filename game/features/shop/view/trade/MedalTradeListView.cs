/*
 * Pages through a list of trade offers and fills a row for each. A subclass stores its own data
 * and then calls Show, which keeps the offers and draws the page through UpdatePageIndex and Fill.
 * NameOf and LoadPicture are the points where subclasses change a row.
 */
using System.Collections;
using Duzoru.AssetBundle.Item;
using Duzoru.Model.Common;
using Duzoru.Model.MedalTrade;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>What both trade screens show: the medals held, and a page of offers.</summary>
public abstract class MedalTradeListView : Component
{
    [Authored] Image medalIconImage = null!;
    [Authored] Text medalCountText = null!;
    [Authored] PagingPartsView pagingParts = null!;
    [Authored] protected RowList scroller = null!;

    List<MedalTradeModel> medalTradeModelList = [];
    int medalCount, pageUnit;
    /// <summary>
    /// Kept so that rows filled after the medal picture arrives, as on a later page, get it in
    /// Fill.
    /// </summary>
    Sprite? medalSprite;

    public void UpdatePageIndex(int nowPage)
    {
        pagingParts.UpdatePageIndex(nowPage);
        // Pages count from 1. Index comes before Skip, so the index runs over the whole list: with
        // 20 to a page, page 2 skips 20 and starts at index 20, which matches lists kept by the
        // subclasses.
        var page = medalTradeModelList.Index().Skip((nowPage - 1) * pageUnit).Take(pageUnit).ToList();
        scroller.Show(page, (MedalTradeContentItem row, (int Index, MedalTradeModel Offer) entry) => Fill(row, entry.Offer, entry.Index));
        scroller.SlideIn();
    }

    protected virtual string NameOf(MedalTradeModel offer) => offer.Name;

    /// <param name="index">Of the offer among all that are shown, and so of its card or costume.</param>
    protected virtual IEnumerator LoadPicture(MedalTradeModel offer, int index, Action<Sprite?> show) =>
        new Reward(offer.ObjectType, offer.ObjectId).LoadPicture(show);

    protected void Show(List<MedalTradeModel> offers, int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        (medalTradeModelList, this.medalCount, this.pageUnit) = (offers, medalCount, pageUnit);
        medalCountText.Content = medalCount.Grouped();
        pagingParts.Node.Active = offers.Count > 0;
        pagingParts.SetData(maxPageNum, isSkipButton: false, 1, isInputText: false);
        // Needs the fields set above, and the subclass's lists too, since it fills rows at once.
        UpdatePageIndex(nowPage);
        Run(ItemAssetLoader.Instance.LoadItemSSprite(medalItemMstId, sprite =>
        {
            medalIconImage.Fit(medalSprite = sprite);
            // Reaches the rows that were filled before the picture was there.
            foreach (var row in scroller.Node.FindAllDown<MedalTradeContentItem>()) row.SetMedalSprite(sprite);
        }));
    }

    void Fill(MedalTradeContentItem row, MedalTradeModel offer, int index)
    {
        // The row allows a trade if one can be paid and at least one is left.
        var canTrade = medalCount >= offer.RequiredNum && offer.RemainTradeNum > 0;
        row.SetView(offer.MedalTradeMstId, NameOf(offer), offer.RequiredNum, canTrade, "残り{0:#,0}回".Filled(offer.RemainTradeNum),
            offer.ObjectType, offer.ObjectId);
        row.SetMedalSprite(medalSprite);
        // Clears the former offer's picture, which would otherwise stay until the new one loads.
        row.SetContentSprite(null);
        Run(LoadPicture(offer, index, sprite => row.SetContentItemSprite(offer.MedalTradeMstId, sprite)));
    }
}
