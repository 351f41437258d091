/*
 * Shows one thread's replies in pages and leads on to writing, profiles and back to the list.
 * Enter fetches the newest replies and then starts the scene's animation; from there each turn
 * goes through TurnTo, which shows a page from the store or has Fetch load it first. Pages are
 * reckoned from the last reply number in the store, so they shift when newer replies arrive. The
 * other half of the class handles the popups and redraws through the same methods.
 */
using System.Collections;
using Duzoru.Controller.Profile;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Bbs.ReplyList;
using Duzoru.View.Bbs.ThreadList;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

/// <summary>One thread, page by page from its newest reply. A page that is whole in the store isn't fetched again.</summary>
public sealed partial class BbsReplyListController : BbsSceneController, IBbsPagingEventHandler, IBbsConversationEventHandler,
    IBbsPlayerNameButtonEventHandler
{
    const string ThreadIsUnknown = "スレッドが見つかりませんでした";

    /// <param name="pageNo">The page of the thread list to return to.</param>
    public sealed record InitialData(BbsThreadCategoryType category, BbsTabViewType focusTab, int bbsThreadDataId,
        SceneType previousSceneName, int pageNo) : BaseInitialData;

    SceneType previousSceneName;
    int bbsThreadDataId, threadListPageNo;

    // noted by the control that is about to leave the scene
    int bbsReplyDataId, number, userId;

    /// <summary>
    /// True while a page is being fetched; TurnTo ignores turns until then, so two answers don't
    /// compete for the view.
    /// </summary>
    bool onProcess;

    [Authored] BbsReplyListMainViewFacade mainView = null!;

    /// <summary>
    /// Enter starts the animation itself, once the first replies are there.
    /// </summary>
    public override bool IsAutoTransition => false;

    /// <summary>
    /// Is 0 while the store has no reply of this thread.
    /// </summary>
    int LastNumber => BbsReplyRepository.Instance.GetLast(bbsThreadDataId)?.Number ?? 0;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) (category, focusTab, bbsThreadDataId, previousSceneName, threadListPageNo) = start;
    }

    public void OnPaging(PagingType type) => TurnTo(BbsPaging.Turn(type, mainView.GetCurrentPageNum(), LastNumber));
    public void OnPaging(int page) => TurnTo(page);

    /// <summary>
    /// Kept until the transition to the message post builds its data from them.
    /// </summary>
    public void OnConversation(int id, int number) => (bbsReplyDataId, this.number) = (id, number);
    public void OnPlayerName(int userId) => this.userId = userId;

    public override void OnTransitionSceneStart(string sceneName)
    {
        switch (sceneName)
        {
            // A thread found by search goes back the base class's way; otherwise the list is
            // opened at the page it was left on.
            case nameof(SceneType.BbsThreadList) when previousSceneName == SceneType.BbsSearchThread:
                base.OnTransitionSceneBackStart();
                break;
            case nameof(SceneType.BbsThreadList): GoToThreads(threadListPageNo); break;
            case nameof(SceneType.BbsMessagePost):
                var start = new BbsMessagePostController.InitialData(category, focusTab, bbsThreadDataId, bbsReplyDataId, number);
                // The draft scene opens just if MayWrite agrees; otherwise the player stays here.
                if (MayWrite()) GoTo(SceneType.BbsMessagePost, start);
                break;
            case nameof(SceneType.Profile) when userId == 0: Log.Warning("ユーザIdが0のため遷移しない"); break;
            case nameof(SceneType.Profile): GoTo(SceneType.Profile, new ProfileController.InitialData(isSelfProfile: false, userId)); break;
            default: base.OnTransitionSceneStart(sceneName); break;
        }
    }

    public override void OnTransitionSceneBackStart()
    {
        // The first step back closes an open summary, the next one leaves the thread.
        if (mainView.isOpenThreadSummary) mainView.CloseThreadSummary();
        else OnTransitionSceneStart(SceneType.BbsThreadList);
    }

    protected override void Begin() => Run(Enter());

    IEnumerator Enter()
    {
        mainView.CloseThreadSummary();
        yield return Wait.Until(static () => IsLoadCommonScene);
        // The reply call is made for a thread the store already knows; an unknown one ends here
        // with a message.
        if (BbsThreadRepository.Instance.GetByBbsThreadDataId(bbsThreadDataId) == null)
        {
            GiveUp(ThreadIsUnknown);
            yield break;
        }
        // The newest replies come first because they bring LastNumber up to date, and each page's
        // window is reckoned from it.
        BbsApi.ReplyList(bbsThreadDataId, 0, (int)DateDirection.Newest, () =>
        {
            OnPaging(PagingType.FirstPage);
            StartTransitionInAnimation();
        }, errors => GiveUp(errors.FirstOrDefault()?.reason ?? ThreadIsUnknown));
    }

    /// <summary>
    /// Before the first page is shown the transition's mask is still up and the animation hasn't
    /// run, so the mask is taken away for the message. Closing the message leads back.
    /// </summary>
    void GiveUp(string reason)
    {
        EventMask.Instance?.Hide(MaskType.Transition);
        OnShowOkPopup(reason.Literal(), OnTransitionSceneBackStart, null);
    }

    void TurnTo(int page)
    {
        if (onProcess) return;
        var newest = LastNumber;
        // A page out of range is brought into it, so callers may pass one that no longer exists.
        page = BbsPaging.Clamp(page, newest);
        var (min, max) = BbsPaging.ReplyWindow(newest, page);
        // Beyond page 1 the next newer reply has to be there as well: for a window of 21 to 40 the
        // store must hold 21 to 41. Page 1 ends at the newest reply and has no such neighbour.
        if (BbsReplyRepository.Instance.IsExistAll(bbsThreadDataId, min, page == 1 ? max : max + 1)) Show(page);
        else Fetch(page);
    }

    /// <summary>Where it fails, the page on show stays.</summary>
    void Fetch(int page)
    {
        onProcess = true;
        // Asks from the number before the window, so that its lowest reply is among the newer
        // ones: for 21 it sends 20.
        var (min, _) = BbsPaging.ReplyWindow(LastNumber, page);
        BbsApi.ReplyList(bbsThreadDataId, min - 1, (int)DateDirection.Newer, () =>
        {
            // Cleared on success and on failure alike; left set, it would block each later turn.
            onProcess = false;
            Show(page);
        }, errors =>
        {
            onProcess = false;
            OnShowErrorPopup(errors);
        });
    }

    void Show(int page)
    {
        // Read afresh, since a fetch may have brought newer replies: window and page count then
        // follow the new last number, not the one the turn began with.
        var newest = LastNumber;
        var (min, max) = BbsPaging.ReplyWindow(newest, page);
        mainView.Setup(bbsThreadDataId, min, max);
        mainView.SetPageText(page, BbsPaging.LastPage(newest));
        mainView.ResizeScroller(null);
    }
}
