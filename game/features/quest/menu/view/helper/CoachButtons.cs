/*
 * Turns presses in the helper popups into calls on the scene's handlers. Each button's Execute
 * receives its handler and passes on the popup found by walking up from its own node, plus
 * whatever value it holds. That value is either authored or put there beforehand by the popup or
 * panel that owns the button, so the buttons decide nothing themselves.
 */
using Duzoru.Config.Coach;
using Duzoru.EventHandler.Coach;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>A button of the choice of helpers, or of a popup above it. It names its popup to the scene.</summary>
public abstract class CoachPopupButton<T> : BaseButton<T> where T : class
{
    /// <summary>
    /// Looked up at each use. The button must sit somewhere below a popup, since the result is
    /// taken as not null.
    /// </summary>
    protected PopupView popupView => Node.FindUp<PopupView>()!;
    /// <summary>
    /// Narrower than popupView: it works only below the choice of helpers, not in the sorting or
    /// filtering popup.
    /// </summary>
    protected QuestMenuCoachSelectPopupView List => Node.FindUp<QuestMenuCoachSelectPopupView>()!;
}

public sealed class QuestMenuCoachSortButton : CoachPopupButton<IQuestMenuCoachSortEventHandler>
{
    public override void Execute(IQuestMenuCoachSortEventHandler controller) => controller.OnClickCoachSortButton(List);
}

public sealed class QuestMenuCoachFilterButton : CoachPopupButton<IQuestMenuCoachFilterEventHandler>
{
    public override void Execute(IQuestMenuCoachFilterEventHandler controller) => controller.OnClickCoachFilterButton(List);
}

public sealed class QuestMenuCoachSelectPopupViewButton : CoachPopupButton<IQuestMenuCoachSelectPopupViewButtonEventHandler>
{
    [Authored] QuestMenuCoachSelectPopupView.ButtonType buttonType;

    public override void Execute(IQuestMenuCoachSelectPopupViewButtonEventHandler controller) =>
        controller.OnSelectCoachPlayerJoinAcceptButton(List, buttonType);
}

public sealed class CoachListViewChangeButton : CoachPopupButton<ICoachViewChangeEventHandler>
{
    public override void Execute(ICoachViewChangeEventHandler controller) => controller.OnClickViewChange(popupView);
}

public sealed class CoachPagingButton : CoachPopupButton<ICoachPagingEventHandler>
{
    public enum ButtonType { Next, Prev }

    [Authored] ButtonType buttonType;

    public override void Execute(ICoachPagingEventHandler controller)
    {
        // The pager above the button works out the page number; the handler gets that number, not
        // a direction.
        var pager = Node.FindUp<PagingPartsView>()!;
        controller.ChangePage(buttonType == ButtonType.Next ? pager.GetNextPage() : pager.GetPrevPage(), popupView);
    }
}

public sealed class CoachSortingButton : CoachPopupButton<ICoachSortingEventHandler>
{
    /// <summary>
    /// Both values follow the ticks in the sorting popup, which sets them when it opens and at each
    /// change. A press sends whatever was set last.
    /// </summary>
    CoachSortingType coachSortingType;
    CoachOrderType coachOrderType;

    public void SetFriendSortingType(CoachSortingType type) => coachSortingType = type;
    public void SetFriendOrderType(CoachOrderType type) => coachOrderType = type;

    public override void Execute(ICoachSortingEventHandler controller) =>
        controller.OnClickSorting(coachSortingType, coachOrderType, popupView);
}

public sealed class CoachFilteringButton : CoachPopupButton<ICoachFilteringEventHandler>
{
    /// <summary>
    /// Kept equal to the ticked filter by the filtering popup, so a press needs no look at the
    /// ticks.
    /// </summary>
    CoachFilteringType coachFilteringType;

    public void SetFilteringType(CoachFilteringType type) => coachFilteringType = type;

    public override void Execute(ICoachFilteringEventHandler controller) => controller.OnClickFiltering(coachFilteringType, popupView);
}

/// <summary>The button of a coach's panel: it chooses her as a helper, or follows her after a quest.</summary>
public sealed class CoachPlayerInfoButton : BaseButton<IQuestMenuCoachPlayerInfoButtonEventHandler>
{
    /// <summary>
    /// Must be set through SetData before a press. The panel does so in its own SetData.
    /// </summary>
    CoachPlayerInfoParts parentObject = null!;

    public void SetData(CoachPlayerInfoParts parent) => parentObject = parent;

    /// <summary>
    /// The popup may be null here, unlike in the other buttons, because the panel is also used
    /// outside the choice of helpers. The handler has to allow for that.
    /// </summary>
    public override void Execute(IQuestMenuCoachPlayerInfoButtonEventHandler controller) =>
        controller.OnSelectCoachPlayerInfoButton(Node.FindUp<QuestMenuCoachSelectPopupView>(), parentObject);
}
