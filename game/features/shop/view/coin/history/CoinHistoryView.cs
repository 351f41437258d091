/*
 * Shows a page of crystal transactions and the paid and free balances. SetTransactionHistory
 * stores the page and switches the empty notice; the rows are drawn by Reload.
 */
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;

namespace Duzoru.View.Coin;

/// <summary>One page of the history, below the two balances.</summary>
public sealed class CoinHistoryView : Component
{
    [Authored] RowList scroller = null!;
    [Authored] Node resultEmpty = null!;
    [Authored] Text coinBalanceText = null!, freeCoinBalanceText = null!;

    TransactionHistory? transactionHistory;

    /// <summary>
    /// Yields an empty list before any history is set, so callers need no null check.
    /// </summary>
    public List<Transaction> GetTransactions() => transactionHistory?.getTransactions() ?? [];
    public void SetResultEmptyActive(bool active) => resultEmpty.Active = active;

    /// <summary>
    /// With initial false the rows stay as they are until Reload is called; the empty notice
    /// changes at once.
    /// </summary>
    public void SetTransactionHistory(TransactionHistory history, bool initial)
    {
        transactionHistory = history;
        if (initial) Reload();
        SetResultEmptyActive(GetTransactions().Count == 0);
    }

    /// <summary>
    /// An empty page leaves the scroller untouched; the empty notice covers that case.
    /// </summary>
    public void Reload()
    {
        if (GetTransactions() is { Count: > 0 } moves)
            scroller.Show(moves, static (CoinHistoryListItemView row, Transaction move) => row.SetData(move));
    }

    public void SetBalance(Balance balance)
    {
        coinBalanceText.Content = balance.getCharge().Grouped();
        freeCoinBalanceText.Content = balance.getFree().Grouped();
    }
}
