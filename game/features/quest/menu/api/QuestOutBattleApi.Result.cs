/*
 * Describes the request for a quest's result and the answer that comes back. GetResultReq names
 * the quest by questDataId; GetResultRes holds experience, job, money and deck figures directly,
 * and rewards, ranking points and love points in nested records. Nothing is calculated here: the
 * before, bonus and total values are independent properties, and no check makes them agree.
 */
using Duzoru.Data.LovePoint;
using Duzoru.Data.OrvendAward;
using Duzoru.Data.PresentBox;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestOutBattle;

public static partial class QuestOutBattleApi
{
    /// <summary>
    /// Numbered by position, Lose 0 and Win 1, so putting a member in front or swapping the two
    /// changes what a number means.
    /// </summary>
    public enum QuestResultType { Lose, Win }

    public sealed class GetResultReq : AppReqBase
    {
        public int questDataId { get; set; }
    }

    public sealed class GetResultRes : AppResBase
    {
        public int questStageMstId { get; set; }
        /// <summary>
        /// An int, not a QuestResultType, so comparing the two needs a cast; left unset it is 0,
        /// which equals Lose.
        /// </summary>
        public int result { get; set; }
        public int expBonus { get; set; }
        public int expTotal { get; set; }
        public int expBefore { get; set; }
        public int levelBefore { get; set; }
        public int maxDeckCardNumBefore { get; set; }
        public int maxDeckCardNumAfter { get; set; }
        public int openMaxSubDeckCardNum { get; set; }
        public int jobExpBonus { get; set; }
        public int jobExpTotal { get; set; }
        public int jobExpBefore { get; set; }
        public int jobLevelBefore { get; set; }
        public int moneyBonus { get; set; }
        public int moneyTotal { get; set; }
        public int moneyBefore { get; set; }
        public int clearCountAfter { get; set; }
        public int relationshipNum { get; set; }
        public int leftFriendMedalNum { get; set; }
        /// <summary>
        /// Null when the answer has no ranking part. The nested records and lists below can be null
        /// as well, as none has an empty default.
        /// </summary>
        public RankingEventRecord? rankingEvent { get; set; }
        public EnemyRewardRecord[]? enemyReward { get; set; }
        public StageRewardRecord[]? stageReward { get; set; }
        public StageJoinRewardRecord[]? stageJoinReward { get; set; }
        public FriendListRecord[]? friendRelationshipDataRecordList { get; set; }
        public bool isHost { get; set; }
        public PresentBoxValue? presentBoxValue { get; set; }
        public int lovePointFavoriteMemberBonus { get; set; }
        public LovePointRewardRecord[]? lovePointRewardList { get; set; }
        /// <summary>
        /// The spelling is part of the member's name, and a serializer that matches by name will
        /// look for just this.
        /// </summary>
        public LovePointDataRecord[]? lovePoinstDataList { get; set; }
        public OrvendQuestResultDataRecord? orvendData { get; set; }

        /// <summary>The guide's advice after a defeat.</summary>
        public string? comfort { get; set; }
    }

    /// <summary>
    /// Differs from the stage rewards by treasureRarity, the one property they lack.
    /// </summary>
    public sealed class EnemyRewardRecord
    {
        public int objectType { get; set; }
        public int objectId { get; set; }
        public int num { get; set; }
        public int treasureRarity { get; set; }
    }

    public sealed class StageRewardRecord
    {
        public int objectType { get; set; }
        public int objectId { get; set; }
        public int num { get; set; }
    }

    /// <summary>For joining another coach's quest.</summary>
    public sealed class StageJoinRewardRecord
    {
        /// <summary>
        /// The same three properties as in StageRewardRecord, but the types are unrelated, so a
        /// list of one can't be passed as the other.
        /// </summary>
        public int objectType { get; set; }
        public int objectId { get; set; }
        public int num { get; set; }
    }

    public sealed class RankingEventRecord
    {
        public int questEventMstId { get; set; }
        public int clearPoint { get; set; }
        public int sp { get; set; }
        public int skillBonus { get; set; }
        public int enemyCount { get; set; }
        public int enemyBonus { get; set; }
        public int relationshipNum { get; set; }
        public int relationshipBonus { get; set; }
        public int time { get; set; }
        public int timeBonus { get; set; }
        public int seriesBonusRatio { get; set; }
        public int seriesBonus { get; set; }
        public int totalPoint { get; set; }
        public int beforePoint { get; set; }
        public int afterPoint { get; set; }
    }

    public sealed class LovePointRewardRecord
    {
        public int qiraMemberMstId { get; set; }
        public int lovePointLevelBefore { get; set; }
        public int lovePointLevelAfter { get; set; }
        /// <summary>
        /// The four experience figures are all int, so mixing them up still compiles;
        /// lovePointExpBefore and lovePointExpAfter are named to match the two level properties
        /// above.
        /// </summary>
        public int lovePointExp { get; set; }
        public int lovePointExpTotal { get; set; }
        public int lovePointExpBefore { get; set; }
        public int lovePointExpAfter { get; set; }
    }
}
