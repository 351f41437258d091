/*
 * Answers the client's questions about the caller's rings and lets her change the worn one. The
 * calls lean on Rings for the state and on CoachRings for the bonus; Wear alone changes anything,
 * and refuses a ring she doesn't have before it looks at guild battles.
 */
using Duzoru.Data.Mst;
using Server.Decks;
using Server.Members;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Rings;

static class RingCalls
{
    const string NotHers = "そのリングは持っていません";

    sealed record Which(int JobMstId);

    [Answers("/api/job/get_job_data_list")]
    static object List(Call call) => new { jobDataList = new Rings(call).All };

    [Answers("/api/job/get_job_data")]
    static object One(Call call, Which which) =>
        new { jobData = Rings.Show(new Rings(call).Find(which.JobMstId).OrRefuse(NotHers), call.UserId) };

    [Answers("/api/job/get_job_bonus")]
    static object Bonus(Call call) => new { jobBonus = call.Me.RingBonus(call), lovePointBonus = new { hpBonus = new Love(call).HpBonus } };

    [Answers("/api/job/set_job", Changes = true)]
    static object Wear(Call call, Which which)
    {
        var rings = new Rings(call);
        var ring = rings.Find(which.JobMstId).OrRefuse(NotHers, SET_JOB_FAILED);
        // Putting on the ring already worn skips both checks, so it succeeds even during matching
        // or a guild battle.
        if (ring != rings.Worn)
        {
            Require.That(!call.IsBeingMatched, "マッチング中は\nリングを変更できません", SET_JOB_FAILED_MAIN_GVG_MATCHING);
            Require.That(!call.IsLockedForBattle, "ギルドバトルの準備中や開戦中は\nリングを変更できません", SET_JOB_FAILED_GVG_ACTIVE);
        }

        rings.Wear(ring);
        var name = call.Master.Row<JobMstRecord>(ring.JobMstId).name;
        // The user goes back with the answer because Wear has changed the current ring and its
        // role there.
        return new { success = true, message = $"{name}を装着しました", userData = call.User };
    }
}
