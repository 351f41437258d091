/*
 * Adds cost, attributes and role to the count and strengths of a main deck being chosen.
 * Initialize takes the limits from the user and then shows the deck against them. IsEditable tests
 * the same limits, so it is meaningful only afterwards: until then both are 0 and every deck
 * passes.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.Controller.Deck.DeckCardSelectController;

namespace Duzoru.View.Deck;

public sealed class DeckStatusDetailParts : DeckSelectionStatusParts
{
    [Authored] Text selectedCostValueText = null!, costLimitValueText = null!, roleTypeText = null!;
    [Authored] DeckAttributeParts attributeParts = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger roleTypeViewChanger = null!;

    int costLimit;

    /// <summary>
    /// With a limit of 100 a cost of 100 passes and 101 doesn't.
    /// </summary>
    public bool IsEditableDeckCost(int totalDeckCost) => costLimit < 1 || totalDeckCost <= costLimit;
    public bool IsEditable(DeckModel deck) => IsEditableCardNum(deck.DeckCardNum) && IsEditableDeckCost(deck.TotalDeckCost);

    /// <param name="jobBonusModel">Isn't counted here: rings add the same before and after.</param>
    public void Initialize(UserModel userModel, DeckModel? deckModel, JobBonusModel? jobBonusModel, PrevDeckStatus prevDeckStatus)
    {
        // Both limits come first, because ShowCount and the colour of the cost depend on them.
        CardLimit = userModel.MaxDeckCardNum;
        costLimit = userModel.DeckCost;
        var cost = deckModel?.TotalDeckCost ?? 0;
        ShowCount(deckModel?.DeckCardNum ?? 0);
        selectedCostValueText.Content = $"{cost}";
        costLimitValueText.Content = $"/{costLimit}";
        selectedCostValueText.Color = GetRgbColor(IsEditableDeckCost(cost) ? TextColor.Navy : TextColor.DeepPink);
        // Without a deck, count and cost show 0, but attributes, role, strengths and the record
        // keep what they had.
        if (deckModel == null) return;

        attributeParts.SetView(deckModel);
        roleTypeViewChanger.Current = deckModel.RoleType;
        roleTypeText.Content = DeckWords.Role(deckModel.RoleType, none: "-");
        // Main totals only, so a change in the sub decks moves no arrow here.
        ShowStrengths(prevDeckStatus,
            (deckModel.MainTotalAttack, deckModel.MainTotalDefence), (prevDeckStatus.mainTotalAttack, prevDeckStatus.mainTotalDefence));
    }
}
