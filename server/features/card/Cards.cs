/*
 * Gives the rest of the card code one view of a player's box: it finds cards, adds and removes
 * them, and builds the rows that clients are sent. The constructor fetches the box and the
 * collection from the player and deals the first cards where needed. Add numbers a card, notes it
 * in the collection and announces it. Take removes without any check, which is left to its
 * callers.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Server.Members;

namespace Server.Cards;

/// The caller's cards with the rows that they follow. A player who has never had any is dealt the first ones.
sealed class Cards
{
    readonly Call call;
    readonly CardBox box;
    readonly CardCollection collection;

    public Cards(Call call)
    {
        this.call = call;
        box = call.Player.Get<CardBox>();
        collection = CardCollection.Of(call.Player);
        // Add raises LastId and Take leaves it alone, so a player who has sold every card is not
        // dealt the first ones again.
        if (box.LastId != 0) return;
        // Deal calls back into Give, so the fields above must be set by now. It names the leader
        // only near its end, hence NoteLeader afterwards.
        FirstCards.Deal(this, box, new(call), call.Now.DateTime);
        NoteLeader();
    }

    public CardBox Box => box;

    public IEnumerable<CardDataRecord> All => box.Cards.Select(Show);

    public OwnedCard? Find(int id) => box.Cards.Find(card => card.Id == id);

    public CardMstRecord Kind(OwnedCard card) => Kind(card.CardMstId);

    public CardMstRecord Kind(int cardMstId) => call.Master.Row<CardMstRecord>(cardMstId);

    /// All slots, the empty ones too: clients only overwrite rows.
    public IEnumerable<HomeCardDataRecord> HomeCards => Enumerable.Range(1, CardBox.HomeSlots).Select(slot => new HomeCardDataRecord
    {
        homeCardDataId = slot,
        cardDataId = box.AtHome.ElementAtOrDefault(slot - 1),
        userId = call.UserId,
        index = slot,
    });

    /// The player's own record names the appeal card, whose picture she can show at home.
    public void NoteLeader() => call.User.leaderCardMstId = Find(box.Leader)?.CardMstId ?? 0;

    public OwnedCard Give(int cardMstId) => Add(new() { CardMstId = cardMstId, Since = call.Now.DateTime });

    /// <summary>
    /// Overwrites the Id with the next free one and returns the same object, so a caller can go on
    /// changing it, as FirstCards does with Level.
    /// </summary>
    public OwnedCard Add(OwnedCard card)
    {
        collection.Note(card.CardMstId, call.Now.DateTime);
        card.Id = ++box.LastId;
        // The card must be in the box before Treasure counts, or a favourite's first card would
        // not be found.
        box.Cards.Add(card);
        // while the first cards are dealt, the best of them is still to come
        if (box.Leader != 0 && call.User.Favorites().Contains(Kind(card).qira)) Treasure(Kind(card).qira);
        call.Announce(Deed.CardGained, card.CardMstId);
        return card;
    }

    /// The only card of a favourite is protected until the player herself releases it.
    public void Treasure(int member)
    {
        // Two cards are enough to tell one from several. With a second card of the member nothing
        // is changed, and a protection set earlier stays.
        if (box.Cards.Where(card => Kind(card).qira == member).Take(2).ToArray() is [var only]) only.IsProtected = true;
    }

    /// <summary>
    /// Goes by the object, not by its Id, so a copy of a card removes nothing. Pass a finished
    /// array, not a query over the box, because the list changes during the loop.
    /// </summary>
    public void Take(IEnumerable<OwnedCard> cards)
    {
        foreach (var card in cards) box.Cards.Remove(card);
    }

    /// As clients see it.
    public CardDataRecord Show(OwnedCard card)
    {
        var kind = Kind(card);
        var (level, maxLevel) = (card.Level, CardRules.MaxLevel(kind, card.LimitBreaks));
        // At the highest level this is 0, which Percent turns into a full bar of 100.
        var levelupExp = level < maxLevel ? CardRules.LevelupExp(kind, level) : 0;
        // Counted down from the kind's maxLv, not from this card's present cap: with maxAtk 1000,
        // addAtk 10 and maxLv 60, level 40 gives 1000 - 10 * 20 = 800, and 400 as a supporter.
        var attack = CardRules.Attack(kind, level);
        var defence = CardRules.Defence(kind, level);
        var skills = SkillCaps(kind, card.LimitBreaks);
        return new()
        {
            cardDataId = card.Id,
            cardMstId = card.CardMstId,
            userId = call.UserId,
            level = level,
            maxLevel = maxLevel,
            exp = card.Exp,
            levelupExp = levelupExp,
            cardExpPercent = CardRules.Percent(card.Exp, levelupExp),
            limitBreakCount = card.LimitBreaks,
            attack = attack,
            defence = defence,
            subDeckAttack = CardRules.AsSupporter(attack),
            subDeckDefence = CardRules.AsSupporter(defence),
            subDeckMaxAttack = CardRules.AsSupporter(CardRules.Attack(kind, maxLevel)),
            subDeckMaxDefence = CardRules.AsSupporter(CardRules.Defence(kind, maxLevel)),
            baseMergeCost = CardRules.MergeCost(kind, level),
            baseLimitBreakCost = CardRules.LimitBreakCost(kind),
            isProtect = card.IsProtected,
            isLeaderCard = card.Id == box.Leader,
            isDeck = box.Decks.Holds(card.Id),
            isHomeCard = box.AtHome.Contains(card.Id),
            createdTime = card.Since,
            updatedTime = card.Since,
            frontSkillLevel = card.SkillLevels[0],
            frontSkillExp = card.SkillExps[0],
            frontSkillMaxLevel = skills[0],
            frontSkillExpPercent = SkillPercent(card, 0, skills),
            backSkillLevel = card.SkillLevels[1],
            backSkillExp = card.SkillExps[1],
            backSkillMaxLevel = skills[1],
            backSkillExpPercent = SkillPercent(card, 1, skills),
            autoSkillLevel = card.SkillLevels[2],
            autoSkillExp = card.SkillExps[2],
            autoSkillMaxLevel = skills[2],
            autoSkillExpPercent = SkillPercent(card, 2, skills),
            questSkillLevel = card.SkillLevels[3],
            questSkillExp = card.SkillExps[3],
            questSkillMaxLevel = skills[3],
            questSkillExpPercent = SkillPercent(card, 3, skills),
        };
    }

    /// <summary>
    /// The order must match SkillLevels and SkillExps in OwnedCard. A place without a skill gets 0;
    /// a skill with maxLevel 10 gets 12 after two limit breaks.
    /// </summary>
    public int[] SkillCaps(CardMstRecord kind, int limitBreaks) =>
        [.. new[] { kind.front, kind.back, kind.auto, kind.quest }.Select(id => CardRules.MaxSkillLevel(Skill(id), limitBreaks))];

    SkillMstRecord? Skill(int id) => call.Master.Find<SkillMstRecord>(id);

    /// <summary>
    /// The empty place comes first, since any level would reach a cap of 0 and show as 100. At
    /// level 3 with 150 exp, 300 are needed, which gives 50.
    /// </summary>
    static int SkillPercent(OwnedCard card, int place, int[] caps) =>
        caps[place] == 0 ? 0
        : card.SkillLevels[place] >= caps[place] ? 100
        : CardRules.Percent(card.SkillExps[place], CardRules.SkillLevelupExp(card.SkillLevels[place]));
}
