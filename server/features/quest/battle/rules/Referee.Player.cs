using Duzoru.Config.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server.Battles;

namespace Server.QuestBattle;

// What the player does herself.
sealed partial class Referee
{
    const int CannotAct = 13011;

    /// The player sees a shadow stand until the blow that felled it has landed, so she couldn't know. Her card comes back without a word.
    const string TooLate = "";

    static readonly TimeSpan Pace = TimeSpan.FromSeconds(2);

    /// <param name="cardId">Null for a plain attack.</param>
    public void Play(int? cardId, int ownTarget, int enemyTarget)
    {
        RequireFreeStage();
        var card = cardId == null ? null : Player.Cards.Hand.FirstOrDefault(card => card.Id == cardId);
        Require.That(cardId == null || card != null, "そのカードは手札にありません", CannotAct);
        // a clock that was set back mustn't hold the player up
        Require.That((now - Player.LastAct).Duration() >= Pace / Speed, "ひと息ついてから歌いましょう", CannotAct);
        Require.That(Player.Sp >= Cost(card), "SPが不足しています", 13004);

        StartWave(battle.WaveId);
        (Player.OwnTarget, Player.EnemyTarget, Player.LastAct) = (ownTarget, enemyTarget, now);
        PushAtOnce(Sing(Player, card));
    }

    public void ReloadDeck()
    {
        if (!Player.Cards.Hand.Any()) Player.Cards.Deal(Dice);
    }

    /// False in a lesson, which is played by hand.
    public bool SetAuto(bool isAuto)
    {
        if (IsLesson) return !isAuto;
        if (isAuto && !Player.IsAuto) Player.Wait = AutoSeconds;
        Player.IsAuto = isAuto;
        return true;
    }

    void RequireFreeStage()
    {
        Require.That(battle.Burst == null, "チームバースト中です", 13003);
        RequireTime();
        Require.That(battle.Status is QuestBattleStatus.Create or QuestBattleStatus.InBattle, TooLate, CannotAct);
        Require.That(Player.Stands, "倒れているあいだは歌えません", CannotAct);
    }

    void PushAtOnce(Act act) => News.Add(new QuestBattleUserActRes { influence = [.. act.Records], comboCount = battle.Combo });
}
