/*
 * Fills one side of the evolution comparison with a card's names, level, limits, cost, skills and
 * picture. The short SetView works out from two cards what has changed, and hands plain values to
 * the long one, which writes them and paints changed figures yellow. The picture comes last,
 * through a callback, once its sprite is loaded.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>One form of a card in the comparison.</summary>
public sealed class EvolutionDetailCardParts : Component
{
    public sealed record SkillData(bool hasSkill, string? skillName, bool isEvolution, int maxLevel);

    [Authored] CardHeaderParts header = null!;
    [Authored] Image baseCardImage = null!;
    [Authored] Text levelValueText = null!, maxLevelValueText = null!, costValueText = null!;
    [Authored] Text maxAttackValueText = null!, maxDefenceValueText = null!;

    /// <summary>In the order of a card's skills.</summary>
    [Authored] EvolutionDetailCardSkillParts[] skillParts = [];

    /// <param name="before">What it is compared with. The level is this one's, since an evolution keeps it.</param>
    public void SetView(CardModel card, CardModel before)
    {
        header.SetView(card);
        // Between pairs the skills of both cards by position. The name and existence come from the
        // later card, while the highest level comes from the Learned part of the change.
        var skills = Array.ConvertAll(SkillChange.Between(before, card),
            static skill => new SkillData(skill.After.Exists, skill.After.Name, skill.IsNew, skill.Learned.MaxLevel));
        // Each flag is a plain inequality, so a limit that went down would turn yellow too. With a
        // highest level of 60 before and 80 now, "80" is yellow; a card compared with itself gets
        // no yellow figure. The four indexes need at least four entries from Between.
        SetView(card.CardName, (int)card.Attribute, before.Level, card.SeriesName, card.MaxLevel, card.DeckCost,
            card.MaxAttackBasedOnLimitBreak(false), card.MaxDeffenceBasedOnLimitBreak(false),
            card.MaxLevel != before.MaxLevel, card.DeckCost != before.DeckCost, card.MaxAttack != before.MaxAttack,
            card.MaxDefence != before.MaxDefence, skills[0], skills[1], skills[2], skills[3]);
        Run(CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, SetCardImage));
    }

    public void SetView(string cardName, int attribute, int level, string seriesName, int maxLevel, int deckCost, int maxAttack,
        int maxDefence, bool isMaxLevelUp, bool isCostUp, bool isMaxAttackUp, bool isMaxDefenceUp,
        SkillData frontSkillData, SkillData backSkillData, SkillData autoSkillData, SkillData questSkillData)
    {
        header.SetNames(cardName, seriesName, (CardAttribute)attribute);
        levelValueText.Content = $"Lv.{level}";
        Write(maxLevelValueText, $"{maxLevel}", isMaxLevelUp);
        Write(costValueText, deckCost.Grouped(), isCostUp);
        Write(maxAttackValueText, maxAttack.Grouped(), isMaxAttackUp);
        Write(maxDefenceValueText, maxDefence.Grouped(), isMaxDefenceUp);
        // Rows and skills are paired by place: front, back, auto, quest. Zip stops at the shorter
        // side, so with three authored rows the quest skill would not be shown.
        foreach (var (row, skill) in skillParts.Zip([frontSkillData, backSkillData, autoSkillData, questSkillData]))
            row.SetView(skill.hasSkill, skill.skillName, skill.isEvolution, skill.maxLevel);
    }

    public void SetCardImage(Sprite? sprite) => Labels.Show(baseCardImage, sprite);

    /// <summary>
    /// Only a changed value is painted; an unchanged one keeps whatever colour its label already
    /// has.
    /// </summary>
    static void Write(Text label, string value, bool hasChanged)
    {
        label.Content = value;
        if (hasChanged) Labels.Paint(label, TextColor.Yellow);
    }
}
