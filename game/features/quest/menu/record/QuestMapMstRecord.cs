/*
 * Describes a map, to which quest areas refer by questMapMstId.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestMapMstRecord : CachedRecordBase
{
    public int questMapMstId { get; set; }
    public int eventFlg { get; set; }
    public string? name { get; set; }
    public string? description { get; set; }
    public int mapGroup { get; set; }
    /// <summary>
    /// The difficulty as a number, as LastViewQuestMapValue remembers it.
    /// </summary>
    public int mapGroupLv { get; set; }
    public DateTime createdTime { get; set; }
}
