using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MyPageCommentMstRecord : CachedRecordBase
{
    public int myPageCommentMstId { get; set; }
    public int type { get; set; }
    public string? comment { get; set; }
    public int priority { get; set; }
    public string? voice { get; set; }
    public int qiraMemberMstId { get; set; }
    public string? transitionSceneName { get; set; }
    public int objectId { get; set; }
    public DateTime createdTime { get; set; }
}
