/*
 * Sends the player's acts to the room and shows them in her hand. Acts by hand pass BeginAct
 * before they are sent, and DisableDelayButton then locks the buttons until the card cool time
 * ends. Cards played by tap and by auto meet in PlayCard, which changes the hand at once and
 * redraws it later through the action it is given. Reload asks for a new deck and shares
 * isReloading with the auto path.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// The player's own acts, by hand and on auto. The server chooses all targets; only her hand changes before it has answered.
public sealed partial class GvgBattleFieldFsm
{
    const float DrawDelay = 0.9f;

    /// <summary>
    /// True from the request for a new deck until its answer or failure. Meanwhile a card missing
    /// from the hand is expected, and AutoUseSkillCardMovement doesn't fetch for it.
    /// </summary>
    bool isReloading;

    public override void OnClickUseNormalAttack()
    {
        if (!BeginAct()) return;
        GvgSounds.Play(static sounds => sounds.SeClickCard);
        reflectorRoom.AttackPlayer(0, 0);
        DisableDelayButton();
    }

    public override void OnClickUseSkillCard(int cardDataId)
    {
        // The card is checked before BeginAct, so a tap on a card that is gone or not active
        // begins no act.
        if (BattleCards.FindByCardDataId(cardDataId) is not { Status: StatusType.Active } card || !BeginAct()) return;
        reflectorRoom.SkillExecPlayer(cardDataId, 0, 0);
        PlayCard(card, then: ShowHand);
    }

    public override void OnClickUseRecoveryPlayer()
    {
        if (!BeginAct()) return;
        reflectorRoom.RecoveryPlayer();
        DisableDelayButton();
        GvgSounds.Click();
    }

    public override void OnClickSupplyCard()
    {
        if (!BeginAct()) return;
        DisableDelayButton();
        Reload(then: null);
        GvgSounds.Click();
    }

    public override void OnClickShowSkillDetail(int cardDataId)
    {
        if (BattleCards.FindByCardDataId(cardDataId) is not { } card) return;
        GvgSounds.Play(static sounds => sounds.SeSkillDetailPopup);
        Controller.OnShowPopup("SkillDetailPopup", card, null);
    }

    public override void OnClickPrepareArt(int artDataId)
    {
        if (CanSend()) reflectorRoom.ArtPreparePlayer(artDataId);
        GvgSounds.Click();
    }

    /// <summary>Auto play begins with cards in hand.</summary>
    protected override void SwitchAiMode(bool? isAi)
    {
        // With an empty hand, a supply cost of 3 and 5 SP, the deck is reloaded first and the
        // switch follows. With 2 SP a reload can't be paid, so the switch is made at once.
        if (Hand.Count > 0 || OwnMember.GvgSp < LoadedConfig.GvgSupplyCardUseSp) base.SwitchAiMode(isAi);
        else Reload(then: () => After(1, () => this.ChangeAiMode(isAi)));
    }

    void DisableDelayButton()
    {
        Ui.SetSupplyCardButtonInteractable(false);
        Ui.SetRecoveryOwnButtonInteractable(false);
        Ui.CardCoolTimeEffect(UpdateCardSpMask);
    }

    void UpdateCardSpMask()
    {
        // The cool time may end after the field has been left, and the buttons then belong to
        // another state.
        if (!IsCurrent) return;
        Ui.SetCardSpMask(OwnMember.GvgSp);
        UpdateButtons();
    }

    /// <summary>Draws the next card as the server will.</summary>
    void PlayCard(GvgBattleCardModel card, Action then)
    {
        GvgSounds.Play(static sounds => sounds.SeClickCard);
        card.Use();
        // The used card has left its place, so the waiting card with the lowest view sequence
        // moves up. If none waits, the hand just gets smaller.
        BattleCards.FindLeastViewSequenceByStatusType(StatusType.SubActive)?.PullFromDeck();
        // The position is read before HideSkillCard takes the card away.
        Ui.PlaySkillStart(card.CardDataId, Ui.GetCardPosition(card.CardDataId));
        Ui.HideSkillCard(card.CardDataId, Ui.SlideSkillCard);
        DisableDelayButton();
        // Redrawing waits for DrawDelay, and is dropped if another state has taken over by then.
        After(DrawDelay, () =>
        {
            if (IsCurrent) then();
        });
    }

    /// <summary>
    /// The follow-up runs only after a successful reload and while the battle is on. A failure
    /// clears the flag as well, so the auto path can fetch again, and goes to Refused.
    /// </summary>
    void Reload(Action? then)
    {
        isReloading = true;
        GvgBattleApi.ReloadDeck(_ =>
        {
            isReloading = false;
            CoolTimeCardDeckRefresh();
            if (IsBattleOn) then?.Invoke();
        }, errors =>
        {
            isReloading = false;
            Refused(errors);
        });
    }

    /// <summary>
    /// Asks whichever state is current, as the answer may arrive after the field has been left.
    /// </summary>
    void CoolTimeCardDeckRefresh() => CurrentBehaviour?.ShowHand();

    /// <summary>Shows the card that the server has played on auto. If the player seems not to hold it, her hand is behind.</summary>
    void AutoUseSkillCardMovement(GvgBattleSystemScheduleInfoRes res)
    {
        var act = Array.Find(res.systemAiAct.influence, static effect => effect.actionUserId == OwnMember.UserId);
        // No act of the player in this push gives null, which differs from Skill too, so both
        // cases end here.
        if (act?.actionType != (int)ActionType.Skill) return;
        // The server's act names the card by its master id, so the first card of that kind in the
        // hand is played.
        if (Hand.Find(card => card.CardMstId == act.cardMstId) is { } played) AutoUseSkillCard(played.CardDataId);
        else if (!isReloading) this.FetchHand();
    }

    void AutoUseSkillCard(int cardDataId)
    {
        // after a stall ticks come faster than cards are seen to be drawn
        Ui.RefreshDeck(Hand);
        // The caller has just found this card in the hand, so it is expected to exist here.
        PlayCard(BattleCards.FindByCardDataId(cardDataId)!, then: () =>
        {
            // When auto has used up the last card, a new deck is asked for instead of an empty
            // hand being shown; Reload refreshes the hand when it is answered.
            if (Hand.Count == 0) AutokSupplyCard();
            else ShowHand();
        });
    }

    void AutokSupplyCard()
    {
        Ui.SetSupplyCardButtonInteractable(false);
        Reload(then: null);
    }
}
