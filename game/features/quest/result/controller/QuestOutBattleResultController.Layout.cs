/*
 * Moves the screen through its two layouts. The Initialize methods first set the parts outside the
 * view, or for a loss straight at their final places; SlideIn then brings in the gains and starts
 * the coach count, and StartCoachList later swaps them for the coach list and the closing button.
 * InitializeCommonView has to run first, because it measures windowWidth, by which the other
 * methods place and slide parts. Both routines set animState before they wait for the loaded data,
 * and the end of their slides moves it on.
 */
using System.Collections;
using Duzoru.Net.Common;
using Duzoru.View.QuestOutBattleResult;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using static Duzoru.Manager.Tutorial.TutorialManager;

namespace Duzoru.Controller.QuestOutBattleResult;

// Where the parts of the screen wait, and how they come and go.
public sealed partial class QuestOutBattleResultController
{
    const float initialOffsetY = 200, Aside = 100, AvatarX = -216, ButtonY = -100, CoachTitleY = -35, CoachListY = 17.5f, GoneX = -1200;
    const float Quick = 0.2f, Slow = 0.3f;
    const string CloseText = "閉じる";

    float windowWidth;

    /// <summary>All that is seen; hidden until there is a result to show.</summary>
    [Authored] Node mainCanvasTransform = null!;
    [Authored] Node subTitleParts = null!;
    [Authored] Text stageNameText = null!;
    [Authored] Node overlays = null!;
    /// <summary>Leaves at any moment.</summary>
    [Authored] Node resultButton = null!;

    [Authored] Node rewardItemListParts = null!;
    [Authored] RewardScrollViewParts rewardScrollViewParts = null!;
    [Authored] Group rewardCanvasGroup = null!;
    [Authored] Group stampCanvasGroup = null!;
    [Authored] Group rankingCanvasGroup = null!;
    [Authored] Group lovePointCanvasGroup = null!;

    [Authored] Node coachMenuRectTransform = null!;
    [Authored] Node coachSubTitleImage = null!;
    [Authored] Node coachParts = null!;
    [Authored] Text coachFollowNumText = null!;
    [Authored] Node[] lossParts = [];
    [Authored] Text comfortText = null!;
    [Authored] Node[] winParts = [];

    [Authored] Node underMenu = null!;
    [Authored] Node backgroundUnderMenu = null!;
    [Authored] Node okButton = null!;
    [Authored] Text okText = null!;

    Node[] GainPanels => [coachPointParts.Node, ringPointParts.Node, goldPointParts.Node];

    public void InitializeCommonView()
    {
        mainCanvasTransform.Active = true;
        // A loss needs no early way out, as it opens in its last state with the closing button
        // shown.
        resultButton.Active = !IsTutorial && IsWin;
        windowWidth = pageParts!.Parent!.Area!.Size.X;
        orvendPointParts.Node.Active = questResult.orvendData != null;
        // Waits left of the view, and the gain panels right of it: with a width of 300 they stand
        // at -400 and 400, and both slide to 0.
        PutX(orvendPointParts.Node, -Aside - orvendPointParts.Node.Area!.Size.X);
        foreach (var panel in GainPanels) PutX(panel, panel.Area!.Size.X + Aside);
        PutX(rewardItemListParts, windowWidth);
        ShowFollowed();
        stageNameText.Content = questStageMstModel.Name ?? "";
    }

    public void InitializeWinResultView()
    {
        InitializeCommonView();
        PutY(coachSubTitleImage, HeightOf(coachSubTitleImage) + initialOffsetY);
        PutX(coachParts, windowWidth);
        // With a menu 120 high this is -320. The slide in starts from -120 all the same, since its
        // tween writes the position itself.
        PutY(okButton, -initialOffsetY - HeightOf(underMenu));
    }

    public void InitializeLoseResultView()
    {
        InitializeCommonView();
        PutY(coachSubTitleImage, CoachTitleY);
        PutY(coachParts, CoachListY);
        foreach (var part in (Node[])[subTitleParts, avatarPosition, rewardItemListParts, .. GainPanels, .. winParts]) part.Active = false;
        foreach (var part in lossParts) part.Active = true;
        comfortText.Content = questResult.comfort ?? "";
        ShowCloseButton();
        // A loss plays no slides, so the menu is put at once where ChangeUnderMenu would bring it.
        PutY(underMenu, ButtonY);
    }

    public void InitializeWinResultReawrdListView()
    {
        // Pages must be switched on or off before SetData, because the filter takes only the
        // active ones. The love point page is taken as it stands. Without stamps or an event, at
        // most the reward and love point pages are left, in that order.
        stampCanvasGroup.Node.Active = IsStampView();
        rankingCanvasGroup.Node.Active = isQuestEvent;
        Group[] pages = [rewardCanvasGroup, stampCanvasGroup, rankingCanvasGroup, lovePointCanvasGroup];
        rewardScrollViewParts.SetData([.. pages.Where(static page => page.Node.Active)]);
    }

