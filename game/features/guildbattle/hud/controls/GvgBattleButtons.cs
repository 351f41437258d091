/*
 * Buttons of the battle HUD, each of which turns a tap into one call on the battle's UI event
 * handler. They hold no battle state, so a change in what a tap does belongs in the handler. The
 * base classes call Execute with that handler.
 */
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;

namespace Duzoru.View.GvgBattle;

// Buttons that only tell of their tap. What comes of it depends on the battle's state.

public sealed class GvgBattleNotifyToGuildMemberButton : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickNotifyToGuildMember();
}

public sealed class GvgBattleSpRecoveryButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    /// <summary>
    /// The tap is told as a request for the quiz, though the class is named for SP recovery.
    /// </summary>
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickShowQuizButton();
}

public sealed class GvgBattleCardEnoughSpMaskButtonView : CardEnoughSpMask<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickEnoughSpMask();
}

public sealed class GvgBattleSupplyCardButton : BaseButton<IGvgBattleUiEventHandler>
{
    /// <summary>
    /// Shows or hides the whole button, while SetInteractable leaves it in sight and only changes
    /// whether it can be used.
    /// </summary>
    public void SetActivate(bool active) => Node.Active = active;
    public bool IsActivate() => Node.Active;
    public void SetInteractable(bool interactable) => Button.Interactable = interactable;

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickSupplyCard();
}

/// <summary>In the field and the siege the player gets up with it; in the recovery room she raises somebody.</summary>
public sealed class GvgBattleRecoveryButton : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickUseRecoveryPlayer();
}

public sealed class GvgBattleAiModeChangeButtonView : AiModeSwitch<IGvgBattleUiEventHandler>
{
    /// <summary>
    /// Passes null, so no mode is named, where the cover shown during auto play passes false.
    /// </summary>
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickChangeAiMode(null);
}

public sealed class GvgBattleHowtoPlayButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickHowtoPlay();
}

public sealed class GvgBattleExitButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickExitBattle();
}
