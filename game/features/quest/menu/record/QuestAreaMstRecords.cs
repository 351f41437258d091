/*
 * Describes quest areas, the limits set on them and the items that open them. A limit or an
 * opening item finds its area by questAreaMstId, and an area finds its map by questMapMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestAreaMstRecord : CachedRecordBase
{
    public int questAreaMstId { get; set; }
    public int questMapMstId { get; set; }
    /// <summary>
    /// Null until something sets it, like the other texts here, so a reader has to allow for a
    /// missing one.
    /// </summary>
    public string? name { get; set; }
    public string? assetBundleName { get; set; }
    public string? bgResourceName { get; set; }
    public string? bgm { get; set; }
    public string? description { get; set; }
    public DateTime createdTime { get; set; }
    public string? cueSheetName { get; set; }
    public string? cueName { get; set; }
}

public class QuestAreaLimitMstRecord : CachedRecordBase
{
    public int questAreaLimitMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int type { get; set; } // 0 None, 1 Level
    public int value1 { get; set; }
    public int value2 { get; set; }
    public DateTime createdTime { get; set; }
}

// An area that a key item opens for a while.
public class OpenItemQuestAreaMstRecord : CachedRecordBase
{
    public int openItemQuestAreaMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int itemMstId { get; set; }
    /// <summary>
    /// How many of itemMstId the opening asks for; the two belong together.
    /// </summary>
    public int requiredNum { get; set; }
    public int type { get; set; } // 0 None, 1 OpenItemQuest, 2 OpenItemQuestCoachLevel60
    public int effectTime { get; set; }
    public DateTime createdTime { get; set; }
}
