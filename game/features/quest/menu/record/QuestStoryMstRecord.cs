using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestStoryMstRecord : CachedRecordBase
{
    public int questStoryMstId { get; set; }
    public int questAreaMstId { get; set; } // one of these three says when it is told: a chapter's beginning, a stage's, an event's
    public int questStageMstId { get; set; }
    public int questEventMstId { get; set; }
    public int storyNo { get; set; } // the order of the lines
    public string? storyText { get; set; }
    public string? backgroundAssetBundleName { get; set; }
    public string? backgroundResourceName { get; set; }
    public string? memberAssetBundleName { get; set; }
    public string? memberResourceName { get; set; }
    public int locationType { get; set; } // 0 left, 1 right
    public int characterType { get; set; } // 0 the guide, 1 a member, 2 the player's favourite
    public int characterSizeType { get; set; }
    public int qiraMemberMstId { get; set; }
    public int emotionType { get; set; } // ConversationConfig.EmotionType
    public string? voice { get; set; }
    public DateTime createdTime { get; set; }
}
