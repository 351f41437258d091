/*
 * Passes taps in the data download scene on to its controller: the start of the download, the
 * start of the game and the answers to the quiz.
 */
using Duzoru.EventHandler.DataDownload;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.DataDownload;

public sealed class DataDownloadConfirmPopupFooterOkButtonView : BaseButton<IDataDownloadUIEventHandler>
{
    public override void Execute(IDataDownloadUIEventHandler controller) => controller.OnClickConfirmDownloadButton();
}

public sealed class DataDownloadCompletePopupFooterOkButtonView : BaseButton<IDataDownloadUIEventHandler>
{
    public override void Execute(IDataDownloadUIEventHandler controller) => controller.OnClickGameStartButton();
}

public sealed class DataDownloadQuizAnswerButton : QuizChoiceButton<IDataDownloadUIEventHandler>
{
    [Authored] QuizAnswerType type;

    public override void Execute(IDataDownloadUIEventHandler controller)
    {
        // The controller hears of the answer first and counts it. Then the button marks itself as
        // chosen, and the quiz view above it, if there is one, moves the member over.
        controller.OnClickQuizAnswerButton(type, quizMstId, isRight);
        Choose();
        Node.FindUp<DataDownloadQuizView>()?.AnswerWaiting(Node);
    }
}
