using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class MyPageCommentMstRecord : CachedRecordBase
{
    public int myPageCommentMstId { get; set; }
    public int type { get; set; } // CommentConditionType
    public string? comment { get; set; }
    public int priority { get; set; } // the lowest is said first
    public string? voice { get; set; }
    public int qiraMemberMstId { get; set; }
    public string? transitionSceneName { get; set; } // where a tap on it leads, with the next one
    public int objectId { get; set; }
    public DateTime createdTime { get; set; }
}
