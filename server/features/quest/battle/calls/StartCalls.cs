using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Server.Quest;
using Server.Tutorial;

namespace Server.QuestBattle;

/// Into a battle, and out of one that was interrupted.
static class StartCalls
{
    const int Unfinished = 13022, NotHerDeck = 13014;

    sealed record Start(int QuestStageMstId, int DeckDataId);
    sealed record Joining(int QuestDataId, int DeckDataId);

    [Answers("/api/quest_battle/initialize_stage", Changes = true)]
    static object Initialize(Call call, Start start)
    {
        var battle = Begin(call, start.DeckDataId, power => new Admission(call).Enter(start.QuestStageMstId, power));
        var decks = new Decks.Decks(call);
        return new
        {
            initializeStatus = 0,
            deckData = decks.Show(decks.ForQuests),
            questRoomData = new QuestBattleRoomValue { questDataId = battle.Id, battleNum = 1, questStageMstId = battle.Outset.StageId },
            userData = call.User,
            getInfoRes = BattleRoom.Info(call),
        };
    }

    [Answers("/api/quest_battle/join_stage", Changes = true)]
    static object Join(Call call, Joining joining)
    {
        Begin(call, joining.DeckDataId, power => new Admission(call).Join(joining.QuestDataId, power));
        return new { success = true, userData = call.User, getInfoRes = BattleRoom.Info(call) };
    }

    /// Whether there is one that the player must finish or give up before another; also part of home's answer. A battle that is found past
    /// its end is lost, which is told this once. What was left in the tutorial, where home is shut, is simply begun anew.
    [Answers("/api/quest/is_quest_open", Changes = true)]
    public static QuestOutBattleApi.GetIsQuestOpenRes IsOpen(Call call)
    {
        var open = new Way(call).Step == Step.Finished ? call.Player.Get<LatestBattle>().Open : null;
        if (open == null || open.ClockAt(call.Now) < open.Outset.End) return new() { isQuestOpen = open != null, message = "" };
        BattleRoom.Run(call, referee => referee.End(QuestBattleResultType.Lose));
        return new() { isQuestOpen = true, isOverDate = true, message = "中断していたクエストは\n制限時間を過ぎたため終了しました" };
    }

    [Answers("/api/quest/user_retire", Changes = true)]
    static object Retire(Call call)
    {
        if (call.Player.Get<LatestBattle>().Battle is { HasEnded: false }) BattleRoom.Run(call, referee => referee.Retire());
        return new { success = true };
    }

    /// <param name="admit">The menu's rule, given the deck's power.</param>
    static Battle Begin(Call call, int deckId, Func<int, Ticket> admit)
    {
        Require.That(!IsOpen(call).isQuestOpen, "まだ終わっていないクエストがあります\nホームに戻ると、続きから始められます", Unfinished);
        var decks = new Decks.Decks(call);
        Require.That(deckId == 0 || decks.Shelf.All.Exists(deck => deck.Id == deckId), "デッキが見つかりません", NotHerDeck);
        if (deckId != 0) decks.UseForQuests(deckId);

        var player = Cast.Singer(call, call.Me, Presence.Player);
        var latest = call.Player.Get<LatestBattle>();
        var battle = new Staging(call, admit(player.Attack + player.Defence)).Battle(++latest.LastId, player);
        battle.ChatRoomId = Battles.BattleChat.Open(call, Duzoru.View.Chat.ChatRoomType.Quest, replacing: latest.Battle?.ChatRoomId ?? 0);
        foreach (var guest in battle.Party.Where(singer => singer.Presence == Presence.Guest)) BattleTalk.Greet(call, battle, guest);
        return latest.Battle = battle;
    }
}
