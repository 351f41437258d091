/*
 * Callbacks for the coach list and its sorting and filtering, each handed the popup concerned, so
 * that the scene can act on it or close it.
 */
using Duzoru.Config.Coach;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Coach;

public interface ICoachSortingEventHandler
{
    void OnClickSorting(CoachSortingType sortType, CoachOrderType orderType, PopupView popupView);
}

public interface ICoachFilteringEventHandler
{
    void OnClickFiltering(CoachFilteringType filterType, PopupView popupView);
}

public interface ICoachPagingEventHandler
{
    void ChangePage(int page, PopupView popupView);
}

public interface ICoachViewChangeEventHandler
{
    void OnClickViewChange(PopupView popupView);
}
