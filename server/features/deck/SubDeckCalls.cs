/*
 * Answers the calls that save, fill, reset and recommend the sub decks of one deck, and the single
 * call that fills those of all decks. The three that change one deck hand their step to Changing,
 * which does the shared checks, measures the teams around the step and builds the answer.
 * Recommend only suggests cards. ChangeTeams works once for each player, as HasChangedTeams on the
 * shelf then shuts it.
 */
using Duzoru.Model.Deck;
using Duzoru.Net.Http.Deck;
using Server.Config;

namespace Server.Decks;

static class SubDeckCalls
{
    const int TeamChangeTicket = 12;

    sealed record Which(int DeckDataId);
    sealed record WhichTeam(int DeckDataId, int TeamId);
    sealed record Change(int DeckDataId, int[] CardDataIds, int TeamId);

    /// From the level that opens the sub decks until the player has once had them filled.
    public static bool IsTeamChangeDue(Call call, Decks decks) => DeckRules.SubPlaces(call) > 0 && !decks.Shelf.HasChangedTeams;

    [Answers("/api/deck/update_sub_deck_card_data", Changes = true)]
    static object Save(Call call, Change change) => Changing(call, change.DeckDataId, "サブデッキを編成しました", (decks, deck) =>
    {
        // Deck finds a team's list at team - 1 among five, so a number such as 0 or 6 has to be
        // stopped before it is used as an index.
        var team = Require.Known((QiraTeam)change.TeamId);
        // An empty list passes these checks, and saving it clears the team.
        new DeckRules(call, decks.Cards).CheckSub(deck, team, change.CardDataIds);
        deck.SetSub(team, change.CardDataIds);
        call.Announce(Deed.DeckSaved, deck.Id);
    });

    [Answers("/api/deck/set_recommend_all_sub_deck", Changes = true)]
    static object FillAll(Call call, Which which) => Changing(call, which.DeckDataId, "", (decks, deck) =>
    {
        // Teams are filled in order, and a card already placed is barred from the next ones. A
        // card that fits two teams can therefore go to the earlier one.
        decks.FillSubDecks(deck);
        call.Announce(Deed.DeckSaved, deck.Id);
    });

    [Answers("/api/deck/reset_sub_deck", Changes = true)]
    static object ResetAll(Call call, Which which) =>
        Changing(call, which.DeckDataId, "サブデッキを一括リセットしました", (_, deck) => Array.ForEach(deck.Subs, sub => sub.Clear()));

    [Answers("/api/deck/get_recommend_sub_deck")]
    static object Recommend(Call call, WhichTeam which)
    {
        var decks = new Decks(call);
        // Without this check, a player with 0 places would get an empty recommendation instead of
        // a refusal.
        new DeckRules(call, decks.Cards).CheckSubDecksOpen();
        var cardDataIds = decks.RecommendSub(decks.Get(which.DeckDataId), Require.Known((QiraTeam)which.TeamId));
        var lineup = decks.SubLineup(cardDataIds);
        return new { cardDataIds, subDeckData = new SubDeckData { attack = lineup.Attack, defence = lineup.Defence } };
    }

    [Answers("/api/team_change/update_all_sub_deck", Changes = true)]
    static object ChangeTeams(Call call)
    {
        var decks = new Decks(call);
        Require.That(IsTeamChangeDue(call, decks), "サブデッキの自動編成はいまはできません");
        // Stricter than Changeable: this touches all decks, the guild's among them, so no deck id
        // is asked for, and the time of matching is barred too.
        call.RefuseDeckChangeIf(call.IsBeingMatched || call.IsLockedForBattle);

        decks.Shelf.All.ForEach(decks.FillSubDecks);
        // From here on IsTeamChangeDue is false, so a second call is refused and the present is
        // sent once.
        decks.Shelf.HasChangedTeams = true;
        var presents = new Presents(call);
        presents.Send(Reward.Item(TeamChangeTicket, GameRules.TeamChange.rewardNum), "サブデッキ開放のプレゼント");
        const string message = "すべてのサブデッキを編成しました\nチケットはプレゼントボックスに届いています";
        return new { success = true, message, userData = call.User, presentBoxValue = presents.Value };
    }

    /// One answer for all three changes: the strengths of the five teams before and after, and the three tables that follow from them.
    static object Changing(Call call, int deckDataId, string message, Action<Decks, Deck> change)
    {
        var decks = new Decks(call);
        var deck = DeckCalls.Changeable(call, decks, deckDataId);
        new DeckRules(call, decks.Cards).CheckSubDecksOpen();
        // Has to be worked out into an array before the change. A lazy query would read the lists
        // afterwards and show the new cards as the old ones.
        Lineup[] before = [.. deck.Subs.Select(decks.SubLineup)];
        change(decks, deck);
        // Subs lie in the order of Deck.Teams, so one index joins a team with its strengths before
        // and after: index 0 is team 1.
        return new
        {
            success = true,
            message,
            teamSubDeckPowerList = deck.Subs.Select(decks.SubLineup).Select((after, i) => new TeamSubDeckPower
            {
                teamId = (int)Deck.Teams[i],
                beforeSubDeckTotalAttack = before[i].Attack,
                beforeSubDeckTotalDefence = before[i].Defence,
                afterSubDeckTotalAttack = after.Attack,
                afterSubDeckTotalDefence = after.Defence,
            }),
            deckDataList = decks.All,
            deckDetailDataList = decks.AllSlots,
            cardDataList = decks.Cards.All,
        };
    }
}
