/*
 * Reports a saved sub deck with the rows of the teams and their total. The message is built by
 * DeckBatchCompletePopupView.Saved and goes through the base record, while Show fills the figures
 * before calling the base.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Net.Http.Deck;
using Duzoru.View.Common.Popup;
using Engine;
using static Duzoru.Controller.Deck.DeckCardSelectController;

namespace Duzoru.View.Deck;

/// <summary>A sub deck is saved. Unlike the batch popup it takes the total from the deck, and is answered like any message.</summary>
public sealed class SubDeckEditDonePopup : GeneralPopupView
{
    public sealed record SubDeckEditDoneInitData(
        Action? okAct, Action? cancelAct, DeckModel? deckModel, IReadOnlyList<CardModel>? selectCardModelList,
        IReadOnlyList<TeamSubDeckPower>? teamSubDeckPowerList, PrevSubDeckStatus? prevSubDeckStatus, QiraTeam qiraTeam)
        : InitData(DeckBatchCompletePopupView.Saved(qiraTeam), okAct, cancelAct);

    [Authored] DeckFigure teamTotalPower = null!;
    [Authored] DeckBatchTotalTeamParts[] deckBatchTotalTeamParts = [];

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data that lacks the deck, the cards or the teams still reaches the base, only without
        // new figures. The call that yields the earlier total also fills the rows.
        if (data is SubDeckEditDoneInitData { deckModel: { } deck, selectCardModelList: not null, teamSubDeckPowerList: { } teams })
            teamTotalPower.Show(deck.SubToralPower, DeckBatchTotalTeamParts.Show(deckBatchTotalTeamParts, teams).Before);
        base.Show(container, data, action);
    }
}
