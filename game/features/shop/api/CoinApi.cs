using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.Coin;
using Duzoru.View.Common.Header;
using Engine;
using HarkinGameLib;
using Zephan;

namespace Duzoru.Net.Http.Coin;

/// <summary>Keeps what all screens show of the player's coins. The makers' payment service has the last word on them.</summary>
public sealed class CoinApi : RootSingleton<CoinApi>
{
    /// <summary>Ends once one of its actions was called.</summary>
    public IEnumerator GetCoinFromGameLib(Action? onSuccess, Action? onError = null)
    {
        var answered = false;
        Payment.queryBalance(balance =>
        {
            answered = true;
            CoinData.balance = balance;
            if (BaseController.IsLoadCommonScene) HeaderCanvas.Instance?.SetCoin(balance.getTotal());
            onSuccess?.Invoke();
        }, (code, reason) =>
        {
            answered = true;
            Log.Warning($"[{code}]OnQueryBalanceFailure: {reason}");
            onError?.Invoke();
        });
        return Answered();
        IEnumerator Answered() { yield return Wait.Until(() => answered); }
    }
}
