/*
 * Declares what the views of the home can ask of their controller, so that a view needs to know
 * only the interface and not the controller behind it.
 */
using Duzoru.View.Common;
using Duzoru.View.MyPage;

namespace Duzoru.EventHandler.MyPage
{
    public interface IMyPageEventHandler
    {
        /// <param name="selectMstId">The card in front; 0 for an empty place.</param>
        void OnCoverflowStop(int selectMstId);
        void HideCardAvatar();
        void OnClickAvatarFace();
        void OnClickCard(CardButton card);
        void OnResumeQuest();
        void OnRetireQuest(PopupView popupView);
        void OnClickShowAppealCardSimple();
        void OnClickShowDeckCard();
        void OnClickCostumeChangeAvatar();
    }
}

namespace Duzoru.EventHandler.Home
{
    /// <summary>
    /// Has no members; it only marks a controller as the one for the plain home.
    /// </summary>
    public interface IHomeEventHandler;
}
