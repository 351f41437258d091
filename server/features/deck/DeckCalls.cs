/*
 * Answers the calls that list, save, create, copy, rename, delete, mark and recommend whole decks.
 * Each handler builds a Decks from the call and works on its Shelf, whose Deck objects are changed
 * in place. Checks by DeckRules, Changeable or WithRoom come before the requested change, so a
 * refused call leaves the deck as it was. Save and Delete pass through Changeable, which guards
 * the decks that a guild battle relies on.
 */
using Duzoru.Config.Deck;
using Duzoru.Data.Deck;
using Duzoru.Model.Deck;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Decks;

/// Whole decks and main decks. Nothing here answers with a failure: a client would empty its tables and report success.
static class DeckCalls
{

    sealed record Which(int DeckDataId);
    sealed record Chosen(int[] CardDataIds);
    sealed record Change(int DeckDataId, int[] CardDataIds);
    sealed record Naming(int DeckDataId, string? DeckName);
    sealed record Wish(int RecommendType);

    [Answers("/api/deck/get_deck_data_list", Changes = true)]
    static object List(Call call)
    {
        var decks = new Decks(call);
        // isForceUpdateSubDeck is false only while a team change is due. It is true both before
        // the level that opens the sub decks and after the change was made.
        return new
        {
            gvgDeckData = new GvgDeckValue { deckDataId = decks.BroughtIn },
            deckDataList = decks.All,
            isForceUpdateSubDeck = !SubDeckCalls.IsTeamChangeDue(call, decks),
        };
    }

    [Answers("/api/deck/get_deck_detail_data", Changes = true)]
    static object Slots(Call call) => new { deckDetailDataList = new Decks(call).AllSlots };

    [Answers("/api/gvg_event/get_gvg_event_card_bonus_data_list")]
    static object Bonuses(Call call) => new { gvgEventCardBonusDataList = new Decks(call).AllBonuses };

    [Answers("/api/deck/update_deck_card_data", Changes = true)]
    static object Save(Call call, Change change)
    {
        var decks = new Decks(call);
        var deck = Changeable(call, decks, change.DeckDataId);
        var rules = new DeckRules(call, decks.Cards);
        rules.CheckMain(change.CardDataIds);

        deck.Main = [.. change.CardDataIds];
        // Compared by uid and not by card id, so other copies leave the sub decks too: with uid 7
        // in the main deck, a second card of uid 7 is taken out of its team. RemoveAll does its
        // work inside the Sum, so the line is a change and not just a count.
        var inMain = rules.UidsOf(deck.Main);
        var dismissed = deck.Subs.Sum(sub => sub.RemoveAll(id => inMain.Overlaps(rules.UidsOf([id]))));
        call.Announce(Deed.DeckSaved, deck.Id);
        return new
        {
            success = true,
            message = "デッキを編成しました",
            isConvertSubDeckCardData = dismissed > 0,
            gvgEventCardBonusData = decks.BonusOf(deck),
        };
    }

    [Answers("/api/deck/create_deck_card_fact", Changes = true)]
    static object Create(Call call, Chosen chosen)
    {
        var decks = WithRoom(call);
        new DeckRules(call, decks.Cards).CheckMain(chosen.CardDataIds);

        var deck = decks.Shelf.Add(chosen.CardDataIds);
        call.Announce(Deed.DeckSaved, deck.Id);
        return new
        {
            result = true,
            message = $"「{deck.Name}」を作成しました",
            deckName = deck.Name,
            deckDataId = deck.Id,
            cardDataList = decks.Cards.All,
            gvgEventCardBonusData = decks.BonusOf(deck),
        };
    }

    /// <summary>
    /// Copies the deck as it stands, without DeckRules, so one that has outgrown its cost can be
    /// copied too. Add and SetSub build new lists, so a later change to one deck doesn't reach the
    /// other.
    /// </summary>
    [Answers("/api/deck/deck_copy_fact", Changes = true)]
    static object Copy(Call call, Which which)
    {
        var decks = WithRoom(call);
        var original = decks.Get(which.DeckDataId);

