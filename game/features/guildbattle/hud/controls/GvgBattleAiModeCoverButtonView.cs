/*
 * Covers the controls during auto play and adds a group with the seconds of rest left. The caller
 * sets the time and shows the group, and hiding the cover hides the group too.
 */
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Battle;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.GvgBattle;

/// <summary>Also tells for how long the player rests, when auto play has used her SP up.</summary>
public sealed class GvgBattleAiModeCoverButtonView : AiModeCover<IGvgBattleUiEventHandler>
{
    [Authored] Group spRecoverObject = null!;
    [Authored] Text spRecoverTimeText = null!;

    bool isResting;

    public void Show() => Show(isImmediate: false);

    public void Hide()
    {
        Hide(isImmediate: false);
        HideSpRecover();
    }

    public void ShowSpRecover() => ShowRest(true);
    public void HideSpRecover() => ShowRest(false);

    /// <summary>
    /// Rounds up, so 2.1 seconds left reads 3, and a time already past reads 0.
    /// </summary>
    public void SetSpRecoverTimeText(DateTime time) =>
        spRecoverTimeText.Content = $"{Math.Max((int)Math.Ceiling((time - ServerTime.Now).TotalSeconds), 0)}";

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickChangeAiMode(false);

    void ShowRest(bool isShown)
    {
        // Blends only on a change, so repeated calls do not start the blend over.
        if (isResting != isShown) Blend(spRecoverObject.Node, spRecoverObject, isResting = isShown);
    }
}
