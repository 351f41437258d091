/*
 * Runs whole battles on auto and checks them from outside, by their results, their averages and
 * the pushes that clients receive. Step drives each Bout to its end, and AssertPlayable then goes
 * through all it has heard. Another test compares the written pushes of two runs to show that a
 * battle depends on its seed and survives saving, and the last checks the content's skills without
 * a battle.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.Battles;
using Server.Quest;
using Server.QuestBattle;

namespace Tests;

public class WholeBattleTests : InTown
{
    [Fact]
    public async Task Every_stage_is_won_on_auto_with_a_fitting_deck_and_each_push_is_what_clients_need()
    {
        await Enter(AccountKind.Regular);
        // The stage's id also serves as the battle's, so each stage always plays out alike.
        var bouts = Do(call => call.Atlas.Stages.Select(stage => new Bout(call, stage.Id, stage.Id).Fitting()).ToArray());
        Assert.All(bouts, bout =>
        {
            while (!bout.Battle.HasEnded)
            {
                bout.Step();
                // If all are down, the battle waits for a continue, and without one this loop
                // would not get on.
                if (bout.Battle is { HasEnded: false, AllDownFor: > 0 }) bout.Do(referee => referee.Continue(() => { }));
            }
            // The id stands on both sides so that a failure shows which battle it was.
            Assert.Equal((bout.Battle.Id, QuestBattleResultType.Win), (bout.Battle.Id, bout.Battle.Result));
            AssertPlayable(bout);
        });
        // The player's damage as a share of that dealt by ids above 100. These are averages over
        // all stages, so one stage may lie outside a range, but a change of balance shows.
        var own = bouts.Average(bout => Damage(bout, id => id == bout.Player.Id) / Damage(bout, id => id > 100));
        Assert.InRange(bouts.Average(bout => bout.Battle.Fought), 55, 90);
        Assert.InRange(bouts.Average(bout => bout.Battle.BurstsSung), 0.3, 0.8);
        Assert.InRange(own, 0.2, 0.45);

        static double Damage(Bout bout, Func<int, bool> by) =>
            bout.Acts.Where(act => by(act.actionUserId) && act.actionFlag == (int)ActionFlag.Damage).Sum(act => act.actionValue);
    }

    [Fact]
    public async Task The_same_seed_gives_the_same_pushes_also_across_a_save()
    {
        async Task<string[]> Pushes(int seed, bool saves)
        {
            await Enter(AccountKind.Regular, seed);
            var bout = Do(call => new Bout(call, 16).Fitting());
            while (!bout.Battle.HasEnded && bout.Battle.AllDownFor == 0)
            {
                bout.Step();
                // Saving after each step puts every state the battle passes through to the test,
                // dice included.
                if (saves) bout.SaveAndLoad();
            }
            // Arrival and Cheer are left out of the comparison; schedules are written in their
            // packed form and the others as text.
            return [.. bout.Heard.Where(news => news is not (Arrival or Cheer)).Select(news =>
                news is QuestBattleSystemScheduleInfoRes schedule ? PackedPush.Write(schedule) : WireText.Write(news))];
        }

        var pushes = await Pushes(seed: 1, saves: false);
        Assert.Equal(pushes, await Pushes(seed: 1, saves: true));
        // Guards against pushes that would be equal whatever the seed.
        Assert.NotEqual(pushes, await Pushes(seed: 2, saves: false));
    }

    [Fact]
    public void Every_skill_of_a_shadow_has_its_move()
    {
        var master = new Master(Path.Combine(Running.Repository, "content"));
        Assert.All(master.Rows<QuestEnemySkillMstRecord>(), skill => Assert.NotNull(master.Find<ShadowMoveMstRecord>(skill.skillMstId)));
    }

    static void AssertPlayable(Bout bout)
    {
        var acts = bout.Acts.ToArray();
        Assert.Equal(acts.Select(act => act.questHistoryId).Order(), acts.Select(act => act.questHistoryId));
        Assert.Distinct(acts.Select(act => (act.questHistoryId, act.receivedUserId, act.actionFlag)));
        Assert.All(acts, act => Assert.NotEqual(0, act.actionValue));
        // A hit kills exactly when it reaches the HP left: 300 against 300 does, 299 doesn't.
        Assert.All(acts.Where(act => act.actionFlag == (int)ActionFlag.Damage),
            act => Assert.Equal(act.actionValue >= act.beforeHp, act.killed == 1));
        // Ids may not repeat even between waves.
        Assert.Distinct(bout.Battle.Waves.SelectMany(wave => wave).Select(shadow => shadow.Id));

        foreach (var push in bout.Heard.OfType<QuestBattleSystemScheduleInfoRes>())
        {
            var (situation, own) =
                (push.questSituationHistory!, push.systemAiAct.influence.Where(act => act.actionUserId == bout.Player.Id));
            Assert.InRange(situation.member!.Count(member => member.guildDataId == (int)SideType.Lhs), 1, Battle.Places);
            // One push may carry several acts of hers, but they must belong to one song.
            Assert.True(own.DistinctBy(act => act.questHistoryId).Count() <= 1);
            Assert.True(push.teamBurstHistory.teamBurstInfluence.DistinctBy(record => record.actionType).Count() <= 1);
            // While a burst is being prepared or sung, nobody acts on the side.
            Assert.True(situation.teamBurst!.prepareStatus == 0 || push.systemAiAct.influence.Length == 0);
        }
    }
}
