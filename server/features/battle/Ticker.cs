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
            var now = Now();
            var isLate = now - due >= Second;
            // the machine has slept, or its clock was put right: a quest goes on from where it was
            if (isLate) room.StandsSince ??= due;
            // before the tick, so that one that fails isn't the last; no second is made up
            Schedule(joining, tick, (isLate ? now : due) + Second);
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
