using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.Bbs;
using Duzoru.Model.Penalty;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.ThreadList;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

/// <summary>What the board's five scenes share: the tab that the player came from, and the ways among them.</summary>
public abstract class BbsSceneController : BaseController
{
    protected BbsThreadCategoryType category;
    protected BbsTabViewType focusTab;

    [Authored] Node backgroundTemplate = null!;

    protected override void OnStarted()
    {
        Run(SetBackground(backgroundTemplate.Copy(), null));
        Begin();
    }

    protected virtual void Begin() { }

    protected void GoToThreads(int page) => GoTo(SceneType.BbsThreadList, new BbsThreadListController.InitialData(focusTab, page));

    /// <param name="page">Of the thread list, for the way back.</param>
    protected void GoToReplies(int threadId, SceneType from, int page = 1) =>
        GoTo(SceneType.BbsReplyList, new BbsReplyListController.InitialData(category, focusTab, threadId, from, page));

    /// <summary>Tells a player under a penalty that she may not.</summary>
    protected bool MayWrite()
    {
        var isBarred = PenaltyModelRepository.Instance.GetOwn().IsPenaltyTime;
        if (isBarred) OnShowOkPopup(BbsConfig.RestrictedFuntion, null, null);
        return !isBarred;
    }

    /// <summary>Stars a thread, or takes its star. Fingers stay away until the server has answered.</summary>
    /// <param name="then">Hears whether it was done.</param>
    protected void SwitchStar(int id, bool isFavorite, Action<bool> then)
    {
        EventMask.Instance?.Show(MaskType.Transition);
        Action<int, Action, Errors> call = isFavorite ? BbsApi.DeleteFavoriteThread : BbsApi.NewFavoriteThread;
        call(id, () => End(true), errors =>
        {
            End(false);
            OnShowErrorPopup(errors);
        });

        void End(bool isDone)
        {
            EventMask.Instance?.Hide(MaskType.Transition);
            then(isDone);
        }
    }
}
