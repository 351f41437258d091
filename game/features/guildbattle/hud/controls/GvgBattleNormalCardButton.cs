/*
 * Shows the SP cost of the normal attack and passes a tap on to the battle's UI event handler. The
 * caller decides whether the cost can be paid, and sets the colour and the mask in separate calls.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The plain attack, which is always at hand.</summary>
public sealed class GvgBattleNormalCardButton : SkillCardCoolTimeEffectView, ITapHandler
{
    const string defaultCardSpColor = "#FFFFFF", unUseableCardSpColor = "#FF3838";

    [Authored] Text useSpText = null!;
    [Authored] Node enoughSpMask = null!;

    public void SetupUseSp(int useSp, bool isUsable) =>
        useSpText.Content = $"<color={(isUsable ? defaultCardSpColor : unUseableCardSpColor)}>{useSp}</color>";

    public void SetMask(bool isNeedMask) => enoughSpMask.Active = isNeedMask;

    public void OnPointerClick(Pointer pointer)
    {
        // The tap comes through ITapHandler and not the button's own click, so Interactable has to
        // be checked here.
        if (Get<Button>()!.Interactable) BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnClickUseNormalAttack());
    }
}
