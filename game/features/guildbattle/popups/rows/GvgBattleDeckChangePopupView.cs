using System.Collections;
using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>"DeckChangePopup": her decks, to fight with another for the rest of this battle.</summary>
public sealed class GvgBattleDeckChangePopupView : PopupView
{
    [Authored] Node gvgDeckChangeItemPartsPrefab = null!, deckItemContentainer = null!;

    protected override void OnStarted() => Run(GetChangeableDeckList());

    IEnumerator GetChangeableDeckList()
    {
        List<DeckModel> decks = [];
        yield return DeckModelRepository.Instance.GetDeckModelList(found => decks = found, errors =>
        {
            if (this.IsAlive()) Close();
            BaseController.Instance?.OnShowErrorPopup(errors);
        });
        // without it the decks only look a little weaker
        yield return JobBonusModelRepository.Instance.GetJobBonusModel(static _ => { }, null);
        foreach (var (index, deck) in decks.Index())
        {
            var row = gvgDeckChangeItemPartsPrefab.Copy(deckItemContentainer);
            row.Name = $"Deck{index + 1}";
            row.Get<GvgBattleDeckChangeItemParts>()!.SetView(deck.DeckDataId, GvgBattleNow.CurrentBattle.GvgEventMstId);
        }
    }
}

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
        if (DeckModelRepository.Instance.GetByDeckDataId(deckDataId) is not { } deck) return;
        var job = JobBonusModelRepository.Instance.Get();
        deckNameText.Content = deck.DeckName.Literal();
        totalPowerValueText.Content = Grouped(deck.TotalPower + (job?.AttackBonus + job?.DefenceBonus ?? 0));
        totalSetValueText.Content = $"{Grouped(deck.DeckCardNum)}/{Grouped(UserModelRepository.Instance.GetOwn()?.MaxDeckCardNum ?? 0)}";
        fireCardNumValueText.Content = Grouped(deck.FireCardNum);
        waterCardNumValueText.Content = Grouped(deck.WaterCardNum);
        windCardNumValueText.Content = Grouped(deck.WindCardNum);
        roleTypeIcon.ShowOneOf(roleIcons, deck.RoleType - 1);
        settingGuildBattleButton.SetDeckId(deckDataId);
        (settingGuildBattleButton.Node.Active, currentSettingGuildBattleButton.Active) = (!deck.IsGvgCurrentSet, deck.IsGvgCurrentSet);
        if (GvgEventMstModelRepository.Instance.GetByGvgEventMstId(gvgEventMstId) != null) Run(SetupGvgBattleDeckBonus(deckDataId));
    }

    IEnumerator SetupGvgBattleDeckBonus(int deckDataId) =>
        GvgEventCardBonusDataModelRepository.Instance.GetGvgEventCardBonusDataModel(
            deckDataId, GvgBattleNow.CurrentBattle.GvgEventMstId, found =>
        {
            var percent = (int)(found.Bonus * 100);
            (bonusRatio.Active, totalBonusValueText.Content) = (percent != 0, $"+{percent}%");
        });

    static string Grouped(int number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
