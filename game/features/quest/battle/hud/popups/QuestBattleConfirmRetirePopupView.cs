/*
 * Shows how many chests of each kind have been gained before the player confirms a retreat. The
 * counts are taken from the current quest once, at showing.
 */
using Duzoru.Model.QuestBattle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>"ConfirmRetirePopup", with the chests that the player would leave behind.</summary>
public sealed class QuestBattleConfirmRetirePopupView : QuestBattleLapsingPopupView
{
    public sealed record InitialData(bool enableOnlyDead);

    // gold, silver, bronze
    [Authored] Text reward01CountText = null!, reward02CountText = null!, reward03CountText = null!;

    /// <summary>
    /// Must be set before the popup is shown, as the base reads it in each frame. When true, the
    /// question closes if the player is raised.
    /// </summary>
    bool enableOnlyDead;

    protected override bool IsOnlyForTheFallen => enableOnlyDead;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type counts as false, so the question then stays for a living player.
        enableOnlyDead = data is InitialData { enableOnlyDead: true };
        DoShow(container, action);
    }

    public override void DoShow(Node container, Action? action)
    {
        var quest = QuestBattleModelRepository.Instance.FindCurrent()!;
        reward01CountText.Content = $"×{quest.GainGoldTreasureNum}";
        reward02CountText.Content = $"×{quest.GainSilverTreasureNum}";
        reward03CountText.Content = $"×{quest.GainBronzeTreasureNum}";
        base.DoShow(container, action);
    }
}
