/*
 * Passes the player's clicks in the quiz on: an answer goes to the controller with its question
 * and whether it is right, and then sets the view waiting, while the close button ends the quiz.
 */
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

public sealed class GvgBattleQuizAnswerButton : QuizChoiceButton<IGvgBattleUiEventHandler>
{
    [Authored] QuizAnswerType type;

    public override void Execute(IGvgBattleUiEventHandler controller)
    {
        controller.OnClickQuizAnswerButton(type, quizMstId, isRight);
        Choose();
        // The view needs this node to place the figure beside the chosen answer.
        Node.FindUp<GvgBattleQuizView>()!.AnswerWaiting(Node);
    }
}

public sealed class GvgBattleQuizCloseButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => Node.FindUp<GvgBattleQuizView>()!.EndQuiz();
}
