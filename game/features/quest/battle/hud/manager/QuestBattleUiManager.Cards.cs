using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.QuestBattle;
using Duzoru.View.QuestBattle;
using Engine;
using AttributeType = Duzoru.Config.Battle.BattleConfig.AttributeType;

namespace Duzoru.Manager.QuestBattle;

// The hand: which button shows which card, and what she can pay for.
public sealed partial class QuestBattleUiManager
{
    const int deckCardMax = 4;
    const float DropHeight = 50, DropTime = 0.5f, SlideTime = 1;

    [Authored] QuestBattleSkillCardButtonView deckCard01 = null!, deckCard02 = null!, deckCard03 = null!, deckCard04 = null!;

    /// <summary>The plain attack.</summary>
    [Authored] QuestBattleNormalCardButtonView deckCard05 = null!;

    [Authored] QuestBattleSupplyCardButton supplyCardButton = null!;
    [Authored] Image mySpGauge = null!;
    [Authored] Text mySpAmountText = null!;

    /// <summary>From left to right as they stand now.</summary>
    QuestBattleSkillCardButtonView[] skillCardDeckArray = [];

    Vector2[] skillCardPositionArray = [];

    static QuestBattleCardModelRepository Cards => QuestBattleCardModelRepository.Instance;

    public void InitializeSkillCardButton()
    {
        skillCardDeckArray = [deckCard01, deckCard02, deckCard03, deckCard04];
        skillCardPositionArray = Array.ConvertAll(skillCardDeckArray, static button => button.Node.Area!.AnchoredPosition);
    }

    /// <summary>Buttons that were shown stay where they are; the others drop in.</summary>
    public void RefreshDeck()
    {
        var hand = Cards.FindByStatus(StatusType.Active);
        var shownBefore = skillCardDeckArray.Count(static button => button.IsActivate());
        for (var slot = 0; slot < deckCardMax; slot++)
        {
            var button = skillCardDeckArray[slot];
            button.SetActivate(slot < hand.Count);
            if (slot >= hand.Count) continue;
            Deal(button, hand[slot]);
            if (slot >= shownBefore) Move(slot, skillCardPositionArray[slot] + Vector2.UnitY * DropHeight, DropTime);
        }
    }

    /// <summary>The button of the card that was played goes to the end of the row, and the others close up.</summary>
    public void SlideSkillCard()
    {
        if (Array.Find(skillCardDeckArray, static button => !button.IsActivate()) is not { } used) return;
        skillCardDeckArray = [.. skillCardDeckArray.Where(button => button != used), used];
        foreach (var (slot, button) in skillCardDeckArray.Index())
            Move(slot, button.IsActivate() ? button.Node.Area!.AnchoredPosition : skillCardPositionArray[slot], SlideTime);
    }

    public void HideSkillCard(int cardDataId)
    {
        if (cardDataId > 0) ButtonOf(cardDataId)?.SetActivate(false);
    }

    public Vector3 GetCardPosition(int cardDataId)
    {
        if (ButtonOf(cardDataId) is { } button) return button.Node.WorldPosition;
        Log.Warning("no such card! cardDataId => " + $"{cardDataId}");
        return Vector3.Zero;
    }

    public void PlaySkillStart(int cardDataId, Vector3 cardPosition) =>
        directionContainerView.PlaySkillStart(
            cardDataId, cardPosition, IsPlayAttackSpeedUpEffect, Cards.FindById(cardDataId)?.isRare == true);

    public void SetCardSpMask(int userSp)
    {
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
        if (!supplyCardButton.IsActivate()) return;
        supplyCardButton.SetInteractable(isInteractable);
        supplyCardButton.SetSupplySpAmountValue(LoadedConfig.QuestSupplyCardUseSp);
    }

    public void ShowSupplyCardButton() => supplyCardButton.SetActivate(true);
    public void HideSupplyCardButton() => supplyCardButton.SetActivate(false);
    public void SetSupplyCardInteractable(bool interactable) => supplyCardButton.SetInteractable(interactable);

    public void UpdateOwnSp(int currentSp, int maxSp) =>
        (mySpGauge.FillAmount, mySpAmountText.Content) = ((float)currentSp / Math.Max(maxSp, 1), $"{currentSp}");

    QuestBattleSkillCardButtonView? ButtonOf(int cardDataId) => Array.Find(skillCardDeckArray, button => button.cardDataId == cardDataId);

    void Deal(QuestBattleSkillCardButtonView button, QuestBattleCardModel card)
    {
        button.cardDataId = card.CardDataId;
        Run(QuestBattleResourceCacheManager.Instance.LoadCardSSprite(card.CardMstId, picture =>
        {
            if (button.IsAlive() && button.cardDataId == card.CardDataId) button.cardImage.Sprite = picture;
        }));
        ShowCost(button, card, Own.QuestSp);
        button.SetFrameImage((AttributeType)card.Attribute);
        button.SetIconImage(card.Role);
        button.SetRangeTypeImage(card.RangeType);
        button.SetRarity(card.Rarity);
    }

    static void ShowCost(QuestBattleSkillCardButtonView button, QuestBattleCardModel card, int userSp)
    {
        button.SetMask(userSp < card.Sp);
        button.SetupUseSp(card.Sp, userSp < card.Sp, isDecreaseSp: false, (AttributeType)card.Attribute);
    }

    void Move(int slot, Vector2 from, float seconds)
    {
        var area = skillCardDeckArray[slot].Node.Area!;
        Tween.Stop(area.Node);
        area.AnchoredPosition = from;
        area.SlideTo(skillCardPositionArray[slot], seconds).Ease(Ease.OutExpo);
    }
}
