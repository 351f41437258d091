using System.Collections;
using Duzoru.Net.Common;
using Engine;
using HarkinGameLib;
using Zephan;
using Zephan.Purchase;

namespace Duzoru.Net.Http.Coin;

/// <summary>
/// Keeps what all screens show of the player's crystals; the makers' payment service has the last word on them. One request
/// runs at a time, and one for the alert setting beside it. Whoever comes meanwhile is turned away through their onError.
/// </summary>
public sealed partial class CoinApi : RootSingleton<CoinApi>, IPurchaseGameLibShopProductEventHandler, IPurchaseGameLibAlertEventHandler
{
    sealed record Pending<T>(T? Succeeded, Action? Failed) where T : Delegate;

    Pending<Action>? onSuccess;
    Pending<Action<PurchaseAlertSetting>>? onSuccessAlertSetting;

    PurchaseGameLibProductSequence productSequence => field ??= new(this);
    PurchaseGameLibAlertSequence alertSequence => field ??= new(this);

    /// <summary>Starts at once; yield the result to wait for either end.</summary>
    public IEnumerator GetCoinFromGameLib(Action? onSuccess, Action? onError = null)
    {
        var ended = false;
        Action end = () => ended = true;
        if (Take(ref this.onSuccess, end + onSuccess, end + onError)) productSequence.GetBalance();
        return Ended();

        IEnumerator Ended() { yield return Wait.Until(() => ended); }
    }

    /// <summary>For after something was paid or given: the player hears of that even if the balance stays the old one.</summary>
    public void Refresh(Action? then) => Refresh(then, then);

    /// <summary>For the answer to what has cost or given crystals: the player waits until it can be told with the new balance.</summary>
    public static Action<T> AfterBalance<T>(Action<T>? callback) where T : class => answer =>
    {
        Busy.Begin(answer);
        Instance.Refresh(() =>
        {
            Busy.End(answer);
            callback?.Invoke(answer);
        });
    };

    /// <summary>Waits for its turn: the answer to a request that is under way may be older than the change.</summary>
    public void Refresh(Action? onSuccess, Action? onError)
    {
        if (this.onSuccess == null) GetCoinFromGameLib(onSuccess, onError);
        else Run(InTurn());

        IEnumerator InTurn()
        {
            yield return Wait.Until(() => this.onSuccess == null);
            Refresh(onSuccess, onError);
        }
    }

    [Spare]
    public void GetProductListFromGameLib(Action? onSuccess, Action? onError = null)
    {
        if (Take(ref this.onSuccess, onSuccess, onError)) productSequence.GetProductList(GameLibProductType.General);
    }

    public void GetPurchaseAlertSetting(Action<PurchaseAlertSetting>? onSuccess, Action? onError = null)
    {
        if (Take(ref onSuccessAlertSetting, onSuccess, onError)) alertSequence.GetPurchaseAlertSetting();
    }

    public void UpdatePurchaseAlertSetting(bool alert, Action? onSuccess, Action? onError = null)
    {
        if (Take(ref this.onSuccess, onSuccess, onError)) alertSequence.UpdatePurchaseAlertSetting(alert, 0);
    }

    /// <param name="onSuccess">Hears whether there was a purchase to finish.</param>
    public void RestoreUncompleteOrder(Action<bool> onSuccess, Action<int, string>? onFailure = null)
    {
        Payment.confirmPurchaseTransaction(isUnfinished =>
        {
            if (isUnfinished) Payment.restoreOrder(() => End(true, "溜まっていたオーダーを処理しました"), Fail);
            else End(false, "溜まっているオーダーがありません");
        }, Fail);

        void End(bool isRestored, string line)
        {
            Log.Info(line);
            onSuccess(isRestored);
        }

        void Fail(int code, string message)
        {
            Log.Info($"[{code}] {message}");
            onFailure?.Invoke(code, message);
        }
    }

    static bool Take<T>(ref Pending<T>? slot, T? succeeded, Action? failed) where T : Delegate
    {
        if (slot == null)
        {
            slot = new(succeeded, failed);
            return true;
        }
        Log.Warning("suspect duplicated api call on same time");
        failed?.Invoke();
        return false;
    }

    /// <summary>Before anybody is called back, so that they may ask again.</summary>
    static Pending<T>? Release<T>(ref Pending<T>? slot) where T : Delegate
    {
        var pending = slot;
        slot = null;
        return pending;
    }
}
