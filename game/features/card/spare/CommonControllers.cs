/*
 * Tells whether a card is among the chosen, and refines the list by the current settings.
 */
namespace Duzoru.Controller.Common;

public sealed partial class CardMaterialSelectionController
{
    public bool IsSelectedMaterialOnPressCard(int cardDataId) => Chosen.Contains(cardDataId);
    public void DoRefine() => list.RefineCardList(GetCardListSettingModel(), userModel);
}
