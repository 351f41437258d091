using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The front row of the player's guild has fallen. It must be raised in the recovery room before the statue is broken.</summary>
public sealed class GvgBattleRecoveryFsm : GvgBattleStatueFsm
{
    [Authored] GvgBattleFsmBase onFinishToBreakStatue = null!;

    protected override GvgBattleGuildModel Besieged => OwnGuild;
    protected override GvgBattleFsmBase OnBroken => onFinishToBreakStatue;
    protected override bool IsInRecoveryRoom => true;

    public override void OnStateBegin()
    {
        base.OnStateBegin();
        Ui.SetRecoveryMemberButtonActive(true);
        Stage.SetupMemberPosition(GvgBattleSiegeMode.Recovery);
        ShowRoom();
    }

    public override void OnUserAct(GvgBattleUserActRes res)
    {
        UpdateByInfluence(res.influence);
        PlayRaisings(res);
        IsStatueKilled(res.influence);
    }

    public override void OnClickUseRecoveryPlayer()
    {
        if (!BeginAct()) return;
        reflectorRoom.RecoverySiegePlayer();
        Ui.SetRecoveryMemberButtonInteractable(false);
        GvgSounds.Click();
    }

    /// <summary>With the statue's fall the server raises everybody for the field. In the ruins the fallen still lie.</summary>
    protected override void ShowActs(GvgBattleSystemScheduleInfoRes res)
    {
        if (Besieged.SiegeHp > 0) base.ShowActs(res);
    }

    /// <summary>A tick's numbers hold its acts already, so these are only played.</summary>
    protected override void ShowTick(GvgBattleSystemScheduleInfoRes res)
    {
        PlayRaisings(res.systemAiAct);
        ShowRoom();
    }

    static void PlayRaisings(GvgBattleUserActRes acts)
    {
        var raisings = Array.FindAll(acts.influence, static effect => effect.actionFlag == (int)ActionFlag.Recovery);
        foreach (var raising in raisings)
        {
            if (Members.FindByUserId(raising.actionUserId) is { } helper && helper.IsOurSide()
                && Members.FindByUserId(raising.receivedUserId) is { } raised) Ui.PlayRecoveryCutin(raised, helper);
        }
        Stage.OnUserActRecovery(new() { influence = raisings });
    }

    void ShowRoom()
    {
        Ui.SetRecoveryTimer(SecondsLeft, CurrentBattle.SiegeTimeLength);
        Ui.SetRecoveryHp(Besieged.SiegeHp, Besieged.SiegeMaxHp);
        Ui.SetRecoveryMemberButtonInteractable(
            Timer.IsFinished() && OwnMember.CanRecoveryMember() && Besieged.SiegeMode == GvgBattleSiegeMode.Recovery);
        if (Besieged.SiegeHp > 0) Stage.UpdateRecoveryDoorStatus();
    }
}
