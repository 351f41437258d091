using Duzoru.Config.GvgBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>A statue is at stake, the enemy's or that of the player's guild. It lasts until the server has left the mode.</summary>
public abstract class GvgBattleStatueFsm : GvgBattleFsmBase
{
    /// <summary>Where it leads if the statue still stands.</summary>
    [Authored] GvgBattleFsmBase onFinish = null!;

    [Authored] GvgBattleFsmBase onFinishToTimeUpDrama = null!;

    /// <summary>The last blow has been struck: the points that it moves aren't shown until they have been seen to fly.</summary>
    public bool IsKill { get; set; }

    protected abstract GvgBattleGuildModel Besieged { get; }
    protected abstract GvgBattleFsmBase OnBroken { get; }

    protected int SecondsLeft =>
        Math.Clamp((int)(Besieged.SiegeEndTime - CurrentBattle.Time).TotalSeconds, 0, CurrentBattle.SiegeTimeLength);

    public override void OnStateBegin()
    {
        SetupSocketEvent();
        Timer.Stop();
        IsKill = false;
    }

    /// <summary>What auto play did to the player's hand meanwhile wasn't followed.</summary>
    public override void OnStateEnd()
    {
        base.OnStateEnd();
        if (!CurrentBattle.IsGvgFinished) this.FetchHand();
    }

    public override void OnSystemBattleOuttime(GvgBattleSystemBattleOuttimeRes res) => Transition(onFinishToTimeUpDrama);

    public override void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res)
    {
        ShowActs(res);
        this.ObservationArtStatus(res);
        IsStatueKilled(res.systemAiAct.influence);
        Ui.UpdateHeader(IsKill, isEnlarge: false);
        Ui.UpdateComboQira();
        GvgBattleFsmBaseExt.ShowStanding();
        // after a long break in the line the guilds may have changed places, and the end of this siege is never told
        if (Besieged.IsBesieging) Transition(onFinish);
        else
        {
            ShowTick(res);
            if (Besieged.IsBesieged) return;
            if (Besieged.SiegeHp < 1) Transition(OnBroken);
            else if (SecondsLeft == 0) Transition(onFinish);
        }
    }

    protected virtual void ShowActs(GvgBattleSystemScheduleInfoRes res) => Stage.OnSystemScheduleInfo(res);

    protected abstract void ShowTick(GvgBattleSystemScheduleInfoRes res);

    protected void IsStatueKilled(IEnumerable<GvgBattleUserActInfluenceData> influences) =>
        IsKill |= influences.Any(static effect => effect is { receivedUserId: GvgBattleDefalutConfig.GvgStatueUserId, killed: > 0 });
}
