using Duzoru.Config;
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

/// <summary>One of the two answers to a question. Once it's pressed, neither can be.</summary>
public sealed class DataDownloadQuizAnswerButton : BaseButton<IDataDownloadUIEventHandler>
{
    const float FadeDelay = 0.5f, FadeTime = 0.5f;

    static readonly Color Unchosen = TextColorConfig.GetRgbColor(TextColorConfig.TextColor.Gray);

    int quizMstId;
    bool isRight;

    [Authored] DataDownloadQuizAnswerButton inActiveButton = null!;
    [Authored] QuizAnswerType type;

    public override void Execute(IDataDownloadUIEventHandler controller)
    {
        controller.OnClickQuizAnswerButton(type, quizMstId, isRight);
        Lock();
        inActiveButton.Lock();
        foreach (var image in inActiveButton.Images) image.Color = Unchosen;
        Node.FindUp<DataDownloadQuizView>()?.AnswerWaiting(Node);
    }

    /// <summary>Gets ready for a question, unseen.</summary>
    public void Prepare(int quiz, bool right)
    {
        (quizMstId, isRight) = (quiz, right);
        Lock();
        Hide();
        foreach (var image in Images) image.Color = image.Color.WithAlpha(0);
    }

    /// <summary>Comes in, and can be pressed from then on.</summary>
    public void Appear()
    {
        Node.Active = true;
        foreach (var image in Images) image.ColorTo(Color.White, FadeTime).Delay(FadeDelay);
        After(FadeDelay + FadeTime, () => Button.Interactable = true);
    }

    public void Hide() => Node.Active = false;
    public void Lock() => Button.Interactable = false;

    List<Image> Images => Node.FindAllDown<Image>(inactiveToo: true);
}
