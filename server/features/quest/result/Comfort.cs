/*
 * Picks the one line of advice for a lost battle by testing the possible causes in a fixed order,
 * so the first that fits hides the later ones.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Server.QuestBattle;

namespace Server.QuestResults;

/// What the guide says after a defeat. He advises what would have helped most.
static class Comfort
{
    public static string Of(Master master, Battle battle)
    {
        var (player, isOutOfTime) = (battle.Player, battle.Result == QuestBattleResultType.Outtime);
        if (player is { IsAuto: false, LastAct.Ticks: 0 }) return "コーチの歌が、まだだったっす！\nカードをタップすると、歌えるっすよ。";
        if (isOutOfTime) return "時間切れっす！ 有利な属性のカードなら、\n次は間に合うっすよ。";
        // With time left and somebody still standing, the party wasn't beaten: it turned back.
        if (battle.Party.Exists(singer => singer.Stands)) return "引き返すのも、勇気っす。\n準備ができたら、また挑むっすよ。";
        return player.Cards.Exists(card => master.Row<CardMstRecord>(card.CardMstId).role == (int)CardRoleType.Recovery)
            ? "おつかれさまっす！ カードを育てて挑めば、\n次はきっと届くっすよ。"
            : "歌い続けるには、回復っす！\nデッキに1枚、回復のカードを入れるっすよ。";
    }
}
