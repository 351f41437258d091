/*
 * Hands its tap to the battle's UI event handler as a request for the history, and keeps no state.
 */
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Common;

namespace Duzoru.View.Gvg;

/// <summary>Opens the running battle's log.</summary>
public sealed class GvgBattleHistoryButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickGetBattleHistory();
}
