/*
 * Shows the sub decks of all teams in one grid, a page for each team. SetView builds the tiles and
 * turns to the team's page; SetSubDeckView writes the powers, SetDeckCard fills the tiles, and
 * SetTeamUI brings tabs, names, count and background in line with the page. A swipe comes in
 * through UpdateTeamUi, which tells the controller before it updates the display;
 * UpdateSnapSelector goes the other way, from a chosen team to its page. Pages count from 0 and
 * teams from 1, and PageOf converts between them.
 */
using System.Numerics;
using Duzoru.Config.Deck;
using Duzoru.Controller.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Engine;
using LumoCommon.View;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>The five sub decks, each on a page of its own under its team's tree.</summary>
public sealed class SubDeckEditParts : DeckEditParts
{
    /// <summary>So many places come with the sub decks themselves; each further one has a level of its own.</summary>
    public const int FirstPlaces = 5;

    /// <summary>
    /// The frame fades out and in, each for this long, so a full change takes 0.4 seconds.
    /// </summary>
    const float buttonShowAnimationTime = 0.2f, FrameFadeTime = 0.2f;

    [Authored] Text subDeckTotalValueText = null!;
    [Authored] Text[] teamTotalPowerText = [];
    [Authored] SubDeckTeamTabParts subDeckTeamTabParts = null!;
    [Authored] Image DeckFrameBackgroundImage = null!;
    [Authored, ForEach(typeof(QiraTeam))] Sprite[] DeckFrameBackgroundSprite = [];
    [Authored] Node subDeckMiniTutorialButton = null!;
    [Authored, ForEach(typeof(QiraTeam))] ViewChanger HorizontalLayoutViewChanger = null!, TeamNameViewChanger = null!;

    List<DeckDetailModel> deckDetailModel = [];
    /// <summary>
    /// Kept so that a new animation can stop the one still running on the same node.
    /// </summary>
    Tween? backgroundTweener, buttonTweener;

    public override void Init() => grid.Selector.onDragEndDelegate += UpdateTeamUi;

    /// <summary>
    /// Does the work of the base class's SetView for its own overload, without calling it. The card
    /// count isn't written here, because it belongs to one team and comes from SetTeamUI.
    /// </summary>
    public void SetView(DeckModel deckModel, IEnumerable<DeckDetailModel> deckDetailModel, UserModel userModel, QiraTeam team)
    {
        this.deckModel = deckModel;
        this.deckDetailModel = [.. deckDetailModel];
        this.userModel = userModel;
        // The limit of a single team's sub deck, not of all five together.
        deckMaxCardCount = userModel.MaxTeamSubDeckCardNum;
        grid.Build(GetDeckCardViewCount());
        grid.Selector.SetHorizontalIndex(PageOf(team));
    }

    /// <summary>
    /// Builds the full number of places for each team whatever the player's limit, so that the
    /// tiles can be cut into equal pieces by team.
    /// </summary>
    public override int GetDeckCardViewCount() => Enum.GetValues<QiraTeam>().Length * DeckConfig.MaxSubDeckCardCount;

    public void UpdateSnapSelector(QiraTeam team)
    {
        grid.Selector.GoTo(PageOf(team), 0);
        SetTeamUI(team);
    }

    public void SetSubDeckView(Dictionary<QiraTeam, List<CardModel>> subDeckTeamIdDic)
    {
        subDeckTotalValueText.Content = Number(deckModel.SubToralPower);
        // A team that is missing from the dictionary keeps the power text it had.
        foreach (var (team, cards) in subDeckTeamIdDic)
        {
            var (attack, defence) = DeckCards.Support(cards);
            teamTotalPowerText[PageOf(team)].Content = Number(attack + defence);
        }
    }

