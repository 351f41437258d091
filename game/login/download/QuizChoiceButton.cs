using Duzoru.Config;
using Engine;

namespace Duzoru.View.Common;

/// <summary>One of the two answers to a question. Once it's pressed, neither can be.</summary>
public abstract class QuizChoiceButton<T> : BaseButton<T> where T : class
{
    const float FadeDelay = 0.5f, FadeTime = 0.5f;

    static readonly Color Unchosen = TextColorConfig.GetRgbColor(TextColorConfig.TextColor.Gray);

    Routine? opening;

    [Authored] QuizChoiceButton<T> inActiveButton = null!;

    protected int quizMstId { get; private set; }
    protected bool isRight { get; private set; }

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
        opening = After(FadeDelay + FadeTime, () => Button.Interactable = true);
    }

    public void Hide() => Node.Active = false;

    public void Lock()
    {
        opening?.Stop();
        Button.Interactable = false;
    }

    protected void Choose()
    {
        Lock();
        inActiveButton.Lock();
        foreach (var image in inActiveButton.Images) image.Color = Unchosen;
    }

    List<Image> Images => Node.FindAllDown<Image>(inactiveToo: true);
}
