/*
 * Draws one waiting present as a row. The popup calls SetView for the comment, badge and receive
 * button, then SetModelData for the name and picture. SetModelData hands the picture to the
 * LoadImage overload that fits the reward, and some of these also change the icon's scale or its
 * place and size.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.PresentBox;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.PresentBox;

/// <summary>A present in the box.</summary>
public sealed class PresentBoxItemPartsView : Component
{
    const float PresentBoxCardImageScale = 0.85f;
    const int PresentBoxCostumeImagePosX = 5, PresentBoxCostumeImagePosY = 95;
    const int PresentBoxCostumeImageWidth = 300, PresentBoxCostumeImageHeight = 300;

    [Authored] RewardIcon presentIconImage = null!;
    [Authored] Node presentIconImageObj = null!;
    [Authored] Text nameText = null!;
    [Authored] HyphenationTextComponent descriptionHyphenationText = null!;
    [Authored] Node badgeObj = null!;
    [Authored] Text badgeText = null!;
    [Authored] PresentBoxReceiveButton receiveButton = null!;

    /// <param name="badgeMsg">How long it still waits; empty for ever.</param>
    public void SetView(PresentBoxDataModel presentBoxDataModel, string badgeMsg)
    {
        // the text itself ends its lines between words, the component also within one
        descriptionHyphenationText.uiText.Content = presentBoxDataModel.Comment.Literal();
        // An empty message hides the badge altogether; CreateBadgeText gives one when there is no
        // deadline to count down to.
        badgeObj.Active = badgeMsg != "";
        badgeText.Content = badgeMsg;
        // The row's button takes just this present, so it gets a list of one.
        receiveButton.SetId([presentBoxDataModel], isWhole: false);
    }

    public void SetModelData(Reward present)
    {
        // The first match wins: a reward with a card is drawn as that card, whatever its name or
        // type. With no card, item, costume or job, a name is enough to draw by type alone;
        // without a name the picture is set to null.
        SetName(PresentNames.Of(present));
        if (present.Card is { } card) LoadImage(card);
        else if (present.Item is { } item) LoadImage(item);
        else if (present.Costume is { } costume) LoadImage(costume);
        else if (present.Job is { } ring) LoadImage(ring);
        else if (present.Name != "") LoadImage(present.Type);
        else SetImage(null);
    }

    public void SetName(string name) => nameText.Content = name;
    public void SetImage(Sprite? sprite) => presentIconImage.SetPicture(sprite, isTilted: false);
    public void SetImageScale(float scale) => presentIconImageObj.Scale = new Vector3(scale, scale, 1);

    public void SetImagePositionAndSize(int posX, int posY, int width, int height)
    {
        // The icon's node needs an Area, or this throws.
        presentIconImageObj.Area!.Size = new Vector2(width, height);
        presentIconImageObj.Position = new Vector3(posX, posY, 0);
    }

    public void LoadImage(ItemMstModel item) => presentIconImage.Show(new(ObjectType.Item, item.ItemMstId));
    public void LoadImage(JobMstModel job) => presentIconImage.Show(new(ObjectType.Job, job.JobMstId));

    /// <summary>Gold or crystals.</summary>
    public void LoadImage(ObjectType type) => presentIconImage.Show(new(type));

    public void LoadImage(CardMstModel card)
    {
        // The other overloads don't set the scale back, so a row reused for another kind would
        // stay at 0.85. The popup avoids this by copying a new row for each present.
        SetImageScale(PresentBoxCardImageScale);
        presentIconImage.Show(new(ObjectType.Card, card.CardMstId));
    }

    /// <summary>A figure is tall and slim, so it gets more room.</summary>
    public void LoadImage(CostumeMstModel costume)
    {
        // Place and size stay changed as well, which again relies on each row being filled for one
        // present.
        SetImagePositionAndSize(
            PresentBoxCostumeImagePosX, PresentBoxCostumeImagePosY, PresentBoxCostumeImageWidth, PresentBoxCostumeImageHeight);
        presentIconImage.Show(new(ObjectType.Costume, costume.CostumeMstId));
    }
}
