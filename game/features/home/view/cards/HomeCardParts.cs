/*
 * Builds the tiles of the home slots and fills them with cards. SetView comes first: it makes the
 * tiles, spread over the pages, that SetDeckCard and SetCardInfoType then walk through. Until then
 * that list is empty and both do nothing. SetDeckCard goes tile by tile, from slot number to home
 * card and from that card's id to the card itself.
 */
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.HomeCard;

/// <summary>All slots of the home's carousel, ten to a page.</summary>
public sealed class HomeCardParts : Component
{
    public const int ViewMaxCard = 10;

    [Authored] Text deckCardNumValueText = null!;
    [Authored] CardViewParts cardViewParts = null!;
    [Authored] Node[] tenCardsPartsList = [];
    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] ScrollSnapPager scrollSnapPagerParts = null!;

    readonly List<CardViewParts> cardViewPartsList = [];

    /// <param name="count">How many are filled.</param>
    public void SetView(int count)
    {
        // The pages limit the configured number: with 3 pages and a maximum of 50, 30 tiles are
        // made, so no copy asks for a page beyond the array.
        var maxCardCount = Math.Min(LoadedConfig.HomeCardMaxNum, tenCardsPartsList.Length * ViewMaxCard);
        cardViewPartsList.ForEach(static tile => tile.Node.DestroyNow());
        cardViewPartsList.Clear();
        // Whole division picks the page: tiles 0 to 9 go to page 0, tile 10 to page 1.
        for (var i = 0; i < maxCardCount; i++)
            cardViewPartsList.Add(cardViewParts.Node.Copy(tenCardsPartsList[i / ViewMaxCard]).Get<CardViewParts>()!);
        scrollSnapSelector.onBeginDragDelegate = SoundManager.Flick;
        scrollSnapPagerParts.UpdatePager();
        deckCardNumValueText.Content = "{0:N0}/{1:N0}".Filled(count, maxCardCount);
    }

    public void SetDeckCard(IEnumerable<HomeCardModel> homeCardModelList, IEnumerable<CardModel> cardModelList, CardInfoType cardInfoType)
    {
        foreach (var (i, tile) in cardViewPartsList.Index())
        {
            var slot = i + 1;
            // Slots count from 1. With no home card in the slot the id is null, which equals no
            // card's id, so the tile is drawn empty.
            var cardDataId = homeCardModelList.FirstOrDefault(home => home.Index == slot)?.CardDataId;
            if (cardModelList.FirstOrDefault(card => card.CardDataId == cardDataId) is { } card)
            {
                tile.InitDeck(card);
                tile.SetCardImage(card);
                tile.SetProtect(card.IsProtect);
                tile.ChangeView(cardInfoType);
            }
            else
            {
                tile.InitDeck();
                tile.SetSelectBackgroundImage();
            }
            tile.SetlevelUpText(false, 0);
            (tile.Index, tile.Node.Name) = (slot, $"Slot{slot}");
            tile.Get<HomeCardIndex>()!.SetIndex(slot);
        }
    }

    public void SetCardInfoType(CardInfoType cardInfoType) => cardViewPartsList.ForEach(tile => tile.ChangeView(cardInfoType));

    public void ScrollLock() => scrollSnapSelector.ScrollLock();
}
