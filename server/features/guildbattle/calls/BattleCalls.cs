/*
 * Answers the client's web requests about a guild battle: its state, cards, decks, arts, partners,
 * history and quiz. Info decides for itself whether there is an arena to show; the other requests
 * go straight to Arena.Of. What the player does is handed to the arena's Take as a Move, after the
 * request's own values have been checked, and the reply is then read from the arena's View or
 * Referee, so it shows the battle after the move. IsGuildBattleOpen, at the end, tells from the
 * latest meeting whether a battle is open.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.Net.Http.Quiz;
using Server.Decks;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.GuildBattle;

/// What a client asks beside the relay. Even a look moves the battle on, and is saved.
static class BattleCalls
{
    const int LinesOfHistory = 50;

    [Answers(GvgBattleApi.GetInfoUrl, Changes = true)]
    static GvgBattleGetInfoRes Info(Call call)
    {
        // A player without a guild isn't refused but gets isGvgActive = false and no context. A
        // guild member without a meeting counts as not on, since null == true is false, and is
        // refused.
        var own = new Guilds(call).Own;
        var isOn = call.Player.Get<LatestMeeting>().Meeting?.IsOnAt(call.Now.DateTime) == true;
        // without a reason the client says that the player has joined today
        Require.That(own == null || isOn, "いまは、\nギルドバトルの時間ではありません", NO_GUILD_BATTLE);
        // Passing the check above isn't enough for an arena: a settled meeting gives null here,
        // and the client hears that no battle is active.
        var arena = call.IsGuildBattleOpen ? Arena.Of(call) : null;
        arena?.MarkAsKnown();
        return new()
        {
            gvgTransitionValue = new() { isGuildMember = own != null, isGvgActive = arena != null },
            battleContextRes = arena == null ? [] : [arena.View.Info(Doors.ContestOf(call, arena.Meeting.Fixture)?.gvgEventMstId ?? 0)],
        };
    }

    [Answers(GvgBattleApi.ChangeAiModeUrl, Changes = true)]
    static GvgBattleChangeAiModeRes Auto(Call call, GvgBattleChangeAiModeReq wish)
    {
        // Only 0 and 1 are let through as the subject of the move.
        Arena.Of(call).Take(Move.Auto, Require.Within(wish.isAi, 0, 1));
        return new() { success = true, message = "" };
    }

    [Answers(GvgBattleApi.GetCurrentDeckDataUrl, Changes = true)]
    static GvgBattleGetCurrentDeckDataRes Hand(Call call) => new() { card = Arena.Of(call).View.Cards };

    /// On auto both sides supply, and whichever comes second finds the hand full.
    [Answers(GvgBattleApi.ReloadDeckUrl, Changes = true)]
    static GvgBattleReloadDeckRes Supply(Call call)
    {
        var arena = Arena.Of(call);
        // The move is taken only if no card lies in the hand; with a single one left there it is
        // skipped, and the reply just repeats the cards. TrueForAll is true of an empty list, so a
        // player without cards is supplied too.
        if (arena.Referee is { IsOver: false, Player.Cards: var cards } && cards.TrueForAll(card => card.Status != Battles.CardPlace.Hand))
            arena.Take(Move.Supply);
        return new() { reloadDeckInfo = new(), card = arena.View.Cards };
    }

    [Answers(GvgBattleApi.ChangeDeckPlayerUrl, Changes = true)]
    static GvgBattleChangeDeckPlayerRes ChangeDeck(Call call, GvgBattleChangeDeckPlayerReq wish)
    {
        var (arena, decks) = (Arena.Of(call), new Decks.Decks(call));
        // The search covers the player's own shelf only, so the id of somebody else's deck is
        // refused before the battle is touched.
        var deck = decks.Shelf.All.Find(own => own.Id == wish.deckDataId).OrRefuse("デッキが見つかりません", DECK_CHANGE_INVALID_ID);
        // The kit is worked out now, with the rings and event bonus of this moment, and travels
        // with the move, so the referee needn't look up the deck.
        arena.Take(Move.Deck, deck.Id, Doors.KitOf(call, arena.Meeting.Fixture, call.Me, decks.Lineup(deck)));
        // Comes after Take, so that a deck which the battle turns down isn't brought in.
        decks.BringIn(deck, arena.Meeting.Fixture.End);
        // Read after the move, so that the wait counts from this change. The referee reckons in
        // seconds of the battle, and TimeOf makes a time of day of them.
        var again = arena.Meeting.TimeOf(arena.Referee.NextDeckChange);
        return new() { deckChangeInfo = new() { currentDeckDataId = deck.Id, deckChangeAvailableTime = again }, card = arena.View.Cards };
    }

    [Answers(GvgBattleApi.GetArtListUrl, Changes = true)]
    static GvgBattleGetArtListRes Arts(Call call)
    {
        // The arts are those the entrant was given when the rosters were drawn up. UsedArt is 0
        // until the player has used one; whether the guild has used an art is asked of Home, the
        // player's side.
        var referee = Arena.Of(call).Referee;
        return new()
        {
            useArtInfo = new() { isArtAlreadyUse = referee.Player.UsedArt != 0 },
            userArt = [.. referee.Player.Entrant.Arts.Select(art =>
                new GvgBattleUserArtRecord { artMstId = art, isGuildAlreadyUsed = referee.HasUsed(referee.Home, art) })],
        };
    }

    [Answers(GvgBattleApi.GetPartySequenceChangeMemberListUrl, Changes = true)]
    static GvgBattleGetPartySequenceChangeMemberListRes Partners(Call call) => new() { changeMember = Arena.Of(call).View.Partners };

    [Answers(GvgBattleApi.SendNotificationToGuildMemberUrl, Changes = true)]
    static GvgBattleSendNotificationRes Notify(Call call)
    {
        Arena.Of(call).Take(Move.Notify);
        return new() { success = true };
    }

    [Answers(GvgBattleApi.GetBattleHistoryUrl, Changes = true)]
    static GvgBattleGetBattleHistoryRes History(Call call)
    {
        // The log comes newest first, so cutting it off at LinesOfHistory drops the oldest acts.
        var arena = Arena.Of(call);
        return new()
        {
            history = [.. BattleLog.NewestFirst(arena.Referee, BattleLog.Filter.All).Take(LinesOfHistory).Select(Line)],
        };

        GvgBattleHistoryRecord Line(Act act) => new()
        {
            gvgHistoryId = act.Id,
            isOwnGuild = act.Actor.Side == arena.Referee.Home ? 1 : 0,
            userId = act.Actor.Id,
            readableText = BattleLog.Text(act),
            actTime = arena.Meeting.TimeOf(act.Second),
        };
    }

    [Answers(QuizApi.AnswerForGvgUrl, Changes = true)]
    static QuizAnswerForGvgRes Quiz(Call call, QuizAnswerForGvgReq answer)
    {
        var quiz = call.Master.Find<QuizMstRecord>(answer.quizMstId).OrRefuse("問題が見つかりません", NOT_ANSWER_FOR_GVG);
        // Turns the four flags into the numbers of the right choices, counted from 1 and
        // ascending: flags 1, 0, 1, 0 give 1 and 3.
        var right = new[] { quiz.isRightAnswer1, quiz.isRightAnswer2, quiz.isRightAnswer3, quiz.isRightAnswer4 }.Index()
            .Where(choice => choice.Item != 0).Select(choice => choice.Index + 1);
        // The answer is sorted first, so 3, 1 is as good as 1, 3. The whole set must match: one
        // choice too few, too many or named twice is wrong. A null list counts as no choice.
        var isRight = right.SequenceEqual((answer.quizAnswerIdList ?? []).Order());
        // A wrong answer is a move as well, with subject 0, because it also brings SP.
        var player = Arena.Of(call).Take(Move.Quiz, isRight ? 1 : 0).Referee.Player;
        return new() { recoverSp = isRight ? Referee.RightAnswerSp : Referee.WrongAnswerSp, gvgSp = player.Sp };
    }

    /// <summary>
    /// False without a meeting and once it is settled, even before its time is up. TopCall reads
    /// this too, so a change here also alters what the top screen says.
    /// </summary>
    extension(Call call)
    {
        /// From the opening of the doors to the time limit, if the player is on the roster.
        public bool IsGuildBattleOpen =>
            call.Player.Get<LatestMeeting>().Meeting is { IsSettled: false } meeting && meeting.IsOpenAt(call.Now.DateTime);
    }
}
