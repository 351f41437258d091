/*
 * Answers the menu's calls about maps, event areas, key openings and event points. Each handler
 * makes its helpers, such as Quests, Campaigns or KeyQuests, anew from the call and turns what
 * they tell into records. Areas splits a run of stages into areas; no group it yields is empty, so
 * the handlers take the first stage for what the whole area shares.
 */
using Duzoru.Data.QuestOutBattle;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.Quest;

/// The top, the maps and the events. The client knows no locks: what isn't open isn't listed.
static class MapCalls
{
    [Answers(GetQuestTopUrl, Enters = true)]
    static GetQuestTopRes Top(Call call) => new() { isCampaign = new Campaigns(call).IsRunning };

    [Answers(GetAreaMapUrl, Changes = true)]
    static GetAreaMapRes Maps(Call call)
    {
        var (quests, isCampaign) = (new Quests(call), new Campaigns(call).IsRunning);
        // The pattern drops maps without stages and those that don't begin with a story stage, so
        // `stages[0]` exists below. The array fixes the open maps once, as both Announce and the
        // map list go through them.
        var open = call.Atlas.Maps.Select(map => call.Atlas.InMap(map.questMapMstId))
            .Where(stages => stages is [{ IsStory: true } first, ..] && quests.IsOpen(first)).ToArray();
        // Progress is a whole percentage, rounded down, over all stages of the map, even those in
        // areas left out of the list: 7 of 30 cleared gives 700 / 30 = 23, and 100 needs every
        // stage.
        return new()
        {
            effectList = new Tidings(call).Announce(open.Select(stages => stages[0].Map)),
            mapList = [.. open.Select(stages => new AreaMapListRecord
            {
                questMapMstId = stages[0].Map.questMapMstId,
                progress = 100 * stages.Count(quests.IsCleared) / stages.Length,
                areaList = [.. Areas(stages).Where(area => quests.IsOpen(area[0])).Select(area => new AreaListRecord
                {
                    questAreaMstId = area[0].AreaId,
                    clearCount = area.Count(quests.IsCleared),
                    totalCount = area.Length,
                    areaStatus = (int)quests.Status(area),
                    questCampaign = isCampaign,
                })],
            })],
        };
    }

    [Answers(GetEventAreaListUrl)]
    static GetEventAreaListRes EventAreas(Call call)
    {
        var quests = new Quests(call);
        var running = Areas(call.Atlas.Stages).Where(area => !area[0].IsStory && Admission.Runs(call, area[0], call.Now.DateTime));
        return new()
        {
            eventAreaList = [.. running.Select(area => new EventAreaListRecord
            {
                questMapMstId = area[0].Map.questMapMstId,
                questAreaMstId = area[0].AreaId,
                clearCount = area.Count(quests.IsCleared),
                totalCount = area.Length,
                areaStatus = (int)quests.Status(area),
            })],
        };
    }

    [Answers(GetEventQuestUrl)]
    static GetEventQuestRes Events(Call call) =>
        new() { openItemQuestList = new KeyQuests(call).Running, questRankingEventInfo = new Bands(call).Info(shown: null) };

    [Answers(GetOpenItemQuestListUrl)]
    static GetOpenItemQuestListRes Opened(Call call) => new() { openItemQuestList = new KeyQuests(call).Running };

    [Answers(SetOpenItemQuestAreaUrl, Changes = true)]
    static SetOpenItemQuestAreaRes Open(Call call, SetOpenItemQuestAreaReq wish)
    {
        // Open refuses by itself when the area has no lock, is already open or asks too much, so
        // the stock below is read only after the key is paid.
        var key = new KeyQuests(call).Open(wish.questAreaMstId).itemMstId;
        return new() { success = true, itemData = new Items.Stock(call).All.First(item => item.itemMstId == key) };
    }

    [Answers(GetTotalPointUrl)]
    static GetTotalPointRes Points(Call call, GetTotalPointReq asked)
    {
        // The row itself isn't used; the lookup refuses an unknown event before its points are
        // read.
        call.Master.Find<Duzoru.Data.Mst.QuestEventMstRecord>(asked.questEventMstId).OrRefuse("イベントが見つかりません");
        return new() { selfPoint = new Quests(call).Points(asked.questEventMstId) };
    }

    /// <summary>
    /// GroupBy keeps the order of the source, both among areas and within each, so `area[0]` is the
    /// first stage of that area in the list passed in.
    /// </summary>
    static IEnumerable<QuestStage[]> Areas(IEnumerable<QuestStage> stages) =>
        stages.GroupBy(stage => stage.AreaId, (_, area) => area.ToArray());
}
