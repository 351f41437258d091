/*
 * Asks the player to confirm a change of places with another member and passes the answer to the
 * controller. A change button carries a member's user id and opens the question together with the
 * popup it sits in. Show hands both to the yes button, which requests the change when pressed and
 * then has the question hidden.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <param name="popupView">The list that the partner was chosen from.</param>
public sealed record ConfirmSequenceChangeData(int userId, PopupView popupView);

public sealed class ConfirmSequenceChangePopupView : PopupView, IReads<ConfirmSequenceChangeData>
{
    [Authored] Text confirmText = null!;
    [Authored] GvgBattleConfirmSequenceChangeYesButtonView yesButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Other data returns before base.Show, so the question isn't shown without a member to ask
        // about.
        if (data is not ConfirmSequenceChangeData swap) return;
        SetData(swap.userId, swap.popupView);
        base.Show(container, data, action);
    }

    public void SetData(int userId, PopupView popupView)
    {
        (yesButton.UserId, yesButton.ParentPopupView) = (userId, popupView);
        // A user id that isn't among the members gives a null name, which leaves the quotes empty.
        confirmText.Content = "「" + GvgBattleNow.Members.FindByUserId(userId)?.Name.Literal() + "」と\nポジションチェンジしますか？";
    }
}

public sealed class GvgBattleChangeButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    public int userId { get; set; }

    public override void Execute(IGvgBattleUiEventHandler controller) =>
        controller.OnClickShowConfirmSequenceChangePopup(userId, Node.FindUp<PopupView>()!);
}

public sealed class GvgBattleConfirmSequenceChangeYesButtonView : BaseButton<IGvgBattleUiEventHandler>
{
    /// <summary>
    /// Null unless SetAction was called; OnHidePopup then gets null.
    /// </summary>
    Action? action;

    public int UserId { get; set; }
    public PopupView ParentPopupView { get; set; } = null!;

    /// <summary>For when the question has closed.</summary>
    public void SetAction(Action? action) => this.action = action;

    public void SetAction(int objectId, Action<int> action) => SetAction(() => action(objectId));

    public override void Execute(IGvgBattleUiEventHandler controller)
    {
        controller.OnClickPartySequenceChange(UserId, ParentPopupView);
        // The search goes up from the button and so finds the question itself, not the list in
        // ParentPopupView.
        BaseController.Instance?.OnHidePopup(Node.FindUp<PopupView>(), action);
    }
}
