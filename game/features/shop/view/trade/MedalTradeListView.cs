using Duzoru.AssetBundle.Item;
using Duzoru.Config.Shop;
using Duzoru.Model.Common;
using Duzoru.Model.MedalTrade;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>The offers that a trade screen shows, the medals to pay with, and the page that is open.</summary>
public sealed record MedalTradeShelf(List<MedalTradeModel> Offers, int MedalItemMstId, int MedalCount, int NowPage,
    int MaxPageNum, int PageUnit);

/// <summary>What both trade screens show: the medals held, and a page of offers.</summary>
public abstract class MedalTradeListView : Component
{
    [Authored] Image medalIconImage = null!;
    [Authored] Text medalCountText = null!;
    [Authored] PagingPartsView pagingParts = null!;
    [Authored] protected RowList scroller = null!;

    MedalTradeShelf shelf = null!;
    Sprite? medalSprite;
    UIScrollRectExtParam? extParam;

    public void UpdatePageIndex(int nowPage)
    {
        pagingParts.UpdatePageIndex(nowPage);
        var page = shelf.Offers.Skip((nowPage - 1) * shelf.PageUnit).Take(shelf.PageUnit).ToList();
        scroller.Show<MedalTradeModel, MedalTradeContentItem>(page, Fill);
        var rows = scroller.Node.FindDown<ScrollView>()!;
        rows.ElementsEnter(extParam = rows.ElementsConceal(extParam));
    }

    protected virtual string NameOf(MedalTradeModel offer) => offer.Name;

    protected void Show(MedalTradeShelf shown)
    {
        shelf = shown;
        medalCountText.Content = shelf.MedalCount.Grouped();
        pagingParts.Node.Active = shelf.Offers.Count > 0;
        pagingParts.SetData(shelf.MaxPageNum, isSkipButton: false, 1, isInputText: false);
        UpdatePageIndex(shelf.NowPage);
        Run(ItemAssetLoader.Instance.LoadItemSSprite(shelf.MedalItemMstId, sprite =>
        {
            medalIconImage.Fit(medalSprite = sprite);
            foreach (var row in scroller.Node.FindAllDown<MedalTradeContentItem>()) row.SetMedalSprite(sprite);
        }));
    }

    void Fill(MedalTradeContentItem row, MedalTradeModel offer)
    {
        var canTrade = shelf.MedalCount >= offer.RequiredNum && offer.RemainTradeNum > 0;
        row.SetView(offer.MedalTradeMstId, NameOf(offer), offer.RequiredNum, canTrade, "残り{0:#,0}回".Filled(offer.RemainTradeNum),
            offer.ObjectType, offer.ObjectId);
        row.SetMedalSprite(medalSprite);
        row.SetContentSprite(null);
        Run(new Reward(offer.ObjectType, offer.ObjectId).LoadPicture(sprite => row.SetContentItemSprite(offer.MedalTradeMstId, sprite)));
    }
}

public sealed class MedalTradeMemberCardView : MedalTradeListView
{
    const string CardRefineOnText = "ON", CardRefineOffText = "OFF";

    [Authored] Text seriesNameText = null!, cardRefineValueText = null!;

    public void SetView(MedalTradeShelf shelf, string seriesName, bool isRefined)
    {
        (seriesNameText.Content, cardRefineValueText.Content) = (seriesName, isRefined ? CardRefineOnText : CardRefineOffText);
        Show(shelf);
    }

    protected override string NameOf(MedalTradeModel offer) => "{0} ★{1}".Filled(offer.Name, offer.Rarity);
}

public sealed class MedalTradeOtherItemView : MedalTradeListView
{
    const string ResultEmptyText = "該当する{0}がありません";

    [Authored] Text titleText = null!;
    [Authored]
    Node medalTradeCostumePrefab =
        null!, medalTradeItemPrefab = null!, medalTradeMaterialPrefab = null!, medalTradeJobPrefab = null!;

    public void SetCostumeView(MedalTradeShelf shelf, string title) => SetView(shelf, title, medalTradeCostumePrefab);
    public void SetItemView(MedalTradeShelf shelf, string title) => SetView(shelf, title, medalTradeItemPrefab);
    public void SetMaterialView(MedalTradeShelf shelf, string title) => SetView(shelf, title, medalTradeMaterialPrefab);
    public void SetJobView(MedalTradeShelf shelf, string title) => SetView(shelf, title, medalTradeJobPrefab);

    void SetView(MedalTradeShelf shelf, string title, Node row)
    {
        (titleText.Content, scroller.EmptyText, scroller.Row) = (title, ResultEmptyText.Filled(title), row);
        Show(shelf);
    }
}
