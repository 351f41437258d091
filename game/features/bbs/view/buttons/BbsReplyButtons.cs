/*
 * Carries taps on a reply to the scene, to answer it, show its conversation, delete it, or open
 * its author or the reply that it quotes. The view gives a button its target beforehand, and
 * Execute passes that on. Ids and numbers can't be exchanged: an id is a reply's key in the store,
 * while a number is its place within one thread.
 */
using Duzoru.EventHandler.Bbs;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Bbs.Common;

/// <summary>Answers a reply or, never set up, the thread.</summary>
public sealed class BbsConversationButton : BaseButton<IBbsConversationEventHandler>
{
    /// <summary>
    /// Both are 0 without Setup. Replies are numbered from 1, so number 0 can't be mistaken for a
    /// reply.
    /// </summary>
    int id, number;

    public void Setup(int replyId, int replyNumber) => (id, number) = (replyId, replyNumber);
    public override void Execute(IBbsConversationEventHandler controller) => controller.OnConversation(id, number);
}

public sealed class BbsShowConversationButton : BaseButton<IBbsShowConversationEventHandler>
{
    int number;

    public void Setup(int replyNumber) => number = replyNumber;
    public override void Execute(IBbsShowConversationEventHandler controller) => controller.OnShowConversation(number);
}

/// <summary>
/// Asks for the popup and deletes nothing. The request to delete comes from BbsDeleteReplyButton,
/// which must be given the reply's id as well.
/// </summary>
public sealed class BbsDeletePopupButton : BaseButton<IBbsDeletePopupEventHandler>
{
    int id;

    public void SetId(int replyId) => id = replyId;
    public override void Execute(IBbsDeletePopupEventHandler controller) => controller.OnOpenDeletePopup(id);
}

public sealed class BbsDeleteReplyButton : BaseButton<IBbsDeleteReplyEventHandler>
{
    int id;

    public void SetDeleteReplyIdData(int replyId) => id = replyId;
    public override void Execute(IBbsDeleteReplyEventHandler controller) => controller.OnDeleteReply(id);
}

/// <summary>An author's name. The scene's button beside it leads to her profile.</summary>
public class BbsPlayerNameButton : BaseButton<IBbsPlayerNameButtonEventHandler>
{
    int userId;

    public void SetUserId(int id) => userId = id;
    public override void Execute(IBbsPlayerNameButtonEventHandler controller) => controller.OnPlayerName(userId);

    /// <summary>A name that leads nowhere has no ground, and doesn't move under the finger.</summary>
    public void SetUsable(bool isUsable)
    {
        // One value sets both, so the image and the response to taps can't drift apart. The button
        // needs an Image for this.
        Get<Image>()!.Enabled = Button.Interactable = isUsable;
        SetButtonAnimationType(isUsable ? ButtonAnimationType.Basic : ButtonAnimationType.None);
    }
}

public sealed class BbsReplyPopupPlayerNameButton : BbsPlayerNameButton;

/// <summary>The line that names the quoted reply.</summary>
public sealed class BbsOrgPlayerNameButton : BaseButton<IBbsPlayerNameButtonEventHandler>
{
    int number;

    public void SetUp(int quotedNumber) => number = quotedNumber;

    public override void Execute(IBbsPlayerNameButtonEventHandler controller)
    {
        // A number of 0 means that nothing is quoted, and the tap does nothing; with 3, the scene
        // is asked to open reply 3.
        if (number > 0) controller.OpenPopupMainRes(number);
    }
}
