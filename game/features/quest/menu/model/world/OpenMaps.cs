using Duzoru.Data.QuestOutBattle;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>The maps that the server lists for the player, joined with their rows. What isn't listed isn't open.</summary>
public sealed class OpenMaps
{
    readonly List<(QuestMapMstModel Map, AreaMapListRecord Listed)> open = [];
    readonly bool hasNewMap;

    public OpenMaps(GetAreaMapRes answer)
    {
        foreach (var listed in answer.mapList ?? [])
        {
            var map = QuestModelRepository.Instance.GetMapMstByQuestMapMstId(listed.questMapMstId);
            if (map.IsNullRecord) Log.Warning($"QuestMapMst Not found! A - ID:{listed.questMapMstId}");
            else open.Add((map, listed));
        }
        Pages = [.. open.Select(static entry => entry.Map).Where(static map => map.MapGroupLv == (int)QuestMapGroupLv.Normal)];
        hasNewMap = answer.effectList is { newQuestMapMstId: not 0 };
    }

    /// <summary>Each map in its easiest difficulty.</summary>
    public List<QuestMapMstModel> Pages { get; }

    /// <summary>The last area of the newest map is cleared, though not yet complete.</summary>
    public bool IsMoreToCome
    {
        get
        {
            if (Pages.Where(static map => !map.IsEvent).MaxBy(static map => map.QuestMapMstId) is not { } newest) return false;
            var all = QuestModelRepository.Instance.GetAreaMstByQuestMapMstId(newest.QuestMapMstId);
            var last = all.Max(static area => area.QuestAreaMstId);
            return Areas(newest).Any(area => area.questAreaMstId == last && area.areaStatus == (int)QuestAreaStatus.Clear);
        }
    }

    /// <summary>That of a map that has just opened, or else of the one that the player looked at last, in whatever difficulty.</summary>
    public int FirstPage(int lastViewMapId)
    {
        var wanted = hasNewMap ? Pages.MaxBy(static map => map.QuestMapMstId) : open.Find(e => e.Map.QuestMapMstId == lastViewMapId).Map;
        return Math.Max(Pages.FindIndex(page => page.MapGroup == wanted?.MapGroup), 0);
    }

    public QuestMapGroupLv Hardest(QuestMapMstModel page) => (QuestMapGroupLv)Variants(page).Max(static entry => entry.Map.MapGroupLv);

    public QuestMapMstModel Variant(QuestMapMstModel page, QuestMapGroupLv level) =>
        Variants(page).FirstOrDefault(entry => entry.Map.MapGroupLv == (int)level).Map ?? page;

    /// <summary>In percent, the easiest difficulty first.</summary>
    public List<int> Progress(QuestMapMstModel page) => [.. Variants(page).Select(static entry => entry.Listed.progress)];

    public IEnumerable<AreaListRecord> Areas(QuestMapMstModel map) => open.Find(entry => entry.Map == map).Listed.areaList ?? [];

    IEnumerable<(QuestMapMstModel Map, AreaMapListRecord Listed)> Variants(QuestMapMstModel page) =>
        open.Where(entry => entry.Map.MapGroup == page.MapGroup).OrderBy(static entry => entry.Map.QuestMapMstId);
}
