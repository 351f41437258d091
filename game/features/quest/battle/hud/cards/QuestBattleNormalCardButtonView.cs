/*
 * Shows the normal attack's SP cost, its mask and its speed-up glow, and passes a tap on to the
 * quest's UI handler. The cost's colour and the mask are set by separate calls, so a caller has to
 * keep the two in step.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The plain attack, which is always at hand.</summary>
public sealed class QuestBattleNormalCardButtonView : SkillCardCoolTimeEffectView, ITapHandler
{
    static readonly Color spMaskTextColor = new(1, 0, 60 / 255f), spNormalTextColor = Color.White;

    [Authored] Text useSpText = null!;
    [Authored] Node enoughSpMask = null!, cardImage = null!, attackSpeedUpEffectImage = null!;

    Node? attackSpeedUpEffectImageInstance;

    public void SetupUseSp(int useSp, bool isLackSp)
    {
        useSpText.Content = $"{useSp}";
        useSpText.Color = isLackSp ? spMaskTextColor : spNormalTextColor;
    }

    public void SetMask(bool isNeedMask) => enoughSpMask.Active = isNeedMask;

    /// <summary>
    /// A second call while the glow exists keeps the one copy.
    /// </summary>
    public void PlayCardUpEffect() => attackSpeedUpEffectImageInstance ??= attackSpeedUpEffectImage.Copy(cardImage);

    public void StopCardUpEffect()
    {
        attackSpeedUpEffectImageInstance?.Destroy();
        // Cleared so that the next PlayCardUpEffect makes a new copy instead of keeping the
        // destroyed one.
        attackSpeedUpEffectImageInstance = null;
    }

    public void OnPointerClick(Pointer pointer)
    {
        // The tap reaches this handler apart from the Button, so its state has to be checked here.
        if (Get<Button>()!.Interactable)
            BaseController.Tell<IQuestBattleUIEventHandler>(static handler => handler.OnClickUseNormalAttack());
    }
}
