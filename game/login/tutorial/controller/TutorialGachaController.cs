/*
 * Lets the navigator speak before the player reaches the lottery. Introduce starts the talk and
 * then waits for isSkip, which OnFinishNaviTalk sets; after that the scene changes to the lottery
 * event. The lottery's own handlers are implemented with empty bodies, because the interface
 * demands them while the talk is on.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Gacha;
using Duzoru.EventHandler.Tutorial;
using Duzoru.Model.Gacha;
using Duzoru.View.Gacha;
using Duzoru.View.Tutorial;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Tutorial;

/// <summary>The navigator introduces the lottery. Nothing is drawn here: when he has spoken, the real lottery follows.</summary>
public sealed class TutorialGachaController : BaseController, ITutorialNaviEventHandler, IGachaEventHandler
{
    [Authored] TutorialNaviParts navi = null!;

    /// <summary>
    /// The only thing Introduce waits for. The setter is public, so other code can end the wait as
    /// well.
    /// </summary>
    public bool isSkip { get; set; }

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public override void OnTransitionSceneBackStart() { }

    /// <summary>
    /// The type isn't looked at, since GachaStart is the one talk begun here.
    /// </summary>
    public void OnFinishNaviTalk(TutorialNaviType tutorialNaviType) => isSkip = true;

    // while he speaks, the lottery's buttons lead nowhere
    public void OnMenuTabClick(GachaMenuParts.GachaMenuType gachaMenuType) { }
    public void OnGachaDetailPopupButtonClick(int cardMstId) { }
    public void OnGachaRateDetailPopupButtonClick(int seriesMstId, int qiraMemberMstId) { }
    public void OnGachaPickupArrowClick(bool toLeft, GachaBase gachaBase) { }
    public void OnTicketOnGachaPickupArrowClick(bool toLeft, TicketGachaBase gachaBase) { }
    public void OnGachaConfirmPopupButtonClick(GachaModel? gachaModel) { }
    public void OnTicketGachaConfirmPopupButtonClick(GachaModel? gachaModel) { }

    protected override void OnStarted() => Run(Introduce());

    IEnumerator Introduce()
    {
        navi.Initialize(TutorialNaviType.GachaStart);
        // Checked again and again until it is true; if the talk has already ended, the scene
        // changes without further waiting.
        yield return Wait.Until(() => isSkip);
        OnTransitionSceneStart(SceneType.GachaEvent);
    }
}
