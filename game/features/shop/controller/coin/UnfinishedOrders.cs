using Duzoru.Config.Shop;
using Duzoru.Controller.Common;
using Duzoru.Net.Http.Coin;
using Engine;
using Zephan.GameLib;

namespace Duzoru.Controller.Coin;

static class UnfinishedOrders
{
    /// <summary>Has a waiting receipt credited and tells the player.</summary>
    /// <param name="restored">Called when the new balance has been asked for, while the screen is there.</param>
    /// <param name="nothing">Called when none waits.</param>
    public static void Restore(Component screen, Action restored, Action? nothing = null, Action<GameLibErrorModel>? failed = null) =>
        CoinApi.Instance.RestoreUncompleteOrder(isRestored =>
        {
            if (!isRestored)
            {
                nothing?.Invoke();
                return;
            }
            BaseController.Instance?.OnShowOkPopup(ShopConfig.RestoreUncompleteOrder, null, null);
            CoinApi.Instance.Refresh(() =>
            {
                if (screen.IsAlive()) restored();
            });
        }, (code, _) => failed?.Invoke(GameLibErrorClassification.GetPaymentErrorModel(code)));
}
