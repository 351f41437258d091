/*
 * Lets the client's API classes talk to the server and then looks into Rdb, the client's store, to
 * see whether it has followed. Login comes first in each test: it sets the client's static
 * identity and fills the store. A step then sends a call whose callback keeps the answer, waits
 * for it with client.Until, and compares the answer or the cards found in the store. Sell, PutUp,
 * Protect and LoadCards wrap such steps where they are needed more than once.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.Item;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.Net.Http.Card;
using Duzoru.Net.Http.Deck;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.Profile;
using Duzoru.Net.Http.User;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Tests;

/// <summary>What the server does with cards, and what the client keeps of it.</summary>
[Collection("client")]
public class CardTests : Running
{
    // as new players have them: a material, a second copy of a card, one that can evolve, two without a use, the leader, and the first copy
    const int Material = 6, SecondCopy = 12, Trained = 13, First = 14, Second = 15, Leader = 43, FirstCopy = 38;

    [Fact]
    public async Task Cards_are_downloaded_once_and_sold_for_good()
    {
        using var client = await Login();
        Sell(client, First, Second);
        // Nothing but the sale was asked for since the login, so the new sum must have reached the
        // store with its answer.
        Assert.Equal(10_200, Rdb.Instance.GetDataSync<UserDataRecord>().Single().money);
        Assert.Null(Find(First));

        // on the server too
        var (stored, calls) = (Rdb.Instance.GetDataSync<CardDataRecord>().Count, 0);
        // Asks the server for the cards again. Had it kept the sold ones, they would come back
        // into the store and change the count.
        CardApi.GetCardDataList(_ => calls++, null);
        client.Until(() => calls == 1);
        Assert.Equal(stored, Rdb.Instance.GetDataSync<CardDataRecord>().Count);
        Assert.Null(Find(First));
    }

    /// <summary>
    /// The first two cases put a card that could be sold beside one that can't. A sale carried out
    /// by halves would take First away, which the last check would notice.
    /// </summary>
    [Theory]
    [InlineData("in use", First, Leader)]
    [InlineData("not hers", First, 999)]
    [InlineData("none")]
    public async Task A_refused_sale_changes_nothing(string why, params int[] chosen)
    {
        using var client = await Login();
        CardSellRes? answer = null;
        CardApi.CardSell(chosen, told => answer = told, null);
        client.Until(() => answer != null);
        Assert.False(answer!.success, why);
        Assert.NotEmpty(answer.message!);
        Assert.NotNull(Find(First));
    }

    [Fact]
    public async Task A_protected_card_is_safe_until_it_is_released()
    {
        using var client = await Login();
        // The seal shows that the protection is saved on the server and not just marked in the
        // client.
        var saved = Server.World.Save.Seal;
        Protect(client, First, true);
        Assert.True(Find(First)!.isProtect);
        Assert.NotEqual(saved, Server.World.Save.Seal);
        CardSellRes? answer = null;
        // Called directly, because Sell insists on success.
        CardApi.CardSell([First], told => answer = told, null);
        client.Until(() => answer != null);
        Assert.False(answer!.success);
        Protect(client, First, false);
        // The same card can be sold after its release, so the protection alone had stood in the
        // way.
        Sell(client, First);
    }

    [Fact]
    public async Task A_card_is_locked_while_it_stands_at_home_or_in_a_deck()
    {
        using var client = await Login();
        PutUp(client, Second);
        Assert.True(Find(Second)!.isHomeCard);
        ProfileApi.SetHomeCardDataRes? alone = null;
        // The list replaces all the places at home, so Second, which isn't in it, must lose its
        // mark.
        ProfileApi.SetHomeCardDataList([Leader], told => alone = told, null);
        client.Until(() => alone != null);
        Assert.False(Find(Second)!.isHomeCard);

        UpdateDeckCardDataRes? saved = null;
        DeckApi.UpdateDeckCardData(1, [First], told => saved = told, null);
        client.Until(() => saved != null);
        // The marks are read after the cards are fetched again. Deck 1 now holds First alone, so
        // the leader must not count as being in a deck.
        LoadCards(client);
        Assert.Equal((true, false), (Find(First)!.isDeck, Find(Leader)!.isDeck));
    }

    [Fact]
    public async Task An_evolved_card_takes_the_place_of_the_old_one()
    {
        using var client = await Login();
        // The items must be in the store before the evolution, or the check at the end that they
        // are used up would pass over an empty list.
        ItemApi.GetItemDataList(null, null);
        client.Until(() => Rdb.Instance.GetDataSync<ItemDataRecord>().Count > 0);
        // Put into the store by hand, so that there is a deck for the evolution to clear away.
        Rdb.Instance.RegistrationDataAtLocalDB(new DeckDataRecord { deckDataId = 1 });
        // The card gets a place at home and becomes the leader, so that there is something for its
        // successor to inherit.
        PutUp(client, Trained);
        ProfileApi.SetLeaderCard(Trained, null, null);
        client.Until(() => Find(Trained)!.isLeaderCard);
        Assert.True(new EvolutionCheck().CanEvolve(CardModelRepository.Instance.GetByCardDataId(Trained)!));

        CardPreEvolutionRes? preview = null;
        CardApi.PreEvolution(Trained, told => preview = told, null);
        client.Until(() => preview != null);
        Assert.Equal((true, 1051, 1000), (preview!.canEvolution, preview.newCardData!.cardMstId, preview.evolutionCost));

        CardEvolutionRes? answer = null;
        CardApi.Evolution(Trained, told => answer = told, null);
        client.Until(() => answer != null);
        Assert.True(answer!.success);
        Assert.Null(Find(Trained));
        // The evolved card has an id of its own, known only from the answer; the old id is gone.
        // It must have taken over the lead.
        Assert.Equal((1051, 20, true), (Find(answer.cardData!.cardDataId)!.cardMstId, answer.cardData.level, answer.cardData.isLeaderCard));
        Assert.Empty(Rdb.Instance.GetDataSync<DeckDataRecord>());
        Assert.Single(Rdb.Instance.GetDataSync<HomeCardDataRecord>(slot => slot.cardDataId == answer.cardData.cardDataId));
        Assert.All(Rdb.Instance.GetDataSync<ItemDataRecord>(), static item => Assert.Equal(0, item.num));

        CardApi.PreEvolution(FirstCopy, told => preview = told, null);
        // The variable still holds the earlier preview, so waiting for something other than null
        // would end at once. A message comes only with the refusal.
        client.Until(() => preview!.canEvolutionMessage != "");
        Assert.False(preview!.canEvolution);
    }

    [Fact]
    public async Task A_copy_or_a_material_breaks_a_limit()
    {
        using var client = await Login();
        CardPreLimitBreakRes? preview = null;
        // Two cards are offered, a copy and a material, which makes two breaks and a highest level
        // of 30.
        CardApi.PreLimitBreak(FirstCopy, [SecondCopy, Material], told => preview = told, null);
        client.Until(() => preview != null);
        Assert.Equal((true, 2, 30),
            (preview!.canLimitBreak, preview.preLimitBreakLogData!.afterLimitBreakCount, preview.preLimitBreakLogData.afterMaxLevel));

        CardLimitBreakRes? answer = null;
        CardApi.LimitBreak(FirstCopy, [SecondCopy], told => answer = told, null);
        client.Until(() => answer != null);
        // With the copy alone it is one break and level 25, five less than the preview for two.
        // That the copy could still be used shows that the preview had consumed nothing.
        Assert.Equal((true, 25), (answer!.success, Find(FirstCopy)!.maxLevel));
        Assert.Null(Find(SecondCopy));

        CardApi.PreLimitBreak(FirstCopy, [First], told => preview = told, null);
        // First is neither a copy nor a material. The older preview allowed the break, so the wait
        // ends only with the new answer.
        client.Until(() => !preview!.canLimitBreak);
        Assert.NotEmpty(preview!.errorMessage!);
    }

    /// <summary>
    /// Looks into the client's store without asking the server; null means that the client no
    /// longer has the card.
    /// </summary>
    static CardDataRecord? Find(int id) => Rdb.Instance.GetDataSync<CardDataRecord>(card => card.cardDataId == id).FirstOrDefault();

    /// <summary>
    /// For sales that have to succeed; the server's message is shown if one does not.
    /// </summary>
    static void Sell(ApiClient client, params int[] chosen)
    {
        CardSellRes? answer = null;
        CardApi.CardSell(chosen, told => answer = told, null);
        client.Until(() => answer != null);
        Assert.True(answer!.success, answer.message);
    }

    /// <summary>Into the second place at home.</summary>
    static void PutUp(ApiClient client, int id)
    {
        ProfileApi.SetHomeCardDataRes? answer = null;
        ProfileApi.SetHomeCardData(2, id, told => answer = told, null);
        client.Until(() => answer != null);
    }

    static void LoadCards(ApiClient client)
    {
        List<CardModel>? cards = null;
        CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, null, isBlock: false);
        client.Until(() => cards != null);
    }

    /// <summary>
    /// Waits for any answer without judging it. Callers see from the card, or from a later sale,
    /// whether it took effect.
    /// </summary>
    static void Protect(ApiClient client, int id, bool isProtect)
    {
        var answered = false;
        CardApi.ProtectCard(id, isProtect, _ => answered = true, null);
        client.Until(() => answered);
    }

    /// <summary>With the player's cards in the store, and the rows that they follow on both sides.</summary>
    async Task<ApiClient> Login()
    {
        TakeTables("card", "card_evolution", "skill", "item");
        // The visitor logs in on the client's behalf. She is disposed on return, but her session
        // stays open on the server and the client goes on with its id.
        using var visitor = await new Visitor(Server, "rin").Login();
        var client = new ApiClient(Server);
        (NubboUserInfo.UUID, NubboUserInfo.UserId, NubboUserInfo.SessionId) = ("rin", (uint)visitor.UserId, visitor.SessionId);
        Rdb.Instance.RegistrationDataAtLocalDB(Server.Master.Rows<CardMstRecord>().ToArray());
        Rdb.Instance.RegistrationDataAtLocalDB(Server.Master.Rows<CardEvolutionMstRecord>().ToArray());
        UserApi.GetUserData(null, null);
        LoadCards(client);
        // GetUserData is given no callback, so its arrival is seen by the player's own record
        // appearing in the store.
        client.Until(() => UserModelRepository.Instance.GetOwn() != null);
        return client;
    }
}
