using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OrvendAward;
using Duzoru.Model.OrvendAward;
using Duzoru.Model.User;
using Duzoru.Net.Http.OrvendAward;
using Duzoru.View.Common;
using Duzoru.View.OrvendAward;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.OrvendAward;

/// <summary>The newsreel of an award, on the way home. However it goes, it ends there.</summary>
public sealed class OrvendAwardReportController : BaseController, IOrvendAwardReportEventHandler
{
    /// <summary>The reel is the scene's background: the scene itself holds only the buttons.</summary>
    [Authored] Node orvendAwardReportBackgroundPrefab = null!;

    /// <summary>Takes its place afterwards, or it would play on behind the next scenes.</summary>
    [Authored] Node commonBackgroundPartsPrefab = null!;

    /// <summary>Nothing until it's ready for taps.</summary>
    OrvendAwardReportView? orvendAwardReport;

    Routine? transitionCoroutine;
    bool isFinishAdd;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public void OnClickNext() => orvendAwardReport?.NextAnimation();
    public void OnClickSkip() => orvendAwardReport?.SkipAnimation();
    public void OnClickEndScene() => transitionCoroutine ??= Run(SceneTransitionAsync());

    public IEnumerator SceneTransitionAsync()
    {
        yield return Wait.Until(() => isFinishAdd);
        GoHome();
    }

    protected override void OnStarted() => Run(Begin());

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (orvendAwardReport.IsAlive()
            && BackCanvas.Instance is { IsRunning: true } back) back.Add(commonBackgroundPartsPrefab.Copy(back.Node), null);
    }

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        if (OrvendAwardReportModelRepository.Instance.FindCurrent() is not { } report)
        {
            GoHome();
            yield break;
        }
        // first, so that a report which the game can't show doesn't come for ever
        var isTold = false;
        yield return OrvendApi.SetOrvendReport(
            report.OrvendQiraMemberMstId, (int)report.OrvendType, _ => isTold = true, errors => OnShowErrorPopup(errors, GoHome, null));
        if (!isTold) yield break;

        var page = orvendAwardReportBackgroundPrefab.Copy();
        page.Active = false;
        var view = page.FindDown<OrvendAwardReportView>(inactiveToo: true)!;
        var name = UserModelRepository.Instance.GetOwn()?.Name;
        yield return this.Await(report.IsComplete
            ? view.InitForComplete(report.Title, report.Year, report.EndTime, report.OrvendType, report.QiraMemberMstId, name)
            : view.InitForWeekly(report.Title, report.Year, report.EndTime, report.OrvendType, report.QiraMemberMstId, report.Progress,
                name));

        orvendAwardReport = view;
        SoundManager.Instance?.StopBgmAll();
        BackCanvas.Instance!.Add(page, () => isFinishAdd = true);
        page.Active = true;
        view.StartAnimation();
    }

    void GoHome() => OnTransitionSceneStart(SceneType.MyPage);
}
