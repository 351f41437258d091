/*
 * Supplies the lines of quest stories, each with its text, picture, speaker and voice. A line
 * belongs to an area, and to one of its stages if QuestStageMstId isn't 0; the event id narrows it
 * further. The repository filters by these ids and gives an empty list when nothing matches.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A line of a quest's story.</summary>
public sealed class QuestStoryModel(QuestStoryMstRecord questStoryMstRecord)
{
    [Spare] public int QuestStoryMstId => questStoryMstRecord.questStoryMstId;
    public int QuestAreaMstId => questStoryMstRecord.questAreaMstId;

    /// <summary>0 for the area's own story.</summary>
    public int QuestStageMstId => questStoryMstRecord.questStageMstId;

    public int QuestEventMstId => questStoryMstRecord.questEventMstId;
    public int StoryNo => questStoryMstRecord.storyNo;
    /// <summary>
    /// The data writes a line break as two characters, a backslash and an n, which become a real
    /// one here. A missing text becomes empty, while the names of assets and the voice below stay
    /// null, so callers must check those.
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

public sealed class QuestStoryModelFactory()
    : ModelFactory<QuestStoryModelFactory, QuestStoryMstRecord, QuestStoryModel>(static row => new(row));

/// <summary>Lines come as they are stored: whoever plays them orders them by <see cref="QuestStoryModel.StoryNo"/>.</summary>
public sealed class QuestStoryModelRepository()
    : ModelRepository<QuestStoryModelRepository, QuestStoryMstRecord, QuestStoryModel>(static row => new(row))
{
    /// <summary>The area's own story, without those of its stages.</summary>
    public List<QuestStoryModel> GetByQuestAreaMstId(int questAreaMstId) =>
        GetAll().FindAll(line => line.QuestAreaMstId == questAreaMstId && line.QuestStageMstId == 0);

    /// <summary>
    /// Builds on GetByQuestAreaMstId, so lines of the area's stages are left out here too. That
    /// method alone doesn't look at the event and returns the lines of all events mixed.
    /// </summary>
    public List<QuestStoryModel> GetEventAreaStory(int questAreaMstId, int questEventMstId) =>
        GetByQuestAreaMstId(questAreaMstId).FindAll(line => line.QuestEventMstId == questEventMstId);

    /// <summary>
    /// Goes by stage and event without asking for the area, since a stage has only one.
    /// </summary>
    public List<QuestStoryModel> GetEventStageStory(int questStageMstId, int questEventMstId) =>
        GetAll().FindAll(line => line.QuestStageMstId == questStageMstId && line.QuestEventMstId == questEventMstId);
}
