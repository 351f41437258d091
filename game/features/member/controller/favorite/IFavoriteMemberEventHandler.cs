/*
 * Carries the choice of a place to change, or of a tab, to the controller.
 */
using Duzoru.View.MemberLibrary;

namespace Duzoru.EventHandler.FavoriteMember;

public partial interface IFavoriteMemberEventHandler
{
    void OnTransitionChangeFavorite(MemberViewList.Favorite favorite);
    void OnClickTabButton(int tabIdx);
}
