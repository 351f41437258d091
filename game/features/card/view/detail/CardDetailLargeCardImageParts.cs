/*
 * Opens and closes the enlarged card picture by playing the same named tween on the picture and on
 * its background. Each move first blocks taps; OnShowComplete lets them through again, and
 * OnHideComplete deactivates the node, so both have to be called once their move has ended.
 */
using Engine;
using LumoCommon.View;

namespace Duzoru.View.CardDetail;

/// <summary>The card as large as the screen allows. A tap closes it.</summary>
public sealed class CardDetailLargeCardImageParts : Component
{
    [Authored] Image cardLImage = null!;
    [Authored] TweenView cardLImageTweenView = null!;
    [Authored] TweenView backgroundImageTweenView = null!;

    /// <summary>Catches taps while the picture moves.</summary>
    [Authored] Node touchDisableImage = null!;

    public void SetCardLImage(Sprite? sprite, Material? material)
    {
        cardLImage.Sprite = sprite;
        cardLImage.Material = material;
        cardLImage.Enabled = sprite != null;
    }

    public void Show()
    {
        // OnHideComplete leaves the node inactive, so it is activated again before the tweens are
        // played.
        Node.Active = true;
        Move("Show");
    }

    public void Hide() => Move("Hide");

    public void SetTouchAble() => touchDisableImage.Active = false;
    public void SetTouchDisable() => touchDisableImage.Active = true;
    public void OnShowComplete() => SetTouchAble();
    public void OnHideComplete() => Node.Active = false;

    void Move(string name)
    {
        SetTouchDisable();
        cardLImageTweenView.Play(name);
        backgroundImageTweenView.Play(name);
    }
}
