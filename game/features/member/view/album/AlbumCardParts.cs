/*
 * Shows a card as a button and reports clicks and presses to the controller with the card's ids
 * and its node. Init has to come first, because all the rest reads the card; SetCardImage follows
 * once the picture is there.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>A card in an album.</summary>
public sealed class AlbumCardParts : BaseButton<ICardViewClickEventHandler, ICardViewPressEventHandler>
{
    CardModel cardModel = null!;

    [Authored] Image qiraMemberImage = null!;
    [Authored] Node voiceIconImage = null!;

    /// <summary>No card has a film.</summary>
    [Authored(Optional = true)] Node? movieIconImage;

    public int CardMstId => cardModel.CardMstId;

    public void Init(CardModel card) => (cardModel, Node.Name) = (card, $"Card{card.CardMstId}");

    /// <summary>
    /// FadeIn returns null without a sprite or a living image, and the icons then stay as they are.
    /// Otherwise they are set only when the fade is over.
    /// </summary>
    public void SetCardImage(Sprite? sprite) => qiraMemberImage.FadeIn(sprite)?.OnComplete(() =>
    {
        voiceIconImage.Active = cardModel.VoiceCount > 0;
        movieIconImage?.Active = false;
    });

    public override void ExecuteClick(ICardViewClickEventHandler controller) =>
        controller.OnClickCard(CardMstId, cardModel.CardDataId, Node);
    public override void ExecutePress(ICardViewPressEventHandler controller) =>
        controller.OnPressCard(CardMstId, cardModel.CardDataId, Node);
}
