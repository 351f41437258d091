/*
 * Runs the quiz panel of the loading screen. Init hides and folds the panel, LoadAvatar builds the
 * member's figure, and StartQuiz picks a question, readies both buttons, unfolds the window and
 * starts the text. StartQuiz moves and plays the figure that LoadAvatar has copied, so LoadAvatar
 * has to come first. The question in use stays in nowQuizModel, and its id goes into the search
 * for the next one.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.Controller.DataDownload;
using Duzoru.Model.Quiz;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.DataDownload;

/// <summary>Asks one question after the other while the game is being loaded, with a member who guesses along.</summary>
public sealed partial class DataDownloadQuizView : PopupView
{
    /// <summary>
    /// StartQuiz casts a question's quizType to this, so the numbers have to stay those of the quiz
    /// data.
    /// </summary>
    public enum QuizType { TrueOrFalse = 1, Selection2 = 2, Selection3 = 3, Selection4 = 4 }

    const int avatorQiraMemberMst = 19, avatorCostumeMstId = 1;
    const int sortingOrder = 500;
    const float correctCountPartsPositionY = -225;
    const float LetterTime = 0.03f;

    static readonly Vector3 avatarSize = new(40, 40, 1);
    static readonly Vector3 avatarStartPosition = new(0, -533, 0);

    LineReveal? typing;
    QuizModel nowQuizModel = null!;
    /// <summary>
    /// Is 0 before the first question; afterwards the id of the last one found.
    /// </summary>
    int selectedQuizId;
    Node avatarCharacter = null!;

    [Authored] Text quizText = null!;
    [Authored] DataDownloadQuizAnswerButton quizYesButton = null!;
    [Authored] DataDownloadQuizAnswerButton quizNoButton = null!;

    /// <summary>Played over everything when an answer turns out right or wrong.</summary>
    [Authored] Node quizTrue = null!;
    [Authored] Node quizFalse = null!;
    [Authored] Node popupCanvas = null!;

    [Authored] Node quizWindow = null!;
    [Authored] Node quizBackgroundImage = null!;
    [Authored] Node characterAvatarObject = null!;
    [Authored] Node correctCountParts = null!;
    [Authored] Text correctCountMaxText = null!;
    [Authored] Text correctCountText = null!;

    /// <summary>What the member thinks, and what she says to the result.</summary>
    [Authored] Node thinkEmotionParts = null!;
    [Authored] Node trueEmotionParts = null!;
    [Authored] Node falseEmotionParts = null!;

    /// <summary>Turns until the result is told.</summary>
    [Authored] Node circleImageParts = null!;

    [Authored] Node quizRightAnswer = null!;
    [Authored] Text quizRightAnswerText = null!;

    static DataDownloadController? Controller => BaseController.Instance?.Get<DataDownloadController>();

    /// <summary>
    /// Reads the copied figure, so it throws until LoadAvatar has made the copy.
    /// </summary>
    Animator? Animator => avatarCharacter.Get<SkeletonAvatar>()!.animator;

    public void Init()
    {
        quizYesButton.Hide();
        quizNoButton.Hide();
        foreach (var part in new[] { quizBackgroundImage, quizWindow, correctCountParts, quizRightAnswer }) part.Active = false;
        HideEmotions();
        Node.Scale = Vector3.One;
        Get<Group>()!.Alpha = 1;
        // Folded to no height; the tween in StartQuiz unfolds it to 1.
        quizWindow.Scale = new(1, 0, 1);
        UpdateCorrectCountText();
    }

    public IEnumerator LoadAvatar(Action? callback)
    {
        avatarCharacter = characterAvatarObject.Copy(Node);
        (avatarCharacter.Scale, avatarCharacter.Position) = (avatarSize, avatarStartPosition);
        avatarCharacter.SetLayerBelow(Node.Layer);
        var (avatar, ready) = (avatarCharacter.Get<SkeletonAvatar>()!, false);
        avatar.SetSortingInfo("MainUI", sortingOrder);
        avatar.Setup(avatorQiraMemberMst, avatorCostumeMstId, () => ready = true);
        // Setup reports its end through the flag. Without that report the wait goes on, and the
        // callback isn't called.
        yield return Wait.Until(() => ready);
        avatarCharacter.Active = false;
        callback?.Invoke();
    }

    /// <summary>Does nothing when there is no question to ask.</summary>
    public void StartQuiz()
    {
        // Returns before anything is touched, so the panel stays as it was.
        if (QuizModelRepository.Instance.FindByNonRelationQiraMember(selectedQuizId) is not { } quiz) return;
        (nowQuizModel, selectedQuizId) = (quiz, quiz.quizMstId);
        // the panel has only yes and no
        var isYesOrNo = (QuizType)quiz.quizType == QuizType.TrueOrFalse;
        // With quizType 1, isRightAnswer1 = 1 and isRightAnswer2 = 0, yes is right and no is
        // wrong. With quizType 3 both buttons get false, whatever the answers say.
        quizYesButton.Prepare(quiz.quizMstId, isYesOrNo && quiz.isRightAnswer1 != 0);
        quizNoButton.Prepare(quiz.quizMstId, isYesOrNo && quiz.isRightAnswer2 != 0);
        HideEmotions();
        quizWindow.Active = quizBackgroundImage.Active = true;
        // The window takes 0.3 s to unfold. Only then does the count slide in, and it's switched
        // on as its slide starts, so that it isn't seen waiting at its old place.
        quizWindow.ScaleYTo(1, 0.3f).Ease(Ease.InQuad).OnComplete(() =>
            correctCountParts.Area!.SlideYTo(correctCountPartsPositionY, 0.5f).OnStart(() => correctCountParts.Active = true));
        Type();

        avatarCharacter.Active = true;
        avatarCharacter.Position = avatarStartPosition;
        Animator?.Play("QuizIdle");
    }

    void Type()
    {
        // The reveal's end calls an empty action, so the buttons don't wait for the text. They
        // open after 0.5 + 0.5 = 1 s, while 60 letters at 0.03 s take 1.8 s: a long question can
        // be answered before it's fully written.
        typing = new LineReveal(quizText, LetterTime);
        typing.Start(nowQuizModel.question, static () => { });
        quizYesButton.Appear();
        quizNoButton.Appear();
    }

    void HideEmotions()
    {
        foreach (var part in new[] { thinkEmotionParts, trueEmotionParts, falseEmotionParts, circleImageParts }) part.Active = false;
    }
}
