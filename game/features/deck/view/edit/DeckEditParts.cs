/*
 * Holds what the main deck and the sub decks have in common when they are shown for editing.
 * SetView stores the models, writes the card count and builds the grid; SetDeckCard then fills the
 * tiles and reads the running events anew. Subclasses share these fields and replace single steps,
 * above all GetDeckCardViewCount, which decides how many tiles are built.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>One side of a deck in the scene that shows it: its cards in their places, and how many there are.</summary>
public abstract class DeckEditParts : Component
{
    [Authored] protected DeckCardGrid grid = null!;
    [Authored] protected Text deckCardNumValueText = null!;

    /// <summary>
    /// Null until SetView has run; the methods of the subclasses read these without a check.
    /// </summary>
    protected DeckModel deckModel = null!;
    protected UserModel userModel = null!;
    protected JobBonusModel? jobBonusModel;
    protected int deckMaxCardCount;

    /// <summary>
    /// Favours nothing until GetGvgEventCardBonus has run, so that call must come before any badge
    /// is set.
    /// </summary>
    protected CardEvents Events { get; private set; } = CardEvents.None;

    public virtual void Init() { }

    public virtual void SetView(DeckModel deckModel, IEnumerable<DeckDetailModel> slots, UserModel userModel, JobBonusModel? jobBonusModel)
    {
        this.deckModel = deckModel;
        this.userModel = userModel;
        this.jobBonusModel = jobBonusModel;
        // Set before the grid is built, because GetDeckCardViewCount works from it.
        deckMaxCardCount = userModel.MaxDeckCardNum;
        deckCardNumValueText.Content = DeckWords.OutOf(Number(deckModel.DeckCardNum), deckMaxCardCount);
        grid.Build(GetDeckCardViewCount());
    }

    public virtual void SetDeckCard(List<CardModel> cards, CardInfoType cardInfoType)
    {
        GetGvgEventCardBonus();
        var shown = cards.StrongestFirst();
        // Null when no quest event is open, and then no card counts as the best.
        var best = BestForQuestEvent(shown);
        foreach (var (i, tile) in grid.Tiles.Index())
        {
            // With 8 cards, a limit of 12 and 20 tiles, places 0 to 7 show cards, 8 to 11 are open
            // and 12 to 19 closed.
            if (i < shown.Count) ShowCard(tile, shown[i], cardInfoType, isBest: shown[i] == best);
            else if (i < deckMaxCardCount) tile.ShowOpenPlace();
            else tile.ShowClosedPlace(releaseLevel: 0);
        }
    }

    public virtual void SetCardInfoType(CardInfoType cardInfoType) => grid.Tiles.ForEach(tile => tile.ChangeView(cardInfoType));
    public virtual int GetDeckCardViewCount() => DeckCardGrid.PlacesShownFor(deckMaxCardCount);

    /// <summary>Looks which series the running events favour.</summary>
    public void GetGvgEventCardBonus() => Events = CardEvents.Now();

    public bool IsGvgCardBonusBadge(CardModel card) => Events.HasGvgBonus(card);
    public void ScrollLock() => grid.Selector.ScrollLock();

    protected void ReloadBadges() => grid.Tiles.ForEach(static tile => tile.ReloadCardBonusBadgeTween());

    /// <summary>
    /// A favoured card that isn't the best still gets its quest badge set, but as inactive. The
    /// badge for the Gvg event doesn't depend on the best card.
    /// </summary>
    void ShowCard(CardViewParts tile, CardModel card, CardInfoType cardInfoType, bool isBest)
    {
        tile.ShowCard(card, cardInfoType);
        if (Events.HasQuestBonus(card)) tile.SetQuestEventCardBonusBadgeImage(isBest, isDeck: true);
        tile.SetGvgCardBonusBadgeImage(IsGvgCardBonusBadge(card), isDeck: false);
        tile.SetMainDeckCardBonusBadgeTween(isBest);
    }

    /// <summary>The one with the highest bonus; of equals the first, which is the strongest.</summary>
    CardModel? BestForQuestEvent(List<CardModel> cards) => QuestEventMstModelRepository.Instance.GetOpenEvent() is { } open
        ? cards.Where(Events.HasQuestBonus).MaxBy(card => card.GetQuestEventCardBonus(open.QuestEventMstId))
        : null;
}
