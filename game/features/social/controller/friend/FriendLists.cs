/*
 * Defines the five lists, each joining a type and a counter limit to the one action its rows
 * offer. The handlers only choose the question and the request; AskToChange does the asking,
 * sending and updating. Follow and Recommend take their limit from the player's own user model,
 * the others from the config sent with the list.
 */
using Duzoru.EventHandler.Friend;
using Duzoru.Net.Http.RelationShip;
using static Duzoru.Config.Friend.FriendConfig;
using static Duzoru.Config.Friend.FriendListSettingType;

namespace Duzoru.Controller.Friend;

public sealed class FriendFollowController() : FriendListController(Follow, MaxFriend), IFriendDeleteButtionEventHandler
{
    public void OnDeleteView(int targetUserId) => AskToChange(FriendDeleteConfirmMessage, RelationShipApi.SetDeleteRelation, targetUserId);
}

public sealed class FriendFollowerController()
    : FriendListController(Follower, static config => config?.maxFollowerNum), IFriendRegistEventHandler
{
    /// <summary>
    /// She follows the player already, so following her back is an acceptance and not a new
    /// registration.
    /// </summary>
    public void OnRegistFriend(int targetUserId) =>
        AskToChange(RegistFriendConfirmMessage, RelationShipApi.AcceptFriendRelation, targetUserId);
}

public sealed class FriendFollowerDeleteController()
    : FriendListController(FollowerDeleted, static config => config?.maxFollowerNum), IFriendFollowerDelEventHandler
{
    public void OnFollowerDelete(int targetUserId) =>
        AskToChange(FollowerDeleteConfirmMessage, RelationShipApi.SetDeleteRelation, targetUserId);
}

public sealed class FriendBlockController() : FriendListController(Block, static config => config?.maxBlockNum), IFriendUnblockEventHandler
{
    public void OnUnblockPopUp(int targetUserId) => AskToChange(UnblockConfirmMessage, RelationShipApi.SetUnblockRelation, targetUserId);
}

/// <summary>
/// Counts against the same limit as Follow, since a coach followed from here adds one to the
/// counter.
/// </summary>
public sealed class FriendRecommendController() : FriendListController(Recommend, MaxFriend), IFriendRegistEventHandler
{
    public void OnRegistFriend(int targetUserId) =>
        AskToChange(RegistFriendConfirmMessage, RelationShipApi.RegistFriendRelation, targetUserId);
}
