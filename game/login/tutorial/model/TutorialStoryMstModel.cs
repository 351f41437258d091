using Duzoru.Data.Mst;

namespace Duzoru.Model.Tutorial;

/// <summary>A line of a newcomer's story.</summary>
public sealed class TutorialStoryMstModel(TutorialStoryMstRecord tutorialStoryMstRecord)
{
    public int TutorialStoryMstId => tutorialStoryMstRecord.tutorialStoryMstId;
    public int TutorialMstId => tutorialStoryMstRecord.tutorialMstId;

    /// <summary>Which conversation of its step it belongs to.</summary>
    public int Group => tutorialStoryMstRecord.group;

    public int StoryNo => tutorialStoryMstRecord.storyNo;
    public string StoryText => (tutorialStoryMstRecord.storyText ?? "").Replace("\\n", "\n", StringComparison.Ordinal);
    public int LocationType => tutorialStoryMstRecord.locationType;
    public int CharacterType => tutorialStoryMstRecord.characterType;
    public int EmotionType => tutorialStoryMstRecord.emotionType;
    public string? Voice => tutorialStoryMstRecord.voice;
    public int QiraMemberMstId => tutorialStoryMstRecord.qiraMemberMstId;

    /// <summary>Where the story goes on when the favourite is the guide herself; 0 for the next line.</summary>
    public int NextTutorialStoryMstId => tutorialStoryMstRecord.nextTutorialStoryMstId;
}

/// <summary>A line that the guide says over a screen.</summary>
public sealed class TutorialMiniStoryMstModel(TutorialMiniStoryMstRecord tutorialMiniStoryMstRecord)
{
    [Spare] public int TutorialMiniStoryMstId => tutorialMiniStoryMstRecord.tutorialMiniStoryMstId;
    public int TutorialMstId => tutorialMiniStoryMstRecord.tutorialMstId;
    public int Group => tutorialMiniStoryMstRecord.group;
    public int StoryNo => tutorialMiniStoryMstRecord.storyNo;
    public string? StoryText => tutorialMiniStoryMstRecord.storyText;
    public int EmotionType => tutorialMiniStoryMstRecord.emotionType;

    /// <summary>What is shown with it, by the conversations' own numbers.</summary>
    public int Status => tutorialMiniStoryMstRecord.status;

    /// <summary>Which of the things it is, from 1.</summary>
    public int Value => tutorialMiniStoryMstRecord.value;
}
