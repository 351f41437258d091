/*
 * Shows the player's coin transactions page by page, with the paid and free balances.
 * CoinHistoryView keeps the current page and fills the scroller, which hands each Transaction to a
 * CoinHistoryListItemView. The footer has no link to the view: its page number and balances are
 * set from outside, and have to be kept in step with the page shown.
 */
using System.Text.RegularExpressions;
using Duzoru.Config.Shop;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.Purchase;

namespace Duzoru.View.Coin;

/// <summary>One page of the history, below the two balances.</summary>
public sealed class CoinHistoryView : Component
{
    [Authored] RowList scroller = null!;
    [Authored] Node resultEmpty = null!;
    [Authored] Text coinBalanceText = null!, freeCoinBalanceText = null!;

    TransactionHistory? transactionHistory;

    /// <summary>
    /// Gives an empty list before the first page has been set, so callers need no null check.
    /// </summary>
    public List<Transaction> GetTransactions() => transactionHistory?.getTransactions() ?? [];
    public void SetResultEmptyActive(bool active) => resultEmpty.Active = active;

    public void SetTransactionHistory(TransactionHistory history, bool initial)
    {
        transactionHistory = history;
        // For a later page the rows stay as they are until the caller runs Reload.
        if (initial) Reload();
        SetResultEmptyActive(GetTransactions().Count == 0);
    }

    public void Reload()
    {
        // An empty page doesn't touch the scroller; the resultEmpty node tells the player instead.
        if (GetTransactions() is { Count: > 0 } moves)
            scroller.Show(moves, static (CoinHistoryListItemView row, Transaction move) => row.SetData(move));
    }

    public void SetBalance(Balance balance) =>
        (coinBalanceText.Content, freeCoinBalanceText.Content) = (balance.getCharge().Grouped(), balance.getFree().Grouped());
}

public sealed partial class CoinHistoryListItemView : Component
{
    [Authored] Text coinHistoryItemDateText = null!, coinHistoryItemTitleText = null!;
    [Authored] Text coinHistoryItemCoinText = null!, coinHistoryItemFreeCoinText = null!;

    /// <summary>
    /// Takes the shortest stretch from an opening bracket to the next closing one, in half or full
    /// width: "Pack (bonus) A" loses "(bonus)". At least one character has to stand between them.
    /// </summary>
    [GeneratedRegex(@"[\(\（].+?[\)\）]", RegexOptions.Singleline)]
    private static partial Regex Bracketed { get; }

    public void SetData(Transaction transaction)
    {
        coinHistoryItemDateText.Content = GameLibDateTimeConverter.Write(transaction.getDate(), "yyyy年\nM月d日\nH:mm");
        // Line breaks go first, then the bracketed parts; a missing reason becomes an empty title.
        coinHistoryItemTitleText.Content = Bracketed.Replace((transaction.getReason() ?? "").ReplaceLineEndings(""), "");
        (coinHistoryItemCoinText.Content, coinHistoryItemFreeCoinText.Content) =
            (Signed(transaction.getCharge()), Signed(transaction.getFree()));

        // Coins gained get a plus, while zero and consumed amounts are written bare: 30 charged
        // gives "+30", 30 consumed gives "30".
        string Signed(int amount) =>
            (amount == 0 || transaction.getType() == (int)GameLibCoinLogType.Consume ? "{0}" : "+{0}").Filled(amount);
    }

    public void Reset() =>
        coinHistoryItemDateText.Content =
            coinHistoryItemTitleText.Content = coinHistoryItemCoinText.Content = coinHistoryItemFreeCoinText.Content = "";
}

public sealed class CoinHistoryFooterParts : Component
{
    [Authored] Button pagerBackButton = null!, pagerNextButton = null!;
    [Authored] Text pagerText = null!, footerCoinBalanceText = null!, footerFreeCoinBalanceText = null!;

    /// <summary>
    /// Pages count from 0 but are shown from 1: page 0 reads "1" with the back button off, page 2
    /// reads "3" with it on.
    /// </summary>
    public void SetPage(int pageNo, bool hasMore) =>
        (pagerBackButton.Interactable, pagerNextButton.Interactable, pagerText.Content) = (pageNo > 0, hasMore, "{0}".Filled(pageNo + 1));

    public void SetCoinBalance(int amount) => footerCoinBalanceText.Content = amount.Grouped();
    public void SetFreeCoinBalance(int amount) => footerFreeCoinBalanceText.Content = amount.Grouped();

    public void Reset()
    {
        // Turns both pager buttons off until a real page is set. The dash in the balances then
        // means not known yet, as opposed to 0.
        SetPage(0, hasMore: false);
        footerCoinBalanceText.Content = footerFreeCoinBalanceText.Content = "-";
    }
}
