using Duzoru.Config.Battle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Battle;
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

public sealed class QuestBattleCardEnoughSpMaskButtonView : CardEnoughSpMask<IQuestBattleUIEventHandler>
{
    public override void Execute(IQuestBattleUIEventHandler controller) => controller.OnClickEnoughSpMask();
}

/// <summary>Lies over the burst's button until the gauge is full: a tap says what is missing. The image takes itself away.</summary>
public sealed class QuestBattleBurstButtonEnableButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    [Authored] Node burstButtonDisableImage = null!;

    public override void Execute(IQuestBattleUIEventHandler controller) => burstButtonDisableImage.Active = true;
}
