using Duzoru.Config.Battle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Asks for a new hand.</summary>
public sealed class QuestBattleSupplyCardButton : BaseButton<IQuestBattleUIEventHandler>
{
    [Authored] Text supplySpAmountText = null!;

    public void SetSupplySpAmountValue(int value) => supplySpAmountText.Content = BattleConfig.CardSupplyRequiredSpTextFormat.Filled(value);

    public void SetActivate(bool active) => Node.Active = active;
    public bool IsActivate() => Node.Active;
    public void SetInteractable(bool interactable) => Button.Interactable = interactable;

    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickSupplyCard();
}

/// <summary>Lies over a card that she can't pay for, and tells her so.</summary>
public sealed class QuestBattleCardEnoughSpMaskButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickEnoughSpMask();
}

/// <summary>A guard that can be laid over the burst's button: a tap on it only shows that there is nothing to press yet.</summary>
public sealed class QuestBattleBurstButtonEnableButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    [Authored] Node burstButtonDisableImage = null!;

    public override void Execute(IQuestBattleUIEventHandler controller) => burstButtonDisableImage.Active = true;
}
