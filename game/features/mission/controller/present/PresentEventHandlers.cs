using Duzoru.Model.PresentBox;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.PresentBox;

public interface IPresentBoxPopupShowEventHandler
{
    /// <summary>The box has opened, and is still empty.</summary>
    void OnShowPresentPopupView(PopupView? popupView, Action? callback);

    void OnClosePresentPopupView(PopupView? popupView);

    /// <param name="isWhole">They are a whole page.</param>
    void OnReceive(List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole);
}

public interface IPresentHistoryPopupEventHandler
{
    void OnShowPresentHistoryPopupView(PopupView popupView);
    void OnHidePresentHistoryPopupView();
}
