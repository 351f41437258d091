using Duzoru.Data.Mst;
using Duzoru.Net.Http.QuestOutBattle;
using Server.Tutorial;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.Quest;

sealed class ToldQuests
{
    public HashSet<int> Maps { get; set; } = [];
    public HashSet<int> Areas { get; set; } = [];
    public HashSet<int> Stages { get; set; } = [];
}

/// What the menu tells once: that a map has opened, and the stories of areas and stages. In the tutorial all of it waits.
sealed class Tidings(Call call)
{
    readonly ToldQuests told = call.Player.Get<ToldQuests>();
    readonly bool mayTell = new Way(call).Step == Step.Finished;

    public QuestOutBattleApi.EffectList Announce(IEnumerable<QuestMapMstRecord> openMaps)
    {
        // the first map was always there
        QuestMapMstRecord[] fresh = [.. openMaps.Skip(1).Where(map => mayTell && told.Maps.Add(map.questMapMstId))];
        return new()
        {
            newQuestMapMstId = Newest(QuestMapGroupLv.Normal),
            hardOpenQuestMapMstId = Newest(QuestMapGroupLv.Hard),
            extraOpenQuestMapMstId = Newest(QuestMapGroupLv.Extra),
        };

        int Newest(QuestMapGroupLv level) => fresh.LastOrDefault(map => map.mapGroupLv == (int)level)?.questMapMstId ?? 0;
    }

    public bool TellArea(int areaId) => mayTell && Lines.Any(line => line.questAreaMstId == areaId) && told.Areas.Add(areaId);

    /// The first of these stages whose story is still to come; 0 for none.
    public int TellStage(IEnumerable<QuestStage> listed) =>
        listed.FirstOrDefault(stage => mayTell && Lines.Any(line => line.questStageMstId == stage.Id) && told.Stages.Add(stage.Id))?.Id
            ?? 0;

    IReadOnlyList<QuestStoryMstRecord> Lines => call.Master.Rows<QuestStoryMstRecord>();
}
