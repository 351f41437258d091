using Duzoru.Data.User;
using Duzoru.Net.Common;
using Server.Login;

namespace Server;

/// The one way to ask for people.
static class Coaches
{
    extension(Call call)
    {
        /// The caller's own record, to be changed and sent to her alone.
        public UserDataRecord User => call.Player.Get<UserDataRecord>();

        public Coach Me => new PlayerCoach(call);

        /// By id.
        public IEnumerable<Coach> Fellows => Town.Of(call.Master).Fellows.Select(fellow => new FellowCoach(call, fellow));

        /// Fellows and players, by id.
        public IEnumerable<Coach> Everybody => call.Fellows.Concat(PlayerIds(call).Order().Select(id => call.As(id).Me));

        public Coach? FindCoach(int id) => Town.Of(call.Master).Fellow(id) is { } fellow ? new FellowCoach(call, fellow)
            : PlayerIds(call).Contains(id) ? call.As(id).Me
            : null;

        /// Refuses an id that is nobody's.
        public Coach Coach(int id) => call.FindCoach(id) ?? throw new Refusal(NetErrorCode.WRONG_PARAMETER_FORMAT, "コーチが見つかりません");
    }

    static IEnumerable<int> PlayerIds(Call call) => call.World.Shared<PlayerList>().ByUuid.Values.Distinct();
}
