using Duzoru.Data.User;
using Server.Tutorial;
using Server.User;

namespace Server.Login;

/// Players are known by the identifier that their device brings along; a new one gets a place of its own.
static class LoginCall
{
    const int NewUser = 100, KnownUser = 200, NoBan = 0;

    [Answers("/api/login", Changes = true)]
    static object Login(Call call)
    {
        if (string.IsNullOrEmpty(call.Uuid)) throw new Refusal(11002, "A login needs a uuid");
        var players = call.World.Shared<PlayerList>();
        var isNew = !players.ByUuid.TryGetValue(call.Uuid, out var userId);
        if (isNew) players.ByUuid[call.Uuid] = userId = players.NextId(call);
        var player = call.World.Player(userId);
        var user = player.Get<UserDataRecord>();
        if (isNew)
        {
            Newcomer.Settle(user, userId, call.Now);
            if (call.Server.Options.SkipTutorial) new Way(player, call.Now).Skip();
        }
        user.lastAccessTime = call.Now.DateTime;
        var session = call.Sessions.Open(userId, call.Uuid, call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(call.Uuid)?.Key);
        return new { sessionId = session.Id, userId, status = isNew ? NewUser : KnownUser, banType = NoBan };
    }
}
