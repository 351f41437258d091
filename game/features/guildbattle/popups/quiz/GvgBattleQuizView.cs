/*
 * Runs the cycle of questions. After Init has set the background and rewards, QuizSetup resets the
 * window and starts LoadSkeleton and StartQuiz side by side. StartQuiz picks a question, readies
 * the buttons and starts the text and picture routines; the answer then leads through ShowResult
 * to another StartQuiz or to EndQuiz. EndQuiz stops the routines, resets the counters and fades
 * the window out.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.Quiz;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>
/// Asks one question after the other until the player's SP is full or she closes it; her favourite member guesses along. It lies over the
/// battle by itself, and not in the list of popups.
/// </summary>
public sealed partial class GvgBattleQuizView : PopupView
{
    public enum QuizType { TrueOrFalse = 1, Selection2 = 2, Selection3 = 3, Selection4 = 4 }

    const float quizStartDelay = 1.5f, quizEndDelay = 1, LetterTime = 0.03f, ClosingTime = 0.5f, quizImageHeight = 327;
    const int sortingOrder = 500, QuestionsInCycle = 5;

    static readonly Vector3 skeletonSize = new(40, 40, 1), skeletonStartPosition = new(0, -533, 0);

    [Authored] Text quizText = null!;
    [Authored] Image quizImage = null!;
    [Authored] GvgBattleQuizAnswerButton quizYesButton = null!, quizNoButton = null!;
    [Authored] Node quizWindow = null!, closeButton = null!, quizStart = null!, characterSkeletonObject = null!;

    /// <summary>Stands in the picture's place for a question that has none.</summary>
    [Authored] Node noPicture = null!;

    LineReveal? typing;
    QuizModel? nowQuizModel;
    SkeletonAvatar? skeletonCharacter;
    /// <summary>
    /// Holds the effect copied last, which may also be the mark for a right or wrong answer.
    /// </summary>
    Node? quizStartEffect;
    Node quizBackgroundImage = null!;
    int nowDiffculty = 1, quizPlayCount = 1, selectedQuizId;
    /// <summary>
    /// True while the window fades out. The node is still active then, so QuizSetup does nothing
    /// either until the fade is over.
    /// </summary>
    bool isQuizClosing;

    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    /// <param name="backGroundImage">Hides the stage while a question is asked.</param>
    public void Init(Node backGroundImage)
    {
        quizBackgroundImage = backGroundImage;
        rightAnswerRecoverSp = CurrentBattle.RightAnswerRecoverSp;
        wrongAnswerRecoverSp = CurrentBattle.WrongAnswerRecoverSp;
    }

    public void QuizSetup()
    {
        if (Node.Active) return;
        // Switches off the view's own node too, which is switched on again below. Scale and alpha
        // are reset because EndQuiz leaves them at 0.8 and 0.
        HideObjects();
        nowSp = OwnMember.GvgSp;
        Node.Scale = Vector3.One;
        Get<Group>()!.Alpha = 1;
        quizWindow.Scale = new Vector3(1, 0, 1);
        Node.Active = true;
        InstantiateEffect(quizStart, quizStartDelay);
        // Keeps a figure that is fully set up from an earlier quiz. One whose loading was cut
        // short is built anew.
        if (skeletonCharacter is not { isSetuped: true }) Run(LoadSkeleton());
        Ui.QuizTimerShow(quizStartDelay);
        Run(StartQuiz(quizStartDelay));
        GvgSounds.Play(static sounds => sounds.SeQuizEnter);
    }

    public void EndQuiz()
    {
        if (isQuizClosing) return;
        // Stops a question or a figure that is still being prepared, so that neither goes on in a
        // closing window.
        StopRoutines();
        // The effect hangs under the view's parent, so fading this node wouldn't hide it.
        if (quizStartEffect.IsAlive()) quizStartEffect.Active = false;
        isQuizClosing = true;
        isAnswered = false;
        nowDiffculty = 1;
        quizPlayCount = 1;
        quizYesButton.Lock();
        quizNoButton.Lock();
        Ui.QuizTimerHide();
        quizBackgroundImage.Active = false;
        skeletonCharacter?.Node.Active = false;
        Node.ScaleTo(0.8f, ClosingTime).Ease(Ease.OutCubic);
        // The node goes off only when the fade ends, and the closing flag falls with it, so the
        // quiz can be opened again.
        Get<Group>()!.FadeTo(0, ClosingTime).OnComplete(() => (isQuizClosing, Node.Active) = (false, false));
    }

    public void HideObjects()
    {
        foreach (var part in new[] { Node, spBarParts, quizWindow, quizYesButton.Node, quizNoButton.Node, closeButton, quizRightAnswer })
            part.Active = false;
        ShowEmotion(null);
    }

    /// <summary>Two easy ones, two that are harder, and a hard one.</summary>
    public void SetupQuizDifficulty() => nowDiffculty = (quizPlayCount + 1) / 2;

    IEnumerator LoadSkeleton()
    {
        skeletonCharacter?.Node.Destroy();
        var figure = characterSkeletonObject.Copy(Node);
        // out of sight, and not switched off, while the figure dresses
        figure.Scale = Vector3.Zero;
        figure.SetLayerBelow(Node.Layer);
        skeletonCharacter = figure.Get<SkeletonAvatar>()!;
        yield return SetSkeletonSortingLayer();
        // A costume id of 0 or less becomes 1.
        var costume = Math.Max(OwnMember.CurrentCostumeMstId, 1);
        yield return Together.Await(done => skeletonCharacter.Setup(OwnMember.FavoriteQiraMember, costume, done));
    }

    /// <summary>In front of the quiz, and behind any popup.</summary>
    IEnumerator SetSkeletonSortingLayer()
    {
        skeletonCharacter!.SetSortingInfo("MainUI", sortingOrder);
        yield break;
    }

    IEnumerator StartQuiz(float delay)
    {
        yield return Wait.Seconds(delay);
        quizBackgroundImage.Active = true;
        ShowSpBar();
        SetupQuizDifficulty();
        var quiz = QuizModelRepository.Instance.FindByDifficultyRandom(nowDiffculty, selectedQuizId);
        // Checks the member's own SP, not nowSp. The quiz also ends when no question is found, and
        // only then with a message.
        if (OwnMember.IsMaxSp || quiz == null)
        {
            if (quiz == null) Ui.ShowSystemMessage("出題できるクイズがありません");
            EndQuiz();
            yield break;
        }

        nowQuizModel = quiz;
        selectedQuizId = quiz.quizMstId;
        // Runs 1, 2, 3, 4, 5 and back to 1, as 5 % 5 + 1 = 1. It moves on after the difficulty is
        // set, so it already counts for the next question.
        quizPlayCount = quizPlayCount % QuestionsInCycle + 1;
        var isYesOrNo = (QuizType)quiz.quizType == QuizType.TrueOrFalse;
        quizYesButton.Prepare(quiz.quizMstId, isYesOrNo && quiz.isRightAnswer1 != 0);
        // If both answers are flagged as right, only the yes button counts as right.
        quizNoButton.Prepare(quiz.quizMstId, isYesOrNo && quiz.isRightAnswer1 == 0 && quiz.isRightAnswer2 != 0);
        ShowEmotion(null);
        // Brings back the close button that AnswerWaiting hid.
        quizWindow.Active = closeButton.Active = true;
        quizWindow.ScaleYTo(1, 0.3f).Ease(Ease.InQuad);
        Run(ShowQuizText());
        Run(QuizImageShow());

        var figure = skeletonCharacter!.Node;
        figure.Active = true;
        // Ends the zero scale with which LoadSkeleton kept the figure out of sight.
        figure.Scale = skeletonSize;
        figure.Position = skeletonStartPosition;
        skeletonCharacter.animator?.Play("QuizIdle");
    }

    IEnumerator ShowQuizText()
    {
        quizYesButton.Appear();
        quizNoButton.Appear();
        // One LineReveal is made at the first question and started again for each later one.
        yield return Together.Await(done => (typing ??= new LineReveal(quizText, LetterTime)).Start(nowQuizModel!.question, done));
    }

    IEnumerator QuizImageShow()
    {
        var quiz = nowQuizModel!;
        quizImage.Enabled = false;
        noPicture.Active = !quiz.HaveResourceAssetBundle;
        Sprite? picture = null;
        yield return Together.Await(done => GvgBattleResourceCacheManager.Instance.LoadQiraMemberQuizSprite(quiz.quizMstId, loaded =>
        {
            picture = loaded;
            done();
        }));
        // The next question may have begun while the picture was loading; a late picture must not
        // appear beside it. Without a picture the image stays off.
        if (picture == null || nowQuizModel != quiz) yield break;
        quizImage.Sprite = picture;
        quizImage.Enabled = true;
        // The one number sets both sides, so the picture is 327 by 327.
        quizImage.Node.Area!.SizeDelta = new Vector2(quizImageHeight);
    }

    void InstantiateEffect(Node effect, float destroyDelay) => (quizStartEffect = effect.Copy(Node.Parent)).Destroy(destroyDelay);
}
