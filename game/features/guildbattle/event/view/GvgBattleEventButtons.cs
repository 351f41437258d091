/*
 * Forwards each button's press to one method of a handler interface. BaseButton is given the
 * interface as its type argument, and Execute receives the controller that implements it, so the
 * buttons decide nothing themselves. Two of them also carry a value that must be set beforehand,
 * and the report button can change its look.
 */
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

public sealed class GvgBattleEventRewardButton : BaseButton<IGvgBattleEventRewardButtonEventHandler>
{
    public override void Execute(IGvgBattleEventRewardButtonEventHandler controller) => controller.ShowRewardPopup();
}

public sealed class GvgBattleEventShowAwardingButton : BaseButton<IGvgBattleEventShowAwardingButtonEventHandler>
{
    public override void Execute(IGvgBattleEventShowAwardingButtonEventHandler controller) => controller.OnClickShowAwardingButton();
}

public sealed class GvgBattleEventTapSkipButton : BaseButton<IGvgBattleEventTapSkipButtonEventHandler>
{
    public override void Execute(IGvgBattleEventTapSkipButtonEventHandler controller) => controller.OnSkipAnimation();
}

public sealed class GvgBattleEventDetailButton : BaseButton<IGvgBattleEventDetailButtonEventHandler>
{
    public override void Execute(IGvgBattleEventDetailButtonEventHandler controller) => controller.OnClickDetailButton();
}

public sealed class GvgBattleEventGraduatedInfoButton : BaseButton<IGvgBattleEventGraduatedInfoButtonEventHandler>
{
    public override void Execute(IGvgBattleEventGraduatedInfoButtonEventHandler controller) => controller.OnShowGraduatedInfoPopup();
}

public sealed class GvgBattleEventGuildBoxGachaEventButton : BaseButton<IGvgBattleEventGuildBoxGachaEventButtonEventHandler>
{
    public override void Execute(IGvgBattleEventGuildBoxGachaEventButtonEventHandler controller) =>
        controller.OnClickTransitionGuildBoxGachaEventButton();
}

public sealed class GvgBattleEventHistoryButton : BaseButton<IGvgBattleEventHistoryButtonEventHandler>
{
    public override void Execute(IGvgBattleEventHistoryButtonEventHandler controller) => controller.OnClickHistoryButton();
}

public sealed class GvgBattleEventHowToPlayButton : BaseButton<IGvgBattleEventHowToPlayButtonEventHandler>
{
    public override void Execute(IGvgBattleEventHowToPlayButtonEventHandler controller) => controller.ShowHowToPlayPopup();
}

/// <summary>
/// Shares its handler interface with the plain how-to-play button, so a controller that serves one
/// must also implement the method for the other.
/// </summary>
public sealed class GvgBattleEventHowToPlayDetailButton : BaseButton<IGvgBattleEventHowToPlayButtonEventHandler>
{
    /// <summary>
    /// The page's position in the how-to-play list, counted from 0, as
    /// GvgBattleEventHowToPlayPopupView passes it on. Unset, it would point at the first page.
    /// </summary>
    int contentId;

    public void SetContentId(int contentId) => this.contentId = contentId;

    public override void Execute(IGvgBattleEventHowToPlayButtonEventHandler controller) => controller.ShowHowToPlayDetailPopup(contentId);
}

public sealed class GvgBattleEventRankingButton : BaseButton<IGvgBattleEventRankingButtonEventHandler>
{
    /// <summary>
    /// Handed to the controller unchanged, and 0 until SetData is called.
    /// </summary>
    int gvgWarmootEventType;

    public void SetData(int gvgWarmootEventType) => this.gvgWarmootEventType = gvgWarmootEventType;

    public override void Execute(IGvgBattleEventRankingButtonEventHandler controller) =>
        controller.OnClickRankingButton(gvgWarmootEventType);
}

public sealed class GvgBattleEventReportButton : BaseButton<IGvgBattleEventReportButtonEventHandler>
{
    [Authored] Text reportButtonText = null!;
    [Authored] Image reportButtonIcon = null!;
    [Authored] Sprite resultIconSprite = null!;

    /// <summary>
    /// Turns the button into one for results by swapping its label and icon. A press still goes to
    /// OnClickReportButton, so the controller has to tell the two cases apart, and no method here
    /// changes the look back.
    /// </summary>
    public void ChangeResultButoon()
    {
        reportButtonText.Content = "結果";
        reportButtonIcon.Sprite = resultIconSprite;
    }

    public override void Execute(IGvgBattleEventReportButtonEventHandler controller) => controller.OnClickReportButton();
}
