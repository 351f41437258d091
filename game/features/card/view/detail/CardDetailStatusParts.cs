/*
 * Fills the status panel of a card: stars, deck cost, role, level, attack and defence. SetView
 * sets what both cases share, picks the headings, and then hands over to SetOwn or SetPossible.
 * SetOwn writes current values beside their maximum and fills the experience gauge; SetPossible
 * writes maximum values alone, while the part with the gauge is hidden.
 */
using Duzoru.Model.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.CardDetail;

/// <summary>A card's strengths. Of the player's own: now, and at the highest level that it can reach now.</summary>
public sealed class CardDetailStatusParts : Component
{
    [Authored] Text levelHeadingText = null!;
    [Authored] Text levelValueText = null!;

    /// <summary>How far the next level is; only for the player's own.</summary>
    [Authored] Node nextLevelParts = null!;

    [Authored] Text nextLevelValueText = null!;
    [Authored] Slider nextLevelGaugeParts = null!;
    [Authored] Node nextLevelMaxImage = null!;
    [Authored] Image[] rarityImageList = [];
    [Authored] Sprite normalRarityStar = null!;

    /// <summary>A card with all stars has another for each place.</summary>
    [Authored] Sprite[] highRarityStarList = [];

    [Authored] Text deckCostValueText = null!;
    [Authored] Text attackHeadingText = null!;
    [Authored] Text attackValueText = null!;
    [Authored] Text defenceHeadingText = null!;
    [Authored] Text defenceValueText = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger roleTypeViewChanger = null!;
    [Authored] Text roleTypeValueText = null!;

    public void SetView(CardModel card, bool isOwn)
    {
        foreach (var (i, star) in rarityImageList.Index())
        {
            star.Node.Active = i < card.Rarity;
            // With five high stars, rarity 4 gives normal stars, while rarity 5 gives each place
            // its own. Inactive places are assigned too, so from that rarity on highRarityStarList
            // needs an entry for each image in rarityImageList.
            star.Sprite = card.Rarity < highRarityStarList.Length ? normalRarityStar : highRarityStarList[i];
        }
        deckCostValueText.Content = $"{card.DeckCost}";
        roleTypeViewChanger.Current = (int)card.RoleType;
        roleTypeValueText.Content = CardMstModel.GetRoleLabel(card.RoleType);

        levelHeadingText.Content = isOwn ? "Lv." : "最大Lv.";
        attackHeadingText.Content = isOwn ? "攻撃" : "最大攻撃";
        defenceHeadingText.Content = isOwn ? "防御" : "最大防御";
        nextLevelParts.Active = isOwn;
        if (isOwn) SetOwn(card);
        else SetPossible(card);
    }

    void SetOwn(CardModel card)
    {
        var isMaxLevel = card.IsMaxLevel(false);
        // The level is capped for display: level 82 with a maximum of 80 reads 80/80.
        levelValueText.Content = Of(Math.Min(card.Level, card.MaxLevel), card.MaxLevel);
        attackValueText.Content = Of(card.Attack, card.MaxAttackBasedOnLimitBreak(false));
        defenceValueText.Content = Of(card.Defence, card.MaxDeffenceBasedOnLimitBreak(false));
        // Exp is measured against LevelupExp: 30 of 120 leaves 90 to go and fills a quarter of the
        // gauge. A surplus shows 0 rather than a negative number.
        nextLevelValueText.Content = isMaxLevel ? "-" : $"{Math.Max(card.LevelupExp - card.Exp, 0)}";
        // The check for LevelupExp <= 0 prevents a division by zero and shows a full gauge
        // instead. The cast keeps the fraction, which integer division would drop.
        nextLevelGaugeParts.SetShare(isMaxLevel || card.LevelupExp <= 0 ? 1 : (float)card.Exp / card.LevelupExp);
        nextLevelMaxImage.Active = isMaxLevel;
    }

    void SetPossible(CardModel card)
    {
        // materials don't grow that far
        var level = card.LevelByLimitBreakCount(0);
        // A negative level isn't shown; LevelForMaxLimitBreak takes its place.
        levelValueText.Content = $"{(level < 0 ? card.LevelForMaxLimitBreak : level)}";
        attackValueText.Content = card.MaxAttackBasedOnLimitBreak(true).Grouped();
        defenceValueText.Content = card.MaxDeffenceBasedOnLimitBreak(true).Grouped();
    }

    static string Of(int value, int most) => $"{value.Grouped()}/<size=22>{most.Grouped()}</size>";
}
