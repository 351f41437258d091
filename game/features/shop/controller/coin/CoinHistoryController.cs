using System.Collections;
using Duzoru.Controller.Coin;
using Duzoru.Controller.Common;
using Duzoru.Data.Coin;
using Duzoru.EventHandler.Coin;
using Duzoru.Net.Http.Coin;
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.Controller.Shop;

/// <summary>Where the player's crystals came from and went. What fails leaves the screen as it is.</summary>
public sealed class CoinHistoryController : BaseController, IRefreshCoinHistoryEventHandler, ICoinPagingEventHandler,
    IPurchaseGameLibShopCoinLogEventHandler
{
    const int PerPage = 20;

    [Authored] CoinHistoryView view = null!;
    [Authored] CoinHistoryFooterParts footerParts = null!;
    [Authored] Node commonBackgroundPartsTemplate = null!;

    PurchaseGameLibCoinLogSequence? sequence;
    bool onProcess;

    public void OnClickRefreshCoinHistory() => sequence?.LoadFirstPage();

    public void OnPaging(PagingType type)
    {
        if (onProcess) return;
        if (type == PagingType.NextPage) sequence?.LoadNextPage();
        else if (type == PagingType.PreviousPage) sequence?.LoadPrevPage();
    }

    public void OnProcessStart() => onProcess = true;

    public void OnProcessFinished(Action action)
    {
        onProcess = false;
        if (this.IsAlive()) action();
    }

    public void OnGetCoinLogFinished(TransactionHistory history)
    {
        if (history.getTransactions().Count == 0) return;
        footerParts.SetPage(sequence!.PageNo, history.hasMore());
        view.SetTransactionHistory(history, initial: true);
    }

    public void OnGetCoinLogFailure(GameLibErrorModel error) => onProcess = false;
    public void OnQueryBalance(Balance balance) { }

    public void OnQueryBalanceFailure(GameLibErrorModel error)
    {
        PurchaseLog.Failed(error);
        onProcess = false;
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        footerParts.Reset();
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);
        ReadAnew();
        CoinApi.Instance.Refresh(ShowBalance);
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
