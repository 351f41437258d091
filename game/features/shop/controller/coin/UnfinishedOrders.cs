using Duzoru.Config.Shop;
using Duzoru.Controller.Common;
using Duzoru.Net.Http.Coin;
using Engine;

namespace Duzoru.Controller.Coin;

static class UnfinishedOrders
{
    /// <summary>
    /// Has a waiting receipt credited and tells the player. The screen is called back when the new balance has been asked for.
    /// </summary>
    public static void Restore(Component screen, Action restored) => CoinApi.Instance.RestoreUncompleteOrder(isRestored =>
    {
        if (!isRestored) return;
        BaseController.Instance?.OnShowOkPopup(ShopConfig.RestoreUncompleteOrder, null, null);
        CoinApi.Instance.RefreshInTurn(() =>
        {
            if (screen.IsAlive()) restored();
        });
    });
}
