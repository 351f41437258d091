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

    public void SetCardLImage(Sprite? sprite) => cardLImage.Sprite = sprite;

    public void Show()
    {
        Node.Active = true;
        Move("Show");
    }

    public void Hide() => Move("Hide");

    public void OnShowComplete() => touchDisableImage.Active = false;
    public void OnHideComplete() => Node.Active = false;

    void Move(string name)
    {
        touchDisableImage.Active = true;
        cardLImageTweenView.Play(name);
        backgroundImageTweenView.Play(name);
    }
}
