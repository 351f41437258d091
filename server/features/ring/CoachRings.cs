using Duzoru.Data.Job;
using Duzoru.Data.Mst;
using static Duzoru.Config.Job.JobConfig;

namespace Server.Rings;

/// Anybody's rings, for battles and profiles. A fellow has only the one that she wears.
static class CoachRings
{
    extension(Coach coach)
    {
        public JobDataRecord WornRing(Call call) => Rings.Show(
            coach.Fellow == null ? new Rings(call.As(coach.Id)).Worn : coach.OwnedRings(call)[0], coach.Id);

        /// The arts and the steps that the coach's rings have taught her, worn or not.
        public IEnumerable<ArtMstRecord> Learned(Call call) =>
            from ring in coach.OwnedRings(call)
            from row in call.Master.Rows<ArtMstRecord>()
            where row.jobMstId == ring.JobMstId && row.learnLevel <= ring.Level
            select row;

        public JobBonusRecord RingBonus(Call call)
        {
            var steps = coach.Learned(call).ToLookup(row => (ArtBonusType)row.bonusType, row => row.bonusValue);
            return new()
            {
                hpBonus = steps[ArtBonusType.Hp].Sum(),
                attackBonus = steps[ArtBonusType.Attack].Sum(),
                defenceBonus = steps[ArtBonusType.Defence].Sum(),
            };
        }

        IReadOnlyList<OwnedRing> OwnedRings(Call call) =>
            coach.Fellow is { Row: var row } ? [new(row.JobMstId, row.JobLevel)] : new Rings(call.As(coach.Id)).Owned;
    }
}
