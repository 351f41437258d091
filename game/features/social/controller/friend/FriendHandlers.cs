/*
 * Declares what the friend views can report, in small contracts for single kinds of action. A
 * controller implements those that it answers, as FriendAddController does with the search and the
 * two pass handlers.
 */
using Duzoru.Config.Friend;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Friend;

// the lists
public interface IFriendViewPressEventHandler { void OnPressFriend(int targetUserId); }
public interface IFriendViewChangeEventHandler { void OnChangeView(); }
public interface IFriendDeleteButtionEventHandler { void OnDeleteView(int targetUserId); }
/// <summary>
/// Gets the id alone, so a handler that wants to name the coach has to look the name up.
/// </summary>
public interface IFriendUnblockEventHandler { void OnUnblockPopUp(int targetUserId); }
public interface IFriendFollowerDelEventHandler { void OnFollowerDelete(int targetUserId); }
public interface IFriendRegistEventHandler { void OnRegistFriend(int targetUserId); }

public interface IFriendSortingEventHandler
{
    /// <summary>
    /// The popup comes along so that the handler can close it; it may be null.
    /// </summary>
    void OnClickSorting(FriendSortingType sortingType, FriendOrderType orderType, PopupView? popupView);
}

// finding a coach
public interface IFriendSearchEventHandler { void OnSearchFriend(); }
public interface IFriendPassIssueEventHandler { void OnFriendPassIssue(); }
/// <summary>
/// friendPass is text yet to be checked; FriendAddController hides the popup first and then tests
/// for five digits.
/// </summary>
public interface IFriendPassRegistEventHandler { void OnFriendPassRegist(PopupView? popupView, string friendPass); }

// answered by the gallery alone
public interface IFriendAproveEventHandler { void OnAproveFriend(int targetUserId); }
public interface IFriendRecommendEventHandler { void OnFollowFriendPopUp(string pagePopupName, int targetId); }
public interface IFriendTransSceneEventHandler { void TransitionSceneFriend(string sceneName, int pageMode); }
public interface IFriendViewClickEventHandler { void OnClickFriend(int targetUserId); }

/// <summary>
/// No page number is passed, so the handler keeps the current page and its bounds.
/// </summary>
public interface IFriendPagerEventHandler
{
    void OnNextPageButton();
    void OnPrevPageButton();
}
