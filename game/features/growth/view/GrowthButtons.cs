/*
 * Turns presses on the growth screens into calls on the event handler of the scene. Each button
 * names the handler interface it needs, and its Execute passes the press on to one method of it.
 * Buttons that share an interface differ only in the step they report, such as confirming a merge
 * and then executing it. Only TouchScreenButton keeps a state.
 */
using Duzoru.EventHandler.Card;
using Duzoru.View.Common;

namespace Duzoru.View.Card;

public sealed class CardMergeConfirmButton : BaseButton<ICardMergeExecuteEventHandler>
{
    public override void Execute(ICardMergeExecuteEventHandler controller) => controller.OnConfirm();
}

public sealed class CardMergeExecuteButton : BaseButton<ICardMergeExecuteEventHandler>
{
    public override void Execute(ICardMergeExecuteEventHandler controller) => controller.OnExecute();
}

/// <summary>Ends the merge's cut-in.</summary>
public sealed class TouchScreenButton : BaseButton<ICardMergeTouchScreenEventHandler>
{
    /// <summary>
    /// False until SetIsLvMax is called; MergeEffectCutinParts sets it before it shows the button.
    /// </summary>
    bool isLvMax;

    public void SetIsLvMax(bool value) => isLvMax = value;
    public override void Execute(ICardMergeTouchScreenEventHandler controller) => controller.OnExecute(isLvMax);
}

public sealed class CardSellExecuteButton : BaseButton<ICardSellEventHandler>
{
    public override void Execute(ICardSellEventHandler controller) => controller.OnSellExecute();
}

public sealed class LimitBreakSelectCompleteButton : BaseButton<ICardLimitBreakEventHandler>
{
    public override void Execute(ICardLimitBreakEventHandler controller) => controller.OnLimitBreakSelectComplete();
}

public sealed class LimitBreakExecuteButton : BaseButton<ICardLimitBreakEventHandler>
{
    public override void Execute(ICardLimitBreakEventHandler controller) => controller.OnLimitBreakExecute();
}
