/*
 * Plays out an answer in the quiz view. AnswerWaiting and WaitShowResult cover the time until the
 * controller calls ShowResult, which gives the verdict with picture, sound and explanation and
 * plans the next question. The counts belong to the controller: a right answer is reported to it,
 * and UpdateCorrectCountText reads them back. EndQuiz fades the view out when the download is
 * over.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.DataDownload;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.DataDownload;

// From the answer to the next question.
public sealed partial class DataDownloadQuizView
{
    /// <summary>
    /// How far left of the chosen answer the member stands: for an answer at x = 150 she goes to x
    /// = 50, at her own height.
    /// </summary>
    const float characterShiftPositionX = 100;
    const float EffectTime = 1.5f, NextQuestionDelay = 3;

    // these need no download
    static readonly SoundPlayData seQuizCorrect = new("login/se_buildin", "se_buildin_002");
    static readonly SoundPlayData seQuizWrong = new("login/se_buildin", "se_buildin_003");
    static readonly SoundPlayData voiceQuizCorrect = new("login/voice_buildin", "voice_buildin_001");
    static readonly SoundPlayData voiceQuizWrong = new("login/voice_buildin", "voice_buildin_002");

    static readonly string rightAnswerTextColor = TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.LightBlue);

    /// <summary>The member goes to the answer that was chosen, and wonders.</summary>
    public void AnswerWaiting(Node target)
    {
        circleImageParts.Active = true;
        avatarCharacter.Position = new Vector3(target.Position.X - characterShiftPositionX, avatarCharacter.Position.Y, 0);
        // After the move, because ShowEmotion puts the emotion where the member stands now.
        ShowEmotion(thinkEmotionParts);
    }

    public void WaitShowResult()
    {
        typing?.Complete();
        avatarCharacter.Active = true;
    }

    public void ShowResult(bool isRight)
    {
        thinkEmotionParts.Active = circleImageParts.Active = false;
        Animator?.SetBool("QuizResult", isRight);
        Animator?.SetTrigger("QuizAnswer");
        (isRight ? quizTrue : quizFalse).Copy(popupCanvas).Destroy(EffectTime);
        ShowEmotion(isRight ? trueEmotionParts : falseEmotionParts);
        SoundManager.Instance?.Play(isRight ? seQuizCorrect : seQuizWrong);
        SoundManager.Instance?.Play(isRight ? voiceQuizCorrect : voiceQuizWrong);
        // Must happen within ShowResult: the controller updates the count text right after this
        // method returns.
        if (isRight) BaseController.Tell<IDataDownloadUIEventHandler>(static controller => controller.OnCorrectQuiz());
        Explain();
        // Whether the download has finished is checked when the 3 seconds are over, not now, so an
        // end in between also stops the next question.
        After(NextQuestionDelay, () => { if (Controller is { isFinishDownload: false }) StartQuiz(); });
    }

    public void UpdateCorrectCountText()
    {
        // Without a controller both numbers read 0.
        correctCountMaxText.Content = $"{Controller?.QuizPlayCount ?? 0}問中";
        correctCountText.Content = $"{Controller?.QuizCorrectCount ?? 0}問正解";
    }

    /// <summary>Hidden, it asks nothing more.</summary>
    public void EndQuiz()
    {
        // Locked first, since the view stays visible for the half second of the fade.
        quizYesButton.Lock();
        quizNoButton.Lock();
        quizBackgroundImage.Active = avatarCharacter.Active = false;
        Node.ScaleTo(0.8f, 0.5f).Ease(Ease.OutCubic);
        Get<Group>()!.FadeTo(0, 0.5f).OnComplete(() => Node.Active = false);
    }

    void Explain()
    {
        quizRightAnswerText.Content = $"<color={rightAnswerTextColor}>正解：</color>{nowQuizModel.description}";
        quizRightAnswer.Active = true;
        // Starts flat, so nothing is seen of the active node until it unfolds.
        quizRightAnswer.Scale = new(1, 0, 1);
        quizRightAnswer.ScaleYTo(1, 0.2f).Delay(0.8f);
        // Both delays count from now: open from 0.8 to 1.0 seconds, folded again from 2.5 to 2.7.
        // That is just before the next question at 3, so a longer display needs a larger
        // NextQuestionDelay.
        quizRightAnswer.ScaleYTo(0, 0.2f).Delay(2.5f).OnComplete(() => quizRightAnswer.Active = false);
    }

    void ShowEmotion(Node emotion)
    {
        emotion.Active = true;
        emotion.Position = avatarCharacter.Position;
        emotion.MoveToFront();
    }
}
