/*
 * Opens and closes the card row to the player. After an act, CardCoolTimeEffectAsync shades and
 * disables the buttons, waits for the shared action timer, then restores them and calls back.
 * Masks are set apart from whether a button can be pressed, and IsRowResting tells a mask over the
 * whole row from the masks by cost that SetCardSpMask sets. While the AI plays, a cover lies over
 * the row and the target markers are hidden.
 */
using System.Collections;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;
using Zephan;

namespace Duzoru.Manager.QuestBattle;

// Whether the player may act: the rest after each act, and the cover while the server plays for her.
public sealed partial class QuestBattleUiManager
{
    const float defaultDelayTime = 3, speedUpDelayTime = 1.5f;
    const int AiMode = 1;

    /// <summary>The whole row, with plain attack and supply.</summary>
    [Authored] Node cardButtonList = null!;

    [Authored] QuestBattleAiModeChangeButtonView aiModeChangeButtonView = null!;
    [Authored] QuestBattleAiModeCoverButtonView aiModeCoverButton = null!;

    /// <summary>
    /// Read when a rest begins, so a change during one leaves the running shade alone and counts
    /// from the next.
    /// </summary>
    public float ActionDelayTime { get; private set; } = defaultDelayTime;

    // which gifts of a burst are being shown, so that each starts and stops once
    public bool IsPlayEnemyStopEffect { get; set; }
    public bool IsPlayAttackSpeedUpEffect { get; set; }
    public bool IsPlaySpRecoverySpeedUpEffect { get; set; }

    public void SpeedUpDelayTime() => ActionDelayTime = speedUpDelayTime;
    public void DefaultDelayTime() => ActionDelayTime = defaultDelayTime;

    public void AllActionButtonActivate(bool active)
    {
        foreach (var button in skillCardDeckArray) button.SetInteractable(active);
        deckCard05.Get<Button>()!.Interactable = active;
    }

    /// <summary>The masks lie on the whole row because nobody may act now, whatever the player's SP.</summary>
    public bool IsRowResting { get; private set; }

    /// <summary>
    /// Passing false lifts the mask from every card, whatever it costs; SetCardSpMask puts the
    /// masks by cost back.
    /// </summary>
    public void AllActionButtonSetMask(bool isMaskActive)
    {
        IsRowResting = isMaskActive;
        foreach (var button in skillCardDeckArray) button.SetMask(isMaskActive);
        deckCard05.SetMask(isMaskActive);
    }

    public void SetAttackActionButtonInteractable(bool isActive)
    {
        SetSkillAttackButtonInteractable(isActive);
        SetNormalAttackButtonInteractable(isActive);
    }

    /// <summary>
    /// Goes through Reset, so the cool-time shade is taken off even when the buttons are being
    /// disabled.
    /// </summary>
    public void SetSkillAttackButtonInteractable(bool active) => skillCardDeckArray.ToList().ForEach(button => Reset(button, active));
    public void SetNormalAttackButtonInteractable(bool active) => Reset(deckCard05, active);

    public void SkillAttackButtonCoolTimeEffect(float delay) => skillCardDeckArray.ToList().ForEach(button => Rest(button, delay));
    public void NormalAttackButtonCoolTimeEffect(float delay) => Rest(deckCard05, delay);

    public void SkillAttackButtonEffectReset() => SetSkillAttackButtonInteractable(true);
    public void NormalAttackButtonEffectReset() => SetNormalAttackButtonInteractable(true);

    /// <summary>The shade takes <see cref="ActionDelayTime"/>; the wait ends with the timer that the battle has started.</summary>
    public IEnumerator CardCoolTimeEffectAsync(Action? callBack)
    {
        SkillAttackButtonCoolTimeEffect(ActionDelayTime);
        NormalAttackButtonCoolTimeEffect(ActionDelayTime);
        // A missing timer gives null, which is not false, so the wait ends at once. Only a timer
        // that answers false holds it.
        yield return Wait.Until(static () => UserActionTimer.Instance?.IsFinished() != false);
        // The HUD may be destroyed during the wait. Its buttons are then left alone, and the
        // callback is not called either.
        if (!this.IsAlive()) yield break;
        SkillAttackButtonEffectReset();
        NormalAttackButtonEffectReset();
        callBack?.Invoke();
    }

    public void PlaySpGaugeEffect() => mySpGauge.Get<QuestBattleSpGaugeView>()!.PlayEffect();
    public void StopSpGaugeEffect() => mySpGauge.Get<QuestBattleSpGaugeView>()!.StopEffect();

    public void PlayCardUpEffect()
    {
        foreach (var button in skillCardDeckArray) button.PlayCardUpEffect();
        deckCard05.PlayCardUpEffect();
    }

    public void StopCardUpEffect()
    {
        foreach (var button in skillCardDeckArray) button.StopCardUpEffect();
        deckCard05.StopCardUpEffect();
    }

    public void ShowCardButton()
    {
        cardButtonList.Active = true;
        // The cover was hidden together with the row, so it has to return with it if the AI is
        // still playing.
        if (Own.IsAi || Own.IsAuto) aiModeCoverButton.Show(isImmediate: true);
    }

    public void HideCardButton()
    {
        cardButtonList.Active = false;
        aiModeCoverButton.Hide(isImmediate: true);
    }

    public void ChangeAiMode(int aimode, QuestBattleMemberModel model)
    {
        aiModeChangeButtonView.Toggle(aimode == AiMode);
        if (aimode == AiMode)
        {
            aiModeCoverButton.Show(isImmediate: false);
            // Hidden here because the targets are not the player's choice in this mode; the two
            // calls at the end mark them again from the model.
            HideTargetIcon();
            return;
        }
        aiModeCoverButton.Hide(isImmediate: false);
        // A rank of 0 in the model marks nothing on that side.
        ChangeOwnTarget(model.OwnTargetMemberRank, isOwn: true);
        ChangeOwnTarget(model.EnemyTargetMemberRank, isOwn: false);
    }

    /// <summary>
    /// In a tutorial the button stays hidden whatever the caller asks, so isTutorial must be set
    /// before this is called.
    /// </summary>
    public void AiModeChangeButtonActivate(bool isActive) => aiModeChangeButtonView.Node.Active = isActive && !isTutorial;

    static void Reset(SkillCardCoolTimeEffectView button, bool interactable)
    {
        button.Get<Button>()!.Interactable = interactable;
        button.ResetSkillCardCoolTimeEffect();
    }

    static void Rest(SkillCardCoolTimeEffectView button, float delay)
    {
        // A button that is not on show gets no shade and keeps its state. Reset makes no such
        // test.
        if (!button.Node.Active) return;
        button.ExecuteSkillCardCoolTimeEffect(delay);
        button.Get<Button>()!.Interactable = false;
    }
}
