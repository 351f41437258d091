using System.Collections;
using Duzoru.AssetBundle.Background;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestMenu;

// What is said over the list: the stories of area and stage, and the tutorial's guide.
public sealed partial class QuestMenuStageSelectController
{
    static readonly Popup<ConversationPopup.ConversationPopupData> StoryPopup = new(nameof(ConversationPopup));

    PopupView? miniConversionPopupView;
    int miniConversionIndex;

    IEnumerator TellStories()
    {
        var stories = QuestStoryModelRepository.Instance;
        var area = areaMstData.QuestAreaMstId;
        if (getStageListRes.isQuestStory && questMapGroupLv == QuestMapGroupLv.Normal)
            yield return Tell(isEvent ? stories.GetEventAreaStory(area, questEventMstId) : stories.GetByQuestAreaMstId(ShownAreaId));
        if (getStageListRes.targetStageMstId != 0)
            yield return Tell(stories.GetEventStageStory(getStageListRes.targetStageMstId, questEventMstId));
    }

    /// <summary>Ends when the player has read it. A story with a background of its own has its music too.</summary>
    IEnumerator Tell(List<QuestStoryModel> lines)
    {
        if (lines.Count == 0) yield break;
        var (favorite, first) = (userModel.FavoriteQiraMember1, lines[0]);
        if (first is { BackgroundAssetBundleName.Length: > 0, BackgroundResourceName.Length: > 0 })
        {
            Sprite? background = null;
            EventMask.Instance?.Show(MaskType.Scene);
            yield return QuestOutBackgroundAssetLoader.Instance.LoadQuestOutBackground(first.BackgroundAssetBundleName,
                first.BackgroundResourceName, loaded => background = loaded);
            Open(StoryPopup, new(lines, favorite, ConversationPopup.StoryType.Quest, 0, PopupView.PopupMaskType.Default, background, true));
            // after the opening, which notes the music to come back to
            PlayStoryMusic();
        }
        else Open(StoryPopup, new(lines, favorite));
        yield return Wait.Until(() => !IsActivePopupInPopupList(StoryPopup.Name));
    }

    void PlayStoryMusic()
    {
        var sheet = HeldEvent is { CueSheetName: not "" and var own } ? own : areaMstData.CueSheetName;
        var cue = HeldEvent is { CueName: not "" and var ownCue } ? ownCue : areaMstData.CueName;
        if (sheet == "" || cue == "") return;
        SoundManager.Instance?.LoadCueSheet(sheet, isStreamingFiles: true);
        SoundManager.Instance?.Play(sheet, cue);
    }

    /// <summary>In each of the tutorial's three quests the guide points at the stage, and then at the button that starts it.</summary>
    IEnumerator CheckTutorial()
    {
        yield return tutorialType switch
        {
            TutorialType.QuestPlay1 => StartFirstQuestPlay(),
            TutorialType.QuestPlay2 => StartSecondQuestPlay(),
            TutorialType.QuestPlay3 => StartThirdQuestPlay(),
            _ => null,
        };
    }

    IEnumerator StartFirstQuestPlay() => PointTheWay(firstGroup: 3);
    IEnumerator StartSecondQuestPlay() => PointTheWay(firstGroup: 4);
    IEnumerator StartThirdQuestPlay() => PointTheWay(firstGroup: 1);

    IEnumerator PointTheWay(int firstGroup)
    {
        // the list makes its rows at the end of the frame
        yield return null;
        var target = miniConversionIndex switch
        {
            0 => stageListScroll.GetFirstCell(),
            1 => (popupParts?.Popup as QuestMenuStartConfirmPopupView)?.AcceptButton,
            _ => null,
        };
        if (target == null) yield break;
        yield return Guide(firstGroup + miniConversionIndex++, target, () => miniConversionPopupView = popupParts?.Popup);
    }
}
