/*
 * Asks the server for relations, suggested coaches and friend passes, and changes the relation to
 * one coach. The methods post their arguments, where they have some, in a request object and pass
 * no storing step, so a caller keeps or refetches what it shows. The searches by player id and by
 * pass answer with a user id, which FriendAddController uses to open the profile. The five changes
 * share Relate and differ in address.
 */
using Duzoru.Data.RelationShip;
using Duzoru.Net.Common;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.RelationShip;

/// <summary>Who follows and who blocks whom, and the ways to find a coach. Nothing of it is stored.</summary>
public static class RelationShipApi
{
    const string GetAllRelationShipDataUrl = "/api/relationship/get_all_relationship_data";
    const string GetRelationShipDataUrl = "/api/relationship/get_relationship_data";
    const string GetRecommendFriendUrl = "/api/relationship/get_recommendation_relationship_data";
    const string GetFindUserDataByPlayerIdUrl = "/api/relationship/get_search_friend_data";
    const string GetFriendPassNumberUrl = "/api/relationship/generate_pass_number";
    const string CheckFriendPassNumberUrl = "/api/relationship/input_pass_number";
    /// <summary>
    /// These five match the relation addresses of ProfileApi, but lie under relationship.
    /// </summary>
    const string RegisterNewFriendUrl = "/api/relationship/register_new_friend_request";
    const string AcceptFriendUrl = "/api/relationship/accept_friend_request";
    const string SetDeleteRelationUrl = "/api/relationship/delete_friend_request";
    const string BlockRelationShipDataListUrl = "/api/relationship/block_friend_request";
    const string SetUnblockPlayerUrl = "/api/relationship/unblock_friend_request";

    /// <summary>
    /// Not the class of the same name in ProfileApi, which also holds targetRelationshipData; the
    /// two cannot stand in for each other in a callback.
    /// </summary>
    public sealed class SetRelationDataRes : AppResBase
    {
        /// <summary>
        /// Passed on unread, so telling a refusal from a success is up to the callback.
        /// </summary>
        public bool success { get; set; }
        public string? message { get; set; }
        public RelationShipDataRecord? relationshipData { get; set; }
    }

    /// <summary>
    /// Posts without a request object and so names no kinds; GetRelationDataList is the way to ask
    /// for some.
    /// </summary>
    [Spare]
    public static INubboAPI GetAllRelationDataList(Action<RelationShipDataListRes>? callback, Errors? onError) =>
        Post(GetAllRelationShipDataUrl, callback, onError);

    /// <param name="relationship">Names of <see cref="RelationShipEnum"/>.</param>
    public static INubboAPI GetRelationDataList(string[] relationship, Action<RelationShipDataListRes>? callback, Errors? onError) =>
        Post(GetRelationShipDataUrl, new RelationShipDataListReq { relationShip = relationship }, callback, onError);

    /// <summary>
    /// Sends the request with its defaults: targetUserId is 0 and both relation fields are null.
    /// </summary>
    public static INubboAPI GetRecommendRelation(Action<RelationShipDataListRes>? callback, Errors? onError) =>
        Post(GetRecommendFriendUrl, new RelationShipDataListReq(), callback, onError);

    /// <summary>
    /// Trades one number for another: playerId is what a coach is searched by, and the answer holds
    /// the targetUserId that the relation calls want.
    /// </summary>
    public static INubboAPI GetFindUserDataByPlayerId(int playerId, Action<RelationShipTargetIdRes>? callback, Errors? onError) =>
        Post(GetFindUserDataByPlayerIdUrl, new RelationShipGetUserDataReq { playerId = playerId }, callback, onError);

    /// <summary>
    /// The pass comes as a number and so without leading zeros; FriendAddController pads it to five
    /// digits, and 42 is shown as 00042.
    /// </summary>
    public static INubboAPI GetFriendPassNumber(Action<RelationShipPassNumberRes>? callback, Errors? onError) =>
        Post(GetFriendPassNumberUrl, callback, onError);

    /// <summary>
    /// Undoes that padding: a typed 00042 arrives here as 42. FriendAddController turns 0 away
    /// before the call.
    /// </summary>
    public static INubboAPI CheckFriendPassNumber(int friendPassNum, Action<RelationShipTargetIdRes>? callback, Errors? onError) =>
        Post(CheckFriendPassNumberUrl, new FriendPassDataReq { friendPass = friendPassNum }, callback, onError);

    /// <summary>
    /// SocialController.AskToFollow sends a coach without any relation down its register path, and
    /// one who already follows the player down its accept path.
    /// </summary>
    public static INubboAPI RegistFriendRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(RegisterNewFriendUrl, targetUserId, callback, onError);

    /// <summary>Follows back.</summary>
    public static INubboAPI AcceptFriendRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(AcceptFriendUrl, targetUserId, callback, onError);

    /// <summary>Ends the player's own following; where there is none, the other coach's.</summary>
    public static INubboAPI SetDeleteRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(SetDeleteRelationUrl, targetUserId, callback, onError);

    public static INubboAPI BlockRelationData(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(BlockRelationShipDataListUrl, targetUserId, callback, onError);

    public static INubboAPI SetUnblockRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(SetUnblockPlayerUrl, targetUserId, callback, onError);

    /// <summary>
    /// Only targetUserId is set, and relationship and relationShip stay null, so the address alone
    /// says which change is meant.
    /// </summary>
    static INubboAPI Relate(string url, int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Post(url, new RelationShipDataListReq { targetUserId = targetUserId }, callback, onError);
}
