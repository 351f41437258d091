using Duzoru.Net.Common;

namespace Server.Decks;

/// From the matching of a guild's battle to its end, what its members fight with stands still.
static class BattleLock
{
    extension(Call call)
    {
        /// A guild that was founded after today's main matching began doesn't fight before tomorrow.
        public bool IsLockedForBattle => new Guilds(call).Own is { } guild
            && guild.Founded < call.Calendar.Today + Calendar.MainMatchingStart
            && call.Calendar.Locking(guild.SlotsOn(call.Now.DateTime)) != null;

        public bool IsBeingMatched => call.Calendar.IsMainMatching && new Guilds(call).Own != null;

        public void RefuseDeckChangeIf(bool isLocked) => Require.That(!isLocked,
            "ギルドバトルの準備中や 開戦中は\nデッキを変更できません", NetErrorCode.SET_DECK_FAILED_MAIN_GVG_MATCHING);
    }
}
