/*
 * Two buttons that pass their press on to the card evolution handler, one to complete the
 * selection and one to carry the evolution out.
 */
using Duzoru.EventHandler.Card;
using Duzoru.View.Common;

namespace Duzoru.View.Evolution;

public sealed class EvolutionSelectCompleteButton : BaseButton<ICardEvolutionEventHandler>
{
    public override void Execute(ICardEvolutionEventHandler controller) => controller.OnEvolutionSelectComplete();
}

public sealed class EvolutionExecuteButton : BaseButton<ICardEvolutionEventHandler>
{
    public override void Execute(ICardEvolutionEventHandler controller) => controller.OnEvolutionExecute();
}
