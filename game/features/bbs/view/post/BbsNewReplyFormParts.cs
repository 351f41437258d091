/*
 * Keeps the text of an answer and the id of the reply it is meant for, and shows how much of the
 * field's limit is used. SetToReplyDataId chooses the target, and Clear drops both target and
 * text.
 */
using Duzoru.Model.Bbs;
using Engine;
using LumoCommon;

namespace Duzoru.View.Bbs.ReplyList;

/// <summary>A small form for answering in place.</summary>
public sealed class BbsNewReplyFormParts : SceneSingleton<BbsNewReplyFormParts>
{
    /// <summary>
    /// Stands for no target, both at the start and after Clear.
    /// </summary>
    const int None = -1;

    static readonly Color warningColor = Color.Parse("#682525"), defaultColor = Color.Parse("#403a2e");

    [Authored] TextInput replyComment = null!;
    [Authored] Text leftLengthText = null!;
    [Authored] Text toUserText = null!;

    public int ToReplyDataId { get; private set; } = None;
    public string Comment { get => replyComment.Value; set => replyComment.Value = value; }

    public void SetToReplyDataId(int id)
    {
        ToReplyDataId = id;
        // Reply 12 gives >>【12】. An id that the store doesn't know leaves the brackets empty, yet
        // is still kept as the target.
        toUserText.Content = $">>【{BbsReplyRepository.Instance.GetByBbsReplyDataId(id)?.Number}】";
    }

    public void Clear()
    {
        ToReplyDataId = None;
        toUserText.Content = "";
        Comment = "";
    }

    public void Close() => Node.Active = false;
    public void Setup() => UpdateCommentLength();
    public void OnValueChangedReplyComment() => UpdateCommentLength();
    public void OnEndEditReplyComment() => replyComment.Placeholder?.Enabled = Comment == "";

    /// <summary>
    /// The colour warns only when the limit is reached exactly: with a limit of 100, 99 is still
    /// plain and 100 is not.
    /// </summary>
    void UpdateCommentLength() => (leftLengthText.Content, leftLengthText.Color) =
        ($"{Comment.Length} / {replyComment.Limit}", Comment.Length == replyComment.Limit ? warningColor : defaultColor);
}
