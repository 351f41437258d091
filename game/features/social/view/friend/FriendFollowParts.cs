/*
 * Fills one coach's row from a FriendModel. SetUi spreads the model over the profile button, the
 * arrows, the action buttons and both faces, then picks the face to show. Since both faces are
 * filled every time, SetUiChagne can later flip between them without the model.
 */
using Duzoru.Config.Friend;
using Duzoru.Config.Job;
using Duzoru.Model.RelationShip;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Friend;

/// <summary>A coach in a list of friends.</summary>
public sealed class FriendFollowParts : Component
{
    [Authored] CoachRowView coach = null!;
    [Authored] CoachFaces faces = null!;
    [Authored] FriendFollowViewForList friendViewForList = null!;
    [Authored] FriendFollowViewForView friendViewForView = null!;
    [Authored] FriendProfileButton friendProfileButton = null!;
    [Authored] FriendButtonParts friendButtonParts = null!;
    [Authored] RelationshipParts relationshipParts = null!;

    /// <param name="face">True for the list face, false for the details with the avatar.</param>
    public void SetUi(FriendModel friend, FriendListSettingType type, bool face)
    {
        // The model keeps the role as a number. The cast doesn't check it, so a number that has no
        // enum name passes through unchanged.
        var role = (JobConfig.JobRoleType)friend.CurrentJobRoleType;
        coach.Show(new(friend.TargetUserId, friend.UserName, friend.UserLevel) { CardMstId = friend.LeaderCardMstId, Role = role });
        friendProfileButton.SetTargetId(friend.TargetUserId);
        relationshipParts.SetUi(friend.Relationship);
        friendViewForList.SetUi(friend);
        friendViewForView.SetUi(friend);
        friendButtonParts.SetUi(friend, type);
        faces.SetAvatar(friend.QiraMemberMstId, friend.CostumeMstId);
        SetUiChagne(face);
    }

    /// <summary>
    /// Only switches faces; the texts remain those of the last SetUi call.
    /// </summary>
    public void SetUiChagne(bool face) => faces.Show(isBrief: face);
    public void DisableAvatar() => faces.AvatarSetActive(false);
}

public sealed class FriendFollowViewForList : Component
{
    [Authored] Text totalPowerText = null!, loginTime = null!;

    public void SetUi(FriendModel friend)
    {
        totalPowerText.Content = friend.TotalPower.Grouped();
        // The time since the last login is worked out once, here, so the text doesn't move on
        // until SetUi runs again.
        loginTime.Content = SpanWords.LastAccess.Since(friend.LoginTime);
    }
}

public sealed class FriendFollowViewForView : Component
{
    [Authored] Text attackPowerText = null!, defencePowerText = null!, favoriteText = null!;

    public void SetUi(FriendModel friend) => Show(friend.TotalAttack, friend.TotalDefence, friend.QiraMemberName);

    /// <summary>
    /// Takes plain values, so the details can be filled without a FriendModel. A null favourite
    /// empties the text, or a reused row would keep the former coach's favourite.
    /// </summary>
    public void Show(int attack, int defence, string? favorite)
    {
        attackPowerText.Content = attack.Grouped();
        defencePowerText.Content = defence.Grouped();
        favoriteText.Content = favorite ?? "";
    }
}
