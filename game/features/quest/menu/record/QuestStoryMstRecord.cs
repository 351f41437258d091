using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestStoryMstRecord : CachedRecordBase
{
    public int questStoryMstId { get; set; }
    public int questAreaMstId { get; set; }
    public int questStageMstId { get; set; }
    public int questEventMstId { get; set; }
    public int storyNo { get; set; }
    public string? storyText { get; set; }
    public string? backgroundAssetBundleName { get; set; }
    public string? backgroundResourceName { get; set; }
    public string? memberAssetBundleName { get; set; }
    public string? memberResourceName { get; set; }
    public int locationType { get; set; }
    public int characterType { get; set; }
    public int characterSizeType { get; set; }
    public int qiraMemberMstId { get; set; }
    public int emotionType { get; set; }
    public string? voice { get; set; }
    public DateTime createdTime { get; set; }
}
