/*
 * Turns presses on the battle's popup buttons into calls on an event handler. Each button names
 * the handler interface it needs and makes one call on it, so what follows a press is decided by
 * the handler.
 */
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

public sealed class QuestBattleConfirmRetireYesButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickRetire();
}

/// <summary>Counts as a button that opens a popup, so that it acts when its own has closed.</summary>
public sealed class QuestBattleConfirmRetireNoButtonView : BaseButton<IPopupShowEventHandler>
{
    /// <summary>
    /// The handler arrives as the popup interface, so it is cast to reach the battle's method. If
    /// it doesn't implement both, the press does nothing.
    /// </summary>
    public override void Execute(IPopupShowEventHandler controller) => (controller as IQuestBattleUIEventHandler)?.OnClickConfirmRetireNo();
}

public sealed class QuestBattleConfirmRecoveryYesButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickConfirmContinueYes();
}

public sealed class QuestBattleConfirmRecoveryNoButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    /// <summary>
    /// Shares the handler method of the retire question's "no", so a change there affects both
    /// popups.
    /// </summary>
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickConfirmRetireNo();
}

public sealed class QuestBattleRetireOnDeathPopupButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    /// <summary>
    /// The panel sends this same event by itself in any frame in which the player's member is
    /// missing or not dead.
    /// </summary>
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickRetireOnDeathPopupClose();
}

public sealed class ShowConfirmRetirePopupButton : BaseButton<IPopupShowEventHandler>
{
    [Authored] string pagePopUpName = "";
    /// <summary>
    /// Travels with the press to the retire popup, which then closes by itself if the player is
    /// raised.
    /// </summary>
    [Authored(Optional = true)] bool enableOnlyDead;

    public void SetPagePopUpName(string popupName) => pagePopUpName = popupName;

    public override void Execute(IPopupShowEventHandler controller)
    {
        // A button that is shown but not interactable must not open the popup.
        if (Button.Interactable)
            controller.OnShowPopup(pagePopUpName, new QuestBattleConfirmRetirePopupView.InitialData(enableOnlyDead), null);
    }
}

/// <summary>Switches the call at the end of a battle on auto on, with a taste of it, or off.</summary>
public sealed class FinishNotificationButton : BaseButton<IQuestBattleUIEventHandler>
{
    /// <summary>
    /// The value that a press asks for, not the present setting.
    /// </summary>
    [Authored(Optional = true)] bool isEnable;

    public override void Execute(IQuestBattleUIEventHandler controller)
    {
        // Only switching on gives the sample vibration.
        if (isEnable) World.Device.Vibrate();
        controller.OnClickFinishNotification(isEnable);
    }
}
