/*
 * Puts the active cards of the hand on the skill buttons and shows which of them the player's SP
 * can pay for. InitializeSkillCardButton must come first, as it gives the row its buttons;
 * RefreshDeck then has the row pass buttons and cards to Deal. SetCardSpMask judges the costs
 * again for a given SP, while UpdateOwnSp only draws the gauge and its number.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;
using AttributeType = Duzoru.Config.Battle.BattleConfig.AttributeType;

namespace Duzoru.Manager.QuestBattle;

// The hand: which button shows which card, and what the player can pay for.
public sealed partial class QuestBattleUiManager
{
    [Authored] QuestBattleSkillCardButtonView deckCard01 = null!, deckCard02 = null!, deckCard03 = null!, deckCard04 = null!;

    /// <summary>The plain attack.</summary>
    [Authored] QuestBattleNormalCardButtonView deckCard05 = null!;

    [Authored] QuestBattleSupplyCardButton supplyCardButton = null!;
    [Authored] Image mySpGauge = null!;
    [Authored] Text mySpAmountText = null!;

    /// <summary>
    /// Made without the deck's buttons and replaced whole by InitializeSkillCardButton.
    /// </summary>
    SkillCardRow<QuestBattleSkillCardButtonView> row = new();

    static QuestBattleCardModelRepository Cards => QuestBattleCardModelRepository.Instance;

    IReadOnlyList<QuestBattleSkillCardButtonView> skillCardDeckArray => row.Buttons;

    public void InitializeSkillCardButton() => row = new(deckCard01, deckCard02, deckCard03, deckCard04);

    public void RefreshDeck() => row.Show(Cards.FindByStatus(StatusType.Active), Deal);
    public void SlideSkillCard() => row.CloseUp();
    /// <summary>
    /// Only the button goes; the card's status in the repository is not changed here. An id that no
    /// button shows does nothing.
    /// </summary>
    public void HideSkillCard(int cardDataId) => row.Find(cardDataId)?.SetActivate(false);
    public Vector3 GetCardPosition(int cardDataId) => row.PositionOf(cardDataId);

    /// <summary>
    /// A card that is not found counts as not rare.
    /// </summary>
    public void PlaySkillStart(int cardDataId, Vector3 cardPosition) =>
        directionContainerView.PlaySkillStart(
            cardDataId, cardPosition, IsPlayAttackSpeedUpEffect, Cards.FindById(cardDataId)?.isRare == true);

    public void SetCardSpMask(int userSp)
    {
        // The masks set below go by cost, so the mark of a mask over the whole row no longer
        // holds.
        IsRowResting = false;
        // A button whose card is not found keeps the mask and cost it had.
        foreach (var button in skillCardDeckArray)
            if (Cards.FindById(button.cardDataId) is { } card) ShowCost(button, card, userSp);
        var isLacking = userSp < LoadedConfig.QuestNormalAttackUseSp;
        deckCard05.SetMask(isLacking);
        SetupNormalAttackSp(LoadedConfig.QuestNormalAttackUseSp, isLacking);
    }

    public void SetupNormalAttackSp(int useSp, bool isLackSp) => deckCard05.SetupUseSp(useSp, isLackSp);

    /// <summary>The supply is offered while the hand is empty.</summary>
    public void UpdateCardSupllyButtonStatus(bool isInteractable)
    {
        supplyCardButton.SetActivate(Cards.GetCardCountByStatusType(StatusType.Active) == 0);
        // With cards still in hand the supply button has just been hidden, so its cost and state
        // can wait.
        if (!supplyCardButton.IsActivate()) return;
        supplyCardButton.SetInteractable(isInteractable);
        supplyCardButton.SetSupplySpAmountValue(LoadedConfig.QuestSupplyCardUseSp);
    }

    [Spare] public void ShowSupplyCardButton() => supplyCardButton.SetActivate(true);
    public void HideSupplyCardButton() => supplyCardButton.SetActivate(false);
    public void SetSupplyCardInteractable(bool interactable) => supplyCardButton.SetInteractable(interactable);

    public void UpdateOwnSp(int currentSp, int maxSp)
    {
        // The cast comes before the division, or 50 of 200 would give 0 instead of 0.25. A maximum
        // of 0 is taken as 1 to avoid dividing by zero.
        mySpGauge.FillAmount = (float)currentSp / Math.Max(maxSp, 1);
        mySpAmountText.Content = $"{currentSp}";
    }

    void Deal(QuestBattleSkillCardButtonView button, QuestBattleCardModel card)
    {
        // Set before the picture is asked for, because the callback compares against it.
        button.cardDataId = card.CardDataId;
        Run(QuestBattleResourceCacheManager.Instance.LoadCardSSprite(card.CardMstId, picture =>
        {
            // The picture may come late. If the button has been given another card meanwhile, the
            // old card's picture is dropped; the same goes for a button that is destroyed.
            if (button.IsAlive() && button.cardDataId == card.CardDataId) button.cardImage.Sprite = picture;
        }));
        // Uses the SP of this moment, so a new card is masked correctly without waiting for
        // SetCardSpMask.
        ShowCost(button, card, Own.QuestSp);
        button.SetFrameImage((AttributeType)card.Attribute);
        button.SetIconImage(card.Role);
        button.SetRangeTypeImage(card.RangeType);
        button.SetRarity(card.Rarity);
    }

    static void ShowCost(QuestBattleSkillCardButtonView button, QuestBattleCardModel card, int userSp)
    {
        // Exact payment is enough: for a cost of 20, 19 SP masks the button and 20 does not.
        button.SetMask(userSp < card.Sp);
        button.SetupUseSp(card.Sp, userSp < card.Sp, isDecreaseSp: false, (AttributeType)card.Attribute);
    }
}
