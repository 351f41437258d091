/*
 * Describes one reward: the rank and result it belongs to, and the type, id and number of the
 * object given.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class GvgRewardMstRecord : CachedRecordBase
{
    public int gvgRewardMstId { get; set; }
    public int rank { get; set; }
    public int rewardType { get; set; }
    public int result { get; set; }
    public int objectType { get; set; }
    public int objectId { get; set; }
    public int num { get; set; }
    public DateTime createdTime { get; set; }
}
