/*
 * Checks which badges, picture and bonus colours a card tile shows after its different setup
 * calls. xUnit builds a new instance for each test, so each has its own shell and tile. The tests
 * call the tile's methods, then read node activity and image colours back through Badges and
 * ColorOf.
 */
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;

namespace Tests.Cards;

public sealed class CardTileTests : IDisposable
{
    readonly ShellWorld shell = new();
    readonly CardViewParts tile;
    /// <summary>
    /// The card is leader, protected and in a deck at once, so a badge missing from Badges was held
    /// back by the setup call and not by the data.
    /// </summary>
    readonly CardModel leader = new(new() { cardDataId = 1, isLeaderCard = true, isProtect = true, isDeck = true }, new() { type = 1 });

    // outside of any scene it asks for no picture
    public CardTileTests() => tile = shell.Template("CardTile").Get<CardViewParts>()!;

    public void Dispose() => shell.Dispose();

    [Fact]
    public void A_card_wears_other_badges_in_its_place_than_in_a_list()
    {
        tile.Init(leader, isEvolutionBadge: false);
        Assert.Equal("Leader Places/Deck", Badges);
        tile.InitDeck(leader);
        Assert.Equal("Protected", Badges);

        // Set up without a card, the tile must drop the badge that the leader left on it.
        tile.InitDeck();
        tile.SetSelectBackgroundImage();
        Assert.Equal("", Badges);
        Assert.True(tile.Node.Find("Picture")!.Get<Image>()!.Enabled);
    }

    [Fact]
    public void A_list_that_hides_the_badge_leaves_the_card_protected()
    {
        tile.Init(leader, isEvolutionBadge: false);
        tile.ShowLocks(isGrayout: true, isDisableProtectBadge: true);
        Assert.True(leader.IsProtect && tile.IsGrayout());
    }

    [Fact]
    public void A_quest_bonus_that_does_not_count_is_grey_beside_the_guilds()
    {
        tile.InitDeck(leader);
        tile.SetQuestEventCardBonusBadgeImage(isActive: false, isDeck: true);
        tile.SetGvgCardBonusBadgeImage(isActive: true, isDeck: false);
        tile.SetMainDeckCardBonusBadgeTween(isActive: false);
        Assert.Equal((Color.Parse("#7b7b7b"), Color.White), (ColorOf("Bonuses/Quest"), ColorOf("Bonuses/Gvg")));
    }

    /// <summary>
    /// Names come out in the order of this array, whatever their order in the node tree.
    /// </summary>
    string Badges => string.Join(' ', ((string[])["Leader", "Protected", "Places/Deck"]).Where(name => tile.Node.Find(name)!.Active));

    Color ColorOf(string badge) => tile.Node.Find(badge)!.Get<Image>()!.Color;
}
