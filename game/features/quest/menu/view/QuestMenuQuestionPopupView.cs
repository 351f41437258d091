/*
 * Shows a question with a button to accept and, where the layout has one, a button to cancel. The
 * data brings the wording and both actions, and a click runs its action before the scene is told.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

public sealed record QuestMenuQuestionPopupData(string Description, Action? ActionAccept, Action? ActionCancel);

/// <summary>A question of any wording, to be answered with yes or no.</summary>
public sealed class QuestMenuQuestionPopupView : PopupView, IReads<QuestMenuQuestionPopupData>
{
    [Authored] public Text TextDescription { get; private set; } = null!;
    [Authored] public QuestMenuBoostItemPopupButton ButtonAccept { get; private set; } = null!;
    [Authored(Optional = true)] public QuestMenuBoostItemPopupButton? ButtonCancel { get; private set; }

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type is dropped: nothing is set up or shown.
        if (data is not QuestMenuQuestionPopupData question) return;
        Setup(question.Description, question.ActionAccept, question.ActionCancel);
        base.Show(container, data, action);
    }

    public void Setup(string description, Action? acceptAction, Action? cancelAction)
    {
        TextDescription.Content = description;
        // Assigned and not added, so that a popup used again forgets the previous question's
        // action.
        ButtonAccept.OnSelectAction = acceptAction;
        ButtonCancel?.OnSelectAction = cancelAction;
    }
}
