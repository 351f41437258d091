/*
 * Holds the state of the contact screen as one InitialData record and sends the requests that
 * change the relation or invite to a guild. The request methods only choose the call; Start runs
 * it as a task of the controller and reports its end. An answer goes to the caller's callback and
 * changes nothing here, so the callback has to use SetRelationship for the new relation to show.
 */
using System.Collections;
using Duzoru.Controller.Profile;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Guild;
using Duzoru.Net.Http.Profile;
using Duzoru.Net.Http.RelationShip;
using Zephan.Http;
using Related = System.Action<Duzoru.Net.Http.Profile.ProfileApi.SetRelationDataRes>;

namespace Duzoru.Model.Profile;

/// <summary>The coach whom the contact screen is about. Only the player's relation to her changes there.</summary>
public sealed class ProfileContactModel(ProfileContactController controller, ProfileContactController.InitialData data)
{
    /// <summary>What the screen would have to be entered with now.</summary>
    public ProfileContactController.InitialData Data { get; private set; } = data;

    /// <summary>
    /// Like the properties below, reads through Data, so it follows when Data is replaced.
    /// </summary>
    public int UserId => Data.userId;
    public string? UserName => Data.userName;
    public RelationShipEnum Relationship => Data.relationship;
    public bool IsBlocked => Data.isBlocked;
    public bool IsGuildInvitation => Data.isGuildInvitation;

    public List<UserNameChangeLogModel> GetUserNameChangeLogModelList() => Data.userNameChangeLogModelList;
    /// <summary>
    /// Puts a changed copy in place of Data; the record given to the constructor stays as it was.
    /// </summary>
    public void SetRelationship(RelationShipEnum relationship) => Data = Data with { relationship = relationship };

    /// <summary>
    /// The caller chooses taskId, and the controller gets the same number at start and stop.
    /// </summary>
    public void AsyncRegistFriendRelation(int taskId, Related onSuccess, Errors onError) =>
        Start(taskId, ProfileApi.RegistFriendRelation, onSuccess, onError);

    public void AsyncAcceptFriendRelation(int taskId, Related onSuccess, Errors onError) =>
        Start(taskId, ProfileApi.AcceptFriendRelation, onSuccess, onError);

    public void AsyncSetDeleteRelation(int taskId, Related onSuccess, Errors onError) =>
        Start(taskId, ProfileApi.SetDeleteRelation, onSuccess, onError);

    public void AsyncBlockRelationData(int taskId, Related onSuccess, Errors onError) =>
        Start(taskId, ProfileApi.BlockRelationData, onSuccess, onError);

    public void AsyncSetUnblockRelation(int taskId, Related onSuccess, Errors onError) =>
        Start(taskId, ProfileApi.SetUnblockRelation, onSuccess, onError);

    /// <summary>
    /// Its answer has another type than the relation requests, which is why Start is generic.
    /// </summary>
    public void AsyncGuildInvitationRequest(int taskId, Action<GuildInvitationRequestRes> onSuccess, Errors onError) =>
        Start(taskId, GuildInvitationApi.GuildInvitationRequest, onSuccess, onError);

    void Start<TRes>(int taskId, Func<int, Action<TRes>, Errors, INubboAPI> send, Action<TRes> onSuccess, Errors onError)
    {
        // Steps is an iterator: calling it sends nothing yet, and the request begins when the
        // controller first advances it.
        controller.OnStartAsync(taskId, Steps());

        IEnumerator Steps()
        {
            yield return FeatureApi.Ask(UserId, send, onSuccess, onError);
            // Comes after the yield, so the task counts as running until the request's coroutine
            // has ended.
            controller.OnStopAsync(taskId);
        }
    }
}
