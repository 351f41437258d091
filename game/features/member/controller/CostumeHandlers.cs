using Duzoru.View.Common;

namespace Duzoru.EventHandler.Costume
{
    public interface IHideCostumePopupEventHandler
    {
        /// <summary>The player has made up their mind. Whoever hears it closes the popup.</summary>
        void OnHideCostumePopup(PopupView popupView, int costumeMstId);
    }
}

namespace Duzoru.EventHandler.FavoriteMember
{
    public partial interface IFavoriteMemberEventHandler
    {
        void OnShowCostumePopup();
    }
}
