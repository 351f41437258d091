/*
 * Runs the told steps of the tutorial in one scene. Begin loads the user and the current step, and
 * Continue then picks what that step plays. Sequences advance through Next: a part shows a
 * conversation, EndConversation hides it and calls Continue, and the shared counter step selects
 * the part that follows. ChangeName and NaviConversation tell all their lines in one talk and act
 * when it is over. userModel must be set before a conversation opens, and currentTutorialType
 * before lines are fetched.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.Tutorial;
using Duzoru.View.Common;
using Duzoru.View.Tutorial;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;
using Zephan.Attribution;
using static Duzoru.Config.AppDefine;
using TutorialType = Duzoru.Manager.Tutorial.TutorialManager.TutorialType;

namespace Duzoru.Controller.Tutorial;

/// <summary>Plays those steps of the tutorial that are told: each is a row of conversations, with something to do between them.</summary>
public sealed partial class TutorialStoryController : BaseController, ISkipEventHandler
{
    const int choseVoiceId = 113;

    /// <summary>Counts the newcomers who came to the end.</summary>
    const string FinishedToken = "k0dama";

    /// <summary>
    /// Empty while lines are on their way, which is how OnSkip knows that there is nothing to skip
    /// yet.
    /// </summary>
    List<TutorialStoryMstModel> tutorialStoryMstModelList = [];
    UserModel userModel = null!;
    TutorialType currentTutorialType = TutorialType.Undefined;

    /// <summary>How much of the current sequence has begun.</summary>
    int step;

    [Authored] Node tutorialBackgroundParts = null!;
    [Authored] Node skipButton = null!;
    [Authored] TutorialGetFavoriteParts tutorialGetFavoriteParts = null!;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>
    /// The steps that are played part by part through Next; OnSkip acts only in these.
    /// </summary>
    bool HasSequence => currentTutorialType is TutorialType.WorldStory or TutorialType.FavoriteSelect or TutorialType.GetFavoriteCard;

    static TutorialManager Tutorial => TutorialManager.Instance!;

    public override void OnTransitionSceneBackStart() { }

    /// <summary>
    /// Each call runs one part: steps 0 to 3 give Fetch, group 1, group 2 and Report. One more call
    /// has Math.Min(4, 3) = 3 and reports again.
    /// </summary>
    public void StartWorldStory() => Next(Fetch, () => Tell(1), () => Tell(2), Report);
    public void StartFavoriteSelect() =>
        Next(Fetch, () => Tell(1), () => Tell(2), () => OnTransitionSceneStart(SceneType.ChangeFavoriteMember));
    /// <summary>
    /// The gift stands between the two groups, so ShowGift has to call Continue itself; no
    /// conversation ends there to do it.
    /// </summary>
    public void StartGetFavoriteCard() => Next(Fetch, () => Tell(1), ShowGift, () => Tell(2), Report);

    public void StartNaviConversation() => Run(TellAll());

    /// <summary>As if the conversation had ended. Lines that are still on their way can't be skipped.</summary>
    public void OnSkip()
    {
        if (!HasSequence || tutorialStoryMstModelList.Count == 0) return;
        // An open conversation is only told to skip, as its own end leads to Continue. Calling
        // Continue here as well could move the sequence on by two parts.
        if (popupParts?.Popup is ConversationPopup conversation) conversation.Skip();
        else Continue();
    }

    /// <summary>
    /// The popup is found by its class name, and the user's first favourite member goes along with
    /// the lines.
    /// </summary>
    public void ShowConversationPopup(IEnumerable<TutorialStoryMstModel> lines) =>
        OnShowPopup(nameof(ConversationPopup), new ConversationPopup.ConversationPopupData(lines, userModel.FavoriteQiraMember1), null);

    /// <summary>The next one opens when this one has gone.</summary>
    public override void EndConversation(ConversationPopup popup)
    {
        base.EndConversation(popup);
        // Continue waits until the popup is hidden, because the next part may open another of the
        // same kind.
        OnHidePopup(popup, Continue);
    }

    /// <summary>
    /// The state is matched by the class's name, so renaming TutorialGetFavoriteParts without the
    /// animator's state would silence the sound.
    /// </summary>
    public override void OnEnterState(Animator animator, StateInfo state, int layer)
    {
        if (state.Is(nameof(TutorialGetFavoriteParts)))
            SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().SeTutorialAnimation);
    }

    protected override void OnStarted()
    {
        // Runs beside Begin, so the story doesn't wait for the background.
        Run(ShowBackground());
        var music = DefaultContainer.Resolve<ICommonBgmConfig>().BgmCommon;
        SoundManager.Instance?.LoadCueSheet(music.cueSheetName!, isStreamingFiles: true);
        SoundManager.Instance?.Play(music);
        Run(Begin());
    }

    IEnumerator Begin()
    {
        UserModel? user = null;
        UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, onError: null);
        // The user may come from the cache or later from a download; the wait covers both.
        yield return Wait.Until(() => user != null);
        userModel = user!;
        // Has to be known before any line is fetched, because FetchLines uses its number as the
        // step's id.
        yield return Tutorial.AsyncGetNowTutorial(now => currentTutorialType = now, onError: null);
        switch (currentTutorialType)
        {
            case TutorialType.WorldStory or TutorialType.FavoriteSelect or TutorialType.GetFavoriteCard:
                Continue();
                break;
            case TutorialType.ChangeName:
                // Returns once the popup has been asked for, not when it has been read, so the
                // voice is started without waiting for the reader. The name is asked for when
                // EndConversation reaches Continue.
                yield return TellAll();
                SetupVoice(userModel.FavoriteQiraMember1);
                PlayVoice(userModel.FavoriteQiraMember1, choseVoiceId);
                break;
            case TutorialType.NaviConversation:
                StartNaviConversation();
                break;
            default:
                // Steps that aren't told here are left to GoTo, which goes home or lets the
                // manager choose the scene.
                GoTo(currentTutorialType);
                break;
        }
    }

    IEnumerator ShowBackground()
    {
        var (page, ready) = (tutorialBackgroundParts.Copy(), false);
        // Hidden until Setup calls back, so that no half-loaded page is seen.
        page.Active = false;
        page.Get<TutorialBackgroundParts>()!.Setup(TutorialBackgroundParts.TutorialBackgroundType.Story, () => ready = true);
        yield return Wait.Until(() => ready);
        yield return SetBackground(page, null);
    }

    void Continue()
    {
        switch (currentTutorialType)
        {
            case TutorialType.WorldStory: StartWorldStory(); break;
            case TutorialType.FavoriteSelect: StartFavoriteSelect(); break;
            case TutorialType.ChangeName: StartChangeName(); break;
            case TutorialType.GetFavoriteCard: StartGetFavoriteCard(); break;
            // Reached when the last talk has ended. The event is tracked before the step is
            // reported, and the step that comes back is ignored: the quest menu follows in any
            // case.
            case TutorialType.NaviConversation:
                ZephanAttribution.TrackEvent(FinishedToken);
                Tutorial.UpdateTutorialStep(currentTutorialType, _ => OnTransitionSceneStart(SceneType.QuestMenuTop));
                break;
        }
    }

    /// <summary>Begins the sequence's next part; the last one as often as it takes.</summary>
    void Next(params Action[] parts) => parts[Math.Min(step++, parts.Length - 1)]();

    void Fetch()
    {
        // A new list instead of a cleared one: a conversation may still hold a query over the old
        // list.
        tutorialStoryMstModelList = [];
        skipButton.Active = true;
        // Continue calls Next again, now with step raised, so the first conversation opens as soon
        // as the lines are there.
        FetchLines(Continue);
    }

    void FetchLines(Action then) => TutorialStoryMstModelRepository.Instance.GetByTutorialMstId((int)currentTutorialType, lines =>
    {
        tutorialStoryMstModelList = lines;
        then();
    });

    IEnumerator TellAll()
    {
        var fetched = false;
        FetchLines(() => fetched = true);
        yield return Wait.Until(() => fetched);
        ShowConversationPopup(tutorialStoryMstModelList);
    }

    /// <summary>
    /// Lines of other groups are left out; a group without lines still opens a popup.
    /// </summary>
    void Tell(int group) => ShowConversationPopup(tutorialStoryMstModelList.Where(line => line.Group == group));

    void ShowGift()
    {
        // No conversation is open during the gift, so a skip would call Continue at once and start
        // the second talk over it.
        skipButton.Active = false;
        // After an error ShowGift itself is repeated, not Next, so step stays where it is and no
        // part is lost.
        TutorialApi.GetTutorialCardMstId(answer => Run(tutorialGetFavoriteParts.SetView(answer!.cardMstId, () =>
        {
            skipButton.Active = true;
            Continue();
        })), errors => OnShowErrorPopup(errors, ShowGift, null));
    }

    /// <summary>
    /// The manager hands back the step that follows, and GoTo takes it from there.
    /// </summary>
    void Report() => Tutorial.UpdateTutorialStep(currentTutorialType, GoTo);

    /// <summary>Whoever has nothing more to learn is at home.</summary>
    void GoTo(TutorialType next)
    {
        if (next == TutorialType.Finish) OnTransitionSceneStart(SceneType.MyPage);
        else Tutorial.TutorialTransition();
    }
}
