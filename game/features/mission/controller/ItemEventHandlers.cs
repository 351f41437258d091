using Duzoru.View.Common;
using Engine;

namespace Duzoru.EventHandler.Item;

public interface IItemListEventHandler
{
    /// <summary>The player would like to use an item, and is asked first.</summary>
    void OnItemButtonConfirm(int itemMstId, int itemCount, Image itemIconImage);

    /// <summary>The player has agreed. Whoever hears it closes the popup.</summary>
    void OnItemButtonUse(int itemMstId, PopupView confirmPopupView);

    void OnItemTransitionButton(int itemMstId);
}

/// <summary>Tells of a reward that was tapped. <see cref="RewardDetailExtension"/> does it in the usual way.</summary>
public interface IItemDetailPopupEventHandler
{
    /// <param name="type">A <see cref="Config.ObjectType"/>.</param>
    void OnOpenItemDetailPopup(int type, int id);
}
