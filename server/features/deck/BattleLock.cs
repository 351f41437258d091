using Duzoru.Net.Common;

namespace Server.Decks;

/// From the matching of a guild's battle to its end, what its members fight with stands still.
static class BattleLock
{
    extension(Call call)
    {
        public bool IsLockedForBattle => new Guilds(call).Own?.LockedAt(call.Now.DateTime) != null;

        public bool IsBeingMatched => call.Calendar.IsMainMatching && new Guilds(call).Own != null;

        public void RefuseDeckChangeIf(bool isLocked) => Require.That(!isLocked,
            "ギルドバトルの準備中や開戦中は\nデッキを変更できません", NetErrorCode.SET_DECK_FAILED_MAIN_GVG_MATCHING);
    }
}
