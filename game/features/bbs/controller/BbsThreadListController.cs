/*
 * Shows one tab of threads and pages through it. On entry the stored threads are deleted and the
 * tab is opened through the same handlers that a tap uses: Opens takes the lock and notes the tab,
 * the request runs, and OnFetched counts the rows, frees the lock and shows a page. onProcess is
 * that lock; a fetch, a star and the slide-in take it, and tabs, stars and paging do nothing while
 * it is held. The entrance animation waits for isFinishGetData, which a failed fetch sets too.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Data.Bbs;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Model.User;
using Duzoru.Net.Http.Bbs;
using Duzoru.Util.Extensions;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Bbs.ThreadList;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

/// <summary>The board's entrance: a tab of threads, twenty to a page.</summary>
public sealed class BbsThreadListController : BbsSceneController, IBbsCategoryTabEventHandler, IBbsFavoriteTabEventHandler,
    IBbsFavoriteThreadEventHandler, IBbsShowReplyEventHandler, IBbsPagingEventHandler, IBbsShowThreadSearchEventHandler
{
    /// <param name="pageNo">0 or less restores nothing.</param>
    public sealed record InitialData(BbsTabViewType focusTab, int pageNo) : BaseInitialData;

    /// <summary>
    /// pageNo serves the first fetch alone: OnFetched uses it and then sets it to 0, so a tab
    /// opened later starts on page 1.
    /// </summary>
    int pageNo, rowCount, bbsThreadDataId;
    bool isFinishGetData;

    /// <summary>One fetch, star or turn of a page at a time.</summary>
    bool onProcess;

    [Authored] BbsThreadListMainViewFacade mainView = null!;
    [Authored] ScrollView list = null!;

    /// <summary>
    /// Enter starts the entrance animation itself, after the first fetch has ended.
    /// </summary>
    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) (focusTab, pageNo) = start;
    }

    public void OnClickCategoryTab(BbsTabViewType tabCategory, bool insideScene, bool firstSoundFlag)
    {
        if (Opens(tabCategory, insideScene, sounds: insideScene && firstSoundFlag))
            BbsApi.ThreadList((int)category, answer => OnFetched(answer.bbsThreadDataList), OnFetchFailed);
    }

    public void OnClickFavoriteTab(bool insideScene)
    {
        if (Opens(BbsTabViewType.Favorite, insideScene, sounds: insideScene))
            BbsApi.FavoriteThreadList(answer => OnFetched(answer.bbsThreadDataList), OnFetchFailed);
    }

    public void OnClickFavoriteThread(int id, bool isFavorite)
    {
        if (onProcess) return;
        onProcess = true;
        BbsSounds.Play(isFavorite ? CommonSeType.SeButtonCancelClick : CommonSeType.SeButtonOkClick);
        SwitchStar(id, isFavorite, isDone =>
        {
            // Freed before the check, so that a failed request doesn't leave tabs, stars and
            // paging locked.
            onProcess = false;
            if (!isDone) return;
            mainView.UpdateFavorite(id, !isFavorite);
            // The favourite tab's count follows the star without a new fetch: of 21 threads, 20
            // are left when one loses its star, and the next turn of a page is clamped to 20.
            if (focusTab == BbsTabViewType.Favorite) rowCount += isFavorite ? -1 : 1;
        });
    }

    public void OnShowReply(int id) => bbsThreadDataId = id;

    /// <summary>Nothing to note: the way to the search takes the tab along by itself.</summary>
    public void OnShowThreadSearch() { }

    public void OnPaging(PagingType type) => OnPaging(BbsPaging.Turn(type, mainView.GetCurrentPageNum(), rowCount));

    public void OnPaging(int page)
    {
        if (onProcess) return;
        page = BbsPaging.Clamp(page, rowCount);
        var (min, max) = BbsPaging.ThreadWindow(rowCount, page);
        mainView.SetGetCount(rowCount);
        mainView.SetNoThreadList(rowCount < 1);
        mainView.SetPage(BbsPaging.LastPage(rowCount), page);
        // Built from the clamped page, not from the one that was asked for.
        KeepPlace(new InitialData(focusTab, page));
        mainView.Reload(focusTab, min, max);
        mainView.SetPagertextBlank();
        // With no rows there is nothing to slide in, and the lock stays free.
        if (rowCount > 0) Run(SlideIn());
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        switch (sceneName)
        {
            case nameof(SceneType.BbsNewThread):
                var start = new BbsNewThreadController.InitialData(category, focusTab);
                // The penalty is checked first, so a barred player causes no request. The scene
                // changes only in the callback that reports success.
                if (MayWrite()) BbsApi.CheckThreadCountLimit(() => GoTo(SceneType.BbsNewThread, start), OnShowErrorPopup);
                break;
            case nameof(SceneType.BbsSearchThread):
                GoTo(SceneType.BbsSearchThread, new BbsSearchThreadController.InitialData(category, focusTab));
                break;
            case nameof(SceneType.BbsReplyList): GoToReplies(bbsThreadDataId, SceneType.BbsThreadList, mainView.GetCurrentPageNum()); break;
            default: base.OnTransitionSceneStart(sceneName); break;
        }
    }

    public override void OnTransitionSceneBackStart() => OnTransitionSceneStart(SceneType.AppMenu);

    protected override void Begin() => Run(Enter());

    IEnumerator Enter()
    {
        // stored threads live for one visit
        Rdb.Instance.DeleteAll<BbsThreadDataRecord>();
        yield return Wait.Until(static () => IsLoadCommonScene);
        var tab = focusTab == BbsTabViewType.Undefined ? BbsTabViewType.Official : focusTab;
        mainView.Setup();
        mainView.SetTabViewType(tab);
        if (tab == BbsTabViewType.Favorite) OnClickFavoriteTab(insideScene: false);
        else OnClickCategoryTab(tab, insideScene: false, firstSoundFlag: false);
        // A failed fetch also passes through OnFetched and sets the flag, so an error doesn't hold
        // the player here.
        yield return Wait.Until(() => isFinishGetData);
        StartTransitionInAnimation();
        Greet(UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0, CommonVoiceConfig.BbsTransition);
    }

    /// <summary>
    /// A true result takes the lock and shows the mask, and the caller must then send a request
    /// that ends in OnFetched, which undoes both. After false, nothing may be sent.
    /// </summary>
    bool Opens(BbsTabViewType tab, bool insideScene, bool sounds)
    {
        // A running process refuses any tab, but the tab already shown is refused only inside the
        // scene. On entry focusTab may equal the wanted tab, which must still be fetched.
        if (onProcess || insideScene && tab == focusTab) return false;
        onProcess = true;
        EventMask.Instance?.Show(MaskType.Transition);
        if (sounds) BbsSounds.Play(CommonSeType.SeButtonClick);
        focusTab = tab;
        // Favourites mix categories, so that tab has none of its own. The value goes along to the
        // new thread, search and reply scenes.
        category = tab == BbsTabViewType.Favorite ? BbsThreadCategoryType.Undefined : tab.ToCategoryType();
        return true;
    }

    void OnFetched(BbsThreadDataRecord[]? threads)
    {
        rowCount = threads?.Length ?? 0;
        isFinishGetData = true;
        // Must come before OnPaging, which returns at once while the lock is held. SlideIn may
        // take it again afterwards.
        onProcess = false;
        EventMask.Instance?.Hide(MaskType.Transition);
        // A pageNo of 0 becomes page 1, while a restored 3 stays 3 unless OnPaging clamps it.
        OnPaging(Math.Max(pageNo, 1));
        pageNo = 0;
    }

    void OnFetchFailed(IEnumerable<NubboResError> errors)
    {
        // An empty answer takes the usual path: the count becomes 0, the mask goes, the lock is
        // freed and the view is told that there are no threads.
        OnFetched([]);
        OnShowErrorPopup(errors);
    }

    /// <summary>
    /// Holds the lock from the concealing of the rows to the end of their entrance. Only the
    /// callback frees it, so a change here must keep that callback certain to run.
    /// </summary>
    IEnumerator SlideIn()
    {
        onProcess = true;
        EventMask.Instance?.Show(MaskType.Scene);
        var entrance = list.ElementsConceal();
        yield return null;
        list.ElementsEnter(entrance, () =>
        {
            onProcess = false;
            EventMask.Instance?.Hide(MaskType.Scene);
        });
    }
}
