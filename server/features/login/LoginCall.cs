using Duzoru.Data.User;
using Server.Tutorial;
using Server.User;

namespace Server.Login;

/// Players are known by the identifier that their device brings along; a new one gets a place of its own.
static class LoginCall
{
    const int NewUser = 100, KnownUser = 200, NoBan = 0, LongestUuid = 64;

    sealed record Moving(string SourceUuid);

    /// This server makes a place for whoever logs in, so there is nothing to prepare.
    [Answers("/api/login/dev_prepare_user", Open = true, Debug = true)]
    static object Prepare() => new { };

    /// An account may move at any time, so nothing is put aside for it; but only whoever has it may ask.
    [Answers("/api/login/reserve_migration", Open = true)]
    static object ReserveTransfer(Call call, Moving moving) =>
        moving.SourceUuid == call.Uuid ? new { } : throw new Refusal(11002, "That account is somebody else's");

    [Answers("/api/login", Open = true, Changes = true)]
    static object Login(Call call)
    {
        if (call.Uuid is not { Length: > 0 and <= LongestUuid }) throw new Refusal(11002, "A login needs a uuid");
        var players = call.World.Shared<PlayerList>();
        var isNew = !players.ByUuid.TryGetValue(call.Uuid, out var userId);
        if (isNew) players.ByUuid[call.Uuid] = userId = players.NextId(call);
        var player = call.World.Player(userId);
        var user = player.Get<UserDataRecord>();
        if (isNew)
        {
            Newcomer.Settle(user, userId, call.Now);
            var options = call.Server.Options;
            if (options.SkipTutorial) new Way(player, call.Now).Skip();
            // the town has room for one prepared coach: who gives her up on the title screen begins anew, like anybody
            if (players.ByUuid.Count == 1) Preparation.Run(call.As(userId), options.Player, options.FirstVisits);
        }
        user.lastAccessTime = call.Now.DateTime;
        // the player has heard of it from the SDK, which lets her in before this
        call.World.Shared<Mending>().From = null;
        call.As(userId).Announce(Deed.LoggedIn);
        var key = call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(call.Uuid)?.Key;
        var session = call.Sessions.Open(userId, call.Uuid, key is "" ? null : key);
        return new { sessionId = session.Id, userId, status = isNew ? NewUser : KnownUser, banType = NoBan };
    }
}
