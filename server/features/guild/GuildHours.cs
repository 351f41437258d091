namespace Server.Halls;

/// The codes with which one kind of change is refused: in the main matching, around the battle of the guild that it is about, and
/// around that of the guild which a coach would leave for it.
sealed record Locks(int Matching, int Battle, int FormerGuildsBattle = 0);

/// Who fights, and when, stands still while guilds are matched and while they meet.
static class GuildHours
{
    extension(Call call)
    {
        public void RefuseInLockedHours(Locks locks, Guild? guild, Guild? former = null)
        {
            Require.That(!call.Calendar.IsMainMatching, "ギルドバトルの組み合わせを決めています\n終わるまでお待ちください", locks.Matching);
            Require.That(guild?.LockedAt(call.Now.DateTime) == null, "ギルドバトルの準備中や開戦中は\n変更できません", locks.Battle);
            Require.That(former?.LockedAt(call.Now.DateTime) == null, "いま所属しているギルドが\nギルドバトルの準備中か開戦中です",
                locks.FormerGuildsBattle);
        }

        /// The end of the lock that holds now for any of these, if one does. Another may follow it at once.
        public DateTime? LockedUntil(params Guild?[] guilds) => call.Calendar.Today + (call.Calendar.IsMainMatching
            ? Calendar.MainMatchingEnd
            : guilds.Max(guild => guild?.LockedAt(call.Now.DateTime)?.End));
    }
}
