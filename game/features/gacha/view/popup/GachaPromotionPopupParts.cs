/*
 * Runs the popup that asks for a review. Show sets its picture and passes on to the base class;
 * the answer goes through GachaPromotionPopupButton, which tells the handler everything in one
 * call.
 */
using Duzoru.EventHandler.Gacha;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>How long the player shall not be asked again: for ever, or so many days.</summary>
public enum AppReviewDataType { NoShow = 0, ThirtyShow = 1, SixtyShow = 2 }

/// <summary>
/// The kind of answer that a button stands for; it is authored on the button and reaches the
/// handler unchanged.
/// </summary>
public enum AppReviewButonType { review = 0, contact = 1, after = 2 }

/// <summary>Asks for a review of the game.</summary>
public sealed class GachaPromotionPopupParts : PopupView
{
    public sealed record InitialData(Sprite? image);

    [Authored] Image storeReviewPopUpImage = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData asked) return;
        SetBgImage(asked.image);
        base.Show(container, data, action);
    }

    public void SetBgImage(Sprite? bgImage) => storeReviewPopUpImage.Reveal(bgImage);
}

public sealed class GachaPromotionPopupButton : BaseButton<IGachaPromotionHandler>
{
    [Authored] AppReviewDataType appReviewDataType;
    [Authored] AppReviewButonType appReviewButonType;
    [Authored] Toggle neverAgain = null!;

    /// <summary>
    /// The toggle is read at the click, so the handler gets its state of that moment.
    /// </summary>
    public override void Execute(IGachaPromotionHandler controller) =>
        controller.OnAppReviewClick(appReviewDataType, appReviewButonType, neverAgain.On);
}
