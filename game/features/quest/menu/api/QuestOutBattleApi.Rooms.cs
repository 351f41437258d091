/*
 * Bodies of the requests and answers about friends, the player's co-op setting, joinable quests,
 * retiring and interrupted battles. The types hold data alone: the methods of QuestOutBattleApi
 * fill the requests from their arguments and hand the answers to the caller's callback. Arrays and
 * texts are nullable, so a reader has to allow for an answer that comes without them.
 */
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestOutBattle;

public static partial class QuestOutBattleApi
{
    public sealed class GetFriendListRes : AppResBase
    {
        public FriendListRecord[]? friendList { get; set; }
    }

    public sealed class GetUnitInfoRes : AppResBase
    {
        public int joinStatus { get; set; }
        public JoinFriendRecord[]? joinFriendList { get; set; }
    }

    public sealed class SetUnitInfoReq : AppReqBase
    {
        public int joinStatus { get; set; }
        /// <summary>
        /// Four separate numbers instead of an array. SetUnitInfo fills them one for one, so
        /// another slot needs a change here and in its signature.
        /// </summary>
        public int joinFriend1 { get; set; }
        public int joinFriend2 { get; set; }
        public int joinFriend3 { get; set; }
        public int joinFriend4 { get; set; }
    }

    public sealed class SetUnitInfoRes : AppResBase
    {
        public bool isSuccess { get; set; }
        /// <summary>
        /// SetUnitInfo stores this status, the answered one, not the one that was sent.
        /// </summary>
        public int joinStatus { get; set; }
        public JoinFriendRecord[]? joinFriendList { get; set; }
    }

    public sealed class GetUnitQuestListReq : AppReqBase
    {
        public int joinStatus { get; set; }
    }

    public sealed class GetUnitQuestListRes : AppResBase
    {
        public UnitQuestStageListRecord[]? unitQuestStageList { get; set; }
        public InPossibleUnitQuestStageListRecord[]? inPossibleUnitQuestStageList { get; set; }
        public JobRoleTypeNumRecord[]? jobRoleTypeNum { get; set; }
        public CampaignListRecord[]? campaignList { get; set; }
        public int leftFriendMedalNum { get; set; }
    }

    public sealed class UserQuestRetireRes : AppResBase
    {
        public bool success { get; set; }
    }

    /// <summary>Whether a battle was interrupted. When it is too late to go on with it, the message tells the player so.</summary>
    public sealed class GetIsQuestOpenRes : AppResBase
    {
        public bool isQuestOpen { get; set; }
        public bool isOverDate { get; set; }
        public string? message { get; set; }
    }
}
