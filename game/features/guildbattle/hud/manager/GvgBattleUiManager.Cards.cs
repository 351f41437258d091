/*
 * Keeps the card buttons in step with the deck, the player's SP and the rest after an act.
 * RefreshDeck gives the cards to the row together with Deal, which fills a button from its card
 * and has ShowCost price it. Two states are handled apart: the mask tells whether a card can be
 * paid for, while Rest and Wake switch whether its button takes taps. CardCoolTimeEffect ties the
 * last two together, and its routine is kept in coolTime so that it can be stopped.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Engine;
using Zephan;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// The hand: which button shows which card, what the player can pay for, and the rest after an act.
public sealed partial class GvgBattleUiManager
{
    [Authored] GvgBattleSkillCardButtonView deckCard01 = null!, deckCard02 = null!, deckCard03 = null!, deckCard04 = null!;
    [Authored] GvgBattleNormalCardButton deckCard05 = null!;
    [Authored] GvgBattleSupplyCardButton supplyCardButton = null!;
    [Authored] Node cardButtonList = null!;

    SkillCardRow<GvgBattleSkillCardButtonView> row = new();
    Routine? coolTime;

    public void RefreshDeck(IEnumerable<GvgBattleCardModel> gvgBattleCardModel) => row.Show([.. gvgBattleCardModel], Deal);
    public void SlideSkillCard() => row.CloseUp();
    public Vector3 GetCardPosition(int cardDataId) => row.PositionOf(cardDataId);

    public void HideSkillCard(int cardDataId, Action? callback)
    {
        // If no button shows the card, the callback isn't called either, so nothing may depend on
        // it.
        if (row.Find(cardDataId) is not { } button) return;
        button.SetActivate(false);
        callback?.Invoke();
    }

    public void PlaySkillStart(int cardDataId, Vector3 cardPosition) =>
        gvgDirectionContainer.PlaySkillStart(cardDataId, cardPosition, BattleCards.FindByCardDataId(cardDataId)?.IsRare == true);

    /// <summary>By the costs without an art's discount.</summary>
    public void SetCardSpMask(int userSp)
    {
        // SP equal to the cost is enough: 30 SP leaves a card of 30 unmasked, and 29 masks it.
        foreach (var (button, card) in ShownCards()) button.SetMask(userSp < card.Sp);
        deckCard05.SetMask(userSp < LoadedConfig.GvgNormalAttackUseSp);
    }

    public void SetAllCardMask(bool isMaskActive)
    {
        foreach (var button in row.Buttons) button.SetMask(isMaskActive);
        deckCard05.SetMask(isMaskActive);
    }

    /// <summary>The buttons know their cards themselves.</summary>
    public void SetupCardAttackSp(IEnumerable<GvgBattleCardModel> gvgBattleCardModel)
    {
        foreach (var (button, card) in ShownCards()) ShowCost(button, card);
    }

    public void SetupNormalAttackSp(int useSp)
    {
        // Mask and isUsable are opposites of one test, so they have to change together.
        deckCard05.SetMask(OwnMember.GvgSp < useSp);
        deckCard05.SetupUseSp(useSp, isUsable: OwnMember.GvgSp >= useSp);
    }

    public void SetFieldModeAttackButtonActive(bool isVisible) => cardButtonList.Active = isVisible;

    /// <summary>Between two modes the server takes no act, so the cards are pale and let taps through.</summary>
    public void SetFieldOpen(bool isOpen)
    {
        var cards = cardButtonList.Get<Group>()!;
        (cards.CatchesTaps, cards.Alpha) = (isOpen, isOpen ? 1 : 0.4f);
    }

    public void SetSupplyCardButtonActivate(bool isVisible) => supplyCardButton.SetActivate(isVisible);
    public void SetSupplyCardButtonInteractable(bool isInteractable) => supplyCardButton.SetInteractable(isInteractable);

    public void UpdateCardSupllyButtonStatus(bool isVisible, bool isInteractable)
    {
        SetSupplyCardButtonActivate(isVisible);
        SetSupplyCardButtonInteractable(isInteractable);
    }

    /// <summary>
    /// Wake clears the resting effect even when active is false, so this also ends the look of a
    /// rest.
    /// </summary>
    public void SetSkillAttackButtonInteractable(bool active) => Wake(row.Buttons, active);
    public void SetNormalAttackButtonInteractable(bool active) => Wake([deckCard05], active);

    public void SetAttackActionButtonInteractable(bool isActive)
    {
        // the end of the rest would wake the cards
        coolTime?.Stop();
        Wake([.. row.Buttons, deckCard05], isActive);
    }

    public void InitBeforeBattleUiActivate(bool isActive)
    {
        // The cards and the SP recovery button are locked or freed together here.
        SetAttackActionButtonInteractable(isActive);
        SetRecoverySpButtonInteractable(isActive);
    }

    public void SkillAttackButtonCoolTimeEffect(float delay) => Rest(row.Buttons, delay);
    public void NormalAttackButtonCoolTimeEffect(float delay) => Rest([deckCard05], delay);
    public void SkillAttackButtonEffectReset() => SetSkillAttackButtonInteractable(true);
    public void NormalAttackButtonEffectReset() => SetNormalAttackButtonInteractable(true);

    public void CardCoolTimeEffect(Action? callback)
    {
        // A rest still running would otherwise wake the cards in the middle of the new one.
        coolTime?.Stop();
        coolTime = Run(CardCoolTimeEffectAsync(callback));
    }

    IEnumerator CardCoolTimeEffectAsync(Action? callback)
    {
        SkillAttackButtonCoolTimeEffect(DefaultActionDelayTime);
        NormalAttackButtonCoolTimeEffect(DefaultActionDelayTime);
        // The effect is given DefaultActionDelayTime, but it is this timer that decides when the
        // buttons wake.
        yield return Wait.Until(UserActionTimer.Instance!.IsFinished);
        SkillAttackButtonEffectReset();
        NormalAttackButtonEffectReset();
        callback?.Invoke();
    }

    /// <summary>
    /// Pairs the active buttons with their cards, leaving out a button whose card BattleCards
    /// doesn't hold. The query runs when it is looped over, so it sees the row as it is then.
    /// </summary>
    IEnumerable<(GvgBattleSkillCardButtonView, GvgBattleCardModel)> ShownCards() =>
        from button in row.Buttons
        let card = BattleCards.FindByCardDataId(button.cardDataId)
        where button.IsActivate() && card != null
        select (button, card);

    void Deal(GvgBattleSkillCardButtonView button, GvgBattleCardModel card)
    {
        var cache = GvgBattleResourceCacheManager.Instance;
        button.cardDataId = card.CardDataId;
        button.cardImage.Sprite = cache.GetCardSSprite(card.CardMstId);
        // a change of row can bring cards that had no skill in the other one, and so weren't loaded
        if (button.cardImage.Sprite == null) Run(cache.LoadCardSSprite(card.CardMstId, picture =>
        {
            // The button may have been dealt another card while the picture loaded, and a late
            // picture must not cover that one's.
            if (button.cardDataId == card.CardDataId) button.cardImage.Sprite = picture;
        }));
        ShowCost(button, card);
        button.SetFrameImage((AttributeType)card.Attribute);
        button.SetRangeTypeImage(card.RangeType);
        button.SetIconImage(card.Role);
        button.SetRarity(card.Rarity);
    }

    /// <summary>
    /// Prices a card with the own guild's art counted in, unlike SetCardSpMask. If an art lowers a
    /// cost from 40 to 30, a player with 35 SP finds the card unmasked here.
    /// </summary>
    static void ShowCost(GvgBattleSkillCardButtonView button, GvgBattleCardModel card)
    {
        card.GetActuallySp(OwnArt, out var cost, out var isLowered);
        button.SetMask(OwnMember.GvgSp < cost);
        button.SetupUseSp(cost, OwnMember.GvgSp < cost, isLowered, (AttributeType)card.Attribute);
    }

    /// <summary>
    /// Ends the resting effect and sets whether the buttons take taps. It leaves the mask alone, so
    /// a card that can't be paid for stays masked after its rest.
    /// </summary>
    static void Wake(IEnumerable<SkillCardCoolTimeEffectView> cards, bool isInteractable)
    {
        foreach (var card in cards)
        {
            card.ResetSkillCardCoolTimeEffect();
            card.Get<Button>()!.Interactable = isInteractable;
        }
    }

    /// <summary>
    /// The counterpart of Wake: nothing here makes the buttons take taps again when the seconds are
    /// over, so a caller must wake them.
    /// </summary>
    static void Rest(IEnumerable<SkillCardCoolTimeEffectView> cards, float seconds)
    {
        foreach (var card in cards)
        {
            card.ExecuteSkillCardCoolTimeEffect(seconds);
            card.Get<Button>()!.Interactable = false;
        }
    }
}
