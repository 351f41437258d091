/*
 * Checks what a ring has taught at its level and when the badge for a fully grown ring is raised.
 * The first test computes from records alone. The second goes through JobConfig, which keeps its
 * state in the key-value store, so it needs a game world and two calls in order.
 */
using Duzoru.Config.Job;
using Duzoru.Data.Job;
using Duzoru.Data.Mst;
using Duzoru.Model.Job;
using LumoCommon.Core.Local;

namespace Tests.Growth;

public class JobTests
{
    /// <summary>
    /// Steps of type 0 are the arts, type 1 adds HP and type 2 attack. At level 5 the arts of 1 are
    /// known and 7 is next, and HP is 100 of 100 + 150.
    /// </summary>
    [Fact]
    public void A_ring_has_taught_what_its_level_reaches()
    {
        (int Level, int Type, int Value)[] steps = [(1, 0, 0), (3, 1, 100), (5, 2, 20), (7, 0, 0), (9, 1, 150)];
        List<ArtMstRecord> arts =
            [.. steps.Select(step => new ArtMstRecord { learnLevel = step.Level, bonusType = step.Type, bonusValue = step.Value })];
        var ring = new JobModel(new(), new() { level = 5 }, arts);
        Assert.Equal((1, 2, 7), (ring.ArtCount, ring.ArtMaxCount, ring.NextArtLevel));
        Assert.Equal((100, 250, 20, 0), (ring.HpBonusValue, ring.HpBonusMaxValue, ring.AttackBonusValue, ring.DefenceBonusMaxValue));
        // With the last art reached there is no next level, which is told as 0.
        Assert.Equal(0, new JobModel(new(), new() { level = 7 }, arts).NextArtLevel);
    }

    [Theory]
    [InlineData(9, 3, true)]
    [InlineData(9, 10, false)] // no other ring could grow
    [InlineData(10, 3, false)] // it was fully grown when first seen
    public void The_badge_rises_when_the_worn_ring_has_just_finished_growing(int before, int other, bool isRaised)
    {
        using var world = new GameWorld();
        // The first call sets the level to compare with, and the second brings the growth. The
        // badge needs a rise to 10 between them and another ring below 10.
        JobConfig.NoteLevel([Ring(1, before), Ring(2, other)], 1);
        JobConfig.NoteLevel([Ring(1, 10), Ring(2, other)], 1);
        var badge = Kvs.Instance.GetDataSync<JobBadgeConfigValue>()!;
        Assert.Equal((isRaised, 10), (badge.isShowJobLevelMaxBalloon, badge.currentJobLastLevel));
    }

    static JobModel Ring(int id, int level) => new(new() { jobMstId = id, maxLevel = 10 }, new() { jobMstId = id, level = level }, []);
}
