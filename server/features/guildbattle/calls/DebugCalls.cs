/*
 * Lets a debug client bend the running battle: each route stands for one Move, which Bend gives to
 * the caller's arena through the same Take that ordinary requests use.
 */
using static Duzoru.Net.Http.GvgBattle.GvgBattleDebugApi;

namespace Server.GuildBattle;

/// The buttons of the debug overlay. Each is an input like any other, so a battle that is worked out again is bent again.
static class DebugCalls
{
    [Answers(artResetDebugUrl, Changes = true, Debug = true)]
    static object ResetArts(Call call) => Bend(call, Move.ResetArts);

    [Answers(enemyAllDeadDamageUrl, Changes = true, Debug = true)]
    static object FellEnemyFront(Call call) => Bend(call, Move.FellEnemyFront);

    [Answers(ownAllDeadDamageUrl, Changes = true, Debug = true)]
    static object FellOwnFront(Call call) => Bend(call, Move.FellOwnFront);

    [Answers(ownAllReviveUrl, Changes = true, Debug = true)]
    static object RestoreOwnSide(Call call) => Bend(call, Move.RestoreOwnSide);

    [Answers(ownSpRecoverUrl, Changes = true, Debug = true)]
    static object FillSp(Call call) => Bend(call, Move.FillSp);

    /// <summary>
    /// The only one of these moves with a subject: the user id that the request names. The others
    /// leave it at 0.
    /// </summary>
    [Answers(targetUserDeadUrl, Changes = true, Debug = true)]
    static object FellMember(Call call) => Bend(call, Move.FellMember, call.Number("targetUserId"));

    [Answers(shorteningSiegeTimeUrl, Changes = true, Debug = true)]
    static object ShortenSiege(Call call) => Bend(call, Move.ShortenSiege);

    static object Bend(Call call, Move move, int subject = 0)
    {
        // Taken before the reply is made, so success is reported only if Take has returned without
        // throwing.
        Arena.Of(call).Take(move, subject);
        return new { success = true };
    }
}
