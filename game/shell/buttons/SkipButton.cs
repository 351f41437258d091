/*
 * Passes Execute straight on to the controller's OnSkip, keeping no state.
 */
using Duzoru.EventHandler.Common;

namespace Duzoru.View.Common;

public sealed class SkipButton : BaseButton<ISkipEventHandler>
{
    public override void Execute(ISkipEventHandler controller) => controller.OnSkip();
}
