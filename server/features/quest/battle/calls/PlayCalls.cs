/*
 * Answers a client's requests about its running battle. Plain reads go straight to BattleRoom,
 * while a change is handed to BattleRoom.Run as a step for the referee, and the answer is built
 * from the state that the step leaves. The rules themselves sit in the referee, so these methods
 * mostly turn its outcome into the fields of an answer.
 */
using Duzoru.Config.QuestBattle;
using Server.Config;

namespace Server.QuestBattle;

/// The calls of a running battle. Any of them may come twice, or after the end.
static class PlayCalls
{
    sealed record Mode(int IsAi);
    sealed record Wave(int CurrentQuestWaveMstId);

    [Answers("/api/quest_battle/get_info")]
    static object Info(Call call) => BattleRoom.Info(call);

    [Answers("/api/quest_battle/get_current_deck_data")]
    static object Cards(Call call) => new { card = BattleRoom.View(call).Cards };

    [Answers("/api/quest_battle/get_player_member_info")]
    static object Party(Call call) => new { member = BattleRoom.View(call).Party };

    /// Never refused: an error at the start would send the player home.
    [Answers("/api/quest_battle/change_ai_mode", Changes = true)]
    static object SetAuto(Call call, Mode mode)
    {
        var success = false;
        // Without a battle the referee isn't asked and success stays false. With one, the lambda
        // carries SetAuto's verdict out: asking for auto in a lesson gives false.
        if (call.Player.Get<LatestBattle>().Battle != null) BattleRoom.Run(call, referee => success = referee.SetAuto(mode.IsAi > 0));
        return new { success, result = success, message = "" };
    }

    [Answers("/api/quest_battle/reload_deck", Changes = true)]
    static object Reload(Call call)
    {
        BattleRoom.Run(call, referee => referee.ReloadDeck());
        // Viewed after the run, so that a newly dealt hand is in the answer. A repeated call deals
        // nothing while the hand still has cards.
        return new { reloadDeckInfo = new { usedSp = GameRules.Quest.chargeUseSp }, card = BattleRoom.View(call).Cards };
    }

    [Answers("/api/quest_battle/wave_start", Changes = true)]
    static object StartWave(Call call, Wave wave)
    {
        var battle = BattleRoom.Run(call, referee => referee.StartWave(wave.CurrentQuestWaveMstId));
        return new { success = true, endTime = battle.Outset.End, message = "" };
    }

    [Answers("/api/quest_battle/wave_clear", Changes = true)]
    static object ClearWave(Call call, Wave wave)
    {
        var battle = BattleRoom.Run(call, referee => referee.ClearWave(wave.CurrentQuestWaveMstId));
        // Cleared means that the battle has moved past the wave, so a late repeat succeeds too: id
        // 11 against WaveId 12 gives true, 12 against 12 gives false until the battle has ended.
        return new { success = battle.HasEnded || wave.CurrentQuestWaveMstId < battle.WaveId };
    }

    /// The last blow has paid already.
    [Answers("/api/quest_battle/finalize_stage_for_user")]
    static object Finalize(Call call)
    {
        Require.That(BattleRoom.Of(call).Result == QuestBattleResultType.Win, "クエストをクリアしていません");
        return new { success = true };
    }

    [Answers("/api/quest_battle/update_tutorial_team_burst_gauge_to_max", Changes = true)]
    static object FillGauge(Call call)
    {
        BattleRoom.Run(call, referee => referee.FillLessonGauge());
        return new { };
    }
}
