/*
 * Runs the scene where a thread is opened: category, icon, title and first text. The category
 * comes from the scene before or from the selection, and Begin fills in what is undefined.
 * OnNewThread leaves the check of the texts to the base class, then posts, and a success leads
 * straight to the new thread's replies.
 */
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Bbs.NewThread;
using Duzoru.View.Bbs.ThreadList;
using Engine;
using LumoCommon.Config;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

public sealed class BbsNewThreadController : BbsPostController, IBbsNewThreadEventHandler, IBbsNewThreadCategorySelectedEventHandler
{
    public sealed record InitialData(BbsThreadCategoryType category, BbsTabViewType focusTab) : BaseInitialData;

    [Authored] BbsNewThreadMainViewFacade mainView = null!;

    protected override SceneType Origin => SceneType.BbsThreadList;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) (category, focusTab) = start;
    }

    public override bool IsEditing() => mainView.GetTitle() != "" || mainView.GetDescription() != "";

    public void CategrySelected(BbsThreadCategoryType category)
    {
        // The sound marks a real change; choosing the same category again is silent, yet still
        // brings focusTab into line.
        if (category != this.category) BbsSounds.Play(CommonSeType.SeButtonClick);
        (this.category, focusTab) = (category, category.ToTabViewType());
    }

    public void OnNewThread()
    {
        var (title, description) = (mainView.GetTitle(), mainView.GetDescription());
        // Set at each tap, so the alert goes off again once there is a title. It looks for an
        // empty one; a title of mere spaces is stopped in Post.
        mainView.SetTitleAlertEnable(title == "");
        // Title and text are those of the tap, while category and icon are read when the check has
        // passed.
        Post([title, description], () =>
            BbsApi.NewThread((int)category, mainView.GetIconId(), title, description,
                id => GoToReplies(id, SceneType.BbsNewThread), OnRefused));
    }

    protected override void Begin()
    {
        // Category and tab are filled in separately, and before Setup, which needs the final tab.
        if (category == BbsThreadCategoryType.Undefined) category = BbsThreadCategoryType.Strategy;
        if (focusTab == BbsTabViewType.Undefined) focusTab = BbsTabViewType.Strategy;
        mainView.Setup(focusTab);
    }

    protected override void GoToOrigin() => GoToThreads(page: 1);
}
