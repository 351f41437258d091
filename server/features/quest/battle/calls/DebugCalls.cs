/*
 * Changes the caller's running battle on demand. Each call hands a small change to `Bend`, which
 * refuses a battle that has ended and otherwise lets `BattleRoom.Run` apply it to the referee.
 * Some changes go through the referee's methods, others write straight to its battle.
 */
using Duzoru.Config.QuestBattle;

namespace Server.QuestBattle;

/// The buttons of the debug overlay. What they ask for comes in the address's query.
static class DebugCalls
{
    const string Root = "/api/quest_battle/debug_";

    /// <summary>
    /// With an empty query the `Rhs` side is left with 1 HP. Zero is within the range too, which is
    /// checked only when the change runs.
    /// </summary>
    [Answers(Root + "set_hp_value", Changes = true, Debug = true)]
    static object SetHp(Call call) => Bend(call, referee => referee.SetHp(
        (SideType)call.Number("guildDataId", otherwise: (int)SideType.Rhs),
        Require.Within(call.Number("hp", otherwise: 1), 0, 99_999_999)));

    [Answers(Root + "next_ai_activate_time_very_far_time", Changes = true, Debug = true)]
    static object HoldBack(Call call) => Bend(call, referee => referee.HoldBack((SideType)call.Number("userSide")));

    [Answers(Root + "all_attack", Changes = true, Debug = true)]
    static object Urge(Call call) => Bend(call, referee => referee.Urge());

    [Answers(Root + "quest_clear", Changes = true, Debug = true)]
    static object Win(Call call) => Bend(call, referee => referee.Win());

    /// <summary>
    /// The end moves to this moment as the battle's own clock tells it, hence `ClockAt`; the rest
    /// of the outset is carried over.
    /// </summary>
    [Answers(Root + "update_end_time", Changes = true, Debug = true)]
    static object EndTime(Call call) =>
        Bend(call, referee => referee.Battle.Outset = referee.Battle.Outset with { End = referee.Battle.ClockAt(call.Now) });

    [Answers(Root + "recover_sp", Changes = true, Debug = true)]
    static object FillSp(Call call) => Bend(call, referee => referee.Battle.Player.Sp = Singer.MostSp);

    [Answers(Root + "team_burst_gauge_max", Changes = true, Debug = true)]
    static object FillGauge(Call call) => Bend(call, referee => referee.Battle.Gauge = Referee.FullGauge);

    [Answers(Root + "set_team_burst_effect", Changes = true, Debug = true)]
    static object GiveEffect(Call call) => Bend(call, referee => referee.GiveEffect(call.Number("teamBurstEffectMstId")));

    /// <summary>
    /// The answer tells only that the change ran, not what came of it.
    /// </summary>
    static object Bend(Call call, Action<Referee> change)
    {
        Require.That(!BattleRoom.Of(call).HasEnded, "クエストは終わっています");
        BattleRoom.Run(call, change);
        return new { success = true };
    }
}
