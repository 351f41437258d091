/*
 * Names what the loading screen reports to its handler: button presses, quiz answers and right
 * guesses.
 */
namespace Duzoru.EventHandler.DataDownload;

public enum QuizAnswerType { AnswerYes = 0, AnswerNo = 1 }

public interface IDataDownloadUIEventHandler
{
    void OnClickConfirmDownloadButton();
    void OnClickQuizAnswerButton(QuizAnswerType type, int quizMstId, bool isRight);
    void OnCorrectQuiz();
    void OnClickGameStartButton();
}
