/*
 * Takes the payment library's answers to the requests that CoinApi has begun and ends those
 * requests. A request method first fills one of two slots, onSuccess or onSuccessAlertSetting; the
 * matching handler here stores what came, empties the slot through Release and then calls back.
 * Balance, products and tickets go to CoinData before the callback runs, so it can read them
 * there.
 */
using System.Runtime.CompilerServices;
using Duzoru.Controller.Common;
using Duzoru.Data.Coin;
using Duzoru.View.Common.Header;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Purchase;

namespace Duzoru.Net.Http.Coin;

public sealed partial class CoinApi
{
    public void OnProcessStart() { }
    public void OnProcessFinished(Action action) => action();

    /// <summary>
    /// The header shows the new total before the caller hears of it, and is left alone while the
    /// common scene isn't loaded.
    /// </summary>
    public void OnQueryBalance(Balance balance)
    {
        CoinData.balance = balance;
        if (BaseController.IsLoadCommonScene) HeaderCanvas.Instance?.SetCoin(balance.getTotal());
        Succeed();
    }

    /// <summary>
    /// Keeps the tickets, then hands over to the other overload, which ends the request. Calling
    /// Succeed here as well could end a request that the callback has just begun.
    /// </summary>
    public void OnProductsPopulated(ProductList productList, List<Ticket> ticketStatusList)
    {
        CoinData.ticketStatusList = ticketStatusList;
        OnProductsPopulated(productList);
    }

    public void OnProductsPopulated(ProductList productList)
    {
        CoinData.productList = productList;
        Succeed();
    }

    /// <summary>
    /// This query has its own slot, so it can run beside a balance request. The setting goes
    /// straight to the callback and isn't kept in CoinData.
    /// </summary>
    public void OnQueryPurchaseAlertSetting(PurchaseAlertSetting setting)
    {
        PurchaseLog.Told(setting);
        Release(ref onSuccessAlertSetting)?.Succeeded?.Invoke(setting);
    }

    public void OnUpdatePurchaseAlertSetting() => Succeed();

    public void OnQueryBalanceFailure(GameLibErrorModel error) => Fail(ref onSuccess, error);
    public void OnQueryProductListFailure(GameLibErrorModel error) => Fail(ref onSuccess, error);
    public void OnUpdatePurchaseAlertSettingFailure(GameLibErrorModel error) => Fail(ref onSuccess, error);
    public void OnQueryPurchaseAlertSettingFailure(GameLibErrorModel error) => Fail(ref onSuccessAlertSetting, error);

    void Succeed() => Release(ref onSuccess)?.Succeeded?.Invoke();

    /// <summary>
    /// The compiler fills answer with the calling handler's name, such as "OnQueryBalanceFailure",
    /// for the log. The error goes no further than that: Failed is called without it.
    /// </summary>
    static void Fail<T>(ref Pending<T>? slot, GameLibErrorModel error, [CallerMemberName] string answer = "") where T : Delegate
    {
        PurchaseLog.Failed(error, answer);
        Release(ref slot)?.Failed?.Invoke();
    }
}
