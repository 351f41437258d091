/*
 * Holds a stamp's master row, which ChatStampMstModelRepository finds by chatStampMstId or by
 * replaceMessage.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class ChatStampMstRecord : CachedRecordBase
{
    public int chatStampMstId { get; set; }
    public string? name { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public string? replaceMessage { get; set; }
    public DateTime createdTime { get; set; }
}
