using Duzoru.Data.Mst;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.Quest;

/// All stages with their places in the world, and the order in which they open.
sealed class QuestAtlas
{
    readonly Dictionary<int, QuestStage> byId = [];
    readonly ILookup<int, QuestStage> byArea, byMap;

    QuestAtlas(Master master)
    {
        var sheets = master.Rows<QuestStampMstRecord>().ToLookup(cell => cell.QuestMapMstId, cell => cell.Reward);
        Maps = [.. master.Rows<QuestMapMstRecord>().OrderBy(map => map.questMapMstId)];
        foreach (var map in Maps)
        {
            var before = KeyTo(map);
            foreach (var area in master.Rows<QuestAreaMstRecord>().Where(a => a.questMapMstId == map.questMapMstId).OrderBy(Id))
            {
                // the areas of the story follow one another; those of events stand side by side
                if (map.eventFlg == 1) before = null;
                var rows = master.Rows<QuestStageMstRecord>().Where(row => row.questAreaMstId == area.questAreaMstId);
                foreach (var row in rows.OrderBy(row => row.questStageMstId))
                {
                    var boss = master.Row<QuestEnemyMstRecord>(row.questBossEnemyMstId);
                    before = byId[row.questStageMstId] = new(row, area, map, boss, before, [.. sheets[map.questMapMstId]]);
                }
            }
        }
        Stages = [.. byId.Values.OrderBy(stage => stage.Id)];
        byArea = Stages.ToLookup(stage => stage.AreaId);
        byMap = Stages.ToLookup(stage => stage.Map.questMapMstId);
    }

    /// By id, like every list here.
    public IReadOnlyList<QuestMapMstRecord> Maps { get; }
    public IReadOnlyList<QuestStage> Stages { get; }

    public static QuestAtlas Of(Master master) => master.Derived(static master => new QuestAtlas(master));

    public QuestStage Stage(int id) => byId.GetValueOrDefault(id).OrRefuse("クエストが見つかりません");
    public QuestStage[] InMap(int mapId) => [.. byMap[mapId]];

    public QuestStage[] InArea(int areaId)
    {
        Require.That(byArea.Contains(areaId), "エリアが見つかりません");
        return [.. byArea[areaId]];
    }

    /// The same area of the story in another difficulty; 0 where there is none.
    public int Twin(QuestStage stage, QuestMapGroupLv level)
    {
        if (Variant(stage.Map.mapGroup, (int)level) is not { } map) return 0;
        return AreasOf(map).ElementAtOrDefault(AreasOf(stage.Map).IndexOf(stage.AreaId));
    }

    List<int> AreasOf(QuestMapMstRecord map) => [.. byMap[map.questMapMstId].Select(stage => stage.AreaId).Distinct()];

    /// The last stage of the map before: the easier one of its group, or for an easiest one that of the group before.
    QuestStage? KeyTo(QuestMapMstRecord map)
    {
        var former = map.mapGroupLv > 1 ? Variant(map.mapGroup, map.mapGroupLv - 1) : Variant(map.mapGroup - 1, 1);
        return byId.Values.Where(stage => stage.Map == former).MaxBy(stage => stage.Id);
    }

    QuestMapMstRecord? Variant(int group, int level) => Maps.FirstOrDefault(map => map.mapGroup == group && map.mapGroupLv == level);

    static int Id(QuestAreaMstRecord area) => area.questAreaMstId;
}

static class AtlasOfCall
{
    extension(Call call)
    {
        public QuestAtlas Atlas => QuestAtlas.Of(call.Master);
    }
}
