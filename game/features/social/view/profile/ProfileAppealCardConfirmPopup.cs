/*
 * Asks the player to confirm an appeal card, showing its name and picture. Show hands this popup
 * to the controller, which can then supply the picture through SetCardImage, and the controller
 * hears again when the popup is destroyed.
 */
using Duzoru.Controller.Profile;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Profile;

public sealed class ProfileAppealCardConfirmPopup : PopupView
{
    public sealed record InitData(ProfileAppealCardController controller, string cardName);

    /// <summary>
    /// Null until Show accepts its data, so a popup destroyed before that tells nobody.
    /// </summary>
    ProfileAppealCardController? controller;

    [Authored] Image profileAppealCardImage = null!;
    [Authored] Text profileAppealCardNameText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData card) return;
        controller = card.controller;
        profileAppealCardNameText.Content = card.cardName;
        controller.OnShowProfileAppealCardConfirmPopup(this);
        base.Show(container, data, action);
    }

    public void SetCardImage(MixImageHolder picture)
    {
        picture.SetImage(profileAppealCardImage);
        profileAppealCardImage.Enabled = picture.ImageSprite != null;
    }

    protected override void OnDestroyed() => controller?.OnHideProfileAppealCardConfirmPopup();
}
