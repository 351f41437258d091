using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Job;
using Duzoru.View.Common;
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
