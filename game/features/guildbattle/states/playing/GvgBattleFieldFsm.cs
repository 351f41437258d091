/*
 * Runs the phase in which neither statue is under siege. OnStateBegin arranges stage and controls;
 * after that the server's messages drive everything. A tick corrects the rows, redraws the HUD and
 * finally looks whether a siege has begun on either side, which starts a delayed change of state.
 * Single acts between ticks are applied as they come. The hand arrives separately, through
 * FetchHand and ShowHand.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Data.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using Zephan.Http;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>Both guilds fight in the open. Here: what the server tells.</summary>
public sealed partial class GvgBattleFieldFsm : GvgBattleRowsFsm
{
    [Authored] GvgBattleFsmBase onFinishToTimeUpDrama = null!, onFinishToRecovery = null!, onFinishToSiege = null!;

    /// <summary>
    /// Ticks go on arriving while StartTransition waits. This keeps them from starting it again,
    /// and is cleared when the state is entered anew.
    /// </summary>
    bool isTransition;

    public override void OnStateBegin()
    {
        isTransition = false;
        SetupSocketEvent();
        SetupButtons();
        ShowOwnGuildBackMemberStatusParts();
        this.PlayFieldBgm(soundConfig);
        Ui.StartComboLimitMater();
        Ui.EnabledSwipe();
        Stage.SetupMemberPosition(GvgBattleSiegeMode.Field);
    }

    public override void OnSystemBattleOuttime(GvgBattleSystemBattleOuttimeRes res) => Transition(onFinishToTimeUpDrama);

    public override void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res)
    {
        Stage.OnSystemScheduleInfo(res);
        ReconstructionCharacterPosition(res);
        if (OwnMember.IsAi) AutoUseSkillCardMovement(res);
        Ui.UpdateHeader(isKill: false, isEnlarge: false);
        this.ObservationArtStatus(res);
        Ui.UpdateComboQira();
        GvgBattleFsmBaseExt.ShowStanding();
        UpdateButtons();
        // Both bounds are exclusive: with 175 seconds left the notice plays, with exactly 180 or
        // 170 it doesn't. PlayFieldBgm then chooses the tune afresh.
        if ((CurrentBattle.TimeLimit - CurrentBattle.Time).TotalSeconds is > 170 and < 180)
        {
            Monitor.PlayBattleEndSoon();
            this.PlayFieldBgm(soundConfig);
        }

        // This stands last, so that the tick which brings the siege is still shown in full.
        if (isTransition) return;
        if (OwnGuild.IsBesieging) RunWhileCurrent(StartTransitionToSiege());
        else if (OwnGuild.IsBesieged) RunWhileCurrent(StartTransitionToRecovery());
    }

    public override void OnUserAct(GvgBattleUserActRes res)
    {
        // An act comes outside the tick, so its effects are applied here before the stage plays
        // it.
        UpdateByInfluence(res.influence);
        Stage.OnUserAct(res);
    }

    /// <summary>A card that was refused has left the hand already, and comes back.</summary>
    public override void OnCauseAppError(NubboResError? error)
    {
        base.OnCauseAppError(error);
        Ui.QuizEnd();
        // The answer comes back through ShowHand, which also refreshes the buttons.
        this.FetchHand();
    }

    internal override void ShowHand()
    {
        base.ShowHand();
        // The supply button and the cards' SP depend on the hand, so a new hand needs them worked
        // out again.
        UpdateButtons();
    }

    void SetupButtons()
    {
        // Everything is hidden first; ShowHand then reaches UpdateButtons, which turns on what
        // fits the player's condition. The other way round, the controls would stay hidden.
        GvgBattleFsmBaseExt.HideControls();
        Ui.SetAttackActionButtonInteractable(true);
        ShowHand();
    }

    static void ShowOwnGuildBackMemberStatusParts() => GvgBattleFsmBaseExt.ShowBackRowBars(true);

    void UpdateButtons()
    {
        var own = OwnMember;
        var isFree = Timer.IsFinished();
        var hand = Hand;
        var isOpen = OwnGuild.SiegeMode == GvgBattleSiegeMode.Field;
        // on the way to the recovery room there is nothing left to press
        var isStanding = !own.IsDie && !OwnGuild.IsBesieged;
        // Not the opposite of isStanding: when the guild is besieged both are false, and neither
        // the attack nor the revival button shows.
        var isDown = own.IsDie && !OwnGuild.IsBesieged;
        Ui.SetRecoverySpButtonInteractable(!own.IsMaxSp);
        Ui.SetArtButtonActive(isStanding);
        Ui.SetFieldModeAttackButtonActive(isStanding);
        Ui.SetFieldOpen(isOpen);
        Ui.SetRecoveryOwnButtonActive(isDown);
        Ui.SetRecoveryOwnButtonInteractable(isFree && isOpen);
        Ui.SetupNormalAttackSp(LoadedConfig.GvgNormalAttackUseSp);
        Ui.SetupCardAttackSp(hand);
        // The supply button appears only for a standing player with an empty hand. It can be
        // pressed once the timer has run out, and SP equal to the cost is enough.
        Ui.UpdateCardSupllyButtonStatus(hand.Count == 0 && isStanding, own.GvgSp >= LoadedConfig.GvgSupplyCardUseSp && isFree);
    }

    IEnumerator StartTransitionToSiege() => StartTransition(onFinishToSiege);
    IEnumerator StartTransitionToRecovery() => StartTransition(onFinishToRecovery);

    /// <summary>The blow that felled the last of the front row is still to be seen.</summary>
    IEnumerator StartTransition(GvgBattleFsmBase drama)
    {
        isTransition = true;
        Ui.StopComboLimitMater();
        yield return Wait.Seconds(defaultActionDelay);
        Transition(drama);
    }
}
