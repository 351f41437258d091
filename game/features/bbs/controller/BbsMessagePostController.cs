/*
 * Runs the scene where a reply is written, to a thread or to one of its replies. Initialize takes
 * over where the player came from and shows whom she answers; OnPostMessage hands the text to the
 * base class, which checks it and then lets the request go out. Success and going back end alike
 * in GoToOrigin, at the thread's replies.
 */
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.Net.Http.Bbs;
using Duzoru.View.Bbs.MessagePost;
using Duzoru.View.Bbs.ThreadList;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Bbs;

public sealed class BbsMessagePostController : BbsPostController, IBbsMessagePostEventHandler
{
    /// <param name="bbsReplyDataId">The reply that is answered, and its number; 0 for the thread itself.</param>
    public sealed record InitialData(BbsThreadCategoryType category, BbsTabViewType focusTab, int bbsThreadDataId, int bbsReplyDataId,
        int number) : BaseInitialData;

    int bbsThreadDataId, number;

    [Authored] BbsMessagePostMainViewFacade mainView = null!;

    protected override SceneType Origin => SceneType.BbsReplyList;

    public override void Initialize(BaseInitialData data)
    {
        // The reply's id serves just to look up the name below; the post names the reply by its
        // number.
        if (data is not InitialData start) return;
        (category, focusTab, bbsThreadDataId, _, number) = start;
        // Id 0 or a reply missing from the store finds nothing, and the name area is switched off.
        var answered = BbsReplyRepository.Instance.GetByBbsReplyDataId(start.bbsReplyDataId);
        mainView.SetReplyNameArea(answered != null, answered == null ? null : $"{number}.{answered.UserName}");
    }

    public override bool IsEditing() => mainView.GetDescription() != "";

    public void OnPostMessage()
    {
        var comment = mainView.GetDescription().Trim();
        var lastNumber = BbsReplyRepository.Instance.GetLast(bbsThreadDataId)?.Number ?? 0;
        // The request goes out after the text check has passed, with the comment and last number
        // as they were at the tap.
        Post([comment], () => BbsApi.NewReply(bbsThreadDataId, lastNumber, number, comment, GoToOrigin, OnRefused));
    }

    protected override void GoToOrigin() => GoToReplies(bbsThreadDataId, SceneType.BbsMessagePost);
}
