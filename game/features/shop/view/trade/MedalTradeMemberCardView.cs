/*
 * Adapts the shared trade list to members' cards. SetView keeps the cards, sets the row height and
 * headings and calls Show, which comes back to NameOf and LoadPicture for each row.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.Model.MedalTrade;
using Engine;

namespace Duzoru.View.MedalTrade;

/// <summary>The offers of members' cards, below their series and the state of the filter.</summary>
public sealed class MedalTradeMemberCardView : MedalTradeListView
{
    const float ItemHeight = 184;
    const string CardRefineOnText = "ON", CardRefineOffText = "OFF";

    [Authored] Text seriesNameText = null!, cardRefineValueText = null!;

    /// <summary>
    /// Matched to the offers by index, so both lists must be in the same order.
    /// </summary>
    List<CardMstModel?> cardMstModelList = [];

    /// <param name="cards">One for each offer.</param>
    public void SetView(List<MedalTradeModel> offers, List<CardMstModel?> cards, string seriesName, int medalItemMstId, int medalCount,
        int nowPage, int maxPageNum, int pageUnit, bool isRefined)
    {
        (cardMstModelList, scroller.RowHeight) = (cards, ItemHeight);
        seriesNameText.Content = seriesName;
        cardRefineValueText.Content = isRefined ? CardRefineOnText : CardRefineOffText;
        // Comes last, because it fills the first rows and so reads the cards and the row height.
        Show(offers, medalItemMstId, medalCount, nowPage, maxPageNum, pageUnit);
    }

    /// <summary>
    /// Adds the rarity, as in "Name ★4".
    /// </summary>
    protected override string NameOf(MedalTradeModel offer) => "{0} ★{1}".Filled(offer.Name, offer.Rarity);

    /// <summary>
    /// Where the card is null, the picture is loaded from the offer's own type and id instead.
    /// </summary>
    protected override IEnumerator LoadPicture(MedalTradeModel offer, int index, Action<Sprite?> show) =>
        cardMstModelList[index] is { } card ? CardAssetLoader.Instance.LoadCardSSprite(card, show) : base.LoadPicture(offer, index, show);
}