    public void SetTeamUI(QiraTeam team)
    {
        var page = PageOf(team);
        subDeckTeamTabParts.SetUI(page);
        HorizontalLayoutViewChanger.Current = TeamNameViewChanger.Current = page;
        // Counts the stored slots of this team alone; the main deck's slots are left out.
        deckCardNumValueText.Content =
            DeckWords.OutOf(deckDetailModel.Count(slot => slot.IsSubDeck && slot.TeamId == (int)team), deckMaxCardCount);

        backgroundTweener?.Stop();
        // The picture is swapped while it's invisible. The field then takes the second fade, so a
        // quick change of team can stop either half.
        backgroundTweener = DeckFrameBackgroundImage.FadeTo(0, FrameFadeTime).OnComplete(() =>
        {
            DeckFrameBackgroundImage.Sprite = DeckFrameBackgroundSprite[page];
            backgroundTweener = DeckFrameBackgroundImage.FadeTo(1, FrameFadeTime);
        });
    }

    /// <param name="userLevelupMstModelList">The coach's levels that open the places after the first ones.</param>
    public void SetDeckCard(Dictionary<QiraTeam, List<CardModel>> subDeckTeamIdDic, CardInfoType cardInfoType,
        IReadOnlyList<int> userLevelupMstModelList)
    {
        GetGvgEventCardBonus();
        // The tiles lie in the order of the teams, so each chunk is one team's page. The
        // dictionary needs an entry for every team, even an empty list, or the lookup throws.
        foreach (var (team, tiles) in Enum.GetValues<QiraTeam>().Zip(grid.Tiles.Chunk(DeckConfig.MaxSubDeckCardCount)))
        {
            var cards = subDeckTeamIdDic[team].StrongestFirst();
            foreach (var (i, tile) in tiles.Index())
            {
                if (i < cards.Count) ShowSupporter(tile, cards[i], cardInfoType);
                else if (i < deckMaxCardCount) tile.ShowOpenPlace();
                else tile.ShowClosedPlace(userLevelupMstModelList.ElementAtOrDefault(i - FirstPlaces));
            }
        }
    }

    public void ReloadSubDeckCardBonusBadgeTween() => ReloadBadges();

    protected override void OnEnabled()
    {
        // Starts from nothing each time the side is enabled, so the button grows in again after
        // every switch to it.
        subDeckMiniTutorialButton.Scale = Vector3.Zero;
        buttonTweener?.Stop();
        buttonTweener = subDeckMiniTutorialButton.ScaleTo(Vector3.One, buttonShowAnimationTime);
    }

    void ShowSupporter(CardViewParts tile, CardModel card, CardInfoType cardInfoType)
    {
        tile.InitSubDeck();
        tile.ShowCard(card, cardInfoType);
        // No supporter's badge is passed as active; whether an event favours the card goes in as
        // isDeck.
        tile.SetQuestEventCardBonusBadgeImage(isActive: false, isDeck: Events.HasQuestBonus(card));
        tile.SetGvgCardBonusBadgeImage(isActive: false, isDeck: IsGvgCardBonusBadge(card));
        tile.SetCardBonusBadgeTween();
    }

    /// <summary>A swipe has ended.</summary>
    void UpdateTeamUi()
    {
        // The reverse of PageOf: page 0 is the team with the value 1.
        var team = (QiraTeam)(grid.Selector.HIndex + 1);
        DeckEditController.Instance?.UpdateQiraTeam(team);
        SetTeamUI(team);
    }

    static int PageOf(QiraTeam team) => (int)team - 1;
}

public sealed class SubDeckTeamTabParts : Component
{
    [Authored, ForEach(typeof(QiraTeam))] Image[] teamTabs = [];
    [Authored] Sprite disableImage = null!;
    [Authored, ForEach(typeof(QiraTeam))] Sprite[] teamTabImages = [];

    public void SetUI(int tabIdx)
    {
        // The chosen tab gets its own picture and all others the common disabled one, so no
        // earlier choice needs to be remembered.
        foreach (var (i, tab) in teamTabs.Index()) tab.Sprite = i == tabIdx ? teamTabImages[i] : disableImage;
    }
}
