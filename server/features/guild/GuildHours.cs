namespace Server.Halls;

/// The codes with which one kind of change is refused: in the main matching, and around the battle of the guild that it is about.
sealed record Locks(int Matching, int Battle);

/// Who fights, and when, stands still while guilds are matched and while they meet.
static class GuildHours
{
    extension(Call call)
    {
        public void RefuseInLockedHours(Locks locks, Guild? guild)
        {
            Require.That(!call.Calendar.IsMainMatching, "ギルドバトルの組み合わせを決めています\n終わるまでお待ちください", locks.Matching);
            Require.That(guild?.LockedAt(call.Now.DateTime) == null, "ギルドバトルの準備中や開戦中は\n変更できません", locks.Battle);
        }

        /// The end of the lock that holds now, if one does. Another may follow it at once.
        public DateTime? LockedUntil(Guild? guild) => call.Calendar.Today
            + (call.Calendar.IsMainMatching ? Calendar.MainMatchingEnd : guild?.LockedAt(call.Now.DateTime)?.End);
    }
}
