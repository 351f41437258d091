/*
 * Answers with everything the client needs to show one area's stages. List first refuses an area
 * whose first stage isn't open, then finds its twins, gathers their stages and builds each part of
 * the answer from that one array. Entry, Sheet and Terms each turn a stage into one kind of
 * record. The event, the story flag and the target stage concern the asked area only, not its
 * twins.
 */
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.Quest;

static class StageListCall
{
    /// An area of the story comes with its twins of the other difficulties, so that the client can switch without asking again.
    [Answers(GetStageListUrl, Changes = true)]
    static GetStageListRes List(Call call, GetStageListReq asked)
    {
        var (quests, tidings) = (new Quests(call), new Tidings(call));
        var first = call.Atlas.InArea(asked.questAreaMstId)[0];
        Require.That(quests.IsOpen(first), "このエリアはまだ開放されていません", NetErrorCode.QUEST_EVENT_JOIN_ERROR);

        // The places stand for normal, hard and extra, in the order of the enum's values, and are
        // read by index below. 0 means no open twin and is filtered out before the stages are
        // fetched. An area outside the story fills only the first place, whatever its difficulty.
        int[] twins = first.IsStory ? [.. Enum.GetValues<QuestMapGroupLv>().Select(OpenTwin)] : [first.AreaId, 0, 0];
        // the whole tower is seen from below; its floors tell their terms instead
        QuestStage[] stages = [.. twins.Where(id => id != 0).SelectMany(call.Atlas.InArea).Where(s => s.IsFloor || quests.IsOpen(s))];
        // Null when the area belongs to no event; the event id is then sent as 0 and no stage
        // shows points.
        var held = quests.EventOf(first.AreaId);
        var countsPoints = held != null && quests.CountsPoints(held.questEventMstId);
        // An area can be open to view while it isn't running. Then neither TellArea nor TellStage
        // is called, and the client gets false and 0.
        var isPlayable = Admission.Runs(call, first, call.Now.DateTime);
        return new()
        {
            mapGroupLvAreaMstIdList = new() { normalAreaMstId = twins[0], hardAreaMstId = twins[1], extraAreaMstId = twins[2] },
            stageList = [.. stages.Select(stage => Entry(quests, stage, countsPoints))],
            dropRewardList = [.. stages.SelectMany(stage => StageCalls.DropsOf(call, stage))],
            stageRewardList = [.. stages.SelectMany(Sheet)],
            campaignList = new Campaigns(call).On(stages),
            inPossibleStageList = [.. stages.Where(stage => stage.IsFloor).Select(stage => Terms(quests, stage))],
            questEventMstId = held?.questEventMstId ?? 0,
            questRankingEventInfo = new Bands(call).Info(held),
            isQuestStory = isPlayable && tidings.TellArea(first.AreaId),
            targetStageMstId = isPlayable ? tidings.TellStage(stages.Where(stage => stage.AreaId == first.AreaId)) : 0,
        };

        // The pattern binds `twin` only when it isn't 0, so InArea is never asked for area 0. The
        // twin's first stage decides for the whole area, as it does for the asked one.
        int OpenTwin(QuestMapGroupLv level) =>
            call.Atlas.Twin(first, level) is not 0 and var twin && quests.IsOpen(call.Atlas.InArea(twin)[0]) ? twin : 0;
    }

    /// <summary>
    /// A stage with none before it sends 0 as the third term. The flag comes from IsOpen for the
    /// stage itself.
    /// </summary>
    public static InPossibleStage Terms(Quests quests, QuestStage stage) => new()
    {
        questStageMstId = stage.Id,
        termsType1 = stage.LeastLevel,
        termsType2 = stage.LeastPower,
        termsType3 = stage.Before?.Id ?? 0,
        termsType3Flag = quests.IsOpen(stage),
    };

    /// <summary>
    /// `countsPoints` is settled once per call and holds for the twins' stages too; without it the
    /// points are 0 even if the stage has some.
    /// </summary>
    static StageListRecord Entry(Quests quests, QuestStage stage, bool countsPoints) => new()
    {
        questAreaMstId = stage.AreaId,
        questStageMstId = stage.Id,
        stageStatus = (int)quests.Status(stage),
        stageBossEnemyId = stage.Boss.questEnemyMstId,
        stageBossIconResourceName = stage.Boss.iconResourceName,
        stageBossAssetBundleName = stage.Boss.assetBundleName,
        stageBossAttribute = stage.Boss.attribute,
        clearRewardObjectType = stage.Row.objectType,
        clearRewardObjectId = stage.Row.objectId,
        clearRewardNum = stage.Row.num,
        totalCount = stage.Sheet.Count,
        clearCount = quests.Clears(stage),
        rankingEventPoint = countsPoints ? stage.ClearPoint : 0,
    };

    /// <summary>
    /// One record for each cell in the order of the sheet, without the caller's progress; the clear
    /// count travels in Entry.
    /// </summary>
    static IEnumerable<StageRewardListRecord> Sheet(QuestStage stage) => stage.Sheet.Select(cell => new StageRewardListRecord
    {
        questAreaMstId = stage.AreaId,
        questStageMstId = stage.Id,
        objectType = (int)cell.Type,
        objectId = cell.Id,
        num = cell.Number,
    });
}
