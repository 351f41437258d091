/*
 * Shows a card's level, attack, defence and experience gauge before and after a merge or a limit
 * break. One of the SetViewFor methods comes first: it fills the present figures through SetCard
 * and clears the later ones. The preview methods then fill in what the chosen material would
 * bring. Texts and gauges go through small setters that pass on to the parts, which do the
 * drawing.
 */
using Duzoru.Model.Card;
using Duzoru.Model.CardMerge;
using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.View.Card;

/// <summary>The strengths of a card that is about to grow, and what they will be.</summary>
public sealed partial class CardStatus : Component
{
    /// <summary>
    /// GaugeWidthFixer works in widths on this scale; the gauge setters divide by the full width
    /// again to get a fill from 0 to 1.
    /// </summary>
    const float expPercentGaugeBarMaxSize = 428, MinGaugeBarWidth = 20;
    const int HighRarity = 5;

    [Authored] CardHeaderParts headerParts = null!;
    [Authored] GrowthValueParts levelParts = null!, attackParts = null!, defenceParts = null!;
    [Authored] GrowthGaugeParts gaugeParts = null!;
    [Authored] Text baseCardRarityValueText = null!;
    [Authored] Image rarityStarImage = null!;
    [Authored] Sprite normalRarityStar = null!, highRarityStar = null!;

    public void SetViewForMerge(CardModel card)
    {
        SetCard(card, card.Attack, card.Defence);
        SetBeforeLevelValueText(card.Level, card.MaxLevel);
    }

    /// <summary>Here level and strengths are the highest that the card can reach.</summary>
    public void SetViewForLimitBreak(CardModel card)
    {
        SetCard(card, card.MaxAttackBasedOnLimitBreak(false), card.MaxDeffenceBasedOnLimitBreak(false));
        SetBeforeLevelValueText(card.MaxLevel);
    }

    public void SetPreMergeView(CardPreMergeDataModel preview, CardModel card)
    {
        var after = preview.cardPreMergeData;
        var isMaxLevel = after.level >= card.MaxLevel;
        SetBeforeLevelValueText(card.Level, card.MaxLevel);
        SetAfter(after.level, after.afterAttack, after.afterDefence, isRising: after.level != card.Level);
        // once a new level is reached, the gauge begins empty
        SetBeforeExpPercentGaugeBar(after.level > card.Level ? 0 : ShareOf(card));
        // At the highest level an experience below 1 percent is drawn as a full gauge, for there
        // is no next level to fill towards. Otherwise percent becomes a fraction: 45 gives 0.45.
        SetAfterExpPercentGaugeBar(after.afterExpPercent < 1 && isMaxLevel ? 1 : after.afterExpPercent / 100f);
        SetLevelMaxImage(isMaxLevel);
    }

    public void SetPreLimitBreakView(CardPreLimitBreakDataModel preview, CardModel card)
    {
        // Levels still missing to the fully broken limit; each takes one step of attack and
        // defence off the highest values. With 80 as the last level and 70 after this break, 10
        // are missing: 5000 attack at 30 a level gives 5000 - 300 = 4700.
        var missing = card.LevelForMaxLimitBreak - preview.AfterMaxLevel;
        var attack = card.MaxAttack - card.AddAttackValue * missing;
        var defence = card.MaxDefence - card.AddDefenceValue * missing;
        SetAfter(preview.AfterMaxLevel, attack, defence, isRising: preview.AfterMaxLevel > card.MaxLevel);
        // Without a new level the gauge keeps what SetViewForLimitBreak drew, so that call has to
        // come first.
        if (preview.AfterLevel > card.Level) SetBeforeExpPercentGaugeBar(0);
        SetAfterExpPercentGaugeBar(preview.AfterExpPercent / 100f);
        SetAfterLimitBreakCount(preview.AfterLimitBreakCount, card.LimitBreakCount);
    }

    public void SetCardNameValueJpImage(Sprite? sprite) => headerParts.SetNameImage(sprite);

    public void SetBaseCardRarityValueText(int rarity)
    {
        baseCardRarityValueText.Content = $"{rarity}";
        rarityStarImage.Sprite = rarity < HighRarity ? normalRarityStar : highRarityStar;
    }

    public void SetBeforeLevelValueText(int level, int maxLevel) => levelParts.SetBefore($"<size=29>{level.Grouped()}</size>/{maxLevel}");
    public void SetBeforeLevelValueText(int value) => levelParts.SetBefore(value.Grouped());
    public void SetBeforeAttackValueText(int value) => attackParts.SetBefore(value.Grouped());
    public void SetBeforeDefenceValueText(int value) => defenceParts.SetBefore(value.Grouped());
    public void SetAfterLevelValueText(int value) => levelParts.SetAfter(value.Grouped());
    public void SetAfterAttackValueText(int value) => attackParts.SetAfter(value.Grouped());
    public void SetAfterDefenceValueText(int value) => defenceParts.SetAfter(value.Grouped());

    /// <summary>
    /// A small fraction is widened: 0.01 would be 4.28 wide, becomes 20 and fills about 0.047. A
    /// fraction of 0.5 stays 0.5, and 0 stays empty.
    /// </summary>
    public void SetBeforeExpPercentGaugeBar(float fraction) => gaugeParts.SetBefore(GaugeWidthFixer(fraction) / expPercentGaugeBarMaxSize);
    public void SetAfterExpPercentGaugeBar(float fraction) => gaugeParts.SetAfter(GaugeWidthFixer(fraction) / expPercentGaugeBarMaxSize);
    public void SetLevelMaxImage(bool isMaxLevel) => gaugeParts.SetMax(isMaxLevel);

    /// <summary>
    /// Callers give the new count first, while the header takes the present one first.
    /// </summary>
    public void SetAfterLimitBreakCount(int count, int already) => headerParts.SetLimitBreakCount(already, count);

    public void AfterValueTextDecorationChanger(bool isLevelUp)
    {
        foreach (var figure in Figures) figure.SetRising(isLevelUp);
    }

    /// <summary>The least experience is still seen, between the round ends.</summary>
    public static float GaugeWidthFixer(float fraction) =>
        fraction <= 0 ? 0 : Math.Max(fraction * expPercentGaugeBarMaxSize, MinGaugeBarWidth);

    GrowthValueParts[] Figures => [levelParts, attackParts, defenceParts];

    void SetCard(CardModel card, int attack, int defence)
    {
        headerParts.SetView(card);
        SetBaseCardRarityValueText(card.Rarity);
        SetBeforeAttackValueText(attack);
        SetBeforeDefenceValueText(defence);
        // Null hides the later figures and their arrows, so nothing is left from an earlier
        // preview.
        foreach (var figure in Figures) figure.SetAfter(null);
        SetBeforeExpPercentGaugeBar(ShareOf(card));
        SetAfterExpPercentGaugeBar(0);
        SetLevelMaxImage(card.IsMaxLevel(false));
    }

    void SetAfter(int level, int attack, int defence, bool isRising)
    {
        SetAfterLevelValueText(level);
        SetAfterAttackValueText(attack);
        SetAfterDefenceValueText(defence);
        AfterValueTextDecorationChanger(isRising);
    }

    /// <summary>
    /// A card at its highest level counts as full, whatever its experience says.
    /// </summary>
    static float ShareOf(CardModel card) => card.IsMaxLevel(false) ? 1 : card.CardExpPercent / 100f;
}
