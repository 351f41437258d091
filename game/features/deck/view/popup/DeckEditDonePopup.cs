/*
 * Shows power, attack and defence of a main deck after saving. Nothing is compared here: the
 * values and their directions come from the PrevDeckStatus that
 * DeckSelectionStatusParts.ShowStrengths filled during the selection, so that must have run
 * before. Show passes the data to Initialize, and DeckFigure draws each number with its arrow.
 */
using Duzoru.View.Common.Popup;
using Engine;
using static Duzoru.Controller.Deck.DeckCardSelectController;

namespace Duzoru.View.Deck;

/// <summary>The main deck is saved: this is how strong it has become.</summary>
public sealed class DeckEditDonePopup : GeneralPopupView
{
    /// <param name="isConvertSubDeckCardData">Cards had to leave sub decks for it.</param>
    public sealed record DeckEditDoneInitData(
        string description, Action? okAct, Action? cancelAct, PrevDeckStatus prevDeckStatus, bool isConvertSubDeckCardData)
        : InitData(description, okAct, cancelAct);

    [Authored] DeckFigure totalPower = null!, totalAttack = null!, totalDefence = null!;
    [Authored] Node mainDeckEditTextObj = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Any other data ends here, before the base is reached.
        if (data is not DeckEditDoneInitData done) return;
        Initialize(done);
        base.Show(container, data, action);
    }

    public void Initialize(DeckEditDoneInitData data)
    {
        var status = data.prevDeckStatus;
        // The record has no sum of its own, so power is added up here, while its direction is
        // taken ready-made.
        SetImageUpDownDisplay(totalPower, status.currentTotalAttack + status.currentTotalDefence, status.totalPowerStatus);
        SetImageUpDownDisplay(totalAttack, status.currentTotalAttack, status.totalAttackStatus);
        SetImageUpDownDisplay(totalDefence, status.currentTotalDefence, status.totalDefenceStatus);
        mainDeckEditTextObj.Active = data.isConvertSubDeckCardData;
    }

    public static void SetImageUpDownDisplay(DeckFigure figure, int value, PrevStatus.Status change) => figure.Show(value, change);
}
