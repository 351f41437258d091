/*
 * Shapes the requests and answers of ProfileApi. A call there fills one request class, where it
 * has something to send, and gets one answer class back. Records and lists in the answers may be
 * null, and ProfileApi decides case by case whether that counts as an empty list or leaves the
 * stored rows. It does not read success or message, so these are for the caller.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Deck;
using Duzoru.Data.Guild;
using Duzoru.Data.Job;
using Duzoru.Data.RelationShip;
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Profile;

public static partial class ProfileApi
{
    public sealed class GetProfileDataReq : AppReqBase
    {
        public int targetUserId { get; set; }
    }

    public sealed class GetAllProfileDataReq : AppReqBase
    {
        /// <summary>
        /// Several ids under a singular name, the same one that GetProfileDataReq uses for a single
        /// id.
        /// </summary>
        public int[]? targetUserId { get; set; }
    }

    public sealed class SetCommentReq : AppReqBase
    {
        public string? comment { get; set; }
    }

    public sealed class SetUserNameReq : AppReqBase
    {
        public string? userName { get; set; }
    }

    public sealed class SetLeaderCardReq : AppReqBase
    {
        public int cardDataId { get; set; }
    }

    /// <summary>
    /// Shared by the five relation calls, which differ in address alone. The RelationShip namespace
    /// has a class of the same name with more fields, so mind which of them is in scope.
    /// </summary>
    public sealed class RelationShipDataListReq : AppReqBase
    {
        public int targetUserId { get; set; }
    }

    public sealed class SetHomeCardDataReq : AppReqBase
    {
        public int index { get; set; }
        public int cardDataId { get; set; }
    }

    public sealed class SetHomeCardDataListReq : AppReqBase
    {
        /// <summary>
        /// Carries the whole choice at once, where SetHomeCardDataReq changes one place.
        /// </summary>
        public int[]? cardDataIdList { get; set; }
    }

    /// <summary>
    /// Answers for one coach, and doubles as the entry type of GetAllProfileDataRes.
    /// </summary>
    public sealed class GetProfileDataRes : AppResBase
    {
        public UserDataRecord? userData { get; set; }
        public GuildDataValue? guildData { get; set; }
        public JobDataRecord? jobData { get; set; }
        public JobBonusRecord? jobBonus { get; set; }
        public DeckDataRecord? deckData { get; set; }
        public RelationShipDataRecord? relationshipData { get; set; }
        public RelationShipDataRecord? targetRelationshipData { get; set; }
        public UserNameChangeLogRecord[]? userNameChangeLogList { get; set; }
        public bool isGuildInvitation { get; set; }
    }

    public sealed class GetAllProfileDataRes : AppResBase
    {
        public GetProfileDataRes[]? profileData { get; set; }
    }

    public sealed class GetUserNameChangeLogListRes : AppResBase
    {
        public UserNameChangeLogRecord[]? userNameChangeLogList { get; set; }
    }

    public sealed class SetCommentRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
    }

    public sealed class SetUserNameRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        /// <summary>
        /// Null leaves the stored log as it is, while in GetUserNameChangeLogListRes it counts as
        /// an empty list.
        /// </summary>
        public UserNameChangeLogRecord[]? userNameChangeLogList { get; set; }
    }

    public sealed class SetLeaderCardRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public UserDataRecord? userData { get; set; }
        public CardDataRecord[]? cardDataList { get; set; }
    }

    public sealed class SetRelationDataRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        public RelationShipDataRecord? relationshipData { get; set; }
        public RelationShipDataRecord? targetRelationshipData { get; set; }
    }

    public sealed class GetHomeCardDataListRes : AppResBase
    {
        /// <summary>
        /// Also built by hand in SetHomeCardData, as a wrapper for the list of another answer, so a
        /// change of shape here touches that path too.
        /// </summary>
        public HomeCardDataRecord[]? homeCardDataList { get; set; }
    }

    public sealed class SetHomeCardDataRes : AppResBase
    {
        public bool success { get; set; }
        public string? message { get; set; }
        /// <summary>
        /// SetHomeCardData registers this list, whereas SetHomeCardDataList replaces the stored
        /// rows with it and passes over null.
        /// </summary>
        public HomeCardDataRecord[]? homeCardDataList { get; set; }
        public CardDataRecord[]? cardDataList { get; set; }
    }
}
