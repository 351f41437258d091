/*
 * Shows the log of coin transactions page by page, together with the balance. After the common
 * scene has loaded, Begin asks for the first page and the balance, then has a waiting receipt
 * credited and reads both again if there was one. The log sequence does the requests and answers
 * through the callbacks here, which fill the view and the footer.
 */
using System.Collections;
using Duzoru.Config.Shop;
using Duzoru.Controller.Coin;
using Duzoru.Controller.Common;
using Duzoru.Data.Coin;
using Duzoru.EventHandler.Coin;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Coin;
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.Controller.Shop;

/// <summary>Where the player's crystals came from and went. A page that fails leaves the one before.</summary>
public sealed class CoinHistoryController : BaseController, IRefreshCoinHistoryEventHandler, ICoinPagingEventHandler,
    IPurchaseGameLibShopCoinLogEventHandler
{
    const int PerPage = 20;

    [Authored] CoinHistoryView view = null!;
    [Authored] CoinHistoryFooterParts footerParts = null!;
    [Authored] Node commonBackgroundPartsTemplate = null!;

    /// <summary>
    /// Null until Begin has got past its wait, so paging or refresh buttons pressed before that do
    /// nothing.
    /// </summary>
    PurchaseGameLibCoinLogSequence? sequence;

    public void OnClickRefreshCoinHistory() => sequence?.LoadFirstPage();

    public void OnPaging(PagingType type)
    {
        if (type == PagingType.NextPage) sequence?.LoadNextPage();
        else if (type == PagingType.PreviousPage) sequence?.LoadPrevPage();
    }

    public void OnProcessStart() => Busy.Begin(this);

    public void OnProcessFinished(Action action)
    {
        // The busy mark goes before the check for life, so it is released even when the player has
        // left the screen.
        Busy.End(this);
        if (this.IsAlive()) action();
    }

    public void OnGetCoinLogFinished(TransactionHistory history)
    {
        if (history.getTransactions().Count == 0)
        {
            // The empty notice appears when no rows stand in the view. If page 3 comes back empty,
            // the rows and the footer of page 2 stay as they are.
            view.SetResultEmptyActive(view.GetTransactions().Count == 0);
            return;
        }
        footerParts.SetPage(sequence!.PageNo, history.hasMore());
        view.SetTransactionHistory(history, initial: true);
    }


    public void OnGetCoinLogFailure(GameLibErrorModel error)
    {
        PurchaseLog.Failed(error);
        Busy.End(this);
        if (this.IsAlive()) Say(ShopConfig.UnstableNetworkTransaction);
    }

    public void OnQueryBalance(Balance balance) { }

    public void OnQueryBalanceFailure(GameLibErrorModel error)
    {
        PurchaseLog.Failed(error);
        Busy.End(this);
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        footerParts.Reset();
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);
        ReadAnew();
        CoinApi.Instance.Refresh(ShowBalance);
        // The cast lets two method groups be joined into one delegate; they run in this order,
        // after the refreshed balance has arrived.
        UnfinishedOrders.Restore(this, (Action)ReadAnew + ShowBalance);
    }

    void ReadAnew()
    {
        sequence = new(this, PerPage);
        sequence.LoadFirstPage();
    }

    void ShowBalance()
    {
        if (this.IsAlive() && CoinData.balance is { } balance) view.SetBalance(balance);
    }
}
