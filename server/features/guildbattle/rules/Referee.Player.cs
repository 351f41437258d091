/*
 * Takes the player's moves in two stages. Take has Judge refuse a move or let it into the inputs,
 * and PlayUntil hands it to Obey, which carries it out. Working the battle out again runs only
 * Obey, at each input's second, so Obey relies on what Judge asked and keeps just a few guards.
 * isObeying is set while Obey runs; Begin and Perform read it to tell acts by hand from those the
 * server plays.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Server.Battles;
using Server.Config;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

// What the player may do, and what comes of it. An input is judged once, when it arrives, and obeyed whenever the battle is worked out.
sealed partial class Referee
{
    public const int RightAnswerSp = 50, WrongAnswerSp = 20;
    const int BetweenActs = 2, BetweenAnswers = 3, BetweenDecks = 60;

    bool isObeying;
    int lastAnswer = Member.LongAgo;

    public bool HasNotified { get; private set; }
    public int NextDeckChange { get; private set; } = Member.LongAgo;

    void Judge(Input input)
    {
        // These two are let through at any time, even after the end.
        if (input.Move is Move.Enter or Move.Leave) return;
        Require.That(!IsOver, "バトルは終了しました", NO_GUILD_BATTLE);
        // The other moves, the quiz and a developer's among them, wait for second 0.
        var isPreparation = input.Move is Move.Auto or Move.Swap or Move.Supply or Move.Deck or Move.Notify;
        Require.That(HasBegun || isPreparation, "バトルはまだ始まっていません", IS_BATTLE_WAIT_TIME);
        switch (input.Move)
        {
            case Move.Attack: JudgeSong(card: null); break;
            case Move.Card:
                JudgeSong(Player.Cards.Hand.FirstOrDefault(card => card.Id == input.Subject).OrRefuse("そのカードは手札にありません", USED_SKILL));
                break;
            case Move.GetUp:
                // who fell just before her guild broke through may still join in
                if (!IsStriking(Home)) RequireField();
                Require.That(!Player.Stands, "倒れていません", CANNOT_REVIVE);
                RequireBreath(RaiseSp);
                break;
            case Move.Swap: JudgeSwap(input.Subject); break;
            case Move.Art: JudgeArt(input.Subject); break;
            case Move.Strike:
                // A broken statue leaves the Mode as it is until the next step turns it, so its Hp
                // must be asked too.
                Require.That(IsStriking(Home) && Siege!.Hp > 0, "いまは石像を攻撃できません", NOT_IN_SIEGE_OFFENSE_MODE);
                RequireStanding();
                RequireBreath(StrikeSp);
                break;
            case Move.Raise:
                Require.That(IsStriking(Away), "いまは仲間を起こせません", NOT_IN_SIEGE_DEFENCE_MODE);
                // She does not choose whom: NextToRaise takes the first fallen in the front row.
                // Nothing here asks that she stand, so a fallen player may raise others, or
                // herself if she is that first one.
                Require.That(NextToRaise(Home) != null, "倒れている仲間はいません", NO_RECOVERY_USER);
                RequireBreath(RaiseSp);
                break;
            case Move.Deck:
                RequireField();
                RequireStanding();
                Require.That(Player.Entrant.Level >= GameRules.Deck.deckChangeLevel, "まだデッキは変更できません", DECK_CHANGE_UNAVAILABLE);
                Require.That(Second >= NextDeckChange, "デッキの変更は1分に1回までです", DECK_CHANGE_LIMIT_OVER);
                break;
            // An answer at second 40 lets the next one in at 43.
            case Move.Quiz: Require.That(Second - lastAnswer >= BetweenAnswers, "少し待ってから答えてください", NOT_ANSWER_FOR_GVG); break;
            case Move.Notify:
                Require.That(Home.Roster.MasterId == Player.Id || Home.Roster.SubMasterIds.Contains(Player.Id),
                    "ギルドマスターかサブマスターだけができます", NOT_GUILD_MASTER_ROLE);
                Require.That(!HasNotified, "通知はもう送りました", THIS_TIME_NO_ACTION_IN_WAITTIME);
                break;
            default: JudgeBend(input); break;
        }
    }

    void JudgeSong(BattleCard? card)
    {
        RequireField();
        RequireStanding();
        Require.That(HasReceivers(Player, card), "対象がいません", NO_SKILL_TARGET);
        RequireBreath(Cost(Player, card));
    }

    void JudgeSwap(int partnerId)
    {
        RequireField();
        RequireStanding();
        Require.That(Home.Members.Exists(partner => partner.Id == partnerId && MaySwap(Player, partner)),
            "そのメンバーとは交代できません", PARTY_SEQUENCE_CHANGE_ERROR);
        // RequireBreath is not used, as a swap needs no pause after the last act. Before the start
        // SwapCost is 0, so it passes with no SP at all.
        Require.That(Player.Sp >= SwapCost, "SPが足りません", PARTY_SEQUENCE_CHANGE_USER_SP_SHORT);
    }

    /// <summary>
    /// Besides knowing the art there are three limits: one art for each member, each art once for
    /// the guild, and one running at a time.
    /// </summary>
    void JudgeArt(int artMstId)
    {
        RequireField();
        RequireStanding();
        Require.That(Player.Entrant.Arts.Contains(artMstId), "その奥義は覚えていません", GVG_ART_NOT_ASSIGNED);
        Require.That(Player.UsedArt == 0, "奥義は1バトルに1回までです", GVG_ART_ALREADY_USED);
        Require.That(!HasUsed(Home, artMstId), "その奥義はもうギルドで使われました", GVG_ART_ALREADY_USED);
        Require.That(Home.Art == null, "ほかの奥義が発動中です", THIS_TIME_ART_ALREADY_INVOCATION);
    }

    void RequireField() => Require.That(Mode == GvgBattleSiegeMode.Field, "いまはその行動はできません", CANNOT_ATTACK_IN_SIEGE_MODE);
    void RequireStanding() => Require.That(Player.Stands, "倒れているあいだは行動できません", NO_HP);

    void RequireBreath(int sp)
    {
        Require.That(Player.Sp >= sp, "SPが足りません", GVG_NOT_POSSESS_SP);
        // With LastAct at 100 she may act again at 102.
        Require.That(Second - Player.LastAct >= BetweenActs, "少し待ってから行動してください", THIS_TIME_NO_ACTION_IN_WAITTIME);
    }

    /// A card or partner may be missing from an old battle whose rows have changed since; its log goes on without that act.
    void Obey(Input input)
    {
        isObeying = true;
        // A case whose guard fails drops to default, where Bend has no case for it either, so
        // nothing happens.
        switch (input.Move)
        {
            case Move.Enter: Admit(Player); break;
            case Move.Leave: Player.IsPresent = false; break;
            case Move.Auto: Player.WantsAuto = input.Subject != 0; break;
            case Move.Attack: Sing(Player, card: null); break;
            case Move.Card when Player.Cards.Find(card => card.Id == input.Subject) is { } card: Sing(Player, card); break;
            case Move.GetUp: Raise(Player, Player); break;
            case Move.Swap: Swap(Player, Home.Members.First(partner => partner.Id == input.Subject)); break;
            case Move.Art: CallArt(Player, master.Row<ArtMstRecord>(input.Subject)); break;
            case Move.Strike when IsStriking(Home): Strike(Player); break;
            case Move.Raise when NextToRaise(Home) is { } fallen: Raise(Player, fallen); break;
            case Move.Supply: Deal(Player); break;
            // The new kit must be in place first, because Deal builds the cards from it.
            case Move.Deck:
                (Player.Kit, NextDeckChange) = (input.Kit!, Second + BetweenDecks);
                Deal(Player);
                break;
            case Move.Quiz:
                // A Subject of 0 is a wrong answer, which still gives some SP.
                Player.GainSp(input.Subject != 0 ? RightAnswerSp : WrongAnswerSp);
                lastAnswer = Second;
                break;
            case Move.Notify:
                HasNotified = true;
                // Hastens up to three fellows who were due more than 20 seconds from now. It draws
                // dice, so it must run at the same second each time for the battle to go the same
                // way.
                Summon(Home);
                break;
            default: Bend(input); break;
        }
        // resting is the server's way to SP: by hand the player has the quiz
        if (Player.PlaysByHand) Player.RestsUntil = null;
        // If the server is to play for her, it starts within 4 seconds: a Wait of 9 becomes 4, one
        // of 2 stays.
        if (input.Move is Move.Enter or Move.Auto) Player.Wait = Math.Min(Player.Wait, AutoPace);
        isObeying = false;
    }
}
