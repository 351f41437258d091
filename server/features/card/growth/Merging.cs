/*
 * Works out what a card becomes when other cards are fed to it, and what that costs. `Outcome`
 * adds up what the materials give, once for the card's level and once for each of its four skills,
 * and `Climb` turns every sum into levels. It works on a copy, so the owned card stays as it is
 * until a caller takes over the result. `Cost`, `Objection` and `Fits` fill in what `Feeding`
 * leaves to its kinds.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;

namespace Server.Cards;

/// Feeds cards into another. The preview and the merge itself are both `Outcome`, so they can't disagree.
sealed class Merging(Call call, int baseId, int[]? materialIds) : Feeding(call, baseId, materialIds)
{
    const int MostMaterials = 20, ExpForSharedSkill = 100;

    /// <summary>
    /// Indexed by rarity through `ByRarity`: the first amount is for rarity 1.
    /// </summary>
    static readonly int[] echoExp = [300, 1_000, 3_000, 10_000], scoreExp = [100, 400, 1_500];

    public override int Cost => CardRules.MergeCost(Kind, Card.Level) * Materials.Length;

    protected override string? Objection =>
        (CardType)Kind.type != CardType.Weapon ? "素材のカードは強化できません"
        : IsFullyGrown ? "全てのレベルが最大です"
        : Materials.Length > MostMaterials ? $"素材は{MostMaterials}枚までです"
        : null;

    int[] Caps => Cards.SkillCaps(Kind, Card.LimitBreaks);
    int MaxLevel => CardRules.MaxLevel(Kind, Card.LimitBreaks);
    /// <summary>
    /// Caps and levels are paired by place. A cap of 0 is met by level 0, so such a place doesn't
    /// keep a card from being full.
    /// </summary>
    bool IsFullyGrown => Card.Level >= MaxLevel && Caps.Zip(Card.SkillLevels).All(skill => skill.Second >= skill.First);

    /// The base card as it would be. A great success brings half as much again.
    public OwnedCard Outcome(bool isGreat)
    {
        // Multiplies before it divides, and rounds the sum down, not each material: 101 becomes
        // 303 / 2 = 151 on a great success, and stays 101 otherwise.
        int Gain(Func<OwnedCard, int> of) => Materials.Sum(of) * (isGreat ? 3 : 2) / 2;

        var grown = Card.Copy();
        (grown.Level, grown.Exp) = Climb(Card.Level, Card.Exp + Gain(Experience), MaxLevel, level => CardRules.LevelupExp(Kind, level));
        // Places with a cap of 0 keep what was copied.
        foreach (var (place, cap) in Caps.Index().Where(skill => skill.Item > 0))
        {
            var exp = Card.SkillExps[place] + Gain(material => SkillExperience(Cards.Kind(material), place));
            (grown.SkillLevels[place], grown.SkillExps[place]) = Climb(Card.SkillLevels[place], exp, cap, CardRules.SkillLevelupExp);
        }
        return grown;
    }

    public CardPreMergeData Preview()
    {
        // Always the ordinary success, so a great one can end higher than shown.
        var after = Cards.Show(Outcome(isGreat: false));
        return new()
        {
            level = after.level, afterExp = after.exp, afterLevelupExp = after.levelupExp, afterExpPercent = after.cardExpPercent,
            afterAttack = after.attack, afterDefence = after.defence, costMoney = Cost,
            frontSkillLevel = after.frontSkillLevel, frontSkillExp = after.frontSkillExp, frontSkillExpPercent = after.frontSkillExpPercent,
            backSkillLevel = after.backSkillLevel, backSkillExp = after.backSkillExp, backSkillExpPercent = after.backSkillExpPercent,
            autoSkillLevel = after.autoSkillLevel, autoSkillExp = after.autoSkillExp, autoSkillExpPercent = after.autoSkillExpPercent,
            questSkillLevel = after.questSkillLevel, questSkillExp = after.questSkillExp, questSkillExpPercent = after.questSkillExpPercent,
        };
    }

    protected override bool Fits(CardMstRecord material) =>
        (CardType)material.type is CardType.Weapon or CardType.MergMaterial or CardType.SkillMaterial;

    /// <summary>
    /// A weapon of rarity 3 at level 10 gives 150 + 100 = 250, or 375 if it shares the base card's
    /// `atr`. Skill materials give nothing here.
    /// </summary>
    int Experience(OwnedCard material)
    {
        var kind = Cards.Kind(material);
        return (CardType)kind.type switch
        {
            CardType.MergMaterial => ByRarity(echoExp, kind),
            CardType.Weapon => (50 * kind.rare + 10 * material.Level) * (kind.atr == Kind.atr ? 3 : 2) / 2,
            _ => 0,
        };
    }

    /// <summary>
    /// `place` follows the order in `SkillsOf`, and the values of `CardDetailType` from
    /// `FrontSkill` on must keep that order too.
    /// </summary>
    int SkillExperience(CardMstRecord material, int place) => (CardType)material.type switch
    {
        CardType.Weapon when SkillsOf(material)[place] == SkillsOf(Kind)[place] => ExpForSharedSkill,
        CardType.SkillMaterial when material.detail == (int)CardDetailType.AllSkill => ByRarity(scoreExp, material),
        CardType.SkillMaterial when material.detail == (int)CardDetailType.FrontSkill + place => ByRarity(scoreExp, material),
        _ => 0,
    };

    static int[] SkillsOf(CardMstRecord kind) => [kind.front, kind.back, kind.auto, kind.quest];
    /// <summary>
    /// Rarities beyond the table take its last amount: rarity 5 in `scoreExp` gives 1,500. Rarity
    /// must be at least 1.
    /// </summary>
    static int ByRarity(int[] amounts, CardMstRecord kind) => amounts[Math.Min(kind.rare, amounts.Length) - 1];

    /// What lies above the highest level is dropped.
    static (int Level, int Exp) Climb(int level, int exp, int highest, Func<int, int> toNext)
    {
        while (level < highest && exp >= toNext(level)) exp -= toNext(level++);
        // If the steps cost 100 and 200, 350 at level 1 becomes level 3 with 50 left, or with 0 if
        // 3 is the highest.
        return (level, level < highest ? exp : 0);
    }
}
