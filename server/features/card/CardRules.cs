using Duzoru.Data.Mst;

namespace Server.Cards;

/// How cards grow and what it costs.
static class CardRules
{
    public const int MostLimitBreaks = 4;
    const int LevelsForBreak = 5;

    public static int MaxLevel(CardMstRecord card, int limitBreaks) => card.maxLv - (MostLimitBreaks - limitBreaks) * LevelsForBreak;

    /// What lies between a level and the next.
    public static int LevelupExp(CardMstRecord card, int level) => 20 * card.rare + 10 * level;

    public static int Attack(CardMstRecord card, int level) => card.maxAtk - card.addAtk * (card.maxLv - level);
    public static int Defence(CardMstRecord card, int level) => card.maxDef - card.addDef * (card.maxLv - level);

    /// Supporters give half of their strength.
    public static int AsSupporter(int strength) => strength / 2;

    /// Each limit break lets every skill grow by a level more.
    public static int MaxSkillLevel(SkillMstRecord? skill, int limitBreaks) => skill == null ? 0 : skill.maxLevel + limitBreaks;

    public static int SkillLevelupExp(int level) => 100 * level;

    /// For each card that is merged into one of this kind and level.
    public static int MergeCost(CardMstRecord card, int level) => 50 * card.rare + 10 * level;

    /// For using up a card of this kind to break another one's limit.
    public static int LimitBreakCost(CardMstRecord card) => 500 * card.rare;

    public static int Percent(int exp, int levelupExp) => levelupExp <= 0 ? 100 : Math.Min(exp * 100 / levelupExp, 100);
}
