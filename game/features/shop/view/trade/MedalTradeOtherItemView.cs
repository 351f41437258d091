/*
 * Shows trade offers of four groups in one shared list. Each group has its own entry method, which
 * records the group, picks the row prefab, stores the group's list if it has one and then calls
 * SetView. SetView writes the title, sets up the scroller and calls Show, which fills the rows.
 * LoadPicture later uses the recorded group to choose the source of a picture.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Costume;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.MedalTrade;
using Engine;
using static Duzoru.Config.MedalTrade.MedalTradeConfig;

namespace Duzoru.View.MedalTrade;

/// <summary>The offers of costumes, items, material or rings: each group has its own row.</summary>
public sealed class MedalTradeOtherItemView : MedalTradeListView
{
    const float CardItemHeight = 184, OtherItemHeight = 174;
    const string ResultEmptyText = "該当する{0}がありません";

    [Authored] Text titleText = null!;
    [Authored] Node medalTradeCostumePrefab = null!, medalTradeItemPrefab = null!;
    [Authored] Node medalTradeMaterialPrefab = null!, medalTradeJobPrefab = null!;

    /// <summary>
    /// Decides the row height and the picture source, so it must be set before SetView runs.
    /// </summary>
    MedalTradeGroup medalTradeGroup;

    // one for each offer
    List<CostumeMstModel?> costumeMstModelList = [];
    /// <summary>
    /// Read only while the group is Material; a list left from an earlier call has no effect on
    /// other groups.
    /// </summary>
    List<CardMstModel?> cardMstModelList = [];

    public void SetCostumeView(List<MedalTradeModel> offers, List<CostumeMstModel?> costumes, string title,
        int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        medalTradeGroup = MedalTradeGroup.Costume;
        // Set before SetView, because the rows are built there from this prefab.
        scroller.Row = medalTradeCostumePrefab;
        // Must be in place before SetView, as filling the first page already reads it by index.
        costumeMstModelList = costumes;
        SetView(offers, title, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    public void SetItemView(List<MedalTradeModel> offers, string title,
        int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        // Items have no list of their own, so their pictures come from the base class.
        medalTradeGroup = MedalTradeGroup.Item;
        scroller.Row = medalTradeItemPrefab;
        SetView(offers, title, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    public void SetMaterialView(List<MedalTradeModel> offers, List<CardMstModel?> cards, string title,
        int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        medalTradeGroup = MedalTradeGroup.Material;
        scroller.Row = medalTradeMaterialPrefab;
        cardMstModelList = cards;
        SetView(offers, title, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    public void SetJobView(List<MedalTradeModel> offers, string title,
        int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        medalTradeGroup = MedalTradeGroup.Job;
        scroller.Row = medalTradeJobPrefab;
        SetView(offers, title, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    /// <summary>
    /// Expects the group and the row prefab to be set already; called directly, it reuses those of
    /// the last group.
    /// </summary>
    public void SetView(List<MedalTradeModel> offers, string title,
        int medalItemMstId, int medalCount, int nowPage, int maxPageNum, int pageUnit)
    {
        titleText.Content = title;
        // The title also names the group in the text for an empty list.
        scroller.EmptyText = ResultEmptyText.Filled(title);
        // Material rows show cards and are 184 high; the other groups use 174.
        scroller.RowHeight = medalTradeGroup == MedalTradeGroup.Material ? CardItemHeight : OtherItemHeight;
        Show(offers, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    /// <summary>
    /// A null entry fails its "when" test and falls to the last case, which loads by the offer's
    /// type and id.
    /// </summary>
    protected override IEnumerator LoadPicture(MedalTradeModel offer, int index, Action<Sprite?> show) => medalTradeGroup switch
    {
        MedalTradeGroup.Costume when costumeMstModelList[index] is { } costume =>
            CostumeAssetLoader.Instance.LoadCostumeIconSprite(costume, show),
        MedalTradeGroup.Material when cardMstModelList[index] is { } card => CardAssetLoader.Instance.LoadCardSSprite(card, show),
        _ => base.LoadPicture(offer, index, show),
    };
}
