namespace Server.Battles;

/// Makes a relay room tick once a second of the game's clock, for as long as somebody is in it. Each tick is a call of its own on behalf
/// of whoever joined, and is saved: a refusal in between goes back to what was saved last, which must not be an earlier second.
static class Ticker
{
    const string StandsStill = "response:stands_still";

    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    /// From a function that lets a member in. Who joins again finds the room ticking on: it can't be held up by that.
    public static void Start(Call joining, Action<Call> tick, DateTimeOffset? first = null) => joining.World.Afterwards(() =>
    {
        if (joining.Room!.Beat == null) Schedule(joining, tick, first ?? joining.Now + Second);
    });

    static void Schedule(Call joining, Action<Call> tick, DateTimeOffset due)
    {
        var (server, room) = (joining.Server, joining.Room!);
        room.Beat?.Dispose();
        room.Beat = server.After(due - Now(), () =>
        {
            if (!room.Members.Any())
            {
                (room.Beat, room.StandsSince) = (null, null);
                return;
            }
            // first, so that a tick that fails isn't the last; after a jump of the clock no second is made up
            var now = Now();
            Schedule(joining, tick, (now - due < Second ? due : now) + Second);
            tick(joining.At(now.DateTime));
            joining.World.Afterwards(() => room.StandsSince = null);
        }, unsaved: () =>
        {
            room.StandsSince ??= Now();
            room.Tell(StandsStill, "", "");
        });

        DateTimeOffset Now() => WorldTime.Now(server.Options.Clock);
    }
}
