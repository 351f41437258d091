/*
 * Holds the battle's two confirmation popups and the base that lets them close by themselves. The
 * base notes when the opening animation has ended and from then on checks the player's member in
 * each frame. Each popup says through one property whether it is only for a fallen player, and
 * writes its figures before it hands over to the base's show.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using Zephan;

namespace Duzoru.View.QuestBattle;

/// <summary>A question that may lapse: when a fellow raises her, it closes by itself.</summary>
public abstract class QuestBattleLapsingPopupView : PopupView
{
    /// <summary>
    /// True only between the end of the opening animation and the start of the next one, so the
    /// frame check can't close a popup that is still moving.
    /// </summary>
    bool isOpen;

    protected abstract bool IsOnlyForTheFallen { get; }

    public override void PopupAnimation(Action? action, bool show)
    {
        isOpen = false;
        base.PopupAnimation(() =>
        {
            // Set before the caller's action runs, so that a popup opened or closed from there
            // starts from the right state.
            isOpen = show;
            action?.Invoke();
        }, show);
    }

    protected override void OnFrame()
    {
        // The comparison with false matters: a missing own member gives null, which leaves the
        // popup open.
        if (isOpen && IsOnlyForTheFallen && QuestBattleMemberModelRepository.Instance.FindOwn()?.IsDead() == false) Close();
    }
}

/// <summary>"ConfirmRetirePopup", with the chests that she would leave behind.</summary>
public sealed class QuestBattleConfirmRetirePopupView : QuestBattleLapsingPopupView
{
    public sealed record InitialData(bool enableOnlyDead);

    // gold, silver, bronze
    [Authored] Text reward01CountText = null!, reward02CountText = null!, reward03CountText = null!;

    bool enableOnlyDead;

    protected override bool IsOnlyForTheFallen => enableOnlyDead;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Any other data, or none, leaves the popup open to a living player too.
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

/// <summary>"ConfirmRecoveryPopup": her crystals before and after a continue.</summary>
public sealed class QuestBattleConfirmRecoveryPopupView : QuestBattleLapsingPopupView
{
    [Authored] Text crystalCurrentValueText = null!, crystalAfterValueText = null!;

    /// <summary>
    /// Also read by the panel for a fallen player, to choose between its buttons. The config is
    /// asked each time.
    /// </summary>
    internal static int Price => DefaultContainer.Resolve<IQuestBattleConfig>().CrystalCountToRecovery;
    /// <summary>
    /// Counts as 0 while no user is stored.
    /// </summary>
    internal static long Crystals => UserModelRepository.Instance.GetOwn()?.Coin ?? 0;

    protected override bool IsOnlyForTheFallen => true;

    public override void DoShow(Node container, Action? action)
    {
        (crystalCurrentValueText.Content, crystalAfterValueText.Content) = (Crystals.Grouped(), (Crystals - Price).Grouped());
        crystalAfterValueText.Color = TextColorConfig.GetRgbColor(TextColorConfig.TextColor.Yellow);
        base.DoShow(container, action);
    }
}
