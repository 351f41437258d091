using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Server.Cards;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Decks;

/// Which lists of cards may be saved. A deck that has grown beyond its cost since then stays playable.
sealed class DeckRules(Call call, Cards.Cards cards)
{
    public static bool IsMember(CardMstRecord kind) => kind.type == (int)CardType.Weapon;

    /// 0 until the player's level opens the sub decks.
    public static int SubPlaces(Call call) => call.Master.Row<UserLevelupMstRecord>(call.User.level).maxTeamSubDeckCardNum;

    public void CheckMain(int[] cardIds)
    {
        Require.That(cardIds.Length > 0, "カードが1枚も選ばれていません", THIS_DECK_HAVE_NO_CARD);
        Check(cardIds, call.User.maxDeckCardNum, MAX_DECK_CARD_NUM_OVER, static _ => true);
    }

    public void CheckSub(Deck deck, QiraTeam team, int[] cardIds)
    {
        CheckSubDecksOpen();
        Check(cardIds, SubPlaces(call), MAX_SUB_DECK_CARD_NUM_OVER, MayStandIn(deck, team));
    }

    public void CheckSubDecksOpen() => Require.That(SubPlaces(call) > 0, "サブデッキはまだ使えません", MAX_SUB_DECK_CARD_NUM_OVER);

    /// A card of the team's, no copy of which is in the main deck. A member of two teams supports only one of them with the same card.
    public Func<OwnedCard, bool> MayStandIn(Deck deck, QiraTeam team)
    {
        var inMain = UidsOf(deck.Main);
        var elsewhere = Deck.Teams.Where(other => other != team).SelectMany(deck.Sub).ToHashSet();
        return card => IsOf(team, cards.Kind(card)) && !inMain.Contains(cards.Kind(card).uid) && !elsewhere.Contains(card.Id);
    }

    public HashSet<int> UidsOf(IEnumerable<int> cardIds) =>
        [.. cardIds.Select(cards.Find).OfType<OwnedCard>().Select(card => cards.Kind(card).uid)];

    void Check(int[] cardIds, int places, int codeOfTooMany, Func<OwnedCard, bool> fits)
    {
        Require.That(cardIds.Length <= places, $"編成できるのは{places}枚までです", codeOfTooMany);
        OwnedCard[] chosen = [.. cardIds.Select(id => cards.Find(id).OrRefuse("持っていないカードが選ばれています", WRONG_DECK_DATA))];
        CardMstRecord[] kinds = [.. chosen.Select(cards.Kind)];
        Require.That(kinds.All(IsMember), "素材カードは編成できません", WRONG_DECK_DATA);
        Require.That(UidsOf(cardIds).Count == cardIds.Length, "同じカードは1枚しか編成できません", WRONG_DECK_DATA);
        Require.That(chosen.All(fits), "このチームに編成できないカードがあります", WRONG_DECK_DATA);
        Require.That(kinds.Sum(kind => kind.cost) <= call.User.deckCost, "コストが上限を超えています", DECK_COST_OVER);
    }

    /// Members of two teams carry both digits.
    bool IsOf(QiraTeam team, CardMstRecord kind) =>
        call.Master.Find<QiraMemberMstRecord>(kind.qira)?.teamId is { } digits && (digits % 10 == (int)team || digits / 10 == (int)team);
}
