/*
 * Takes the messages that a player sends through the battle's room and turns each into one step of
 * the referee. Joining also starts the ticker, which from then on calls Tick to move the battle
 * forward without any message. Message handlers and ticks both go through BattleRoom.Run.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Net.Common;
using Server.Battles;

namespace Server.QuestBattle;

/// What comes through the battle's room on the relay. The answers are pushes.
static class RoomCalls
{
    [Answers("/json/quest_battle/join_room", Changes = true)]
    static void Join(Call call)
    {
        var battle = BattleRoom.Run(call, referee => referee.Return());
        call.Welcome = new(new { showEffect = false, member = BattleView.Joining(battle.Player) }, null);
        Ticker.Start(call, Tick);
    }

    [Answers("/json/quest_battle/attack_player", Changes = true)]
    static void Attack(Call call) => Play(call, cardId: null);

    [Answers("/json/quest_battle/skill_exec_player", Changes = true)]
    static void UseCard(Call call) => Play(call, call.Number("cardDataId"));

    [Answers("/json/quest_battle/select_team_burst_card", Changes = true)]
    static void ChooseSymbol(Call call) => BattleRoom.Run(call, referee => referee.ChooseSymbol(call.Number("symbolId")));

    [Answers("/json/quest_battle/user_retire", Changes = true)]
    static void Retire(Call call) => BattleRoom.Run(call, referee => referee.Retire());

    /// <summary>
    /// The payment goes in as a callback, so that the referee decides whether and when the crystals
    /// are taken.
    /// </summary>
    [Answers("/json/quest_battle/quest_continue", Changes = true)]
    static void Continue(Call call) => BattleRoom.Run(call, referee => referee.Continue(() =>
        call.Pay(Reward.Crystals(QuestBattleDefaultConfig.RevivalPrice), "クエストのコンティニュー", NetErrorCode.QUEST_CONTINUE_COIN_SHORTAGE)));

    /// <summary>
    /// A null cardId means a plain attack; both target ranks are read from the message in either
    /// case.
    /// </summary>
    static void Play(Call call, int? cardId) =>
        BattleRoom.Run(call, referee => referee.Play(cardId, call.Number("ownTargetMemberRank"), call.Number("enemyTargetMemberRank")));

    /// A line may linger in the room of a battle that is no longer the player's latest.
    static void Tick(Call call)
    {
        // Room ids are compared because a new battle replaces the latest one, and a tick from the
        // old room must not advance it.
        if (call.Player.Get<LatestBattle>().Battle is not { } battle || battle.RoomId != call.Room!.Id) return;
        // The time stood still and the tick count are brought up to date first, since the referee
        // works on this same battle.
        if (call.Room.StandsSince is { } since) battle.StoodStill += call.Now - since;
        battle.Ticks++;
        BattleRoom.Run(call, referee => referee.Tick());
    }
}
