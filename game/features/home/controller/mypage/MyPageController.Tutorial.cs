/*
 * Guides a new player through two lessons at home, chosen by tutorialType. In MypageSend the
 * conversation comes first, and its end starts the guide at the quest button; in QuestFinish the
 * guild lines come first, and their end leads on to the mission button. Teach waits for a quiet
 * screen, loads the lines of the step and hands them to Guide, which opens the popup. EndsLesson
 * tells the scene change whether the player went where she was sent.
 */
using System.Collections;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.MyPage;

// A new player comes home twice: to be sent to her first quest, and after her third.
public sealed partial class MyPageController
{
    /// <summary>
    /// Compared with each line's Group to split the QuestFinish step into its two parts.
    /// </summary>
    const int GuildLines = 2, MissionLines = 3;

    static readonly Popup<ConversationPopup.ConversationPopupData> Conversation = new(nameof(ConversationPopup));
    static readonly Popup<MiniConversationPopup.MiniConversationPopupData> MiniConversation = new(nameof(MiniConversationPopup));

    [Authored] Node questButtleButton = null!;
    [Authored] Node missionButton = null!;

    /// <summary>
    /// While true, entry skips bonuses and notices, and the favourite's loop ends at once, so that
    /// nothing talks over the lesson.
    /// </summary>
    bool IsLesson => tutorialType is TutorialType.MypageSend or TutorialType.QuestFinish;

    public IEnumerator StartMyPageSendTutorial() =>
        TutorialStoryMstModelRepository.Instance.AsyncGetByTutorialMstId((int)tutorialType, ShowConversationPopup);

    /// <summary>
    /// Only the first half: EndMiniConversation starts the second when this popup ends.
    /// </summary>
    public IEnumerator StartQuestFinishTutorial() => Teach(GuildLines, mainView.GuildParts.Node, isWaiting: false);

    public IEnumerator StartQuestFinishTutorialPhaseSecond() => Teach(MissionLines, missionButton, isWaiting: true);

    public void ShowConversationPopup(IEnumerable<TutorialStoryMstModel> storyMstModelList) =>
        Open(Conversation, new(storyMstModelList, userModel.FavoriteQiraMember1));

    public override void EndConversation(ConversationPopup popup)
    {
        base.EndConversation(popup);
        // Teach can be started right away, since it waits by itself until no popup is left.
        if (tutorialType == TutorialType.MypageSend) Run(Teach(group: null, questButtleButton, isWaiting: true));
    }

    public override void EndMiniConversation(MiniConversationPopup popup)
    {
        base.EndMiniConversation(popup);
        if (tutorialType == TutorialType.QuestFinish) Run(StartQuestFinishTutorialPhaseSecond());
    }

    /// <param name="group">Nothing for all lines of the step.</param>
    IEnumerator Teach(int? group, Node shown, bool isWaiting)
    {
        // the guide can only point at what has come to rest
        yield return Wait.Until(() => isMainViewShown && popupParts?.Popup == null);
        // With group 2 only lines whose Group is 2 are shown; with null the whole step is.
        yield return TutorialMiniStoryMstModelRepository.Instance.AsyncGetByTutorialMstId((int)tutorialType,
            lines => Guide(lines.Where(line => group == null || line.Group == group), shown, isWaiting));
    }

    /// <summary>
    /// Doesn't depend on the tutorial step: the guild reminder passes lines of its own through here
    /// too.
    /// </summary>
    void Guide(IEnumerable<TutorialMiniStoryMstModel> lines, Node shown, bool isWaiting) =>
        Open(MiniConversation, new(lines, shown, isWaiting));

    /// <summary>Whether going there is what the player was asked to do.</summary>
    bool EndsLesson(string sceneName) => (tutorialType, sceneName)
        is (TutorialType.MypageSend, nameof(SceneType.QuestMenuTop)) or (TutorialType.QuestFinish, nameof(SceneType.Mission));
}
