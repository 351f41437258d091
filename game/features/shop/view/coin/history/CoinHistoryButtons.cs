/*
 * Sends presses in the crystal history to its controllers: paging with a direction, and refreshing
 * without any data.
 */
using Duzoru.EventHandler.Coin;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Coin;

public sealed class CoinPagingButton : BaseButton<ICoinPagingEventHandler>
{
    /// <summary>
    /// Set on the button in the editor, so one class serves both directions.
    /// </summary>
    [Authored] PagingType pagingType;

    public override void Execute(ICoinPagingEventHandler controller) => controller.OnPaging(pagingType);
}

public sealed class CoinHistoryRefreshButton : BaseButton<IRefreshCoinHistoryEventHandler>
{
    public override void Execute(IRefreshCoinHistoryEventHandler controller) => controller.OnClickRefreshCoinHistory();
}
