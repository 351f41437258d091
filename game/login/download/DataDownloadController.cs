/*
 * Runs the first download and a quiz side by side. Sequence() waits for the player's consent,
 * starts Quiz() without waiting for it, fetches pictures and files, and then shows the score. Taps
 * on answers arrive through OnClickQuizAnswerButton and are shown after a delay by ShowQuizResult.
 * The two sides meet in isWaitingShowQuizResult and isFinishDownload: the first holds the end back
 * for a pending result, the second stops further answers and questions.
 */
using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Controller.Login;
using Duzoru.EventHandler.DataDownload;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Quiz;
using Duzoru.View.Common.Popup;
using Duzoru.View.DataDownload;
using Engine;

namespace Duzoru.Controller.DataDownload;

/// <summary>Fetches everything that a first evening in the game needs, and asks the new player questions meanwhile.</summary>
public sealed partial class DataDownloadController : LoadingController, IDataDownloadUIEventHandler
{
    const float onQuizResultWaitDelay = 1.5f;
    const float quizHeaderImagePositionY = -31, loadingInfoPartsPositionY = 54;
    const float MoveTime = 1;

    /// <summary>
    /// The first is set by the confirm button and awaited by Sequence(). The second is true from an
    /// accepted answer until its result is shown.
    /// </summary>
    bool isConfirmDownload, isWaitingShowQuizResult;

    [Authored] DataDownloadQuizView dataDownloadQuizView = null!;
    [Authored] Slider loadingGaugeSlider = null!;
    [Authored] Text loginRateValueText = null!;
    [Authored] Text loginProgressValueText = null!;

    /// <summary>These make room for the questions.</summary>
    [Authored] Node quizHeaderImage = null!;
    [Authored] Node loadingInfoParts = null!;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>Answers that counted.</summary>
    public int QuizPlayCount { get; private set; }
    public int QuizCorrectCount { get; private set; }

    /// <summary>Answers don't count any more.</summary>
    public bool isFinishDownload { get; private set; }

    /// <summary>There is no way back from here.</summary>
    public override void OnTransitionSceneBackStart() { }

    public override void PreTransitionSceneAction() => World.Device.KeepAwake = false;

    public void OnClickConfirmDownloadButton() => isConfirmDownload = true;

    public void OnClickQuizAnswerButton(QuizAnswerType type, int quizMstId, bool isRight)
    {
        // One answer at a time: a second tap within the 1.5 seconds before the result is dropped
        // and doesn't count.
        if (isWaitingShowQuizResult || isFinishDownload) return;
        isWaitingShowQuizResult = true;
        Run(ShowQuizResult(isRight));
    }

    /// <summary>
    /// Called by the quiz view from within ShowResult, so the number is up to date when
    /// UpdateCorrectCountText reads it.
    /// </summary>
    public void OnCorrectQuiz() => QuizCorrectCount++;

    /// <summary>A report that fails leads back here, where by then nothing is left to fetch.</summary>
    public void OnClickGameStartButton() =>
        TutorialManager.Instance?.UpdateTutorialStep(
            TutorialManager.TutorialType.DataDownload, static _ => TutorialManager.Instance?.TutorialTransition());

    protected override void ShowProgress()
    {
        loginProgressValueText.Content = LoadingGaugeText;
        loginRateValueText.Content = $"{LoadingGaugeValue}/{LoadingGaugeMax}";
        (loadingGaugeSlider.Max, loadingGaugeSlider.Value) = (LoadingGaugeMax, LoadingGaugeValue);
    }

    protected override void OnStarted()
    {
        dataDownloadQuizView.Init();
        Run(Sequence());
    }

    IEnumerator Sequence()
    {
        World.Device.KeepAwake = true;
        BeginLoading();
        yield return dataDownloadQuizView.LoadAvatar(null);
        Model.InitCommonSound();
        BeginPhase(LoginConstConfig.ProgressMsgInitAssetBundle, 1);
        OnShowPopup("DataDownloadConfirmPopup", null);
        yield return Wait.Until(() => isConfirmDownload);

        // Both heights are noted before Quiz() moves the parts, so that MoveParts can bring them
        // back at the end.
        var headerAt = quizHeaderImage.Area!.AnchoredPosition.Y;
        var loadingAt = loadingInfoParts.Area!.AnchoredPosition.Y;
        // Not yielded, so the questions go on while the files are fetched.
        Run(Quiz());
        yield return Wait.Seconds(2.5f);
        yield return FetchPictures();
        yield return ResourceFileDownload();
        // An answer given just before the end still gets its result. The flag is set only
        // afterwards, so the score below includes that answer.
        yield return Wait.Until(() => !isWaitingShowQuizResult);
        isFinishDownload = true;
        yield return Model.AsyncInitSoundManager(Model.InitCommonSound);

        yield return Wait.Seconds(1);
        dataDownloadQuizView.EndQuiz();
        MoveParts(headerAt, loadingAt);
        yield return Wait.Seconds(1);
        EndLoading();
        // Three answers, two of them right, read クイズの結果：3問中2問正解.
        var result = $"クイズの結果：{QuizPlayCount}問中{QuizCorrectCount}問正解";
        OnShowPopup("DataDownloadCompletePopup", new GeneralPopupView.InitData(result, static () => { }, null), null);
    }

    IEnumerator Quiz()
    {
        // Without a question of this kind the parts stay where they are, and the download goes on
        // without a quiz.
        if (QuizModelRepository.Instance.FindByNonRelationQiraMember(0) == null) yield break;
        MoveParts(quizHeaderImagePositionY, loadingInfoPartsPositionY);
        yield return Wait.Seconds(MoveTime);
        dataDownloadQuizView.StartQuiz();
    }

    IEnumerator ShowQuizResult(bool isRight)
    {
        // Counted at once, while a right answer is counted only with the result 1.5 seconds later.
        QuizPlayCount++;
        dataDownloadQuizView.WaitShowResult();
        yield return Wait.Seconds(onQuizResultWaitDelay);
        dataDownloadQuizView.ShowResult(isRight);
        dataDownloadQuizView.UpdateCorrectCountText();
        // Comes last, since it lets the next answer in and lets Sequence() finish.
        isWaitingShowQuizResult = false;
    }

    void MoveParts(float header, float loading)
    {
        quizHeaderImage.Area!.SlideYTo(header, MoveTime).Ease(Ease.InOutSine);
        loadingInfoParts.Area!.SlideYTo(loading, MoveTime).Ease(Ease.InOutSine);
    }
}