    public void StartSlideInParamAnimation()
    {
        const float Step = 0.05f, Last = 0.15f;
        Slide(avatarParts, AvatarX, Slow).Ease(Ease.OutCirc);
        // The gain panels start at 0, 0.05 and 0.1 seconds and the award's at 0.15. That one ends
        // at 0.35 together with the reward list, whose end starts the counting, so no panel is
        // still moving by then.
        foreach (var (index, panel) in GainPanels.Append(orvendPointParts.Node).Index()) Slide(panel, 0, Quick).Delay(index * Step);
        Tween.Value(-HeightOf(underMenu), ButtonY, Quick, y => PutY(okButton, y)).Delay(Last).On(this);
        Slide(rewardItemListParts, 0, Quick).Delay(Last).OnComplete(() =>
        {
            animState = AnimationState.CoachExp;
            StartCoachExpAnimation();
        });
    }

    public void StartCoachListAnimation()
    {
        resultButton.Active = false;
        ChangeSubTitle();
        ChangeUnderMenu();
        Slide(avatarPosition, -windowWidth, Slow);
        foreach (var (index, panel) in GainPanels.Index()) Slide(panel, windowWidth, Quick).Delay(index * 0.05f);
        Slide(orvendPointParts.Node, -windowWidth, Quick).Delay(0.1f);
        ChangeViewContents();
    }

    public void ChangeSubTitle() => new Sequence().On(this)
        .Append(subTitleParts.Area!.SlideYTo(HeightOf(subTitleParts) + initialOffsetY, Slow))
        .Append(Tween.Value(HeightOf(coachSubTitleImage), CoachTitleY, Slow, y => PutY(coachSubTitleImage, y)));

    /// <summary>
    /// The button changes its text and sound while the menu is below the view, so the swap isn't
    /// seen.
    /// </summary>
    public void ChangeUnderMenu() => new Sequence().On(this)
        .Append(underMenu.Area!.SlideYTo(-initialOffsetY - HeightOf(underMenu), Slow))
        .Call(ShowCloseButton)
        .Append(underMenu.Area!.SlideYTo(ButtonY, Slow));

    /// <summary>
    /// The two slides of 0.3 seconds run one after the other, and the state becomes EndCoachList
    /// only after both. The reward list is switched off between them, once it is out of view.
    /// </summary>
    public void ChangeViewContents() => new Sequence().On(this)
        .Append(rewardItemListParts.Area!.SlideXTo(-windowWidth, Slow))
        .Call(() => rewardItemListParts.Active = false)
        .Append(coachParts.Area!.SlideXTo(0, Slow))
        .Call(() =>
        {
            animState = AnimationState.EndCoachList;
            nextAnimationLock = IsTutorial;
            // tutorialType is read again after this call, so if the call changes the step, the
            // next test sees the new one.
            if (IsTutorial) CheckTutorial();
            // the guide's last words are about the button that is free now
            if (tutorialType == TutorialType.QuestFinish) CheckTutorial();
        });

    /// <summary>The two leave by themselves, while the rest fades with the scene.</summary>
    public void CoachMenuTransitionAnimation()
    {
        foreach (var menu in (Node[])[coachMenuRectTransform, underMenu]) Slide(menu, GoneX, 0.6f);
    }

    static float HeightOf(Node part) => part.Area!.Size.Y;
    static void PutX(Node part, float x) => part.Area!.AnchoredPosition = part.Area.AnchoredPosition with { X = x };
    /// <summary>
    /// Unlike PutX, which keeps the Y, this sets X to 0. A part that needs both has to get its Y
    /// first.
    /// </summary>
    static void PutY(Node part, float y) => part.Area!.AnchoredPosition = new(0, y);

    Tween Slide(Node part, float x, float seconds) => part.Area!.SlideXTo(x, seconds).On(this);

    void ShowCloseButton()
    {
        okText.Content = CloseText;
        okButton.Get<SoundEventTrigger>()!.Type = CommonSeType.SeButtonCloseClick;
        backgroundUnderMenu.Active = false;
    }

    IEnumerator SlideIn()
    {
        animState = AnimationState.SlideInParam;
        yield return Busy.While(Wait.Until(() => IsStartSlideInParamAnimation));
        StartSlideInParamAnimation();
    }

    IEnumerator StartCoachList()
    {
        animState = AnimationState.CoachList;
        yield return Wait.Until(() => IsStartCoachAnimation);
        StartCoachListAnimation();
    }
}
