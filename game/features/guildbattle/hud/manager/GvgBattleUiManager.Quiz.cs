using System.Collections;
using Duzoru.View.GvgBattle;
using Engine;

namespace Duzoru.Manager.GvgBattle;

// The quiz is made when it is first opened. An answer may come back after it has been closed, and is then not shown.
public sealed partial class GvgBattleUiManager
{
    [Authored] Node quizBackgroundImageRoot = null!, quizObjectRoot = null!;

    // templates
    [Authored] Node quizBackgroundImage = null!, quizObject = null!;

    GvgBattleQuizView? gvgBattleQuizView;

    public bool IsQuizViewActive() => gvgBattleQuizView is { Node.Active: true };

    public void QuizPrepare()
    {
        if (gvgBattleQuizView != null) return;
        gvgBattleQuizView = quizObject.Copy(quizObjectRoot).Get<GvgBattleQuizView>()!;
        gvgBattleQuizView.Init(quizBackgroundImage.Copy(quizBackgroundImageRoot));
    }

    public void QuizSetup() => gvgBattleQuizView?.QuizSetup();
    public void QuizWait() => gvgBattleQuizView?.WaitShowResult();
    public void ShowResult(bool isRight) => gvgBattleQuizView?.ShowResult(isRight);

    public void QuizEnd()
    {
        if (IsQuizViewActive()) gvgBattleQuizView!.EndQuiz();
    }

    [Spare]
    public IEnumerator QuizWaitAndShowResult(bool isRight)
    {
        QuizWait();
        yield return Wait.Seconds(1.5f);
        ShowResult(isRight);
    }
}
