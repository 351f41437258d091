/*
 * Turns presses in the friend screens into calls on handler interfaces. Buttons about one coach
 * derive from FriendButton, which holds the coach's id: the row sets it when it is filled, and
 * Execute later passes it to the controller. The remaining buttons need no coach and pass authored
 * values or nothing at all.
 */
using Duzoru.EventHandler.Friend;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Friend;

/// <summary>A button that is about one coach.</summary>
public abstract class FriendButton<T> : BaseButton<T> where T : class
{
    /// <summary>
    /// Zero until a setter runs, so the row has to set the id before the button can be pressed.
    /// </summary>
    protected int targetUserId;

    public void SetTargetUserId(int id) => targetUserId = id;
    /// <summary>
    /// This and the two methods below forward to SetTargetUserId, so the same field changes
    /// whichever name a caller uses.
    /// </summary>
    public void SetTargetId(int id) => SetTargetUserId(id);
    public void setTargetId(int id) => SetTargetUserId(id);
    public void SetData(int id) => SetTargetUserId(id);
}

public sealed class FriendProfileButton : FriendButton<IFriendViewPressEventHandler>
{
    public override void Execute(IFriendViewPressEventHandler controller)
    {
        // An id of 0 or less counts as no coach, and the press does nothing: 0 is ignored, while
        // 42 reaches OnPressFriend(42).
        if (targetUserId > 0) controller.OnPressFriend(targetUserId);
    }
}

public sealed class FriendDeleteButton : FriendButton<IFriendDeleteButtionEventHandler>
{
    public override void Execute(IFriendDeleteButtionEventHandler controller) => controller.OnDeleteView(targetUserId);
}

public sealed class FriendUnblockButton : FriendButton<IFriendUnblockEventHandler>
{
    public override void Execute(IFriendUnblockEventHandler controller) => controller.OnUnblockPopUp(targetUserId);
}

public sealed class FriendFollowerDelButton : FriendButton<IFriendFollowerDelEventHandler>
{
    public override void Execute(IFriendFollowerDelEventHandler controller) => controller.OnFollowerDelete(targetUserId);
}

/// <summary>
/// FriendButtonParts shows it in the Recommend list, and in the Follower list for a coach whose
/// relationship isn't FRIEND.
/// </summary>
public sealed class FriendRegistButton : FriendButton<IFriendRegistEventHandler>
{
    public override void Execute(IFriendRegistEventHandler controller) => controller.OnRegistFriend(targetUserId);
}

/// <summary>
/// FriendButtonParts gives it the coach's id but leaves its visibility alone, unlike the row's
/// other buttons.
/// </summary>
public sealed class FriendAproveButton : FriendButton<IFriendAproveEventHandler>
{
    public override void Execute(IFriendAproveEventHandler controller) => controller.OnAproveFriend(targetUserId);
}

/// <summary>
/// The popup's name is authored on the button, so another popup can be asked for without a new
/// class.
/// </summary>
public sealed class FriendFollowButton : FriendButton<IFriendRecommendEventHandler>
{
    [Authored] string pagePopupName = "";

    public override void Execute(IFriendRecommendEventHandler controller) => controller.OnFollowFriendPopUp(pagePopupName, targetUserId);
}

public sealed class FriendViewChangeButton : BaseButton<IFriendViewChangeEventHandler>
{
    public override void Execute(IFriendViewChangeEventHandler controller) => controller.OnChangeView();
}

public sealed class FriendTransSceneButton : BaseButton<IFriendTransSceneEventHandler>
{
    [Authored] string sceneName = "";
    /// <summary>
    /// Stays 0 where the template sets nothing, and the controller then receives 0.
    /// </summary>
    [Authored(Optional = true)] int pageMode;

    public override void Execute(IFriendTransSceneEventHandler controller) => controller.TransitionSceneFriend(sceneName, pageMode);
}

public sealed class FriendNextPagerButton : BaseButton<IFriendPagerEventHandler>
{
    public override void Execute(IFriendPagerEventHandler controller) => controller.OnNextPageButton();
}

public sealed class FriendPrevPagerButton : BaseButton<IFriendPagerEventHandler>
{
    public override void Execute(IFriendPagerEventHandler controller) => controller.OnPrevPageButton();
}
