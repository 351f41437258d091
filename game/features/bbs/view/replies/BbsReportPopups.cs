/*
 * Popups for reporting a reply or a thread, for deleting a reply, and for the outcome of a report.
 * Show takes the id from its own kind of InitData, writes the text and hands the id to the button
 * that will act on it, and only then lets the base class open the popup. The button therefore
 * carries all that the action needs, including the reason, which is copied to it as the player
 * types.
 */
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>Asks why a post is reported.</summary>
public abstract class BbsReportPopupView : PopupView
{
    public sealed record InitData(int Id, string UserName);

    [Authored] BbsSendReportButton sendButton = null!;
    [Authored] TextInput inputField = null!;
    [Authored] Text userName = null!;
    [Authored] Sprite usableLook = null!;
    [Authored] Sprite disabledLook = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data, or null, opens nothing, and the action isn't passed on.
        if (data is not InitData(var id, var author)) return;
        Aim(id, author);
        base.Show(container, data, action);
    }

    /// <summary>
    /// The button keeps its own copy of the reason, so each change has to be handed over.
    /// </summary>
    public void ValueTextChanged() => sendButton.Reason = inputField.Value;
    public void OnReportReplyInputEnded() => inputField.ScrollToTop();
    public void OnInputFieldOverLimit() => sendButton.Get<Image>()!.Sprite = disabledLook;
    public void OnInputFieldUnderLimit() => sendButton.Get<Image>()!.Sprite = usableLook;

    protected void Aim(int id, string author)
    {
        // The name is made literal only for display; the button gets it as it came.
        userName.Content = $"{author.Literal()}さんの\nコメントを通報しますか？";
        sendButton.Aim(id, author);
    }
}

public sealed class BbsReportReplyPopupView : BbsReportPopupView
{
    /// <summary>
    /// Points the popup at another reply without going through Show.
    /// </summary>
    public void SetReportReplyData(int id, string userName) => Aim(id, userName);
}

public sealed class BbsReportThreadPopupView : BbsReportPopupView
{
    [Spare] public void SetReportThreadData(int id, string userName) => Aim(id, userName);
}

public sealed class BbsReplyDeletePopupView : PopupView
{
    /// <summary>
    /// A type of its own, apart from the InitData of the report popups, so data meant for one of
    /// those doesn't open this.
    /// </summary>
    public sealed record InitData(int ReplyId);

    [Authored] BbsDeleteReplyButton bbsDeleteReplyButton = null!;
    [Authored] Text post = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var id)) return;
        SetDeleteReplyIdData(id);
        base.Show(container, data, action);
    }

    public void SetDeleteReplyIdData(int id)
    {
        // If the reply isn't in the store the text stays as it was, but the button below still
        // gets the id.
        if (BbsReplyRepository.Instance.GetByBbsReplyDataId(id) is { } reply) post.SetLine($"{reply.Number}. {reply.Comment}");
        bbsDeleteReplyButton.SetDeleteReplyIdData(id);
    }
}

// Their words stand in their templates.
public sealed class BbsReportCompletePopupView : PopupView;
public sealed class BbsReportErrorPopupView : PopupView;
