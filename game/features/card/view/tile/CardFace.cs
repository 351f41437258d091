/*
 * Draws the marks around a small card's picture and reports taps and presses to the scene. A
 * derived class calls Become to take on a card or none, and ShowPicture when the sprite is there
 * or gone. Both work out from CardModel and the sprite whether the frame is needed, so the frame
 * comes out right in either order. Selection isn't kept in a field but read from the active state
 * of its mark.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Card;

/// <summary>What all small cards have: a picture with marks, and two lines under it. The scene hears of taps and presses.</summary>
public abstract partial class CardFace : BaseButton<ICardViewClickEventHandler, ICardViewPressEventHandler>
{
    const int HighRarity = 5;

    [Authored] protected Image picture = null!;

    /// <summary>One frame for each attribute. Pictures bring frame and stars along: these are seen until the picture is there.</summary>
    [Authored, ForEach(typeof(CardAttribute))] ViewChanger cardFrameImage = null!;

    [Authored] Text cardRarityText = null!;
    [Authored] Image rarityStarImage = null!;
    [Authored] Sprite normalRarityStar = null!, highRarityStar = null!;

    /// <summary>Holds a lit mark for each limit that was broken.</summary>
    [Authored] protected Node cardLimitImage = null!;

    [Authored] protected Node cardSelectParts = null!, protectBadgeParts = null!, evolutionBadgeParts = null!;
    [Authored] protected Text cardSelectIconValueText = null!;
    [Authored] protected BadgeTurns leftTopBadges = null!;
    [Authored] Node cardGrayoutImage = null!;

    /// <summary>What the lines under the picture stand in.</summary>
    [Authored] protected Node cardStatus = null!;

    [Authored] protected Text cardPartsLeftTest = null!, cardPartsRightTest = null!;

    bool isBlockTouch;

    /// <summary>
    /// Null for an empty place, and then both ids below are 0.
    /// </summary>
    public CardModel? CardModel { get; private set; }
    public int CardDataId => CardModel?.CardDataId ?? 0;
    public int CardMstId => CardModel?.CardMstId ?? 0;
    public bool IsSelected => cardSelectParts.Active;

    public void SetGrayout(bool isGrayout) => cardGrayoutImage.Active = isGrayout;
    public void SetInvalidButton(bool isInvalid) => Get<Button>()!.Interactable = !isInvalid;
    public void DisableStatusParts() => cardStatus.Active = false;
    public void SetActiveCardFrameParts(bool isActive) => cardFrameImage.Node.Active = isActive;
    public void OnCompleteLeftTopBadgeTween() => leftTopBadges.Next();

    public virtual void UnselectCard() => cardSelectParts.Active = false;

    /// <param name="index">Which of the chosen cards it is.</param>
    public virtual void SelectCard(int index)
    {
        cardSelectParts.Active = true;
        cardSelectIconValueText.Content = $"{index}";
    }

    public void SetCardFrameImage(int attribute)
    {
        // An undefined value is logged and the frame keeps its last attribute.
        if (Enum.IsDefined((CardAttribute)attribute)) cardFrameImage.Current = attribute;
        else Log.Error("無効な属性値です");
    }

    public void SetRarityText(int rarity)
    {
        if (rarity < 0) Log.Warning("レアリティの値が不正");
        else
        {
            cardRarityText.Content = $"{rarity}";
            // Rarities up to 4 get the normal star, 5 and above the high one.
            rarityStarImage.Sprite = rarity < HighRarity ? normalRarityStar : highRarityStar;
        }
    }

    public void SetLimitBreakCount(int limitBreakCount)
    {
        var marks = cardLimitImage.Children;
        // A count beyond the marks changes nothing. With four marks and a count of 2, indexes 0
        // and 1 are lit and the others go dark.
        if (limitBreakCount > marks.Count) return;
        for (var i = 0; i < marks.Count; i++) marks[i].Active = i < limitBreakCount;
    }

    public override void ExecuteClick(ICardViewClickEventHandler controller)
    {
        // A tap on an empty place is reported too, with both ids 0; a press needs a card.
        if (!isBlockTouch) controller.OnClickCard(CardMstId, CardDataId, Node);
    }

    public override void ExecutePress(ICardViewPressEventHandler controller)
    {
        if (isBlockTouch || CardModel == null) return;
        CardSounds.Press();
        controller.OnPressCard(CardMstId, CardDataId, Node);
    }

    /// <summary>Stands for another card from now on, or for none.</summary>
    protected void Become(CardModel? card)
    {
        CardModel = card;
        Node.Name = card == null ? "Empty" : $"Card{card.CardDataId}";
        // The selection belonged to the card shown before, so it doesn't pass to the new one.
        UnselectCard();
        SetActiveCardFrameParts(card != null && picture.Sprite == null);
        // With no card, the rarity, the frame's attribute and the limit marks aren't touched.
        if (card == null) return;
        SetRarityText(card.Rarity);
        SetCardFrameImage((int)card.Attribute);
        SetLimitBreakCount(card.LimitBreakCount);
    }

    protected void ShowPicture(Sprite? sprite)
    {
        (picture.Sprite, picture.Enabled) = (sprite, sprite != null);
        SetActiveCardFrameParts(CardModel != null && sprite == null);
    }

    protected void ShowLeftTopBadges(bool isFirst, bool isSecond)
    {
        leftTopBadges.Show(0, isFirst);
        leftTopBadges.Show(1, isSecond);
        // Show stops a running turn, so the turns start again only once both badges are set. Begin
        // counts those shown: two alternate, while one alone just stays visible.
        leftTopBadges.Begin();
    }
}
