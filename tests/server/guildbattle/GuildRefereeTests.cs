/*
 * Tests the referee, which works out a guild battle second by second from a Meeting. Meet enters
 * with an account, stores its Master and draws up a meeting; Like copies that meeting with another
 * luck or fewer entrants; a Referee then plays it with PlayUntil and takes the player's moves with
 * Take. Moves taken are kept in the meeting's Inputs, so a meeting serves one game unless it is to
 * be replayed. Some tests check exact rules, others averages over many lucks, which a change to
 * the game's figures can push out of their ranges.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Net.Socket.GvgBattle.Response;
using Server;
using Server.Battles;
using Server.GuildBattle;
using static Duzoru.Net.Common.NetErrorCode;

namespace Tests;

public class GuildRefereeTests : InArena
{
    const int Leaders = 2, TheirEquals = 7;

    /// <summary>
    /// Filled by Meet and null until then, so a test that builds a Referee with it must call Meet
    /// first.
    /// </summary>
    Master master = null!;

    [Fact]
    public async Task Every_tick_is_what_clients_need_and_the_points_add_up_for_guilds_of_any_size()
    {
        var full = await Meet(AccountKind.Veteran, home: 1, away: 4);
        foreach (var (size, others) in new[] { (1, 1), (1, 16), (16, 2), (3, 5), (6, 6), (9, 12), (14, 14), (16, 16) })
        {
            var meeting = Like(full, luck: size * 100 + others, size, others);
            var referee = new Referee(meeting, master);
            // told counts the acts already passed on, and before holds the last tick's situation.
            // Both carry over from one second to the next.
            var (view, told, before) = (new ArenaView(meeting, referee, master), 0, (GvgBattleSituationHistoryInfluenceData?)null);
            for (var second = Meeting.DoorsOpen + 1; second <= Meeting.Seconds; second++)
            {
                // Takes only the acts that are new since the last tick. Handing them over twice
                // would break the rule that history ids rise from tick to tick.
                var acts = referee.PlayUntil(second).History[told..];
                var tick = view.Tick([.. acts.Where(act => act.Kind is not (ActKind.Swap or ActKind.ArtCall))]);
                AssertPlayable(tick, before);
                Assert.All(acts, act => Assert.NotEmpty(BattleLog.Text(act)));
                (told, before) = (referee.History.Count, tick.gvgSituationHistory);
            }
            var report = Report.Of(meeting, referee);
            Assert.Equal(before!.guild!.Select(guild => guild.point), [report.Home.Points, report.Away.Points]);
            Assert.Equal(0, report.Home.MovedPoints + report.Away.MovedPoints);
        }
    }

    [Fact]
    public async Task Even_guilds_see_a_few_sieges_about_half_of_which_break_the_statue_and_are_close_to_the_end()
    {
        var even = await Meet(AccountKind.Leader, home: TheirEquals, away: 8);
        var (sieges, broken, turned, losersShare, battles) = (0, 0, 0, 0.0, 20);
        for (var luck = 0; luck < battles; luck++)
        {
            var referee = new Referee(Like(even, luck), master);
            var leaders = new List<Side>();
            for (var second = 0; second <= Meeting.Seconds; second++)
            {
                var before = referee.Siege;
                if (referee.PlayUntil(second).Siege != before) sieges++;
                // The first minute is left out, so a change of lead that early doesn't count as a
                // turn of the battle.
                if (second >= 60) leaders.Add(referee.Sides.MaxBy(side => side.Points)!);
            }
            broken += referee.Sides.Sum(side => side.StatuesBroken);
            if (leaders.Distinct().Count() > 1) turned++;
            // Adds a twentieth of the loser's share of the final leader's points, so that the sum
            // is the average: 8000 against 10000 would add 0.8 / 20 = 0.04.
            losersShare += referee.Sides.Min(side => side.Points) / (double)leaders[^1].Points / battles;
        }
        Assert.InRange(sieges / (double)battles, 2, 5);
        Assert.InRange(broken / (double)sieges, 0.35, 0.7);
        Assert.InRange(turned / (double)battles, 0.6, 1);
        Assert.InRange(losersShare, 0.7, 0.95);
    }

    [Fact]
    public async Task A_small_guild_of_newcomers_meets_as_many_who_are_about_as_strong()
    {
        const int chicks = 18, twiceAsStrong = 14;
        var meeting = await Meet(AccountKind.Newcomer, chicks, twiceAsStrong);
        int[] powers = [.. new[] { meeting.Home, meeting.Away }.Select(guild => guild.Entrants.Sum(entrant => entrant.Kit.Power))];
        // The away guild must come with no more entrants than the small one, and its summed power
        // must lie between 0.8 and 1.5 times that of the home guild.
        Assert.InRange(meeting.Away.Entrants.Length, 1, meeting.Home.Entrants.Length);
        Assert.InRange(powers[1] / (double)powers[0], 0.8, 1.5);
    }

    [Fact]
    public async Task Good_play_by_hand_earns_clearly_more_than_auto_and_comes_out_the_same_when_worked_out_again()
    {
        var meeting = await Meet(AccountKind.Leader, Leaders, TheirEquals);
        var (byHand, onAuto) = (0L, 0L);
        for (var luck = 0; luck < 5; luck++)
        {
            // Two copies, since the moves of a game are kept in its meeting. With the same luck
            // they differ only in how the player plays.
            var (played, watched) = (Like(meeting, luck), Like(meeting, luck));
            watched.Inputs.AddRange([new(0, Move.Enter), new(0, Move.Auto, 1)]);
            onAuto += new Referee(watched, master).PlayUntil(Meeting.Seconds).Player.Points;
            var referee = PlayWell(played);
            byHand += referee.Player.Points;
            // played now holds the moves that PlayWell took. A new referee must reach the same
            // figures from them, which works only as long as nothing outside the meeting and the
            // master decides a battle.
            Assert.Equal(Figures(referee), Figures(new Referee(played, master).PlayUntil(Meeting.Seconds)));
        }
        Assert.InRange(byHand / (double)onAuto, 1.25, 3);
    }

    [Fact]
    public async Task A_support_does_more_with_its_grade_and_lasts_longer_with_its_level_and_her_ring()
    {
        const int great = 3110, greatest = 3111;
        var like = await Meet(AccountKind.Leader, Leaders, TheirEquals);
        (int Levels, int Seconds) Sings(int card, int level = 1, int role = 1)
        {
            var song = new BattleCard { Id = 1, CardMstId = card, SkillLevels = [level, level, level, level] };
            var entrants = like.Home.Entrants.Select(one =>
                one.Id == like.PlayerId ? one with { Role = role, Kit = one.Kit with { Cards = [song] } } : one);
            var meeting = new Meeting
            {
                Fixture = like.Fixture,
                Luck = 1,
                PlayerId = like.PlayerId,
                Home = like.Home with { Entrants = [.. entrants] },
                Away = like.Away,
            };
            var referee = new Referee(meeting, master).PlayUntil(0);
            // the song's price is all that she has left, and one SP less would be too little
            var price = referee.SkillOf(referee.Player, song)!.sp;
            referee.Player.Sp = price - 1;
            Assert.Equal(GVG_NOT_POSSESS_SP, Assert.Throws<Refusal>(() => referee.Take(Move.Card, song.Id)).Code);
            referee.Player.Sp = price;
            referee.Take(Move.Card, song.Id);
            Assert.Equal(0, referee.Player.Sp);
            var mate = referee.Home.Standing[^1];
            // The song is sung at second 0, so the second at which the levels lapse is also the
            // time they last.
            return (mate.AttackLevel, mate.LevelsLapse);
        }

        var first = Sings(great);
        Assert.Equal((2, 3), (first.Levels, Sings(greatest).Levels));
        // Both ratios are taken against level 1 in role 1. If that lasted 30 seconds, level 24
        // would have to last 48 to 54.
        Assert.InRange(Sings(great, level: 24).Seconds / (double)first.Seconds, 1.6, 1.8);
        Assert.InRange(Sings(great, role: 3).Seconds / (double)first.Seconds, 1.25, 1.4);
    }

    [Fact]
    public async Task The_server_never_plays_with_more_than_half_of_an_absent_players_SP()
    {
        var referee = new Referee(await Meet(AccountKind.Leader, Leaders, TheirEquals), master);
        var left = Enumerable.Range(1, Meeting.Seconds).Select(second => referee.PlayUntil(second).Player.Sp).ToArray();
        // No input says that she entered, so the server plays for her. With 200 SP after the first
        // second, the lowest value would have to lie between 100 and 199: something is spent, but
        // not more than half.
        Assert.InRange(left.Min(), left[0] / 2, left[0] - 1);
    }

    /// Her buttons show no rest after what the server has played for her.
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Who_takes_over_from_the_server_may_sing_at_once(bool wasOnAuto)
    {
        var like = await Meet(AccountKind.Leader, Leaders, TheirEquals);
        for (var second = 1; second <= 30; second++)
        {
            // A new game for each of the 30 seconds, because the server's last act may lie any
            // length of time back when she takes over.
            var meeting = Like(like, luck: 1);
            if (wasOnAuto) meeting.Inputs.AddRange([new(0, Move.Enter), new(0, Move.Auto, 1)]);
            var referee = new Referee(meeting, master).PlayUntil(second);
            // Auto without a subject passes 0 and switches it off, as 1 had switched it on.
            referee.Take(wasOnAuto ? Move.Auto : Move.Enter);
            referee.Take(Move.Attack);
            // The refusal of a second attack shows that resting does apply, without which the
            // first attack would prove nothing.
            Assert.Equal(THIS_TIME_NO_ACTION_IN_WAITTIME, Assert.Throws<Refusal>(() => referee.Take(Move.Attack)).Code);
        }
    }

    [Fact]
    public async Task A_refusal_names_its_reason_and_changes_nothing()
    {
        var meeting = await Meet(AccountKind.Veteran, home: 1, away: 5);
        var referee = new Referee(meeting, master);
        var (player, arts) = (referee.Player, referee.Player.Entrant.Arts);
        referee.Take(Move.Enter);
        Assert.InRange(arts.Length, 7, 8);
        Refused(IS_BATTLE_WAIT_TIME, Move.Attack);
        Refused(NOT_GUILD_MASTER_ROLE, Move.Notify);
        // A swap needs a fellow from the other row. One from her own row is refused, and so is a
        // member of the other guild.
        Refused(PARTY_SEQUENCE_CHANGE_ERROR, Move.Swap,
            referee.Home.Members.First(mate => mate != player && mate.IsFront == player.IsFront).Id);
        Refused(PARTY_SEQUENCE_CHANGE_ERROR, Move.Swap, referee.Away.Members[^1].Id);

        referee.PlayUntil(1);
        Refused(USED_SKILL, Move.Card, player.Cards[^1].Id);
        Refused(CANNOT_REVIVE, Move.GetUp);
        Refused(NOT_IN_SIEGE_OFFENSE_MODE, Move.Strike);
        Refused(NOT_IN_SIEGE_DEFENCE_MODE, Move.Raise);
        Refused(GVG_ART_NOT_ASSIGNED, Move.Art, 102);
        referee.Take(Move.Art, arts[0]);
        Refused(GVG_ART_ALREADY_USED, Move.Art, arts[1]);
        referee.Take(Move.Deck, kit: player.Kit);
        Refused(DECK_CHANGE_LIMIT_OVER, Move.Deck);
        referee.Take(Move.Attack);
        Refused(THIS_TIME_NO_ACTION_IN_WAITTIME, Move.Attack);
        // No time has passed since her attack, so she is still resting, and yet the answer is now
        // about SP and, further down, about HP. Take must therefore look at HP before SP, and at
        // SP before the rest.
        player.Sp = 0;
        Refused(GVG_NOT_POSSESS_SP, Move.Attack);
        player.Hp = 0;
        Refused(NO_HP, Move.Attack);

        while (referee.Mode == GvgBattleSiegeMode.Field) referee.PlayUntil(referee.Second + 1);
        Refused(CANNOT_ATTACK_IN_SIEGE_MODE, Move.Attack);
        referee.PlayUntil(Meeting.Seconds);
        Refused(NO_GUILD_BATTLE, Move.Quiz);

        // Compares the figures, the length of the history and the number of inputs before and
        // after. A refused move that stayed in Inputs would come up again in a replay.
        void Refused(int code, Move move, int subject = 0)
        {
            var before = (Figures(referee), meeting.Inputs.Count);
            Assert.Equal(code, Assert.Throws<Refusal>(() => referee.Take(move, subject)).Code);
            Assert.Equal(before, (Figures(referee), meeting.Inputs.Count));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_weary_fellow_calls_the_player_forward_only_if_she_takes_such_calls(bool isFrontRowChange)
    {
        const int evening = 4;
        await Enter(AccountKind.Leader);
        // This has to be set before Doors.Meet draws up the meeting, which is why the helper Meet
        // isn't used. The slot named here is one in which she starts in the back row.
        await Ask("/api/guild/set_guild_user_config", new { rearguardGvgTimeType = new[] { evening }, isFrontRowChange });
        var meeting = Do(call => Doors.Meet(call, new(Wednesday.Date, evening, Leaders, TheirEquals))!);
        var referee = new Referee(meeting, Do(call => call.Master));
        referee.Take(Move.Enter);
        referee.PlayUntil(29);
        Assert.False(referee.Player.IsFront);
        // At second 29 the fellows drop to a fifth of their HP. The call forward must come with
        // second 30, so the assertion before and the one after are a single second apart.
        foreach (var fellow in referee.Home.Members.Where(member => member.IsFellow)) fellow.Hp = fellow.MaxHp / 5;
        Assert.Equal(isFrontRowChange, referee.PlayUntil(30).Player.IsFront);
    }

    [Fact]
    public async Task A_fallen_attacker_gets_up_during_the_siege_and_strikes()
    {
        var referee = new Referee(await Meet(AccountKind.Leader, Leaders, away: 14), master);
        referee.Take(Move.Enter);
        while (referee.Mode != GvgBattleSiegeMode.Siege && !referee.IsOver) referee.PlayUntil(referee.Second + 1);
        // The loop above also ends with the battle, so a game without a siege makes the test fail
        // instead of running forever.
        referee.Player.Hp = 0;
        referee.Take(Move.GetUp);
        referee.PlayUntil(referee.Second + 2).Take(Move.Strike);
        Assert.Equal([ActKind.GetUp, ActKind.Strike], referee.History.Where(act => act.IsByHand).Select(act => act.Kind));
    }

    [Fact]
    public async Task On_auto_the_leader_neither_always_wins_her_evening_battle_nor_always_loses_it()
    {
        await EnterAt(Evening.AddMinutes(-1), AccountKind.Leader);
        var (evening, rows) = (Latest, Do(call => call.Master));
        var wins = Enumerable.Range(0, 20).Count(luck =>
        {
            var meeting = Like(evening, luck);
            meeting.Inputs.AddRange([new(0, Move.Enter), new(0, Move.Auto, 1)]);
            return Report.Of(meeting, new Referee(meeting, rows).PlayUntil(Meeting.Seconds)).Outcome == Outcome.Win;
        });
        // Over 20 lucks of the same battle, 6 to 18 wins let her be the favourite without making
        // the result certain.
        Assert.InRange(wins, 6, 18);
    }

    [Fact]
    public async Task An_art_strikes_when_its_cut_in_ends()
    {
        const int blazingChorus = 205;
        var meeting = Like(await Meet(AccountKind.Veteran, home: 1, away: 5), luck: 1, size: 1, others: 1);
        var referee = new Referee(meeting, master);
        referee.Take(Move.Enter);
        // Arts with the same hundreds count as one family: 205 / 100 is 2, and so is 201 / 100.
        // Single fails if she has none of them or more than one.
        var (enemy, art) =
            (referee.Away.Members[0], master.Row<ArtMstRecord>(referee.Player.Entrant.Arts.Single(id => id / 100 == blazingChorus / 100)));
        referee.Player.Hp = referee.Player.MaxHp = 1_000_000;
        referee.PlayUntil(0).Take(Move.Art, art.artMstId);
        Assert.Equal(ActKind.Art, referee.PlayUntil(art.leadTime).History.Last(act => act.Actor == referee.Player).Kind);
        // The act is on record at leadTime, but its points come five seconds later: none at
        // leadTime + 4, and a quarter of the enemy's full HP at leadTime + 5.
        Assert.Equal(0, referee.PlayUntil(art.leadTime + 4).Player.Points);
        Assert.Equal(enemy.MaxHp / 4, referee.PlayUntil(art.leadTime + 5).Player.Points);
    }

    static void AssertPlayable(GvgBattleSystemScheduleInfoRes tick, GvgBattleSituationHistoryInfluenceData? before)
    {
        var (now, acts) = (tick.gvgSituationHistory!, tick.systemAiAct.influence);
        Assert.All(now.member!.GroupBy(member => member.guildDataId), guild =>
            Assert.Equal(Enumerable.Range(1, guild.Count()), guild.Select(member => member.memberRank)));
        Assert.DoesNotContain(now.member!, member => member.hp < 0 || member.hp > member.maxHp || member.gvgSp is < 0 or > 200);
        // An act worth 0 is wrong with any flag, a negative one only with a flag below AttackBuff,
        // since && binds before ||.
        Assert.DoesNotContain(acts, act => act.actionValue == 0 || act.actionValue < 0 && act.actionFlag < (int)ActionFlag.AttackBuff);
        // Ids must exceed that of the last tick. On the first tick before is null, which makes the
        // comparison false, so any id will do.
        Assert.DoesNotContain(acts, act => act.gvgHistoryId <= before?.gvgHistoryId);
        Assert.Distinct(acts.Select(act => (act.actionUserId, act.receivedUserId, act.actionFlag)));
        // There must be as many history ids as actors, so one who reaches several receivers in a
        // tick does so under one id.
        Assert.Equal(acts.DistinctBy(act => act.actionUserId).Count(), acts.DistinctBy(act => act.gvgHistoryId).Count());
        Assert.Equal(2, now.art!.Length);
        Assert.DoesNotContain(now.guild!, guild => guild is { comboCount: 0, enableComboQira: > 0 });
        // A tick that changes the mode carries no acts. The first tick has none before it and is
        // measured against mode 1.
        if (now.gvgData!.siegeMode != (before?.gvgData!.siegeMode ?? 1)) Assert.Empty(acts);
        if (before?.siege != null) Assert.NotNull(now.siege);
        // True just for the tick in which the HP of the siege go from above 0 to 0. That tick
        // alone must carry an act with receiver 0 and killed 1, and it must still be in siege
        // mode.
        var isBroken = now.siege is { hp: 0 } && before!.siege is { hp: > 0 };
        Assert.Equal(isBroken, acts.Any(act => act is { receivedUserId: 0, killed: 1, actionType: 0 }));
        if (isBroken) Assert.Equal((int)GvgBattleSiegeMode.Siege, now.gvgData.siegeMode);
    }

    /// An act every three seconds, and a right answer in place of one when SP run low.
    Referee PlayWell(Meeting meeting)
    {
        var referee = new Referee(meeting, master);
        var player = referee.Player;
        referee.Take(Move.Enter);
        for (var second = 0; second < Meeting.Seconds; second += 3)
        {
            referee.PlayUntil(second);
            // Supply has to come first: without a card of status 1, MaxBy below would yield null
            // and card.Id would fail.
            if (!player.Cards.Exists(card => (int)card.Status == 1)) referee.Take(Move.Supply);
            var card = player.Cards.Where(card => (int)card.Status == 1).MaxBy(card => referee.SkillOf(player, card)!.sp)!;
            // The first case that fits wins. Short of SP, she answers the quiz even in a siege. In
            // a siege she strikes as attacker and raises as defender, and in the other modes
            // outside Field she answers the quiz. In Field she plays the dearest card, or gets up
            // if she has fallen.
            var move = player.Sp < Referee.RaiseSp ? Move.Quiz
                : referee.Mode == GvgBattleSiegeMode.Siege ? referee.Siege!.Attacker == referee.Home ? Move.Strike : Move.Raise
                : referee.Mode != GvgBattleSiegeMode.Field ? Move.Quiz
                : player.Stands ? Move.Card : Move.GetUp;
            // whom the player meant may be gone in this very second
            if (Record.Exception(() => referee.Take(move, move == Move.Quiz ? 1 : card.Id)) is { } fault) Assert.IsType<Refusal>(fault);
        }
        return referee.PlayUntil(Meeting.Seconds);
    }

    /// <summary>
    /// Equal text means equal HP, SP, rank and points for all members and a history of the same
    /// length, which is how replays and refusals are compared.
    /// </summary>
    static string Figures(Referee referee) =>
        string.Join(' ', referee.Members.Select(member => (member.Hp, member.Sp, member.Rank, member.Points, referee.History.Count)));

    async Task<Meeting> Meet(AccountKind player, int home, int away)
    {
        await Enter(player);
        master = Do(call => call.Master);
        return Do(call => Doors.Meet(call, new(Wednesday.Date, 4, home, away))!);
    }

    /// The player is the last to have joined her guild, and so stays in it.
    static Meeting Like(Meeting meeting, int luck, int size = 16, int others = 16) => new()
    {
        Fixture = meeting.Fixture,
        Luck = (ulong)luck << 32,
        PlayerId = meeting.PlayerId,
        Home = meeting.Home with { Entrants = [.. meeting.Home.Entrants.TakeLast(size)] },
        Away = meeting.Away with { Entrants = [.. meeting.Away.Entrants.TakeLast(others)] },
    };
}
