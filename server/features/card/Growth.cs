/*
 * Decides whether a card can evolve or have its limit broken, what that costs, and how the card
 * would look afterwards. For an evolution, EvolutionOf finds the row, ReasonAgainst judges it,
 * Evolved builds the next form and Pay takes the price. For a limit break, ReasonAgainst judges
 * the materials and Preview works out the figures, while the caller changes the card. One Cards,
 * one Stock and one user record serve the whole call.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Server.Items;

namespace Server.Cards;

/// What it takes to change a card, and whether the caller has it. A preview and the change itself go the same way.
sealed class Growth(Call call)
{
    readonly Cards cards = new(call);
    readonly Stock stock = new(call);

    public Cards Cards => cards;
    public Stock Stock => stock;
    public UserDataRecord User { get; } = call.Player.Get<UserDataRecord>();

    /// <summary>
    /// Null when no row starts from this kind of card, which callers treat as a card that cannot
    /// evolve.
    /// </summary>
    public CardEvolutionMstRecord? EvolutionOf(OwnedCard card) =>
        call.Master.Rows<CardEvolutionMstRecord>().FirstOrDefault(row => row.cardMstId == card.CardMstId);

    /// Null when it can be done.
    public string? ReasonAgainst(OwnedCard card, CardEvolutionMstRecord evolution) =>
        card.Level < CardRules.MaxLevel(cards.Kind(card), 0) ? "進化には もっとレベルが必要です"
        : User.money < evolution.money ? "コインが たりません"
        : Needs(evolution).Any(need => stock.Count(need.Item) < need.Number) ? "進化の素材が たりません"
        : null;

    /// The next form keeps what the card has learned, and begins its levels anew.
    public static OwnedCard Evolved(OwnedCard card, CardEvolutionMstRecord evolution) => new()
    {
        CardMstId = evolution.evolvedCardMstId,
        LimitBreaks = card.LimitBreaks,
        SkillLevels = [.. card.SkillLevels],
        SkillExps = [.. card.SkillExps],
        IsProtected = card.IsProtected,
        Since = card.Since,
    };

    /// <summary>
    /// Checks nothing itself, so ReasonAgainst must have returned null first. Items are used up by
    /// adding a negative number.
    /// </summary>
    public void Pay(CardEvolutionMstRecord evolution)
    {
        User.money -= evolution.money;
        foreach (var (item, number) in Needs(evolution)) stock.Add(item, -number);
    }

    /// <summary>
    /// Null when it can be done. The order matters: an id that was not found arrives as null and is
    /// turned away before IsLocked is asked. Each material counts as one break, so a card with 3
    /// breaks and 2 materials is refused, as 3 + 2 is more than 4.
    /// </summary>
    public string? ReasonAgainst(OwnedCard card, IReadOnlyCollection<OwnedCard?> materials) =>
        materials.Count == 0 ? "素材が えらばれていません"
        : card.LimitBreaks + materials.Count > CardRules.MostLimitBreaks ? "これ以上 限界突破できません"
        : materials.Any(material => material == null || material == card || !Fits(card, material)) ? "使えない素材が えらばれています"
        : materials.Any(material => cards.Box.IsLocked(material!)) ? "保護中や 使用中のカードは 素材にできません"
        : User.money < Cost(materials) ? "コインが たりません"
        : null;

    /// <summary>
    /// Skips nulls, so that a preview can price a selection that will be refused. Two materials of
    /// rare 3 cost 2 * 500 * 3 = 3000.
    /// </summary>
    public int Cost(IEnumerable<OwnedCard?> materials) =>
        materials.OfType<OwnedCard>().Sum(material => CardRules.LimitBreakCost(cards.Kind(material)));

    /// <summary>
    /// Works on a passing card and leaves the real one as it is, so it can run whether or not the
    /// break is allowed.
    /// </summary>
    public CardPreLimitBreakLogDataRecord Preview(OwnedCard card, IReadOnlyCollection<OwnedCard?> materials)
    {
        var (kind, before) = (cards.Kind(card), cards.Show(card));
        // The skill arrays are shared with the real card, which holds only as long as Show just
        // reads them.
        var after = cards.Show(new()
        {
            CardMstId = card.CardMstId,
            Level = card.Level,
            Exp = card.Exp,
            LimitBreaks = card.LimitBreaks + materials.Count,
            SkillLevels = card.SkillLevels,
            SkillExps = card.SkillExps,
        });
        // Level and exp stay the same; what moves are the caps. One material raises the highest
        // level by 5, so afterMaxAttack exceeds maxAttack by 5 * addAtk.
        return new()
        {
            beforeLevel = before.level,
            afterLevel = after.level,
            afterMaxLevel = after.maxLevel,
            beforeExp = before.exp,
            afterExp = after.exp,
            beforeExpPercent = before.cardExpPercent,
            afterExpPercent = after.cardExpPercent,
            afterLimitBreakCount = after.limitBreakCount,
            costMoney = Cost(materials),
            maxAttack = CardRules.Attack(kind, before.maxLevel),
            maxDefence = CardRules.Defence(kind, before.maxLevel),
            afterMaxAttack = CardRules.Attack(kind, after.maxLevel),
            afterMaxDefence = CardRules.Defence(kind, after.maxLevel),
            beforeFrontSkillLevel = before.frontSkillLevel,
            afterFrontSkillLevel = after.frontSkillLevel,
            afterFrontSkillMaxLevel = after.frontSkillMaxLevel,
            beforeBackSkillLevel = before.backSkillLevel,
            afterBackSkillLevel = after.backSkillLevel,
            afterBackSkillMaxLevel = after.backSkillMaxLevel,
            beforeAutoSkillLevel = before.autoSkillLevel,
            afterAutoSkillLevel = after.autoSkillLevel,
            afterAutoSkillMaxLevel = after.autoSkillMaxLevel,
            beforeQuestSkillLevel = before.questSkillLevel,
            afterQuestSkillLevel = after.questSkillLevel,
            afterQuestSkillMaxLevel = after.questSkillMaxLevel,
        };
    }

    /// Another copy of the card, or a material as rare as the card was at first.
    bool Fits(OwnedCard card, OwnedCard material)
    {
        const int limitBreakMaterial = 4, member = 1;
        var (kind, other) = (cards.Kind(card), cards.Kind(material));
        // Taking off evoLv gives the first rarity: a card of rare 5 and evoLv 1 needs a material
        // of rare 4. Copies are matched by uid, not by CardMstId, so another form with the same
        // uid fits too.
        return other.type == limitBreakMaterial ? other.rare == kind.rare - kind.evoLv : other.type == member && other.uid == kind.uid;
    }

    /// <summary>
    /// The row has five fixed places for items; those without a positive item id are left out.
    /// </summary>
    static IEnumerable<(int Item, int Number)> Needs(CardEvolutionMstRecord row) => new[]
    {
        (row.itemMstId1, row.itemMstNum1), (row.itemMstId2, row.itemMstNum2), (row.itemMstId3, row.itemMstNum3),
        (row.itemMstId4, row.itemMstNum4), (row.itemMstId5, row.itemMstNum5),
    }.Where(need => need.Item1 > 0);
}