        var copy = decks.Shelf.Add(original.Main);
        foreach (var team in Deck.Teams) copy.SetSub(team, original.Sub(team));
        var message = $"「{copy.Name}」にコピーしました";
        return new { success = true, message, deckName = copy.Name, gvgEventCardBonusData = decks.BonusOf(copy) };
    }

    [Answers("/api/deck/deck_rename_fact", Changes = true)]
    static object Rename(Call call, Naming naming)
    {
        var deck = new Decks(call).Get(naming.DeckDataId);
        var name = naming.DeckName?.Trim() ?? "";
        // A fault throws out of the switch before the assignment, so a refused name leaves the old
        // one in place.
        deck.Name = call.FaultOf(name, DeckConfig.LongestName) switch
        {
            TextFault.None => name,
            TextFault.Blank => throw new Refusal(EMPTY_DECK_NAME, "デッキ名を設定してください"),
            TextFault.TooLong => throw new Refusal(OVER_MAX_DECK_NAME, $"デッキ名は{DeckConfig.LongestName}文字までです"),
            _ => throw new Refusal(NGWORD_DECK_NAME, "デッキ名に使えない言葉があります"),
        };
        return new { result = true, message = "デッキ名を変更しました" };
    }

    [Answers("/api/deck/deck_delete_fact", Changes = true)]
    static object Delete(Call call, Which which)
    {
        var decks = new Decks(call);
        var shelf = decks.Shelf;
        // The guild's deck can't be deleted, so at least one deck is left on the shelf. The quest
        // mark below relies on that when it falls back to the first deck.
        Require.That(which.DeckDataId != shelf.ForGuild, "ギルドバトル使用中デッキは削除できません", DECK_ERROR_CAUTION);

        shelf.All.Remove(Changeable(call, decks, which.DeckDataId));
        if (shelf.ForQuests == which.DeckDataId) shelf.ForQuests = shelf.All[0].Id;
        return new { result = true, message = "デッキを削除しました", cardDataList = decks.Cards.All };
    }

    [Answers("/api/deck/update_is_gvg_deck_fact", Changes = true)]
    static object MarkForGuild(Call call, Which which)
    {
        var decks = new Decks(call);
        var deck = decks.Get(which.DeckDataId);
        // Get hands out the shelf's own objects, so comparing references is enough. Marking the
        // deck that is already marked passes even under the lock, since it changes nothing.
        call.RefuseDeckChangeIf(deck != decks.ForGuild && call.IsLockedForBattle);

        decks.Shelf.ForGuild = deck.Id;
        return new { success = true, message = "ギルドバトルに使うデッキを\n設定しました" };
    }

    [Answers("/api/deck/get_recommend_deck_data", Changes = true)]
    static object Recommend(Call call, Wish wish)
    {
        var decks = new Decks(call);
        var cardDataIds = decks.RecommendMain(Require.Known((DeckRecommendType)wish.RecommendType));
        // This deck never gets onto the shelf; it only lets Describe add up the recommended cards.
        // Saving them takes a separate call.
        var deckData = decks.Lineup(new() { Main = [.. cardDataIds] }).Describe();
        return new { success = true, message = "で編成しました", cardDataIds, deckData };
    }

    /// Refuses a deck that the caller's guild counts on now.
    public static Deck Changeable(Call call, Decks decks, int id)
    {
        var deck = decks.Get(id);
        // BroughtIn is 0 when no deck has been brought in. Ids start at 1, so that 0 matches none.
        call.RefuseDeckChangeIf((id == decks.Shelf.ForGuild || id == decks.BroughtIn) && call.IsLockedForBattle);
        return deck;
    }

    /// <summary>
    /// Returns the same Decks whose shelf it counted, so the caller adds to that one. With a most
    /// of 5, four decks leave room for one more, and five are refused.
    /// </summary>
    static Decks WithRoom(Call call)
    {
        var decks = new Decks(call);
        var most = call.User.maxDeckNum;
        Require.That(decks.Shelf.All.Count < most, $"作成できるデッキの数は{most}個までです", MAX_DECK_NUM);
        return decks;
    }
}
