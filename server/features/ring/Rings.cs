using Duzoru.Data.Job;
using Server.Config;
using static Duzoru.Config.Job.JobConfig;

namespace Server.Rings;

/// Experience counts within the level.
sealed record OwnedRing(int JobMstId, int Level = 1, int Exp = 0);

sealed class RingBox
{
    public const int First = 1;

    /// In the order in which the player got them.
    public List<OwnedRing> Rings { get; set; } = [new(First)];
}

/// The caller's rings, which the tables call jobs. What anybody's add up to is `coach.RingBonus(call)`.
sealed class Rings(Call call)
{
    readonly List<OwnedRing> rings = call.Player.Get<RingBox>().Rings;

    public IReadOnlyList<OwnedRing> Owned => rings;
    public OwnedRing Worn => Find(call.User.currentJobMstId) ?? rings[0];
    public IEnumerable<JobDataRecord> All => rings.Select(ring => Show(ring, call.UserId));

    public OwnedRing? Find(int jobMstId) => rings.Find(ring => ring.JobMstId == jobMstId);

    /// Nobody has a ring twice.
    public void Give(int jobMstId)
    {
        if (Find(jobMstId) == null) rings.Add(new(jobMstId));
    }

    public void Wear(OwnedRing ring)
    {
        call.User.currentJobMstId = ring.JobMstId;
        call.User.currentJobRoleType = (int)RoleOf(ring.JobMstId);
    }

    /// To the worn ring, over several levels if need be.
    public (Standing Before, Standing After) GainExperience(int gained) => Polish(Worn, gained);

    public (Standing Before, Standing After) Polish(OwnedRing ring, int gained)
    {
        var before = new Standing(ring.Level, ring.Exp);
        var after = before.After(gained, LevelUpExp);
        rings[rings.IndexOf(ring)] = ring with { Level = after.Level, Exp = after.Exp };
        return (before, after);
    }

    /// 0 at the highest level.
    public static int LevelUpExp(int level) => level < GameRules.Job.maxJobLevel ? GameRules.Job.jobLevelExp![level] : 0;

    public static JobDataRecord Show(OwnedRing ring, int userId) => new()
    {
        jobDataId = ring.JobMstId,
        userId = userId,
        jobMstId = ring.JobMstId,
        level = ring.Level,
        exp = ring.Exp,
        levelUpExp = LevelUpExp(ring.Level),
    };
}
