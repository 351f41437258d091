/*
 * Pages through the player's transaction history and keeps the pages already fetched. The sequence
 * turns a move into a page number and an offset, the manager answers from the shared cache or asks
 * the payment service, and the handler receives the result. The cache is keyed by page number
 * only, so a new sequence empties it before a different page size can mix with old pages.
 */
using HarkinGameLib;
using Zephan.GameLib;

namespace Zephan.Purchase;

public interface IPurchaseGameLibCoinLogEventHandler : IPurchaseGameLibEventHandler
{
    void OnGetCoinLogFinished(TransactionHistory history);
    void OnGetCoinLogFailure(GameLibErrorModel error);
}

public interface IPurchaseGameLibShopCoinLogEventHandler : IPurchaseGameLibCoinLogEventHandler, IPurchaseGameLibBalanceEventHandler;

/// <summary>Fetches each page of the history once.</summary>
public static class PurchaseGameLibCoinLogManager
{
    /// <summary>
    /// Returned by reference, so that assigning to it replaces the dictionary in the shared caches.
    /// </summary>
    static ref Dictionary<int, TransactionHistory> historyCache => ref PurchaseCaches.Instance.historyCache;

    public static void ResetHistoryCache() => historyCache = [];

    public static void GetCoinLog(int pageNo, int limit, int offset, Action<TransactionHistory> onSuccess, Action<int, string> onFailure)
    {
        // an answer that a reset has overtaken goes into the old pages
        var pages = historyCache;
        // A known page is answered before this method returns, a fetched one later. Failures
        // aren't stored, so the next call asks again.
        if (pages.TryGetValue(pageNo, out var known)) onSuccess(known);
        else Payment.queryTransactionHistory(page => onSuccess(pages[pageNo] = page), onFailure, offset, limit);
    }
}

/// <summary>Turns the pages of the history. Each is fetched once.</summary>
public sealed class PurchaseGameLibCoinLogSequence : PurchaseGameLibSequence
{
    const int UsualCount = 10;

    readonly IPurchaseGameLibShopCoinLogEventHandler eventHandler;

    public PurchaseGameLibCoinLogSequence(IPurchaseGameLibShopCoinLogEventHandler eventHandler, int logCountPerPage) : base(eventHandler)
    {
        this.eventHandler = eventHandler;
        // A page size below 1 falls back to the usual count.
        LogCountPerPage = logCountPerPage < 1 ? UsualCount : logCountPerPage;
        PurchaseGameLibCoinLogManager.ResetHistoryCache();
    }

    public int LogCountPerPage { get; }

    /// <summary>The page that is shown, from 0. One that fails or is empty doesn't move it.</summary>
    public int PageNo { get; private set; }

    public void GetBalance() => AskForBalance(eventHandler);
    public void LoadFirstPage() => Load(0);
    public void LoadNextPage() => Load(PageNo + 1);
    /// <summary>
    /// On page 0 this loads page 0 again.
    /// </summary>
    public void LoadPrevPage() => Load(Math.Max(PageNo - 1, 0));

    /// <summary>
    /// With 10 entries a page, page 2 starts at offset 20.
    /// </summary>
    void Load(int page) => Step<TransactionHistory>(
        (done, failed) => PurchaseGameLibCoinLogManager.GetCoinLog(page, LogCountPerPage, LogCountPerPage * page, done, failed),
        history =>
        {
            // Set before the handler is told, so that it already reads the new number.
            if (history.getTransactions().Count > 0) PageNo = page;
            eventHandler.OnGetCoinLogFinished(history);
        }, eventHandler.OnGetCoinLogFailure);
}
