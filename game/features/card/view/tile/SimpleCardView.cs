/*
 * Shows a card's picture and keeps only the card's two ids, not the card. Init sets the ids and
 * SetCardImage the picture, independently of each other, so a reused view needs both calls. Clicks
 * and presses pass the ids and the node on to the handler.
 */
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>Nothing but a picture of a card, which tells of taps and of long presses.</summary>
public sealed class SimpleCardView : BaseButton<ICardViewClickEventHandler, ICardViewPressEventHandler>
{
    [Authored] Image picture = null!;

    public int CardDataId { get; private set; }
    public int CardMstId { get; private set; }

    public void Init(CardModel card) => (CardDataId, CardMstId) = (card.CardDataId, card.CardMstId);

    public void SetCardImage(Sprite? sprite) => SetCardImage(new MixImageHolder(sprite));

    public void SetCardImage(MixImageHolder holder)
    {
        holder.SetImage(picture);
        // An image without a sprite is switched off rather than drawn empty, and comes back with
        // the next sprite.
        picture.Enabled = holder.ImageSprite != null;
    }

    /// <summary>
    /// Both ids are ints, so the compiler wouldn't notice a swap: CardMstId goes first.
    /// </summary>
    public override void ExecuteClick(ICardViewClickEventHandler controller) => controller.OnClickCard(CardMstId, CardDataId, Node);
    public override void ExecutePress(ICardViewPressEventHandler controller) => controller.OnPressCard(CardMstId, CardDataId, Node);
}
