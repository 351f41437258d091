/*
 * Puts friend widgets on one screen and feeds them fixed sample values in OnStarted. Their
 * callbacks send no request: they redraw the pager or write their arguments into the tab, and only
 * TransitionSceneFriend leaves the screen.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Friend;
using Duzoru.View.Friend;
using Engine;

namespace Duzoru.Controller.Friend;

/// <summary>The widgets of the friends' screens that no screen uses. The tab tells what each button has asked for.</summary>
public sealed class FriendGalleryController : BaseController, IFriendPagerEventHandler, IFriendAproveEventHandler,
    IFriendRecommendEventHandler, IFriendTransSceneEventHandler
{
    /// <summary>
    /// Sample values: the pager's page count and the user id that both buttons report back.
    /// </summary>
    const int Pages = 3, Somebody = 101;

    int page = 1;

    [Authored] FriendFooterPagerParts pager = null!;
    [Authored] FriendPageTabParts tab = null!;
    [Authored] FriendAproveButton approve = null!;
    [Authored] FriendFollowButton follow = null!;

    /// <summary>
    /// The counter changes before the redraw, so the first press shows page 2 of 3.
    /// </summary>
    public void OnNextPageButton() => pager.SetView(++page, Pages);
    public void OnPrevPageButton() => pager.SetView(--page, Pages);
    public void OnAproveFriend(int targetUserId) => tab.SetUI($"承認 {targetUserId}");
    public void OnFollowFriendPopUp(string pagePopupName, int targetId) => tab.SetUI($"{pagePopupName} {targetId}");
    /// <summary>
    /// The scene is opened by its name alone; pageMode has no effect here.
    /// </summary>
    public void TransitionSceneFriend(string sceneName, int pageMode) => OnTransitionSceneStart(sceneName);

    protected override void OnStarted()
    {
        pager.SetView(page, Pages);
        tab.SetUI("12/50");
        approve.SetTargetUserId(Somebody);
        follow.SetTargetUserId(Somebody);
    }
}
