using Duzoru.Config.Deck;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Deck;

/// <summary>The places of a deck, ten on each of the pages that a finger turns.</summary>
public sealed class DeckCardGrid : Component
{
    [Authored] CardViewParts cardViewParts = null!;
    [Authored] Node[] tenCardsPartsList = [];
    [Authored] public ScrollSnapSelector Selector { get; private set; } = null!;

    /// <summary>Dots and arrows, which one page alone doesn't need.</summary>
    [Authored(Optional = true)] Node? scrollSnapPagerParts;

    public List<CardViewParts> Tiles { get; } = [];

    /// <summary>Whole pages, with a place to look forward to until the deck has all that it can have.</summary>
    public static int PlacesShownFor(int limit) =>
        Math.Min((limit / DeckConfig.DeckCardViewCount + 1) * DeckConfig.DeckCardViewCount, DeckConfig.MaxDeckCardCount);

    /// <summary>Tiles that are there already are kept.</summary>
    public void Build(int count)
    {
        foreach (var spare in Tiles.Skip(count)) spare.Node.DestroyNow();
        if (Tiles.Count > count) Tiles.RemoveRange(count, Tiles.Count - count);
        while (Tiles.Count < count)
            Tiles.Add(cardViewParts.Node.Copy(tenCardsPartsList[Tiles.Count / DeckConfig.DeckCardViewCount]).Get<CardViewParts>()!);

        Selector.Horizontal = count > DeckConfig.DeckCardViewCount;
        Selector.InitScrollFlg();
        Selector.UpdateParPage();
        scrollSnapPagerParts?.Active = Selector.Horizontal;
    }

    protected override void OnCreated() => Selector.onBeginDragDelegate += SoundManager.Flick;
}

static class DeckTiles
{
    extension(CardViewParts tile)
    {
        public void ShowCard(CardModel card, CardInfoType cardInfoType)
        {
            tile.InitDeck(card);
            tile.ChangeView(cardInfoType);
            tile.SetlevelUpText(false, 0);
        }

        public void ShowOpenPlace()
        {
            tile.InitDeck();
            tile.SetSelectBackgroundImage();
            tile.SetlevelUpText(false, 0);
        }

        /// <param name="releaseLevel">The coach's level that opens it, 0 for any to come; nothing to say nothing.</param>
        public void ShowClosedPlace(int? releaseLevel)
        {
            tile.InitDeck();
            tile.SetCardFlatBackgroundImage();
            tile.SetlevelUpText(releaseLevel != null, releaseLevel ?? 0);
        }
    }
}
