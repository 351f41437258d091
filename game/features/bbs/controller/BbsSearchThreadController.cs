/*
 * Searches threads by title and shows the hits a page at a time. A search goes to the server
 * first; when that has answered, ShowFound counts the matching stored threads, and OnPaging turns
 * the count into a window of rows for the view. searchWord and rowCount belong together: ShowFound
 * sets both, and each turn of a page reads both. Showing replies takes two steps: a tap leaves the
 * thread's id in bbsThreadDataId, and the change of scene reads it.
 */
using Duzoru.Config;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Bbs.SearchThread;
using Duzoru.View.Bbs.ThreadList;
using Engine;
using LumoCommon.Config;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

/// <summary>Finds threads by the beginning of their title. A search is forgotten when the screen is left.</summary>
public sealed class BbsSearchThreadController : BbsSceneController, IBbsSearchThreadEventHandler, IBbsShowReplyEventHandler,
    IBbsPagingEventHandler, IBbsFavoriteThreadEventHandler
{
    public sealed record InitialData(BbsThreadCategoryType category, BbsTabViewType focusTab) : BaseInitialData;

    string searchWord = "";
    int rowCount, bbsThreadDataId;

    [Authored] BbsSearchThreadMainViewFacade mainView = null!;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) (category, focusTab) = start;
    }

    public void OnSearchThread(string title)
    {
        // Trimmed before the check, so a title of blanks alone brings the popup and no request.
        var word = title.Trim();
        if (word == "") OnShowOkPopup(BbsConfig.NoSearchWord, null, null);
        else BbsApi.SearchThread(word, () => ShowFound(word), OnShowErrorPopup);
    }

    public void OnShowReply(int id) => bbsThreadDataId = id;
    public void OnPaging(PagingType type) => OnPaging(BbsPaging.Turn(type, mainView.GetCurrentPageNum(), rowCount));

    public void OnPaging(int page)
    {
        // Clamped first, because the window, the page label and the rows must all agree on the
        // same page.
        page = BbsPaging.Clamp(page, rowCount);
        var (min, max) = BbsPaging.ThreadWindow(rowCount, page);
        mainView.SetGetCount(rowCount);
        mainView.SetPage(BbsPaging.LastPage(rowCount), page);
        mainView.Reload(searchWord, min, max);
        mainView.SetPagertextBlank();
    }

    public void OnClickFavoriteThread(int id, bool isFavorite)
    {
        BbsSounds.Play(CommonSeType.SeButtonClick);
        SwitchStar(id, isFavorite, isDone =>
        {
            // isFavorite is the state before the tap, so the view gets its opposite, and only once
            // the server has agreed.
            if (isDone) mainView.UpdateFavorite(id, !isFavorite);
        });
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        if (sceneName == nameof(SceneType.BbsReplyList)) GoToReplies(bbsThreadDataId, SceneType.BbsSearchThread);
        else if (sceneName == nameof(SceneType.BbsThreadList)) GoToThreads(page: 1);
        else base.OnTransitionSceneStart(sceneName);
    }

    /// <summary>Without start data, and so to the official tab.</summary>
    public override void OnTransitionSceneBackStart() => base.OnTransitionSceneStart(nameof(SceneType.BbsThreadList));

    protected override void Begin() => mainView.Setup();

    void ShowFound(string word)
    {
        searchWord = word;
        // Counted by the title and not by category, since the store also holds the threads of tabs
        // and earlier searches.
        rowCount = BbsThreadRepository.Instance.CountByTitle(word);
        OnPaging(PagingType.FirstPage);
        mainView.SetNoSearchText(rowCount);
    }
}
