/*
 * Sends the stored penalty record only while the call counts as penalised, otherwise a blank one.
 */
using Duzoru.Data.Penalty;

namespace Server.User;

static class PenaltyCall
{
    [Answers("/api/penalty/get_penalty_user_data")]
    static object Penalty(Call call) => new
    {
        penaltyUserData = call.IsPenalised ? call.Player.Get<PenaltyUserDataRecord>() : new(),
    };
}
