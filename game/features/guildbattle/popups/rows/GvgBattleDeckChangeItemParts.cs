/*
 * Fills one row of the deck list from the models already held in the repositories. SetView writes
 * the texts and icons at once and then starts a coroutine for the event bonus, whose text follows
 * when the repository calls back.
 */
using System.Collections;
using Duzoru.Model.Deck;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Battle;
using Duzoru.View.Deck;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>One of the player's decks, with the button that brings it into the battle.</summary>
public sealed class GvgBattleDeckChangeItemParts : Component
{
    [Authored] Text deckNameText = null!, totalPowerValueText = null!, totalSetValueText = null!, totalBonusValueText = null!;
    [Authored] Text fireCardNumValueText = null!, waterCardNumValueText = null!, windCardNumValueText = null!;
    [Authored] Image roleTypeIcon = null!;
    [Authored] Sprite[] roleIcons = [];
    [Authored] Node bonusRatio = null!, currentSettingGuildBattleButton = null!;
    [Authored] DeckEditSetGvgButton settingGuildBattleButton = null!;

    public void SetView(int deckDataId, int gvgEventMstId)
    {
        // An unknown deck leaves the row as it was authored.
        if (DeckModelRepository.Instance.GetByDeckDataId(deckDataId) is not { } deck) return;
        var job = JobBonusModelRepository.Instance.Get();
        deckNameText.Content = deck.DeckName.Literal();
        // The ?? covers the whole sum of bonuses: a deck of 5000 with bonuses of 120 and 80 shows
        // 5200, and without a job model 5000.
        totalPowerValueText.Content = (deck.TotalPower + (job?.AttackBonus + job?.DefenceBonus ?? 0)).Grouped();
        totalSetValueText.Content = $"{deck.DeckCardNum}/{UserModelRepository.Instance.GetOwn()?.MaxDeckCardNum}";
        fireCardNumValueText.Content = deck.FireCardNum.Grouped();
        waterCardNumValueText.Content = deck.WaterCardNum.Grouped();
        windCardNumValueText.Content = deck.WindCardNum.Grouped();
        // Role types count from 1 and the icons from 0, so role 1 shows roleIcons[0].
        roleTypeIcon.ShowOneOf(roleIcons, deck.RoleType - 1);
        settingGuildBattleButton.SetDeckId(deckDataId);
        // The button and the mark for the current deck exclude each other, so the deck in use
        // can't be chosen again.
        settingGuildBattleButton.Node.Active = !deck.IsGvgCurrentSet;
        currentSettingGuildBattleButton.Active = deck.IsGvgCurrentSet;
        // Without such an event no bonus is looked up, and its texts stay as authored.
        if (GvgEventMstModelRepository.Instance.GetByGvgEventMstId(gvgEventMstId) != null) Run(SetupGvgBattleDeckBonus(deckDataId));
    }

    IEnumerator SetupGvgBattleDeckBonus(int deckDataId) =>
        GvgEventCardBonusDataModelRepository.Instance.GetGvgEventCardBonusDataModel(
            deckDataId, GvgBattleNow.CurrentBattle.GvgEventMstId, found =>
        {
            // The cast cuts off the fraction: 0.125 shows +12%, while 0.005 becomes 0 and hides
            // the bonus.
            var percent = (int)(found.Bonus * 100);
            bonusRatio.Active = percent != 0;
            totalBonusValueText.Content = $"+{percent}%";
        });
}
