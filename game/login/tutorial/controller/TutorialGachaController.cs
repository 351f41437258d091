using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Tutorial;
using Duzoru.View.Tutorial;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Tutorial;

/// <summary>The navigator introduces the lottery. Nothing is drawn here: when he has spoken, the real lottery follows.</summary>
public sealed class TutorialGachaController : BaseController, ITutorialNaviEventHandler
{
    [Authored] TutorialNaviParts navi = null!;

    public bool isSkip { get; set; }

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public override void OnTransitionSceneBackStart() { }

    public void OnFinishNaviTalk(TutorialNaviType tutorialNaviType) => isSkip = true;

    protected override void OnStarted() => Run(Introduce());

    IEnumerator Introduce()
    {
        navi.Initialize(TutorialNaviType.GachaStart);
        yield return Wait.Until(() => isSkip);
        OnTransitionSceneStart(SceneType.GachaEvent);
    }
}
