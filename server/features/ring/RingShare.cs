using Duzoru.Data.Mst;

namespace Server.Rings;

/// The rings of the prepared accounts. One cloth lifts the worn one to its next level: `regular`'s first art, `veteran`'s last level.
static class RingShare
{
    const int LessThanACloth = 200, LessThanAQuest = 10;

    [Prepares(Stage.Belongings)]
    static void Polish(Call call, Account account)
    {
        var rings = new Rings(call);
        if (account.IsVeteran)
            foreach (var row in call.Master.Rows<JobMstRecord>()) rings.Give(row.jobMstId);

        foreach (var ring in rings.Owned.ToArray())
        {
            var level = ring == rings.Worn
                ? account.Pick(regular: 4, veteran: 29, leader: 19)
                : account.Pick(regular: 1, veteran: 31 - 2 * ring.JobMstId, leader: 14 - ring.JobMstId);
            var missing = account.IsLeader ? LessThanAQuest : LessThanACloth;
            var within = ring == rings.Worn ? Rings.LevelUpExp(level) - missing : Rings.LevelUpExp(level) / 3;
            rings.Polish(ring, Enumerable.Range(1, level - 1).Sum(Rings.LevelUpExp) + within);
        }
    }
}
