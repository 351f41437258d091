/*
 * Runs the siege of the enemy's statue. The base class handles the tick and calls ShowTick here
 * for buttons, HP and timer; it then chooses the way out from Besieged and OnBroken. The score at
 * entry is kept, so that a lead won during the siege can be celebrated once. The player's own
 * blows and revival go to the room only after BeginAct has agreed.
 */
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The enemy's front row has fallen, and the player's guild strikes its statue.</summary>
public sealed class GvgBattleSiegeFsm : GvgBattleStatueFsm
{
    [Authored] GvgBattleFsmBase onFinishToSiegeWin = null!;

    /// <summary>
    /// Fixed at entry, and a tie doesn't count as behind. From 90 against 100 to 110 against 100 is
    /// a reversal; from 100 against 100 to 110 against 100 is not.
    /// </summary>
    bool wasBehind;

    /// <summary>
    /// Set by the first tick that finds a reversal, so that later ticks, for which IsReversed may
    /// still hold, don't play the cut-in again.
    /// </summary>
    public bool IsPlayReverseCutin { get; private set; }

    /// <summary>The player's guild has taken the lead in this siege.</summary>
    public bool IsReversed => wasBehind && OwnGuild.Point > EnemyGuild.Point;

    protected override GvgBattleGuildModel Besieged => EnemyGuild;
    protected override GvgBattleFsmBase OnBroken => onFinishToSiegeWin;

    public override void OnStateBegin()
    {
        base.OnStateBegin();
        InitializeSiegeModeCurrentPoint();
        Ui.StartComboLimitMater();
        Ui.SetSiegeModeUiActive(true);
        UpdateButtons();
        UpdateSiegeHpAndTimer();
        this.OnPlayQiraMemberVoice(VoiceComment.EnterSiege, OwnGuild.FavoriteQiraMember);
        Ui.PlayStartSiegeDrama();
    }

    public override void OnStateEnd()
    {
        Ui.DisableSwipe();
        // HP below 1 means the statue fell. Only then is the combo meter reset; after a siege that
        // ran out it is merely stopped.
        if (Besieged.SiegeHp < 1) Ui.ResetComboLimitMater();
        Ui.StopComboLimitMater();
        base.OnStateEnd();
    }

    public override void OnUserAct(GvgBattleUserActRes res)
    {
        Stage.OnUserAct(res);
        // Only notes a killing blow in IsKill, which the next tick hands to the header. The
        // siege's HP and timer are set by ShowTick.
        IsStatueKilled(res.influence);
    }

    public override void OnClickUseNormalAttackSiege()
    {
        if (!BeginAct()) return;
        reflectorRoom.AttackSiegePlayer();
        UpdateButtons();
        GvgSounds.Play(static sounds => sounds.SeClickCard);
    }

    public override void OnClickUseRecoveryPlayer()
    {
        if (!BeginAct()) return;
        reflectorRoom.RecoveryPlayer();
        UpdateButtons();
        GvgSounds.Click();
    }

    protected override void ShowTick(GvgBattleSystemScheduleInfoRes res)
    {
        // On auto the server acts for the player, and the tick reports it. The button is pressed
        // for show if her first act in the list is a default one; with no act of hers, act is null
        // and the comparison fails.
        var act = Array.Find(res.systemAiAct.influence, static effect => effect.actionUserId == OwnMember.UserId);
        if (OwnMember.IsAi && act?.actionType == (int)ActionType.Default) AutoClickAttackButton();
        UpdateButtons();
        UpdateSiegeHpAndTimer();
        if (IsPlayReverseCutin || !IsReversed) return;
        IsPlayReverseCutin = true;
        Ui.PlaySiegeModeReverseCutin();
    }

    void InitializeSiegeModeCurrentPoint()
    {
        wasBehind = OwnGuild.Point < EnemyGuild.Point;
        IsPlayReverseCutin = false;
    }

    static void AutoClickAttackButton()
    {
        GvgSounds.Play(static sounds => sounds.SeClickCard);
        Ui.AutoClickAttackButton();
    }

    static void UpdateButtons()
    {
        var (isDown, isFree) = (OwnMember.IsDie, Timer.IsFinished());
        Ui.SetRecoveryOwnButtonActive(isDown);
        // Revival also needs the guild to be still in siege mode, while the attack button below
        // waits for the timer alone.
        Ui.SetRecoveryOwnButtonInteractable(isDown && isFree && OwnGuild.SiegeMode == GvgBattleSiegeMode.Siege);
        Ui.SetSiegeAttackButtonActive(!isDown);
        Ui.SetSiegeAttackButtonInteractable(isFree);
    }

    void UpdateSiegeHpAndTimer()
    {
        Ui.SetSiegeHp(Besieged.SiegeHp, Besieged.SiegeMaxHp);
        Ui.SetSiegeTimer(SecondsLeft, CurrentBattle.SiegeTimeLength);
    }
}
