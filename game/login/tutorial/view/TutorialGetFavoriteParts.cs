/*
 * Presents one card by its id: series name, card picture and member name, followed by an
 * animation. SetView runs as a routine that loads both pictures while the object is still to be
 * shown, then activates it and waits. The animation ends that wait through AnimationEnd; the two
 * share only isFinish.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Tutorial;

/// <summary>The favourite gives the newcomer a card of hers.</summary>
public sealed class TutorialGetFavoriteParts : Component
{
    bool isFinish;

    [Authored] Text tutorialGetFavoriteSeriesNameValueText = null!;
    [Authored] Image tutorialGetFavoriteCardNameImage = null!;
    [Authored] Image tutorialGetFavoriteCardImage = null!;

    /// <summary>Called by the animation.</summary>
    public void AnimationEnd() => isFinish = true;

    /// <summary>Shows it when its pictures are there, and calls back when the animation has ended.</summary>
    public IEnumerator SetView(int cardMstId, Action? callback)
    {
        if (CardMstModelRepository.Instance.GetByCardMstId(cardMstId) is { } card)
        {
            // Cleared before each showing, since a true left from an earlier one would end the
            // wait below at once.
            isFinish = false;
            tutorialGetFavoriteSeriesNameValueText.Content = card.SeriesName;
            yield return CardAssetLoader.Instance.LoadCardLSprite(card, picture =>
            {
                picture.SetImage(tutorialGetFavoriteCardImage);
                // Without a sprite the image is switched off instead of being drawn empty.
                tutorialGetFavoriteCardImage.Enabled = picture.ImageSprite != null;
            });
            yield return QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(card.QiraMemberMstId, picture =>
            {
                tutorialGetFavoriteCardNameImage.Sprite = picture;
                tutorialGetFavoriteCardNameImage.Enabled = picture != null;
            });
            Node.Active = true;
            yield return Wait.Until(() => isFinish);
            Node.Active = false;
        }
        // Also reached when the card id is unknown, so the caller's sequence goes on without the
        // presentation.
        callback?.Invoke();
    }
}
