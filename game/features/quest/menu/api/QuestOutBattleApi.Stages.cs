/*
 * Bodies of the requests and answers about the quest menu's top, its maps, the stages of an area,
 * a single stage and its stamp rewards. The methods of QuestOutBattleApi build the requests from
 * one area or stage number and pass the answers on to the caller. Single records and arrays are
 * nullable, and a reader such as QuestStartExtension puts an empty list in place of a missing one.
 */
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestOutBattle;

public static partial class QuestOutBattleApi
{
    public sealed class GetQuestTopRes : AppResBase
    {
        /// <summary>
        /// QuestMenuTopController shows or hides its campaign image by this alone.
        /// </summary>
        public bool isCampaign { get; set; }
    }

    public sealed class GetAreaMapRes : AppResBase
    {
        public AreaMapListRecord[]? mapList { get; set; }
        public EffectList? effectList { get; set; }
    }

    /// <summary>What has opened since the player last looked at the maps; 0 for nothing.</summary>
    public sealed class EffectList
    {
        public int newQuestMapMstId { get; set; }
        public int hardOpenQuestMapMstId { get; set; }
        public int extraOpenQuestMapMstId { get; set; }
    }

    public sealed class GetStageListReq : AppReqBase
    {
        public int questAreaMstId { get; set; }
    }

    public sealed class GetStageListRes : AppResBase
    {
        public MapGroupLvAreaMstIdList? mapGroupLvAreaMstIdList { get; set; }
        public StageListRecord[]? stageList { get; set; }
        public DropRewardListRecord[]? dropRewardList { get; set; }
        public StageRewardListRecord[]? stageRewardList { get; set; }
        /// <summary>
        /// QuestMenuConfig.GetStaminaValueText reads such a record: type 1 with value 0 makes a
        /// stage cost "0", type 1 with another value turns 11 stamina into "5", and other types
        /// leave the cost as it is.
        /// </summary>
        public CampaignListRecord[]? campaignList { get; set; }
        public InPossibleStage[]? inPossibleStageList { get; set; }
        public int questEventMstId { get; set; }
        public bool isQuestStory { get; set; }
        public int targetStageMstId { get; set; }
        public QuestRankingEventInfo? questRankingEventInfo { get; set; }
    }

    /// <summary>An area in each difficulty; 0 where that isn't open.</summary>
    public sealed class MapGroupLvAreaMstIdList
    {
        public int normalAreaMstId { get; set; }
        public int hardAreaMstId { get; set; }
        public int extraAreaMstId { get; set; }
    }

    /// <summary>What a stage asks for: a level, a power, a stage to clear first, and whether that one is cleared.</summary>
    public sealed class InPossibleStage
    {
        public int questStageMstId { get; set; }
        public int termsType1 { get; set; }
        public int termsType2 { get; set; }
        public int termsType3 { get; set; }
        /// <summary>
        /// Only the third condition comes with its outcome; the level and the power are bare
        /// numbers that have to be compared with the player's own.
        /// </summary>
        public bool termsType3Flag { get; set; }
    }

    public sealed class GetStageDataReq : AppReqBase
    {
        public int questStageMstId { get; set; }
    }

    public sealed class GetStageDataRes : AppResBase
    {
        public StageDataRecord? stageData { get; set; }
        public StageNextRewardRecord? stageNextReward { get; set; }
        public DropRewardListRecord[]? dropRewardList { get; set; }
        public CampaignListRecord[]? campaignList { get; set; }
        public DeckListRecord[]? deckList { get; set; }
    }

    public sealed class GetStageRewardReq : AppReqBase
    {
        public int questStageMstId { get; set; }
    }

    public sealed class GetStageRewardRes : AppResBase
    {
        public int questStageMstId { get; set; }
        /// <summary>
        /// Goes to the stamp popup together with stampRewardList, so the popup shows the count of
        /// this answer and not one from the stage list.
        /// </summary>
        public int clearCount { get; set; }
        public bool completeStatus { get; set; }
        public StampRewardListRecord[]? stampRewardList { get; set; }
        public StampNextRewardRecord? stampNextReward { get; set; }
    }
}
