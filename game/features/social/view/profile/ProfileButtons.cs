/*
 * Turns presses on the profile screens into calls, with one handler interface for each button. The
 * name and comment buttons read their text field at the moment of the press, and the card's
 * confirm button passes the popup it sits in. The others carry no data, so the controller has to
 * know which coach or card is meant.
 */
using Duzoru.EventHandler.Profile;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Profile;

public sealed class CopyButton : BaseButton<ICopyEventHandler>
{
    public override void Execute(ICopyEventHandler controller) => controller.OnCopyButton();
}

public sealed class ProfileAppealCardFocusButton : BaseButton<IProfileAppealCardFocusEventHandler>
{
    public override void Execute(IProfileAppealCardFocusEventHandler controller) => controller.OnFocusAppealCard();
}

/// <summary>
/// Focus and blur have separate interfaces, so a controller that handles both must implement both.
/// </summary>
public sealed class ProfileAppealCardBlurButton : BaseButton<IProfileAppealCardBlurEventHandler>
{
    public override void Execute(IProfileAppealCardBlurEventHandler controller) => controller.OnBlurAppealCard();
}

public sealed class ProfileAppealCardConfirmButton : BaseButton<IProfileAppealCardConfirmEventHandler>
{
    public override void Execute(IProfileAppealCardConfirmEventHandler controller) =>
        controller.OnAppealCardConfirm(Node.FindUp<PopupView>());
}

/// <summary>
/// Sends the text as it stands. The checks on length, coins and an unchanged name belong to
/// ProfileEditUserNamePopupView, which acts through its okButton.
/// </summary>
public sealed class ProfileEditUserNameButton : BaseButton<IProfileEditUserNameEventHandler>
{
    [Authored] TextInput userNameInputField = null!;

    public override void Execute(IProfileEditUserNameEventHandler controller) => controller.OnEditUserName(userNameInputField.Value);
}

public sealed class ProfileEditCommentButton : BaseButton<IProfileEditCommentEventHandler>
{
    [Authored] TextInput commentInputField = null!;

    public override void Execute(IProfileEditCommentEventHandler controller) => controller.OnEditComment(commentInputField.Value);
}

/// <summary>
/// Holds no user id, unlike the row buttons built on FriendButton: the controller must already know
/// whose profile is open.
/// </summary>
public sealed class ProfileFriendFollowButton : BaseButton<IProfileFriendFollowEventHandler>
{
    public override void Execute(IProfileFriendFollowEventHandler controller) => controller.OnFriendFollow();
}

public sealed class ProfileFriendDeleteButton : BaseButton<IProfileFriendDeleteEventHandler>
{
    public override void Execute(IProfileFriendDeleteEventHandler controller) => controller.OnFriendDelete();
}

public sealed class ProfileFriendBlockButton : BaseButton<IProfileFriendBlockEventHandler>
{
    public override void Execute(IProfileFriendBlockEventHandler controller) => controller.OnFriendBlock();
}

/// <summary>
/// Blocking and unblocking are two buttons with a handler each, not one that toggles, so a press
/// doesn't depend on the present state being looked up here.
/// </summary>
public sealed class ProfileFriendUnblockButton : BaseButton<IProfileFriendUnblockEventHandler>
{
    public override void Execute(IProfileFriendUnblockEventHandler controller) => controller.OnFriendUnblock();
}

public sealed class ProfileGuildInviteButton : BaseButton<IProfileGuildInviteEventHandler>
{
    public override void Execute(IProfileGuildInviteEventHandler controller) => controller.OnGuildInvite();
}
