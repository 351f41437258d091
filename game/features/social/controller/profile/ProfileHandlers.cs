/*
 * Declares the callbacks that profile widgets raise, one method to an interface, so that a class
 * takes on just the actions it supports. They return nothing, so the outcome of a request has to
 * reach the player by another way.
 */
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Profile;

public interface ICopyEventHandler { void OnCopyButton(); }
public interface IProfileAppealCardFocusEventHandler { void OnFocusAppealCard(); }
public interface IProfileAppealCardBlurEventHandler { void OnBlurAppealCard(); }
/// <summary>
/// The popup may be null, so an implementer has to cope with a confirmation that comes without one.
/// </summary>
public interface IProfileAppealCardConfirmEventHandler { void OnAppealCardConfirm(PopupView? popupView); }
public interface IProfileEditUserNameEventHandler { void OnEditUserName(string userName); }
public interface IProfileEditCommentEventHandler { void OnEditComment(string comment); }
public interface IProfileFriendFollowEventHandler { void OnFriendFollow(); }
public interface IProfileFriendDeleteEventHandler { void OnFriendDelete(); }
public interface IProfileFriendBlockEventHandler { void OnFriendBlock(); }
public interface IProfileFriendUnblockEventHandler { void OnFriendUnblock(); }
public interface IProfileGuildInviteEventHandler { void OnGuildInvite(); }
