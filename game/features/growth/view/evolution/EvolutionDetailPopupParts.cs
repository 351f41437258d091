using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

public sealed record EvolutionDetailPopupData(CardModel baseCardModel, CardModel newCardModel);

/// <summary>Both forms of a card in full, with what changes in yellow.</summary>
public sealed class EvolutionDetailPopupParts : PopupView, IReads<EvolutionDetailPopupData>
{
    [Authored] EvolutionDetailCardParts beforeEvolutionDetailCardParts = null!, afterEvolutionDetailCardParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not EvolutionDetailPopupData(var card, var next)) return;
        DoShow(container, action);
        beforeEvolutionDetailCardParts.SetView(card, card);
        afterEvolutionDetailCardParts.SetView(next, card);
    }
}

public sealed class EvolutionDetailCardParts : Component
{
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
        (levelValueText.Content, maxLevelValueText.Content) = ($"Lv.{before.Level}", $"{card.MaxLevel}");
        costValueText.Content = card.DeckCost.Grouped();
        EvolutionView.WriteStrengths(card, maxAttackValueText, maxDefenceValueText);
        Mark(maxLevelValueText, card.MaxLevel != before.MaxLevel);
        Mark(costValueText, card.DeckCost != before.DeckCost);
        Mark(maxAttackValueText, card.MaxAttack != before.MaxAttack);
        Mark(maxDefenceValueText, card.MaxDefence != before.MaxDefence);
        foreach (var (row, skill) in skillParts.Zip(EvolutionView.SkillData.Of(card, before)))
            row.SetView(skill.hasSkill, skill.skillName, skill.isEvolution, skill.maxLevel);
        Run(CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, SetCardImage));
    }

    public void SetCardImage(Sprite? sprite) => Labels.Show(baseCardImage, sprite);

    static void Mark(Text label, bool hasChanged)
    {
        if (hasChanged) Labels.Paint(label, TextColor.Yellow);
    }
}

/// <summary>Adds the highest level to the <see cref="EvolutionSkillInfoParts"/> beside it.</summary>
public sealed class EvolutionDetailCardSkillParts : Component
{
    [Authored] Text maxLevelText = null!;

    public void SetView(bool hasSkill, string? skillName, bool isEvolution, int maxLevel)
    {
        Get<EvolutionSkillInfoParts>()!.SetView(hasSkill && skillName != null, skillName, isEvolution);
        if (hasSkill) Labels.Write(maxLevelText, skillName == null ? null : $"最大Lv.{maxLevel}", Labels.NoName);
        else (maxLevelText.Content, maxLevelText.Color) = ("- ", GetRgbColor(TextColor.LightGray));
    }
}
