/*
 * Keeps the ids of tapped cards in the order of tapping and has the list show each card's number.
 * OnSelect and OnUnSelect both lead to Change, which updates the ids, redraws the numbers and
 * hands the new total to ShowCount. A subclass overrides ShowCount to put that total into its own
 * view.
 */
using Duzoru.EventHandler.Card;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>
/// Numbers the cards that are tapped in a short list, and no more. No scene of the game has one: they show sample figures, for
/// trying a layout.
/// </summary>
public abstract class SimpleSelectionController : BaseController, ICardMergeSelectMaterialEventHandler
{
    const int SampleCount = 99, SampleMaxCount = 100;

    [Authored] CardRefineAndSortParts cardRefineAndSortParts = null!;
    [Authored] CardViewList cardViewList = null!;

    readonly List<int> selectedCardDataIdList = [];

    public void OnSelect(int cardDataId) => Change(cardDataId, isSelected: true);
    public void OnUnSelect(int cardDataId) => Change(cardDataId, isSelected: false);

    protected override void OnStarted()
    {
        cardRefineAndSortParts.SetCardCountValueText(SampleCount, SampleMaxCount);
        cardRefineAndSortParts.SetCardRefineValueText(true);
        ShowCount(0);
    }

    /// <summary>
    /// Also called from OnStarted, so an override must cope with 0 before anything is tapped.
    /// </summary>
    protected virtual void ShowCount(int count) { }

    void Change(int cardDataId, bool isSelected)
    {
        // Negative ids are refused and leave list and view as they were; 0 passes.
        if (cardDataId < 0)
        {
            Log.Error("カードidが存在いない");
            return;
        }
        // Removing first keeps an id from standing twice. With 5 and 8 chosen, selecting 5 again
        // gives 8, 5, so it moves to the end. For an id that isn't there, Remove does nothing.
        selectedCardDataIdList.Remove(cardDataId);
        if (isSelected) selectedCardDataIdList.Add(cardDataId);
        // The whole list is redrawn, since taking one card out shifts the numbers of those after
        // it.
        cardViewList.SetCountValueView(selectedCardDataIdList);
        ShowCount(selectedCardDataIdList.Count);
    }
}

public sealed class EvolutionBaseSelectionController : SimpleSelectionController;

public sealed class LimitBreakBaseSelectionController : SimpleSelectionController;

public sealed class EvolutionMaterialSelectionController : SimpleSelectionController
{
    public const int MateriailCountMaxValue = 20;
    const int SampleMoney = 19999;

    [Authored] MaterialSelectionFooterParts materialSelectionFooterParts = null!;

    protected override void ShowCount(int count) => materialSelectionFooterParts.SetView(count, MateriailCountMaxValue, SampleMoney, 0);
}

public sealed class CardSaleController : SimpleSelectionController
{
    const string SampleAmount = "000000";

    [Authored] CardSaleMaterial cardSaleMaterial = null!;

    protected override void OnStarted()
    {
        // This already calls ShowCount(0), so cardSaleMaterial is written to before the sums below
        // are set.
        base.OnStarted();
        cardSaleMaterial.SetCardSaleButton(true);
        cardSaleMaterial.SetGoldValueText(SampleAmount);
        cardSaleMaterial.SetGetGoldValueText(SampleAmount);
        cardSaleMaterial.SetMedalValueText(SampleAmount);
        cardSaleMaterial.SetGetMedalValueText(SampleAmount);
    }

    protected override void ShowCount(int count) => cardSaleMaterial.SetSelectCountValueText(count);
}
