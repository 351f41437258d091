/*
 * Shows the page number of the crystal history and enables the back and next buttons to match it.
 */
using Engine;

namespace Duzoru.View.Coin;

/// <summary>The history's pager.</summary>
public sealed class CoinHistoryFooterParts : Component
{
    [Authored] Button pagerBackButton = null!, pagerNextButton = null!;
    [Authored] Text pagerText = null!, footerCoinBalanceText = null!, footerFreeCoinBalanceText = null!;

    /// <summary>
    /// pageNo counts from zero: page 0 is shown as 1 and has no way back. Whether a next page
    /// exists is for the caller to know.
    /// </summary>
    public void SetPage(int pageNo, bool hasMore)
    {
        pagerBackButton.Interactable = pageNo > 0;
        pagerNextButton.Interactable = hasMore;
        pagerText.Content = "{0}".Filled(pageNo + 1);
    }

    [Spare] public void SetCoinBalance(int amount) => footerCoinBalanceText.Content = amount.Grouped();
    [Spare] public void SetFreeCoinBalance(int amount) => footerFreeCoinBalanceText.Content = amount.Grouped();

    /// <summary>
    /// Returns to the first page with both buttons disabled; the dashes stand for balances not yet
    /// known.
    /// </summary>
    public void Reset()
    {
        SetPage(0, hasMore: false);
        footerCoinBalanceText.Content = footerFreeCoinBalanceText.Content = "-";
    }
}
