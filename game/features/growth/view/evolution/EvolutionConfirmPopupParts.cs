/*
 * Shows what an evolution will cost before it goes ahead: the gold before and after, and each
 * material as needed and as owned. Show takes all of it from one data record, writes the gold
 * itself and leaves the materials to EvolutionMaterial, then opens the popup through the base
 * class.
 */
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Evolution;

public sealed record EvolutionConfirmPopupViewData(
    int beforeMoney, int afterMoney, CardEvolutionMstModel cardEvolutionMstModel, List<int> possesionCountList);

/// <summary>Asks once more before items and gold are spent.</summary>
public sealed class EvolutionConfirmPopupParts : PopupView, IReads<EvolutionConfirmPopupViewData>
{
    [Authored] Text beforeGoldValueText = null!, afterGoldValueText = null!;
    [Authored] EvolutionMaterial evolutionMaterial = null!;

    /// <summary>The scene brings its pictures.</summary>
    public EvolutionMaterial GetEvolutionMaterial() => evolutionMaterial;

    public void SetMoneyText(int beforeGold, int afterGold)
    {
        beforeGoldValueText.Content = beforeGold.Grouped();
        afterGoldValueText.Content = afterGold.Grouped();
    }

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call here, so nothing is written and the popup doesn't
        // open.
        if (data is not EvolutionConfirmPopupViewData cost) return;
        SetMoneyText(cost.beforeMoney, cost.afterMoney);
        evolutionMaterial.SetMaterialRequiredCount(cost.cardEvolutionMstModel);
        // The counts are matched to the entry's items by position, so the list must follow the
        // order of those items.
        evolutionMaterial.SetMaterialPossessionCount(cost.possesionCountList, cost.cardEvolutionMstModel);
        base.Show(container, data, action);
    }
}
