/*
 * Opens the wardrobe, where the favourite's costume is changed, and sends the choice to the
 * server. OnShowPopup catches the costume popup by name and leads it through its mini tutorial;
 * when the popup is to close, OnHideCostumePopup runs the routine that saves the costume and sets
 * up the avatar again.
 */
using System.Collections;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Costume;
using Duzoru.Model.User;
using Duzoru.Net.Http.Costume;
using Duzoru.View.Common;
using Duzoru.View.Common.Costume;
using static Duzoru.Manager.Tutorial.MiniTutorialManager;

namespace Duzoru.Controller.MyPage;

public sealed partial class MyPageController
{
    const int CostumeVoice = 108;

    static readonly Popup<CostumeChangePopupData> CostumePopup = new("CostumeChangePopupParts");

    public void OnClickCostumeChangeAvatar() => Say(userModel.FavoriteQiraMember1, CostumeVoice);

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName != CostumePopup.Name) base.OnShowPopup(pagePopupName, action);
        else MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialType.Costume, OpenWardrobe);

        // Reads the user and costumes only when called, so the popup gets the data of that moment.
        // The own user must be loaded by then.
        void OpenWardrobe() => Open(CostumePopup, new(UserModelRepository.Instance.GetOwn()!,
            CostumeMstModelRepository.Instance.GetAll(), CostumeDataModelRepository.Instance.GetAll()));
    }

    public void OnHideCostumePopup(PopupView popupView, int costumeMstId) => Run(AsyncOnHideCostumePopup(popupView, costumeMstId));

    public IEnumerator AsyncOnHideCostumePopup(PopupView popupView, int costumeMstId)
    {
        // An unchanged costume needs no request. Otherwise the popup stays until the server has
        // answered, and a failure shows the error without closing it.
        if (costumeMstId == UserModelRepository.Instance.GetOwn()?.CurrentCostumeMstId) OnHidePopup(popupView, null);
        else yield return CostumeApi.SetCostumeData(costumeMstId,
            _ => OnHidePopup(popupView, () => skeletonAvatarParts.SetupFavoriteMemberAvatar(null)), OnShowErrorPopup);
    }
}
