/*
 * Shows what a continue would leave of the player's crystals, and closes through its base once the
 * player is alive again. Both figures are worked out when the popup is shown and don't change
 * while it is open.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Model.User;
using Engine;
using Zephan;

namespace Duzoru.View.QuestBattle;

/// <summary>"ConfirmRecoveryPopup": the player's crystals before and after a continue.</summary>
public sealed class QuestBattleConfirmRecoveryPopupView : QuestBattleLapsingPopupView
{
    [Authored] Text crystalCurrentValueText = null!, crystalAfterValueText = null!;

    internal static int Price => DefaultContainer.Resolve<IQuestBattleConfig>().CrystalCountToRecovery;
    internal static long Crystals => UserModelRepository.Instance.GetOwn()?.Coin ?? 0;

    protected override bool IsOnlyForTheFallen => true;

    public override void DoShow(Node container, Action? action)
    {
        crystalCurrentValueText.Content = Crystals.Grouped();
        // With 120 crystals and a price of 50 this shows 70. Nothing is spent here.
        crystalAfterValueText.Content = (Crystals - Price).Grouped();
        crystalAfterValueText.Color = TextColorConfig.GetRgbColor(TextColorConfig.TextColor.Yellow);
        base.DoShow(container, action);
    }
}
