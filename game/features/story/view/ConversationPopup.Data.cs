using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.Tutorial;
using Engine;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.Common;

public sealed partial class ConversationPopup
{
    public enum StoryType { Tutorial = 0, Quest = 1 }

    /// <summary>A line of the script.</summary>
    public sealed record StoryData
    {
        public StoryData() { }

        public StoryData(TutorialStoryMstModel line)
        {
            storyNo = line.StoryNo;
            storyText = line.StoryText;
            voice = line.Voice;
            locationType = line.LocationType;
            characterType = line.CharacterType;
            qiraMemberMstId = line.QiraMemberMstId;
            emotionType = line.EmotionType;
        }

        public StoryData(QuestStoryModel line)
        {
            storyNo = line.StoryNo;
            storyText = line.StoryText;
            voice = line.Voice;
            locationType = line.LocationType;
            characterType = line.CharacterType;
            qiraMemberMstId = line.QiraMemberMstId;
            emotionType = line.EmotionType;
            memberAssetBundleName = line.MemberAssetBundleName;
            memberResourceName = line.MemberResourceName;
            characterSizeType = line.CharacterSizeType;
        }

        public int storyNo { get; set; }

        /// <summary>May hold "[神推し]", the player's favourite, and "[コーチ名]", their own name.</summary>
        public string storyText { get; set; } = "";

        /// <summary>A picture of the member's for this story; none for the usual one.</summary>
        public string? memberAssetBundleName { get; set; }
        public string? memberResourceName { get; set; }

        public int locationType { get; set; }
        public int characterType { get; set; }

        /// <summary>From 0, small, to 4.</summary>
        public int characterSizeType { get; set; }

        public int qiraMemberMstId { get; set; }
        public int emotionType { get; set; } = (int)EmotionType.Default;

        /// <summary>The number of what the member says; empty or "NULL" for nothing.</summary>
        public string? voice { get; set; }
    }

    /// <param name="favoriteQiraMemberId">Who speaks the favourite's lines.</param>
    /// <param name="background">Covers the scene.</param>
    /// <param name="isEventQuestStory">With pictures made for this story, which stand by their sizes.</param>
    public sealed record ConversationPopupData(List<StoryData> storyDataList, int favoriteQiraMemberId, StoryType storyType, int objectId,
        PopupMaskType popupMaskType, Sprite? background, bool isEventQuestStory = false)
    {
        public ConversationPopupData(IEnumerable<QuestStoryModel>? lines, int favoriteQiraMemberId)
            : this(lines, favoriteQiraMemberId, StoryType.Quest, 0, PopupMaskType.Default, null, false) { }

        public ConversationPopupData(IEnumerable<QuestStoryModel>? lines, int favoriteQiraMemberId, StoryType storyType, int objectId,
            PopupMaskType popupMaskType, Sprite? background, bool isEventQuestStory)
            : this([.. (lines ?? []).Select(static line => new StoryData(line))],
                favoriteQiraMemberId, storyType, objectId, popupMaskType, background, isEventQuestStory)
        { }

        public ConversationPopupData(IEnumerable<TutorialStoryMstModel>? lines, int favoriteQiraMemberId)
            : this([.. Told(lines ?? [], favoriteQiraMemberId).Select(static line => new StoryData(line))],
                favoriteQiraMemberId, StoryType.Tutorial, 0, PopupMaskType.Default, null)
        { }

        /// <summary>The guide doesn't ask after herself: as the player's favourite she leaves out the lines for others.</summary>
        static IEnumerable<TutorialStoryMstModel> Told(IEnumerable<TutorialStoryMstModel> lines, int favorite)
        {
            var next = 0;
            foreach (var line in lines)
            {
                if (line.TutorialStoryMstId < next) continue;
                yield return line;
                var branches = line is { CharacterType: (int)CharacterType.FavoriteMember, NextTutorialStoryMstId: not 0 };
                if (branches && favorite == NaviMemberMstId) next = line.NextTutorialStoryMstId;
            }
        }
    }
}
