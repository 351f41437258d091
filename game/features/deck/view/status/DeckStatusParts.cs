/*
 * Shows a deck's power, attack and defence including the ring bonus, and has a button that reports
 * a deck's id to the controller. The two types don't call each other. The button needs SetView
 * before it is pressed, since Execute passes on the stored id.
 */
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>A deck's three totals, with what the coach's rings add.</summary>
public sealed class DeckStatusParts : Component
{
    [Authored] Text totalPowerValueText = null!, totalAttackValueText = null!, totalDefenceValueText = null!;

    public void Initialize(DeckModel? deckModel, JobBonusModel? jobBonusModel)
    {
        // Power is an extension method that accepts null and then gives 0. A missing deck counts
        // as 0 too, so a bonus of 30 and 20 alone shows 50.
        totalPowerValueText.Content = Number((deckModel?.TotalPower ?? 0) + jobBonusModel.Power());
        totalAttackValueText.Content = Number((deckModel?.TotalAttack ?? 0) + (jobBonusModel?.AttackBonus ?? 0));
        totalDefenceValueText.Content = Number((deckModel?.TotalDefence ?? 0) + (jobBonusModel?.DefenceBonus ?? 0));
    }
}

public sealed class DeckStatusViewButton : BaseButton<IDeckStatusViewEventHandler>
{
    int deckDataId;

    public void SetView(int id) => deckDataId = id;
    public void SetInteractable(bool interactable) => Button.Interactable = interactable;
    public override void Execute(IDeckStatusViewEventHandler controller) => controller.OnDeckStatusView(deckDataId);
}
