/*
 * Ties a card to a slot of a limit break and reports taps and long presses with that card's ids.
 * The looks are left to the MaterialSlot on the same node, which must therefore be there. An empty
 * slot still reports, with 0 for both ids, so that a handler can tell it from a filled one.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A slot of a limit break, which tells of taps and of long presses.</summary>
public sealed class LimitBreakCardView : BaseButton<ICardViewClickEventHandler, ICardViewPressEventHandler>
{
    [Authored] Image picture = null!;

    /// <summary>
    /// Silences taps and presses alike in the two methods below, without changing how the button
    /// looks.
    /// </summary>
    bool isBlockTouch;

    public CardModel? CardModel { get; private set; }
    public int CardDataId => CardModel?.CardDataId ?? 0;
    public int CardMstId => CardModel?.CardMstId ?? 0;

    MaterialSlot Slot => Get<MaterialSlot>()!;

    /// <summary>
    /// Null empties the slot: the ids fall back to 0 and the marks are hidden. The picture is not
    /// touched here and has its own setter.
    /// </summary>
    public void Init(CardModel? cardModel)
    {
        CardModel = cardModel;
        if (cardModel == null) SetActiveCardFrameParts(false);
        else Slot.SetView(cardModel);
    }

    public void SetRarityText(int rarity)
    {
        if (rarity < 0) Log.Warning("レアリティの値が不正");
        else Slot.SetRarity(rarity);
    }

    public void SetLimitBreakCount(int limitBreakCount) => Slot.SetLimitBreakCount(limitBreakCount);
    public void SetCardFrameImage(int attribute) => Slot.SetAttribute(attribute, "無効な属性値です");
    public void SetActiveCardFrameParts(bool isActive) => Slot.ShowMarks(isActive);
    public void SetCardImage(Sprite? sprite) => Labels.Show(picture, sprite);

    /// <summary>Nothing to do: a slot is filled once, and new materials bring a new screen.</summary>
    [Spare] public void ResetCardImage() { }

    [Spare] public void BlockTouch() => isBlockTouch = true;
    public void SetInvalidButton(bool isInvalid) => Get<Button>()!.Interactable = !isInvalid;

    public override void ExecuteClick(ICardViewClickEventHandler controller)
    {
        if (!isBlockTouch) controller.OnClickCard(CardMstId, CardDataId, Node);
    }

    public override void ExecutePress(ICardViewPressEventHandler controller)
    {
        if (isBlockTouch) return;
        // Comes after the check, so a blocked slot makes no sound.
        CardSounds.Press();
        controller.OnPressCard(CardMstId, CardDataId, Node);
    }
}
