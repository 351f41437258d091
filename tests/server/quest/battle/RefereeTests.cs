/*
 * Checks the referee's rules one at a time: damage, supports, targets, the clock, refusals,
 * continues, waves and late arrivals. Most tests start from Still, set HP, SP, combo or time
 * directly on the battle, and then act through Do, Play or Refused. Pass moves the battle on by
 * seconds, so the sums of its arguments are the moments at which a rule takes hold. Since state
 * carries over within a test, its steps can't be reordered freely.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.Battles;
using Server.QuestBattle;

namespace Tests;

public class RefereeTests : InTown
{
    // of the first series, which have no automatic skill: attacks of 3 SP with water and wind, a heal, a buff and a debuff
    const int Water = 1010, Wind = 1070, Heal = 1020, Buff = 1030, Debuff = 1050, GreatBuff = 3110;

    [Fact]
    public async Task Damage_follows_notes_role_attribute_levels_and_combo()
    {
        var bout = await Still();
        // the third shadow is of fire, with 608 defence: a note is (10608 - 608) / 25, and the player's role adds a fifth
        bout.Player.Attack = 10_608;
        // Plays one card on the third shadow and divides the damage by the plain 400 * 3 * 1.2 =
        // 1,440, so that only the factor under test is left. The range leaves room for a spread of
        // five percent either way.
        void Hits(double times, int card) =>
            Assert.InRange(Assert.Single(bout.Play(card, enemy: 3)).actionValue / (400 * 3 * 1.2 * times), 0.949, 1.051);

        // Water does 1.5 times 1,440 = 2,160 to fire, and wind 0.75 times, which is 1,080. A combo
        // of 100 then adds half again: 3,240.
        Hits(1.5, Water);
        Hits(0.75, Wind);
        bout.Battle.Combo = 100;
        Hits(1.5 * 1.5, Water);
        Assert.Equal(100, bout.Battle.Combo);

        for (var i = 0; i < 4; i++) Assert.Equal([1, 1], bout.Play(Buff, own: 1).Select(act => act.actionValue));
        Assert.Equal([-1, -1], bout.Play(Debuff, enemy: 3).Select(act => act.actionValue));
        bout.Pass(10);
        // Four buffs make the attack 1.45 times as strong and the debuff leaves 0.85 of the
        // defence: (15,381.6 - 516.8) / 10,000 is about 1.49. There is no factor for the combo,
        // which must have lapsed in the ten seconds before.
        Hits(1.5 * (10_608 * 1.45 - 608 * 0.85) / 10_000, Water);
        bout.Pass(10);
        // Another ten seconds on, buffs and debuff have both run out.
        Hits(1.5, Water);
    }

    [Fact]
    public async Task A_support_does_more_with_each_grade_and_lasts_longer_with_its_level_and_her_ring()
    {
        // Returns the levels a support gives and the seconds they will last. Levels are cleared
        // first so that calls don't add up, and the dice are tried on a copy, which leaves the
        // battle's own state at the roll that was looked for.
        var bout = await Still();
        (int Levels, int Seconds) Sings(int card, int level = 1, int role = 1)
        {
            bout.Player.LoseLevels();
            bout.Player.Role = role;
            // no automatic song joins in
            while (new BattleDice { State = bout.Battle.Dice.State }.Hits(50)) bout.Battle.Dice.State++;
            var levels = bout.Play(card, own: bout.Player.Rank, level: level)[0].actionValue;
            return (levels, bout.Player.LevelsLapse - bout.Battle.Fought);
        }

        var grades = new[] { Buff, Buff + 1, GreatBuff, GreatBuff + 1 }.Select(card => Sings(card)).ToArray();
        // Tuples compare by levels and then by seconds, so the two grades that both give one level
        // must differ in how long they last.
        Assert.Equal(grades.Distinct().Order(), grades);
        Assert.Equal([1, 1, 2, 3], grades.Select(grade => grade.Levels));
        Assert.InRange(Sings(GreatBuff, level: 24).Seconds / (double)grades[2].Seconds, 1.6, 1.8);
        Assert.InRange(Sings(GreatBuff, role: 3).Seconds / (double)grades[2].Seconds, 1.25, 1.4);
    }

    [Fact]
    public async Task A_continue_in_the_last_seconds_buys_two_minutes()
    {
        var bout = await Still();
        // One second is left, so a continue that merely kept the remaining time would end the
        // battle long before the 119 seconds are over.
        bout.Now = bout.Battle.Outset.End.AddSeconds(-1);
        bout.Do(referee => referee.SetHp(SideType.Lhs, 0));
        bout.Do(referee => referee.Continue(() => { }));
        bout.Pass(119);
        Assert.False(bout.Battle.HasEnded);
        bout.Pass();
        Assert.Equal(QuestBattleResultType.Outtime, bout.Battle.Result);
    }

    [Fact]
    public async Task A_song_finds_somebody_who_stands_and_a_heal_whoever_needs_it()
    {
        var bout = await Still();
        var (party, shadows) = (bout.Battle.Party, bout.Battle.Shadows);
        shadows[0].Hp = shadows[2].Hp = 0;
        Assert.Equal(shadows[1].Id, bout.Play(Water, enemy: 3)[0].receivedUserId);

        (party[1].Hp, party[2].Hp, party[3].Hp) = (party[1].MaxHp - 1, 0, 1);
        // The Select is lazy, so each heal is played as Assert.Equal walks it and sees what the
        // one before has done. All three aim at rank 2: the first goes to the fallen singer
        // instead, the second to rank 2 herself, who lacks one HP, and the third, as she is full
        // by then, to the one with 1 HP.
        Assert.Equal([party[2].Id, party[1].Id, party[3].Id], new[] { 2, 2, 2 }.Select(rank => bout.Play(Heal, rank)[0].receivedUserId));
        // A heal also raises the fallen. The product is cut to a whole number: a MaxHp of 1,005
        // gives 162.81, so 162.
        Assert.Equal((int)(party[2].MaxHp * 0.18 * 0.9), party[2].Hp);
    }

    [Fact]
    public async Task The_ten_minutes_begin_when_the_player_may_act()
    {
        await Enter(AccountKind.Regular);
        var bout = Do(call => new Bout(call, 16));
        bout.Pass(9);
        // The nine seconds before the first StartWave cost nothing. The second call comes a second
        // later and finds 599 left, as it must not start the time anew.
        for (var i = 0; i < 2; i++)
        {
            bout.Do(referee => referee.StartWave(bout.Battle.WaveId));
            Assert.Equal(600 - i, (bout.Battle.Outset.End - bout.Now).TotalSeconds);
            bout.Pass();
        }
    }

    [Fact]
    public async Task The_next_wave_may_be_long_in_coming_and_the_player_sings_as_soon_as_it_has_begun()
    {
        var bout = await Still();
        bout.Do(referee => referee.SetHp(SideType.Rhs, 1));
        while (bout.Battle.Status != QuestBattleStatus.WaveClear)
        {
            // After a song the player must wait two seconds for the next, or Play is refused.
            bout.Pass(2);
            bout.Do(referee => referee.Play(null, 1, 1));
        }
        // Both waits are longer than the whole ten minutes; just the seconds of the first wave may
        // be missing at the end.
        bout.Pass(1000);
        bout.Do(referee => referee.ClearWave(bout.Battle.WaveId));
        bout.Pass(1000);
        bout.Do(referee => referee.StartWave(bout.Battle.WaveId));
        bout.Do(referee => referee.Play(null, 1, 1));
        Assert.InRange((bout.Battle.Outset.End - bout.Now).TotalSeconds, 580, 600);
    }

    [Fact]
    public async Task No_two_helpers_bring_the_same_member()
    {
        await Enter(AccountKind.Regular);
        // The helpers are drawn by the battle's id, so several ids are tried, as a single draw
        // might be distinct by luck.
        foreach (var id in Enumerable.Range(1, 20))
        {
            var party = Do(call => new Bout(call, 16, id)).Battle.Party;
            Assert.Distinct(party.Where(singer => singer.Presence == Presence.Helper).Select(singer => singer.Favorite));
        }
    }

    [Fact]
    public async Task What_she_may_not_do_is_refused_and_changes_nothing()
    {
        var bout = await Still();
        var (held, waiting) = (bout.Player.Cards[0], bout.Player.Cards[4]);
        // The fifth card is not in the hand yet. It moves up once the first is played.
        bout.Refused(13011, referee => referee.Play(waiting.Id, 0, 0));
        bout.Refused(13001, referee => referee.ChooseSymbol(1));
        bout.Refused(13005, referee => referee.Continue(() => { }));

        bout.Do(referee => referee.Play(held.Id, 0, 0));
        Assert.Contains(waiting, bout.Player.Cards.Hand);
        // who still holds cards gets no others
        bout.Do(referee => referee.ReloadDeck());
        Assert.DoesNotContain(held, bout.Player.Cards.Hand);
        bout.Pass();
        bout.Refused(13011, referee => referee.Play(null, 0, 0));
        bout.Pass();
        bout.Player.Sp = 1;
        bout.Refused(13004, referee => referee.Play(waiting.Id, 0, 0));
        bout.Player.Hp = 0;
        bout.Refused(13011, referee => referee.Play(null, 0, 0));
        // Her HP is still 0 here, yet the refusal is 13009: the end of the time is checked before
        // whether she stands.
        bout.Now = bout.Battle.Outset.End;
        bout.Refused(13009, referee => referee.Play(null, 0, 0));

        bout.Pass();
        Assert.IsType<QuestBattleSystemBattleOuttimeRes>(bout.Heard[^2]);
        // Retiring after the end must not turn the result into another.
        bout.Do(referee => referee.Retire());
        Assert.Equal(QuestBattleResultType.Outtime, bout.Battle.Result);
    }

    [Fact]
    public async Task All_rest_until_somebody_continues_and_the_fall_after_the_last_is_the_defeat()
    {
        var bout = await Still();
        var battle = bout.Battle;
        (battle.Party[1].Presence, battle.Party[1].Temper) = (Presence.Guest, Temper.Eager);
        void Fall() => bout.Do(referee => referee.SetHp(SideType.Lhs, 0));

        Fall();
        bout.Pass(8);
        // Fought stays 0 while all are down, and it is the eager guest who continues.
        Assert.Equal((0, battle.Party[1].Id), (battle.Fought, bout.Heard.OfType<QuestBattleQuestContinueRes>().Single().userId));
        for (var i = 0; i < 3; i++)
        {
            Fall();
            bout.Pass(20);
            // The callback runs within Continue, and its refusal comes through. It must leave the
            // battle as it was, since the next call still succeeds.
            bout.Refused(13013, referee => referee.Continue(() => throw new Refusal(13013, "")));
            bout.Do(referee => referee.Continue(() => { }));
            Assert.All(battle.Party, singer => Assert.Equal((singer.MaxHp, Singer.MostSp), (singer.Hp, singer.Sp)));
        }
        // One continue by the guest and three by the player are used up, so the fifth fall ends
        // the battle.
        Fall();
        Assert.Equal(QuestBattleResultType.Lose, battle.Result);
        bout.Refused(13007, referee => referee.Continue(() => { }));
    }

    [Fact]
    public async Task Waves_move_on_once_and_the_piano_changes_its_form()
    {
        await Enter(AccountKind.Regular);
        var bout = Do(call => new Bout(call, 35));
        bout.Pass(30);
        Assert.Empty(bout.Acts);
        bout.Battle.Party.RemoveRange(2, 3);
        foreach (var wave in (int[])[351, 352])
        {
            // Shadows still stand, so this call must not move the wave on.
            bout.Do(referee => referee.ClearWave(wave));
            Assert.Equal(wave, bout.Battle.WaveId);
            bout.Do(referee => referee.SetHp(SideType.Rhs, 0));
            // the player may still see them stand, so she isn't told off
            Assert.Equal("", Assert.Throws<Refusal>(() => bout.Do(referee => referee.Play(null, 0, 0))).Message);
            // The repeated call names a wave that is already over. If it counted, 352 would be
            // skipped.
            for (var i = 0; i < 2; i++) bout.Do(referee => referee.ClearWave(wave));
        }
        var piano = bout.Battle.Shadows[0];
        var (first, second) = Do(call => (call.Master.Row<QuestEnemyMstRecord>(78), call.Master.Row<QuestEnemyMstRecord>(79)));
        // Row 78 is the piano's first form and 79 its second. Each division rounds down: 1,001 HP
        // would give 1,401 and then 700.
        Assert.Equal((353, first.hp * 14 / 10 / 2), (bout.Battle.WaveId, piano.Hp));

        // One HP above half, so that a single attack brings the change of form.
        piano.Hp = piano.MaxHp / 2 + 1;
        bout.Play(Water, enemy: 1);
        Assert.Equal((79, second.attack), (piano.FormId, piano.Attack));
    }

    [Fact]
    public async Task A_fellow_takes_a_helpers_place_and_begins_five_seconds_later()
    {
        await Enter(AccountKind.Regular);
        var bout = Do(call => new Bout(call, 16));
        var guest = bout.Battle.Expected[0];
        // She is added after Still, so that the list is sure to hold her.
        bout.Still().Battle.Expected.Add(guest);
        Assert.InRange(guest.Wait, 20, 40);
        // With a Wait of 30 this stops at 29. By 34 she has arrived but nobody has sung, and at 35
        // the first song is hers.
        bout.Pass(guest.Wait - 1);
        // the others wait for a player who doesn't sing
        bout.Battle.Unled = 0;
        bout.Pass(5);
        Assert.Equal((guest, 5), (bout.Heard.OfType<Arrival>().Single().Guest, guest.Rank));
        Assert.Empty(bout.Acts);
        bout.Pass();
        Assert.Equal(guest.Id, Assert.IsType<QuestBattleUserActRes>(bout.Heard[^2]).influence[0].actionUserId);
    }

    async Task<Bout> Still()
    {
        await Enter(AccountKind.Regular);
        return Do(call => new Bout(call, 16)).Still();
    }
}
