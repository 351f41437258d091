using Duzoru.Config.Friend;
using Duzoru.Model.RelationShip;
using Duzoru.Net.Http.RelationShip;
using Engine;

namespace Duzoru.View.Friend;

/// <summary>Of a row's buttons, the one of its list.</summary>
public sealed class FriendButtonParts : Component
{
    [Authored] FriendDeleteButton friendDeleteButton = null!;
    [Authored] FriendUnblockButton friendUnblockButton = null!;
    [Authored] FriendFollowerDelButton friendDeleteFwerButton = null!;
    [Authored] FriendRegistButton friendFollowButton = null!;

    /// <summary>For a list of coaches who ask to follow; a row has it where its template says so.</summary>
    [Authored(Optional = true)] FriendAproveButton? friendAproveFwerButton;

    public void SetUi(FriendModel friend, FriendListSettingType type)
    {
        var mayFollow = type == FriendListSettingType.Recommend
            || type == FriendListSettingType.Follower && friend.Relationship != nameof(RelationShipEnum.FRIEND);
        Set(friendDeleteButton, type == FriendListSettingType.Follow);
        Set(friendUnblockButton, type == FriendListSettingType.Block);
        Set(friendDeleteFwerButton, type == FriendListSettingType.FollowerDeleted);
        Set(friendFollowButton, mayFollow);
        friendAproveFwerButton?.SetTargetUserId(friend.TargetUserId);

        void Set<T>(FriendButton<T> button, bool isShown) where T : class
        {
            button.SetTargetUserId(friend.TargetUserId);
            button.Node.Active = isShown;
        }
    }
}
