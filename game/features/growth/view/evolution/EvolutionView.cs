using System.Numerics;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>The base card beside its next form.</summary>
public sealed class EvolutionView : Component
{
    public sealed record SkillData(bool hasSkill, string? skillName, bool isEvolution, int maxLevel)
    {
        /// <summary>The four skills of <paramref name="card"/>, marked where they aren't those of <paramref name="before"/>.</summary>
        public static IEnumerable<SkillData> Of(CardModel card, CardModel before) => card.Skills.Zip(before.Skills, static (skill, old) =>
            new SkillData(skill.Exists, skill.Name, skill.Mst?.skillMstId != old.Mst?.skillMstId, (old.Exists ? old : skill).MaxLevel));
    }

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
        CardLevelText.Content = $"Lv.{card.Level}";
        (baseMaxLevelText.Content, newMaxLevelText.Content) = ($"最大Lv.{card.MaxLevel}", $"{next.MaxLevel}");
        WriteStrengths(card, baseMaxAttackText, baseMaxDefenceText);
        WriteStrengths(next, newMaxAttackText, newMaxDefenceText);
        foreach (var (row, skill) in skillInfoParts.Zip(SkillData.Of(next, card)))
            row.SetView(skill.hasSkill, skill.skillName, skill.isEvolution);
        if (!string.IsNullOrEmpty(noticeMessage)) (noticeImage.Active, noticeText.Content) = (true, noticeMessage);
    }

    public void SetCardNameValueJpImage(Sprite? sprite) => header.SetNameImage(sprite);
    public void SetBaseCardView(Sprite? sprite, int rarity) => Show(baseCardImage, sprite, rarity);

    public void SetNewCardView(Sprite? sprite, int rarity)
    {
        Show(newCardImage, sprite, rarity);
        newCardImage.Node.Scale = new(0.6f);
        newCardImage.Node.ScaleTo(Vector3.One, 0.3f).Ease(Ease.OutBack);
    }

    internal static void WriteStrengths(CardModel card, Text attack, Text defence)
    {
        attack.Content = card.MaxAttackBasedOnLimitBreak(false).Grouped();
        defence.Content = card.MaxDeffenceBasedOnLimitBreak(false).Grouped();
    }

    static void Show(SimpleCardView view, Sprite? sprite, int rarity)
    {
        view.SetCardImage(sprite);
        var slot = view.Get<MaterialSlot>()!;
        slot.ShowMarks(true);
        slot.SetRarity(rarity);
    }
}

/// <summary>The name of a skill, which stands out when the evolution brings it.</summary>
public sealed class EvolutionSkillInfoParts : Component
{
    [Authored] Node evolutionBadge = null!;
    [Authored] Text skillNameText = null!;

    public void SetView(bool hasSkill, string? skillName, bool isEvolution)
    {
        evolutionBadge.Active = hasSkill && isEvolution;
        skillNameText.Content = hasSkill ? skillName ?? "" : CardSkill.None;
        Labels.Paint(skillNameText, !hasSkill ? TextColor.LightBlue : isEvolution ? TextColor.Yellow : TextColor.White);
    }
}
