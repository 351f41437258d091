/*
 * Loads the decks, the event's card bonuses and the job bonus one after the other, then makes a
 * row for each deck. If the decks or the card bonuses fail, the popup closes, the errors are shown
 * and no rows are made.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Model.Deck;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.View.GvgBattle;

/// <summary>"DeckChangePopup": the player's decks, to fight with another for the rest of this battle.</summary>
public sealed class GvgBattleDeckChangePopupView : PopupView
{
    [Authored] Node gvgDeckChangeItemPartsPrefab = null!, deckItemContentainer = null!;

    protected override void OnStarted() => Run(GetChangeableDeckList());

    IEnumerator GetChangeableDeckList()
    {
        List<DeckModel> decks = [];
        // GiveUp can't end the coroutine, so it leaves this flag to be checked after the
        // downloads.
        var hasFailed = false;
        var contest = GvgBattleNow.CurrentBattle.GvgEventMstId;
        yield return DeckModelRepository.Instance.GetDeckModelList(found => decks = found, GiveUp);
        if (!hasFailed && contest > 0) yield return GvgEventCardBonusDataModelRepository.Instance.Download(contest, GiveUp);
        if (hasFailed) yield break;
        // without it the decks only look a little weaker
        yield return JobBonusModelRepository.Instance.GetJobBonusModel(static _ => { }, null);
        // The rows come last because SetView reads the deck and the job bonus from the
        // repositories straight away.
        foreach (var (index, deck) in decks.Index())
        {
            var row = gvgDeckChangeItemPartsPrefab.Copy(deckItemContentainer);
            row.Name = $"Deck{index + 1}";
            row.Get<GvgBattleDeckChangeItemParts>()!.SetView(deck.DeckDataId, contest);
        }

        void GiveUp(IEnumerable<NubboResError> errors)
        {
            hasFailed = true;
            // The popup may be gone before the answer comes; the errors are shown either way.
            if (this.IsAlive()) Close();
            BaseController.Instance?.OnShowErrorPopup(errors);
        }
    }
}
