/*
 * Carries out what the player does about one coach. Initialize builds the model from InitialData,
 * and the model also gets this controller. The relation actions and the guild invitation ask first
 * and then let the model send the request under a new task id. When a relation has changed, the
 * answer is stored in the model, passed on to the queue data and drawn by SetView.
 */
using System.Collections;
using Duzoru.Config.Friend;
using Duzoru.Controller.Chat;
using Duzoru.EventHandler.Profile;
using Duzoru.Model.Profile;
using Duzoru.Model.User;
using Duzoru.Net.Http.Guild;
using Duzoru.Net.Http.Profile;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Duzoru.View.Profile;
using Engine;
using static Duzoru.Config.Profile.ProfileConfig;

namespace Duzoru.Controller.Profile;

/// <summary>All that the player can do about one coach: follow, block, invite, talk, and see her earlier names.</summary>
public sealed class ProfileContactController : SocialController, IProfileFriendFollowEventHandler, IProfileFriendDeleteEventHandler,
    IProfileFriendBlockEventHandler, IProfileFriendUnblockEventHandler, IProfileGuildInviteEventHandler
{
    /// <param name="isBlocked">The coach blocks the player.</param>
    /// <param name="isGuildInvitation">The player may invite to a guild.</param>
    public sealed record InitialData(int userId, RelationShipEnum relationship, string? userName, bool isBlocked,
        List<UserNameChangeLogModel> userNameChangeLogModelList, bool isGuildInvitation) : BaseInitialData;

    static readonly Popup<ProfileNameChangeLogPopupView.InitData> LogPopup = new(ProfileNameChangeLogPopupView.Name);

    /// <summary>
    /// The running requests by task id, entered by OnStartAsync and taken out by OnStopAsync.
    /// </summary>
    readonly Dictionary<int, Routine> asyncTaskTable = [];
    ProfileContactModel profileContactModel = null!;

    [Authored] ProfileContactParts profileContactParts = null!;

    ProfileContactModel Model => profileContactModel;

    /// <summary>
    /// Data of another type leaves the model null, which Begin notices.
    /// </summary>
    public override void Initialize(BaseInitialData data)
    {
        if (data is not InitialData given) return;
        profileContactModel = new(this, given);
        SetView();
    }

    public void SetView()
    {
        profileContactParts.SetCoach(Model.UserName, Model.Relationship);
        // Blocking is shown in both directions: BLOCK means that the player blocks the coach,
        // IsBlocked that the coach blocks the player.
        profileContactParts.SetView(IsFollowing(Model.Relationship), Model.Relationship == RelationShipEnum.BLOCK, Model.IsBlocked,
            Model.GetUserNameChangeLogModelList().Count > 0);
    }

    /// <summary>
    /// Hands over both requests with the present relation, so that only the fitting one of
    /// accepting and registering is sent.
    /// </summary>
    public void OnFriendFollow() => AskToFollow(Model.Relationship, Model.UserName,
        accept: () => Model.AsyncAcceptFriendRelation(CreateTaskId(), OnSuccessSetFriendRelation, OnError),
        register: () => Model.AsyncRegistFriendRelation(CreateTaskId(), OnSuccessSetFriendRelation, OnError));

    public void OnFriendDelete() => Ask(FollowDeleteConfirmMessage, Model.UserName,
        () => Model.AsyncSetDeleteRelation(CreateTaskId(), OnSuccessSetFriendRelation, OnError));

    public void OnFriendBlock()
    {
        // A coach who is followed can't be blocked; the player has to unfollow her first, and
        // until then no request is sent.
        if (IsFollowing(Model.Relationship)) Say(BlockFailedMessage);
        else Ask(BlockConfirmMessage, Model.UserName,
            () => Model.AsyncBlockRelationData(CreateTaskId(), OnSuccessSetFriendRelation, OnError));
    }

    public void OnFriendUnblock() => Ask(UnblockConfirmMessage, Model.UserName,
        () => Model.AsyncSetUnblockRelation(CreateTaskId(), OnSuccessSetFriendRelation, OnError));

    public void OnGuildInvite()
    {
        if (!Model.IsGuildInvitation) Say(GuildInviteErrorMessage);
        else
        {
            Ask(GuildInviteConfirmMessage, Model.UserName,
                () => Model.AsyncGuildInvitationRequest(CreateTaskId(), OnSuccessGuildInvitationRequest, OnError));
        }
    }

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // These two popups need data from the model; other names are left to the base class.
        if (pagePopupName == LogPopup.Name) Open(LogPopup, new(Model.GetUserNameChangeLogModelList()), action);
        else if (pagePopupName == ChatControllerExtension.TopPopup.Name) OpenChat(Model.UserId, Model.UserName, action);
        else base.OnShowPopup(pagePopupName, action);
    }

    /// <summary>
    /// One more than the highest running id. With none running, DefaultIfEmpty supplies 0 and the
    /// id is 1; with 1 and 3 running it is 4. An id counts as taken only from OnStartAsync on, so
    /// two calls without a start between them return the same number.
    /// </summary>
    public int CreateTaskId() => asyncTaskTable.Keys.DefaultIfEmpty().Max() + 1;
    public void OnStartAsync(int taskId, IEnumerator task) => asyncTaskTable[taskId] = StartAsyncCoroutine(task);
    /// <summary>
    /// Only forgets the entry; the coroutine is not stopped here.
    /// </summary>
    public void OnStopAsync(int taskId) => asyncTaskTable.Remove(taskId);

    protected override IEnumerator? Begin()
    {
        // Without a model there is no coach to show, so the player gets a message and is led back
        // when she closes it.
        if (profileContactModel == null) OnShowOkPopup(FriendConfig.FriendModalText, OnTransitionSceneBackStart, null);
        return null;
    }

    void OnSuccessSetFriendRelation(ProfileApi.SetRelationDataRes response)
    {
        Say(response.message.Literal());
        Model.SetRelationship(RelationShips.Read(response.relationshipData?.relationship));
        // Model.Data is read after the relation has been set; read earlier, it would be handed on
        // as it was before the change.
        UpdateQueueData(Model.Data);
        SetView();
    }

    void OnSuccessGuildInvitationRequest(GuildInvitationRequestRes response) => Say(response.message.Literal());
}
