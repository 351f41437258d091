/*
 * Gives read access to one row of a story, with the area, stage or event it belongs to, its text,
 * and the pictures and voice that go with it. Values are read from the record at each access and,
 * but for the text, passed on as they are.
 */
using Duzoru.Data.Mst;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A line of a quest's story.</summary>
public sealed class QuestStoryModel(QuestStoryMstRecord questStoryMstRecord)
{
    public int QuestStoryMstId => questStoryMstRecord.questStoryMstId;
    public int QuestAreaMstId => questStoryMstRecord.questAreaMstId;

    /// <summary>0 for the area's own story.</summary>
    public int QuestStageMstId => questStoryMstRecord.questStageMstId;

    public int QuestEventMstId => questStoryMstRecord.questEventMstId;
    public int StoryNo => questStoryMstRecord.storyNo;
    /// <summary>
    /// The row holds a line break as two characters, a backslash and an n, which become a real one
    /// here. A missing text gives an empty string, so callers needn't check for null.
    /// </summary>
    public string StoryText => (questStoryMstRecord.storyText ?? "").Replace("\\n", "\n", StringComparison.Ordinal);
    public string? BackgroundAssetBundleName => questStoryMstRecord.backgroundAssetBundleName;
    public string? BackgroundResourceName => questStoryMstRecord.backgroundResourceName;
    public string? MemberAssetBundleName => questStoryMstRecord.memberAssetBundleName;
    public string? MemberResourceName => questStoryMstRecord.memberResourceName;
    public int LocationType => questStoryMstRecord.locationType;
    public int CharacterType => questStoryMstRecord.characterType;
    public int CharacterSizeType => questStoryMstRecord.characterSizeType;
    public int QiraMemberMstId => questStoryMstRecord.qiraMemberMstId;
    public int EmotionType => questStoryMstRecord.emotionType;
    public string? Voice => questStoryMstRecord.voice;
    public DateTime CreatedTime => questStoryMstRecord.createdTime;
}
