/*
 * Looks up maps, areas and stages, and climbs from a stage to its area and on to its map. Single
 * rows come from the indexes by id; lists are filtered from whole tables, with new models on every
 * call. GetStageType tests for a missing map first, because reading its difficulty would throw,
 * and for an event map second, so an event stage counts as such in any difficulty. Only stages of
 * normal maps go on to PlaceInStory.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>Maps, their areas and the areas' stages. What isn't found is a model without a record, also at the end of a chain.</summary>
public sealed class QuestModelRepository : ZephanSingleton<QuestModelRepository>
{
    readonly RowIndex<QuestMapMstRecord> maps = new(static row => row.questMapMstId);
    readonly RowIndex<QuestAreaMstRecord> areas = new(static row => row.questAreaMstId);
    readonly RowIndex<QuestStageMstRecord> stages = new(static row => row.questStageMstId);

    /// <summary>
    /// Models have no equality of their own, so two models of the same row are not equal.
    /// OpenMaps.Areas compares maps with ==: give it a model that came from OpenMaps, not one from
    /// here.
    /// </summary>
    public List<QuestMapMstModel> GetMapMstAll() =>
        Rdb.Instance.GetDataSync<QuestMapMstRecord>().ConvertAll(QuestMapMstModelFactory.Instance.Create);

    [Spare] public List<QuestMapMstModel> GetMapMstListByMapGroup(int mapGroup) => GetMapMstAll().FindAll(map => map.MapGroup == mapGroup);
    public QuestMapMstModel GetMapMstByQuestMapMstId(int questMapMstId) => new(maps.Find(questMapMstId));
    public QuestMapMstModel GetMapMstByQuestAreaMstId(int questAreaMstId) => MapOf(areas.Find(questAreaMstId));
    public QuestMapMstModel GetMapMstByQuestStageMstId(int questStageMstId) => MapOf(AreaOf(questStageMstId));

    public List<QuestAreaMstModel> GetAreaMstAll() =>
        Rdb.Instance.GetDataSync<QuestAreaMstRecord>().ConvertAll(QuestAreaMstModelFactory.Instance.Create);

    public QuestAreaMstModel GetAreaMstByQuestAreaMstId(int questAreaMstId) => new(areas.Find(questAreaMstId));
    public QuestAreaMstModel GetAreaMstByQuestStageMstId(int questStageMstId) => new(AreaOf(questStageMstId));

    public List<QuestAreaMstModel> GetAreaMstByQuestMapMstId(int questMapMstId) =>
        GetAreaMstAll().FindAll(area => area.QuestMapMstId == questMapMstId);

    public List<QuestStageMstModel> GetStageMstAll() =>
        Rdb.Instance.GetDataSync<QuestStageMstRecord>().ConvertAll(QuestStageMstModelFactory.Instance.Create);

    public QuestStageMstModel GetStageMstByQuestStageMstId(int questStageMstId) => new(stages.Find(questStageMstId));

    public List<QuestStageMstModel> GetStageMstByQuestAreaMstId(int questAreaMstId) =>
        GetStageMstAll().FindAll(stage => stage.QuestAreaMstId == questAreaMstId);

    /// <summary>Where a stage stands on the player's way, which decides where a first clear leads back to.</summary>
    public StageType GetStageType(int questStageMstId) => GetMapMstByQuestStageMstId(questStageMstId) switch
    {
        { IsNullRecord: true } => StageType.NormalMapOtherStage,
        { IsEvent: true } => StageType.EventMapStage,
        { MapGroupLv: (int)QuestMapGroupLv.Hard } => StageType.HardMapStage,
        { MapGroupLv: (int)QuestMapGroupLv.Extra } => StageType.ExtraMapStage,
        { MapGroupLv: (int)QuestMapGroupLv.Normal } => PlaceInStory(questStageMstId),
        _ => StageType.NormalMapOtherStage,
    };

    /// <summary>
    /// Last means the highest id. Take an area with stages 101 to 103, all beyond the first area's
    /// limit: 102 is an ordinary stage, and 103 ends the area, or the whole map if no area of that
    /// map has a higher id.
    /// </summary>
    StageType PlaceInStory(int stageId)
    {
        var area = GetAreaMstByQuestStageMstId(stageId);
        // Up to the configured id, that id itself is the last stage, whatever area the stage's row
        // names. Beyond it, the stage's own area decides.
        var lastStage = stageId <= QuestFirstAreaLastStageMstId
            ? QuestFirstAreaLastStageMstId
            : GetStageMstByQuestAreaMstId(area.QuestAreaMstId).Max(static stage => stage.QuestStageMstId);
        if (stageId != lastStage) return StageType.NormalMapOtherStage;
        var lastArea = GetAreaMstByQuestMapMstId(area.QuestMapMstId).Max(static other => other.QuestAreaMstId);
        return area.QuestAreaMstId == lastArea ? StageType.NormalMapLastStage : StageType.NormalAreaLastStage;
    }

    /// <summary>
    /// Null if either the stage or its area is missing. MapOf accepts that null, so a broken chain
    /// ends in a model without a record and not in an exception.
    /// </summary>
    QuestAreaMstRecord? AreaOf(int stageId) => stages.Find(stageId) is { } stage ? areas.Find(stage.questAreaMstId) : null;
    QuestMapMstModel MapOf(QuestAreaMstRecord? area) => new(area == null ? null : maps.Find(area.questMapMstId));
}
