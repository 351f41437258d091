/*
 * Chooses the stages to list and gathers what a row and the confirmation show.
 * UpdateDifficultyView asks EventRefusal first and shows either its reason or the stages of
 * ShownAreaId. CreateButtonInfomationData makes a row's data, and WithRewards extends the same
 * data with drops and sheet for the confirmation. Stages, campaigns, terms and rewards are looked
 * up in getStageListRes, so that answer has to be there before the view is updated.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

public sealed partial class QuestMenuStageSelectController
{
    const string ClosedText = "このイベントは開催期間外です";
    const string AlreadyJoinOtherAreaText = "同イベントの別エリアに参加済みのためプレイできません";
    const string BelowLevelLimitText = "コーチLv.{0}以上で参加可能です\n(同イベントの別エリアに参加後はプレイできません)";
    const string OverLevelLimitText = "コーチLv.{0}以下限定のエリアです";

    /// <summary>The player's own stage or a fellow's room: what its row shows, and what the confirmation needs besides.</summary>
    public sealed record StageSelectButtonInfo
    {
        // of a room
        public int battleNum { get; init; } = QuestMenuConfig.UnSelectNum;
        public int questDataId { get; init; } = QuestMenuConfig.UnSelectNum;
        public int stageMstId { get; init; } = QuestMenuConfig.UnSelectNum;
        public UnitQuestStageListRecord? unitStageListData { get; init; }

        public required QuestStageMstModel stageMstData { get; init; }
        /// <summary>
        /// Looked up anew at each access, by the id in stageMstData.
        /// </summary>
        public QuestMapMstModel mapMstData => QuestModelRepository.Instance.GetMapMstByQuestStageMstId(stageMstData.QuestStageMstId);
        public int questEventMstId { get; init; }
        public int rankingEventPoint { get; init; }

        /// <summary>A room has none until its stage has been asked for.</summary>
        public StageListRecord? stageListData { get; init; }

        public DropRewardListRecord[] dropRewardList { get; init; } = [];
        public StageRewardListRecord[] stageRewardList { get; init; } = [];
        public CampaignListRecord? campaign { get; init; }
        public InPossibleStage? inPossibleStage { get; init; }
        public Sprite? FirstRewardSprite { get; init; }

        // in the order of the two lists; empty for a room, whose pictures are still to be loaded
        public List<Sprite?> DropRewardSpriteList { get; init; } = [];
        public List<Sprite?> StageRewardSpriteList { get; init; } = [];

        public UserModel? userModel { get; init; }
        public List<DeckModel> deckModelList { get; init; } = [];
        public JobBonusModel? jobBonusModel { get; init; }

        /// <summary>
        /// For a room this turns true only with the copy that carries its fetched stage.
        /// </summary>
        public bool IsExistData => stageListData != null;
    }

    /// <summary>
    /// The order of the arms matters. An event, or an answer without the list of twins, stays with
    /// the area itself whatever the difficulty; only then does the difficulty pick a twin, and
    /// anything but Hard and Extra gets the normal one. So Hard gives hardAreaMstId outside an
    /// event, but the area's own id inside one.
    /// </summary>
    int ShownAreaId => (isEvent, questMapGroupLv, getStageListRes.mapGroupLvAreaMstIdList) switch
    {
        (true, _, _) or (_, _, null) => areaMstData.QuestAreaMstId,
        (_, QuestMapGroupLv.Hard, var twins) => twins.hardAreaMstId,
        (_, QuestMapGroupLv.Extra, var twins) => twins.extraAreaMstId,
        (_, _, var twins) => twins.normalAreaMstId,
    };

    protected override void UpdateDifficultyView()
    {
        // An event id of 0 means an ordinary area, which is never refused.
        var refusal = questEventMstId == 0 ? null : EventRefusal();
        eventNoneMessage.Active = refusal != null;
        eventNoneMessageText.Content = refusal ?? "";
        // A refusal filters out every stage, so the message stands over an empty list.
        var stages = (getStageListRes.stageList ?? []).Where(stage => refusal == null && stage.questAreaMstId == ShownAreaId);
        // Reversed: the stage that comes last in the answer is at the top. The rows' data is made
        // by the method handed over.
        stageListScroll.Initialize([.. stages.Reverse()], CreateButtonInfomationData);
    }

    /// <summary>Why the player may not play the event's stages; nothing when she may.</summary>
    string? EventRefusal()
    {
        // Both ends belong to the event: at exactly StartTime or EndTime it is still open. An
        // event the player's data doesn't hold counts as closed, and the level is looked at only
        // within the period.
        if (HeldEvent is not { } held || ServerTime.Now < held.StartTime || ServerTime.Now > held.EndTime) return ClosedText;
        // The limit is put into the text: a MinLevel of 30 reads "コーチLv.30以上". Any other result of
        // the check, such as a fitting level, gives null and so lets the player in.
        return EventBand.Of(held, getStageListRes.questRankingEventInfo, userModel.Level) switch
        {
            EventBand.Fit.OtherChosen => AlreadyJoinOtherAreaText,
            EventBand.Fit.TooHigh => OverLevelLimitText.Filled(held.MaxLevel),
            EventBand.Fit.TooLow => BelowLevelLimitText.Filled(held.MinLevel),
            _ => null,
        };
    }

    /// <summary>What a row of the list shows.</summary>
    StageSelectButtonInfo CreateButtonInfomationData(StageListRecord stage)
    {
        var (id, answer) = (stage.questStageMstId, getStageListRes);
        // Rewards, user, decks and job bonus keep their defaults here. A stage with no campaign or
        // no terms has null for them.
        return new()
        {
            stageListData = stage,
            stageMstData = QuestModelRepository.Instance.GetStageMstByQuestStageMstId(id),
            questEventMstId = questEventMstId,
            rankingEventPoint = stage.rankingEventPoint,
            FirstRewardSprite = GetSprite(stage.clearRewardObjectType, stage.clearRewardObjectId),
            campaign = answer.campaignList?.FirstOrDefault(campaign => campaign.questStageMstId == id),
            inPossibleStage = answer.inPossibleStageList?.FirstOrDefault(terms => terms.questStageMstId == id),
        };
    }

    /// <summary>The confirmation also shows what its chests and its sheet hold.</summary>
    StageSelectButtonInfo WithRewards(StageListRecord stage)
    {
        var id = stage.questStageMstId;
        // Sorted by rarity and then by type, both from high to low. Drops of (rarity, type) (5,
        // 1), (3, 9) and (5, 2) come out as (5, 2), (5, 1), (3, 9); equal ones keep the answer's
        // order.
        var drops = (getStageListRes.dropRewardList ?? []).Where(drop => drop.questStageMstId == id)
            .OrderByDescending(static drop => (GetRarity(drop.objectType, drop.objectId), drop.objectType)).ToArray();
        var sheet = Array.FindAll(getStageListRes.stageRewardList ?? [], cell => cell.questStageMstId == id);
        // Each picture list is made from the very array beside it, so the picture at an index
        // belongs to the reward at that index. Sorting or filtering one means doing the same to
        // the other.
        return CreateButtonInfomationData(stage) with
        {
            dropRewardList = drops,
            DropRewardSpriteList = [.. drops.Select(drop => GetSprite(drop.objectType, drop.objectId))],
            stageRewardList = sheet,
            StageRewardSpriteList = [.. sheet.Select(cell => GetSprite(cell.objectType, cell.objectId))],
        };
    }
}
