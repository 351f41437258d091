/*
 * Passes taps in the present popup on to its event handler. A receive button sends the list last
 * given to SetId: a single present for a row, a page's presents for the whole button.
 */
using Duzoru.EventHandler.PresentBox;
using Duzoru.Model.PresentBox;
using Duzoru.View.Common;

namespace Duzoru.View.PresentBox;

/// <summary>Takes one present, or all of a page.</summary>
public sealed class PresentBoxReceiveButton : BaseButton<IPresentBoxPopupShowEventHandler>
{
    List<PresentBoxDataModel> presentBoxDataModelList = [];
    bool isWhole;

    public void SetInteractable(bool interactable) => Button.Interactable = interactable;

    public void SetId(List<PresentBoxDataModel> presentBoxDataModelList, bool isWhole)
    {
        (this.presentBoxDataModelList, this.isWhole) = (presentBoxDataModelList, isWhole);
        // New presents make the button usable again, so a caller who wants it disabled must do
        // that after SetId.
        SetInteractable(true);
    }

    public override void Execute(IPresentBoxPopupShowEventHandler controller)
    {
        if (Button.Interactable) controller.OnReceive(presentBoxDataModelList, isWhole);
    }
}

public sealed class PresentBoxClosePopupButton : BaseButton<IPresentBoxPopupShowEventHandler>
{
    /// <summary>
    /// The popup is found by climbing from the button's node, so the button has to sit beneath it.
    /// </summary>
    public override void Execute(IPresentBoxPopupShowEventHandler controller) =>
        controller.OnClosePresentPopupView(Node.FindUp<PopupView>());
}
