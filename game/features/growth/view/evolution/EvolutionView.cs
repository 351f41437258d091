/*
 * Shows the base card next to the card it evolves into: level, limits, skills, pictures and an
 * optional notice. The SetView that takes two cards reduces them to plain values for the longer
 * one, which writes the labels. The pictures are not loaded here; they are handed in as sprites
 * through the setters, and the new card grows into place when its own arrives.
 */
using System.Numerics;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.View.Evolution;

/// <summary>The base card beside its next form.</summary>
public sealed class EvolutionView : Component
{
    public sealed record SkillData(bool hasSkill, string? skillName, bool isEvolution);

    [Authored] CardHeaderParts header = null!;
    [Authored] SimpleCardView baseCardImage = null!, newCardImage = null!;
    [Authored] Text CardLevelText = null!, baseMaxLevelText = null!, baseMaxAttackText = null!, baseMaxDefenceText = null!;
    [Authored] Text newMaxLevelText = null!, newMaxAttackText = null!, newMaxDefenceText = null!;

    /// <summary>In the order of a card's skills.</summary>
    [Authored] EvolutionSkillInfoParts[] skillInfoParts = [];

    [Authored] Node noticeImage = null!;
    [Authored] Text noticeText = null!;

    public void SetView(CardModel card, CardModel next, string? noticeMessage)
    {
        header.SetView(card);
        // The name, attribute and level are the base card's, while all four skill rows describe
        // the next card.
        SetView(card.CardName, card.SeriesName, card.Level, (int)card.Attribute,
            card.MaxLevel, card.MaxAttackBasedOnLimitBreak(false), card.MaxDeffenceBasedOnLimitBreak(false),
            next.MaxLevel, next.MaxAttackBasedOnLimitBreak(false), next.MaxDeffenceBasedOnLimitBreak(false),
            Row(next.QuestSkill, card.QuestSkill), Row(next.FrontSkill, card.FrontSkill), Row(next.BackSkill, card.BackSkill),
            Row(next.AutoSkill, card.AutoSkill), noticeMessage);

        // The next card's skill comes first here, but SkillChange takes the old one first.
        // Swapping either pair would compare the evolution backwards.
        static SkillData Row(CardSkill skill, CardSkill old) => new(skill.Exists, skill.Name, new SkillChange(old, skill).IsNew);
    }

    /// <param name="cardName">Stands there until the member's name plate has come.</param>
    public void SetView(string cardName, string seriesName, int cardLevel, int attribute,
        int baseMaxLevel, int baseMaxAttack, int baseMaxDefence, int newMaxLevel, int newMaxAttack, int newMaxDefence,
        SkillData questSkillData, SkillData frontSkillData, SkillData backSkillData, SkillData autoSkillData, string? noticeMessage)
    {
        // Written after header.SetView in the path that starts from two cards.
        header.SetNames(cardName, seriesName, (CardAttribute)attribute);
        CardLevelText.Content = $"Lv.{cardLevel}";
        baseMaxLevelText.Content = $"最大Lv.{baseMaxLevel}";
        newMaxLevelText.Content = $"{newMaxLevel}";
        baseMaxAttackText.Content = baseMaxAttack.Grouped();
        newMaxAttackText.Content = newMaxAttack.Grouped();
        baseMaxDefenceText.Content = baseMaxDefence.Grouped();
        newMaxDefenceText.Content = newMaxDefence.Grouped();
        // The parameters begin with the quest skill, but the rows end with it. This list restores
        // the row order of front, back, auto and quest; changing it would put names on the wrong
        // rows.
        foreach (var (row, skill) in skillInfoParts.Zip([frontSkillData, backSkillData, autoSkillData, questSkillData]))
            row.SetView(skill.hasSkill, skill.skillName, skill.isEvolution);
        // An empty notice leaves picture and text as they are; it does not hide one shown earlier.
        if (!string.IsNullOrEmpty(noticeMessage)) (noticeImage.Active, noticeText.Content) = (true, noticeMessage);
    }

    public void SetCardNameValueJpImage(Sprite? sprite) => header.SetNameImage(sprite);
    public void SetBaseCardView(Sprite? sprite, int rarity) => Show(baseCardImage, sprite, rarity);

    public void SetNewCardView(Sprite? sprite, int rarity)
    {
        Show(newCardImage, sprite, rarity);
        // Starts at 0.6 of full size and grows to 1 in 0.3 seconds; OutBack overshoots a little
        // before it settles. Each call plays it again.
        newCardImage.Node.Scale = new(0.6f);
        newCardImage.Node.ScaleTo(Vector3.One, 0.3f).Ease(Ease.OutBack);
    }

    static void Show(SimpleCardView view, Sprite? sprite, int rarity)
    {
        view.SetCardImage(sprite);
        // The MaterialSlot must be found from the card view, since its marks and rarity are set
        // without a null check.
        var slot = view.Get<MaterialSlot>()!;
        slot.ShowMarks(true);
        slot.SetRarity(rarity);
    }
}
