/*
 * Sends the profile requests: reading profiles, changing the player's comment, name, leader and
 * home cards, and changing the relation to another coach. The public methods build a request and
 * hand it to FeatureApi.Post, directly or through Relate. Where something is to be kept, they add
 * a static step that carries the answer into the local store. Fetched profiles and relation
 * changes have no such step, so the caller has to take what it needs from the answer.
 */
using Duzoru.Data.User;
using Duzoru.Net.Http.Coin;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Net.Common.FeatureApi;

namespace Duzoru.Net.Http.Profile;

/// <summary>What coaches show of themselves, and what the player does from another one's profile.</summary>
public static partial class ProfileApi
{
    const string GetTargetProfileDataUrl = "/api/profile/get_target_profile_data";
    const string GetAllTargetProfileDataUrl = "/api/profile/get_all_target_profile_data";
    const string GetUserNameChangeLogListUrl = "/api/profile/get_user_name_change_data_list";
    const string SetCommentUrl = "/api/profile/set_comment";
    const string SetUserNameUrl = "/api/profile/set_user_name";
    const string SetLeaderCardUrl = "/api/profile/set_leader_card";
    /// <summary>
    /// The addresses speak of friends where the screens speak of following. The five from here to
    /// the unblocking one go through Relate.
    /// </summary>
    const string AcceptFriendUrl = "/api/profile/accept_friend_request";
    const string RegisterNewFriendUrl = "/api/profile/register_new_friend_request";
    const string SetDeleteRelationUrl = "/api/profile/delete_friend_request";
    /// <summary>
    /// Blocks one coach, though the name speaks of a list.
    /// </summary>
    const string BlockRelationShipDataListUrl = "/api/profile/block_friend_request";
    const string SetUnblockPlayerUrl = "/api/profile/unblock_friend_request";
    const string GetHomeCardDataListUrl = "/api/profile/get_home_card_data_list";
    const string SetHomeCardDataUrl = "/api/profile/set_home_card_data";
    const string SetHomeCardDataListUrl = "/api/profile/set_home_card_data_list";

    /// <summary>
    /// Looks the instance up at each use. Being static, it is within reach of the static lambdas
    /// below, which can capture nothing.
    /// </summary>
    static Rdb Store => Rdb.Instance;

    public static INubboAPI GetTargetProfileData(int userId, Action<GetProfileDataRes>? callback, Errors? onError) =>
        Post(GetTargetProfileDataUrl, new GetProfileDataReq { targetUserId = userId }, callback, onError);

    [Spare]
    public static INubboAPI GetAllTargetProfileData(int[] userIds, Action<GetAllProfileDataRes>? callback, Errors? onError) =>
        Post(GetAllTargetProfileDataUrl, new GetAllProfileDataReq { targetUserId = userIds }, callback, onError);

    /// <summary>
    /// A missing list counts as an empty one here. SetUserName differs and leaves the stored log
    /// alone when none came.
    /// </summary>
    public static INubboAPI GetUserNameChangeLogList(Action<GetUserNameChangeLogListRes>? callback, Errors? onError = null) =>
        Post(GetUserNameChangeLogListUrl, callback, onError, static answer => Store.Replace(answer.userNameChangeLogList ?? []));

    /// <summary>
    /// The new comment is not written locally from the argument: the stored player changes by the
    /// record in the answer, and stays when that is null.
    /// </summary>
    public static INubboAPI SetComment(string comment, Action<SetCommentRes>? callback, Errors? onError) =>
        Post(SetCommentUrl, new SetCommentReq { comment = comment }, callback, onError, static answer => Keep(answer.userData));

    /// <summary>A new name costs crystals: the caller hears of it once the balance was asked for, whether or not that came.</summary>
    public static INubboAPI SetUserName(string userName, Action<SetUserNameRes>? callback, Errors? onError) =>
        Post(SetUserNameUrl, new SetUserNameReq { userName = userName }, CoinApi.AfterBalance(callback), onError, static answer =>
        {
            Keep(answer.userData);
            // Null leaves the stored log, while an empty list is still passed to Replace.
            if (answer.userNameChangeLogList is { } log) Store.Replace(log);
        });

    /// <summary>
    /// The answer can bring changed cards as well as the player, so both are carried over to keep
    /// the two in step.
    /// </summary>
    public static INubboAPI SetLeaderCard(int cardDataId, Action<SetLeaderCardRes>? callback, Errors? onError) =>
        Post(SetLeaderCardUrl, new SetLeaderCardReq { cardDataId = cardDataId }, callback, onError, static answer =>
        {
            Keep(answer.userData);
            Store.UpdateKept(answer.cardDataList);
        });

    /// <summary>
    /// RelationShipApi has the same five actions under other addresses; the answer here holds
    /// targetRelationshipData as well.
    /// </summary>
    public static INubboAPI RegistFriendRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(RegisterNewFriendUrl, targetUserId, callback, onError);

    public static INubboAPI AcceptFriendRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(AcceptFriendUrl, targetUserId, callback, onError);

    public static INubboAPI SetDeleteRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(SetDeleteRelationUrl, targetUserId, callback, onError);

    public static INubboAPI BlockRelationData(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(BlockRelationShipDataListUrl, targetUserId, callback, onError);

    public static INubboAPI SetUnblockRelation(int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Relate(SetUnblockPlayerUrl, targetUserId, callback, onError);

    /// <summary>
    /// A missing list counts as an empty one, unlike in SetHomeCardDataList.
    /// </summary>
    public static INubboAPI GetHomeCardDataList(Action<GetHomeCardDataListRes>? callback, Errors? onError) =>
        Post(GetHomeCardDataListUrl, callback, onError, static answer => Store.Replace(answer.homeCardDataList ?? []));

    /// <param name="cardDataId">0 empties the place.</param>
    public static INubboAPI SetHomeCardData(int index, int cardDataId, Action<SetHomeCardDataRes>? callback, Errors? onError) =>
        Post(SetHomeCardDataUrl, new SetHomeCardDataReq { index = index, cardDataId = cardDataId }, callback, onError, static answer =>
        {
            // RegistrationDataAtLocalDB is given an answer object, so the list is wrapped in the
            // type that GetHomeCardDataList receives. SetHomeCardDataList uses Replace instead;
            // look at how the store treats places absent from the list before making the two
            // alike.
            Store.RegistrationDataAtLocalDB(new GetHomeCardDataListRes { homeCardDataList = answer.homeCardDataList });
            Store.UpdateKept(answer.cardDataList);
        });

    public static INubboAPI SetHomeCardDataList(int[] cardDataIdList, Action<SetHomeCardDataRes>? callback, Errors? onError) =>
        Post(SetHomeCardDataListUrl, new SetHomeCardDataListReq { cardDataIdList = cardDataIdList }, callback, onError, static answer =>
        {
            // Replace runs only if a list came, so an answer without one leaves the stored home
            // cards.
            if (answer.homeCardDataList is { } all) Store.Replace(all);
            Store.UpdateKept(answer.cardDataList);
        });

    /// <summary>
    /// The common path of the five relation changes. It passes no storing step, so a screen that
    /// shows the relation has to take it from the answer.
    /// </summary>
    static INubboAPI Relate(string url, int targetUserId, Action<SetRelationDataRes>? callback, Errors? onError) =>
        Post(url, new RelationShipDataListReq { targetUserId = targetUserId }, callback, onError);

    /// <summary>An answer without the player leaves the stored one.</summary>
    static void Keep(UserDataRecord? user)
    {
        // Replace works on a collection, hence the list of one.
        if (user != null) Store.Replace([user]);
    }
}
