/*
 * Plays the team burst along a timeline of Pass calls: the choice of a symbol, the fellows
 * joining, the hit on the shadows, and the effects with their end. Ready builds the common start,
 * with a full gauge and chosen cards. Burst reads the burst's state from the bout's schedule,
 * while Joiners gathers the singers who joined from the pushes heard. The third lesson builds its
 * own bout, since there the gauge has to be filled by playing.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.QuestBattle;
using Server.Tutorial;

namespace Tests;

public class BurstTests : InTown
{
    // a card of each team; the player's is of water
    const int Rowan = 1010, Cedar = 1070, Linden = 1130, Maple = 1250, Willow = 1190, WaterRowan = 6;

    /// <summary>
    /// The player's own Rowan counts too. Row one has Cedar and Maple twice each, which gives 3 and
    /// 6; row two has Rowan and Willow twice, which gives 2 and 5. In row three all five differ,
    /// and the one effect 7 comes with a 0 for the second.
    /// </summary>
    [Theory]
    [InlineData(Cedar, Cedar, Maple, Maple, 3, 6)]
    [InlineData(Willow, Rowan, Linden, Willow, 2, 5)]
    [InlineData(Cedar, Linden, Maple, Willow, 7, 0)]
    public async Task Voices_gather_and_the_teams_chosen_most_leave_their_effects(int a, int b, int c, int d, int first, int second)
    {
        var bout = await Ready(Rowan, a, b, c, d);
        bout.Refused(13011, referee => referee.ChooseSymbol(1));
        bout.Do(referee => referee.ChooseSymbol(WaterRowan));
        bout.Refused(13002, referee => referee.ChooseSymbol(WaterRowan));
        bout.Refused(13003, referee => referee.Play(null, 0, 0));

        bout.Pass(5);
        Assert.Equal((1, 4), (Burst(bout).prepareStatus, Joiners(bout).Length));
        bout.Pass();
        Assert.Equal([1, 2, 3, 4, 5], Joiners(bout).Select(joiner => joiner.selectIndex));
        Assert.Equal((2, first, second), (Burst(bout).prepareStatus, Burst(bout).sub1EffectType, Burst(bout).sub2EffectType));
        var hits = bout.Schedule.teamBurstHistory.teamBurstInfluence;
        // What each shadow has lost must equal its hit exactly, so this also fails if anything
        // besides the burst has hurt them.
        Assert.Equal(bout.Battle.Shadows.Select(shadow => (shadow.Id, shadow.MaxHp - shadow.Hp, 5, "湖の大合唱")),
            hits.Select(hit => (hit.receivedUserId, hit.actionValue, hit.actionLevel, hit.name!)));

        bout.Pass(9);
        Assert.Empty(Burst(bout).effect!);
        bout.Pass(20);
        // Except drops the 0 of the third row, where a single effect is expected.
        Assert.Equal(new[] { first, second }.Except([0]), Burst(bout).effect!.Select(effect => effect.type));
        bout.Pass();
        Assert.Empty(Burst(bout).effect!);
    }

    [Fact]
    public async Task A_fellow_starts_if_she_does_not_and_the_burst_goes_on_while_she_is_away()
    {
        var bout = await Ready(Rowan, Cedar, Cedar, Cedar, Cedar);
        // She chooses nothing. After 14 seconds nobody has joined; by 22 the others have begun and
        // the gauge is spent.
        bout.Pass(14);
        Assert.Empty(Joiners(bout));
        bout.Pass(8);
        Assert.Equal((1, 4, 0), (Burst(bout).prepareStatus, Joiners(bout).Length, bout.Battle.Gauge));

        // The clock jumps without Pass, as if nobody had been connected for a minute; Return then
        // has to take up a burst already under way.
        bout.Now = bout.Now.AddMinutes(1);
        bout.Do(referee => referee.Return());
        (bout.Player.Hp, bout.Battle.Party[4].Hp) = (1, 0);
        bout.Pass(20);
        // The tenth is rounded down before it is multiplied: a MaxHp of 1,005 gives 1 + 5 * 100 =
        // 501. Who has fallen stays at 0.
        Assert.Equal((1 + 5 * (bout.Player.MaxHp / 10), 0), (bout.Player.Hp, bout.Battle.Party[4].Hp));
        Assert.All(bout.Battle.Shadows, shadow => Assert.True(shadow.Hp < shadow.MaxHp));
    }

    [Fact]
    public async Task The_third_lesson_cannot_be_lost_nor_won_without_its_burst()
    {
        await Enter();
        var bout = Do(call =>
        {
            call.Player.Get<Progress>().Step = Step.ThirdQuest;
            return new Bout(call, 3);
        });
        var battle = bout.Battle;
        bout.Do(referee => Assert.False(referee.SetAuto(true)));
        // The thirty seconds before StartWave must not count, so the time told is still that of
        // the beginning.
        bout.Pass(30);
        Assert.Equal(battle.Outset.Began, bout.Schedule.questSituationHistory!.general!.time);
        bout.Do(referee => referee.StartWave(31));
        bout.Pass(10);
        Assert.All(battle.Shadows, shadow => Assert.True(shadow.Stands, "her fellows leave her nothing to sing at"));
        bout.Pass(700);
        Assert.Contains(bout.Acts, act => act.actionGuildDataId == (int)SideType.Lhs);
        Assert.Single(battle.Shadows, shadow => shadow.Stands);
        Assert.All(battle.Party, singer => Assert.True(singer.Stands));

        // The gauge may not pass 40 in the first wave or 80 in the second, so only the third can
        // fill it.
        for (var i = 0; i < 150; i++)
        {
            bout.Do(referee => referee.ClearWave(battle.WaveId));
            bout.Do(referee => referee.Play(null, 0, 2));
            bout.Pass(2);
            Assert.True(battle.Gauge <= 40 * battle.Wave);
        }
        // Plain singing stops at the last HP; the burst below has to take it.
        Assert.Equal((3, 1, 100), (battle.Wave, battle.Shadows[0].Hp, battle.Gauge));
        bout.Hold(Rowan);
        bout.Do(referee => referee.ChooseSymbol(WaterRowan));
        bout.Pass(8);
        Assert.False(battle.Shadows[0].Stands);
    }

    static QuestBattleSituationTeamBurstData Burst(Bout bout) => bout.Schedule.questSituationHistory!.teamBurst!;

    static QuestBattlePrepareTeamBurstInfluenceData[] Joiners(Bout bout) =>
        [.. bout.Heard.OfType<QuestBattlePrepareTeamBurstRes>().Select(push => Assert.Single(push.prepareTeamBurstInfluence))];

    async Task<Bout> Ready(params int[] cards)
    {
        await Enter(AccountKind.Regular);
        var bout = Do(call => new Bout(call, 16)).Still();
        bout.Hold(cards);
        bout.Battle.Gauge = Referee.FullGauge;
        return bout;
    }
}
