/*
 * Tells about a single stage: Data gives its boss, rewards, drops and campaigns, Sheet its full
 * card of stamps. Both compare the caller's number of clears with the stage's sheet, where each
 * clear earns one cell, and neither checks whether the stage is open. DropsOf also serves the
 * stage list, so both screens show drops in the same form.
 */
using Duzoru.Data.QuestOutBattle;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.Quest;

/// One stage by itself. It needn't be open: a fellow's room may be on any.
static class StageCalls
{
    [Answers(GetStageDataUrl)]
    static GetStageDataRes Data(Call call, GetStageDataReq asked)
    {
        var (stage, quests) = (call.Atlas.Stage(asked.questStageMstId), new Quests(call));
        var clears = quests.Clears(stage);
        // Stamp counts from 1, so the next reward is asked for with clears + 1. With 4 clears on a
        // sheet of 5 it is Stamp(5), and isLast is true. When Stamp has nothing for that number,
        // stageNextReward is null.
        return new()
        {
            stageData = new()
            {
                questAreaMstId = stage.AreaId,
                questStageMstId = stage.Id,
                stageStatus = (int)quests.Status(stage),
                stageBossEnemyId = stage.Boss.questEnemyMstId,
                stageBossResourceName = stage.Boss.resourceName,
                stageBossAttribute = stage.Boss.attribute,
                clearRewardObjectType = stage.Row.objectType,
                clearRewardObjectId = stage.Row.objectId,
                clearRewardNum = stage.Row.num,
                totalCount = stage.Sheet.Count,
                clearCount = clears,
            },
            stageNextReward = stage.Stamp(clears + 1) is not { } next ? null : new()
            {
                questStageMstId = stage.Id,
                objectType = (int)next.Type,
                objectId = next.Id,
                num = next.Number,
                isLast = clears + 1 == stage.Sheet.Count,
            },
            dropRewardList = [.. DropsOf(call, stage)],
            campaignList = new Campaigns(call).On([stage]),
            deckList = [],
        };
    }

    [Answers(GetStageRewardUrl)]
    static GetStageRewardRes Sheet(Call call, GetStageRewardReq asked)
    {
        var stage = call.Atlas.Stage(asked.questStageMstId);
        var (clears, cells) = (new Quests(call).Clears(stage), stage.Sheet.Count);
        // Places count from 0, so 2 clears mark places 0 and 1 as received. On a sheet of 5
        // remainCount is then 3, the next stamp included. More clears than cells still count as
        // complete, but a stage with an empty sheet never does, hence the check on `cells`.
        return new()
        {
            questStageMstId = stage.Id,
            clearCount = clears,
            completeStatus = cells > 0 && clears >= cells,
            stampRewardList = [.. stage.Sheet.Select((cell, place) => new StampRewardListRecord
            {
                objectType = (int)cell.Type,
                objectId = cell.Id,
                num = cell.Number,
                pickupFlg = place == cells - 1,
                getStatus = place < clears,
            })],
            stampNextReward = stage.Stamp(clears + 1) is not { } next ? null : new()
            {
                objectType = (int)next.Type,
                objectId = next.Id,
                num = next.Number,
                remainCount = cells - clears,
                pickupFlg = clears + 1 == cells,
            },
        };
    }

    /// <summary>
    /// Only the master data and the stage decide the drops; the caller's progress plays no part.
    /// The sequence is lazy, so it is worked out when the caller of this method spreads it into a
    /// list.
    /// </summary>
    public static IEnumerable<DropRewardListRecord> DropsOf(Call call, QuestStage stage) =>
        Drops.Of(call.Master, stage).Select(drop => new DropRewardListRecord
        {
            questAreaMstId = stage.AreaId,
            questStageMstId = stage.Id,
            objectType = drop.ObjectType,
            objectId = drop.ObjectId,
            num = drop.Num,
            rarity = drop.Chest,
        });
}
