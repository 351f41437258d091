using System.Globalization;
using Duzoru.Net.Common;

namespace Server.Login;

/// A save that was changed later than now: either the machine's clock is behind, as with an empty battery, or it was ahead then and has
/// been put right. The save can't tell the two apart, but the player can.
static class ClockQuestion
{
    /// Nobody is asked for less.
    static readonly TimeSpan Slack = TimeSpan.FromMinutes(2);

    /// What is believed to have passed between two starts by a clock that is wrong. It may have been set in between.
    static readonly TimeSpan LongestAway = TimeSpan.FromDays(1);

    sealed record Verdict(bool IsRight);

    [Answers("/gamelib/judgeClock", Changes = true)]
    static object Judge(Call call, Verdict clock)
    {
        Settle(call, clock.IsRight);
        return new { };
    }

    /// Every login begins with this, and goes on at the town's time.
    /// <param name="isRight">What the player has said of the machine's clock. Null before she is asked.</param>
    public static Call Settle(Call login, bool? isRight)
    {
        var (server, clock, last) = (login.Server, login.Server.Clock, LastChangeOf(login.World));
        var machine = WorldTime.Now(clock.Machine).DateTime;
        // set back during play, or judged before: the town goes its own way until the machine has caught up
        if (machine < last.At && last.At <= server.Now) return login;

        clock.GoOnFrom(WorldTime.Read(machine));
        if (machine < last.At)
        {
            isRight ??= server.Options.TrustsClock ? true : last.At - machine > Slack ? null : false;
            if (isRight == null) throw new Refusal(NetErrorCode.ACTION_TIME_ERROR, Question(machine, last.At, clock.LocalTimeZone));
            if (isRight == true) Redating.Run(login.World, machine);
            else clock.GoOnFrom(WorldTime.Read(last.At + Away(last, machine)));
            login.World.Afterwards(() => server.Secretary.Expect(DateTime.MinValue));
        }
        return login.At(server.Now);
    }

    static LastChange LastChangeOf(World world)
    {
        var visit = PlayerList.LastVisit(world) ?? DateTime.MinValue;
        return world.LastChange is var change && change.At >= visit ? change : new() { At = visit, Machine = visit };
    }

    /// A coach whose machine is a year behind still sees a new day every day. A clock that has caught up needs no such help.
    static TimeSpan Away(LastChange last, DateTime machine) => last.At - machine <= Slack
        ? TimeSpan.Zero
        : TimeSpan.FromTicks(Math.Clamp((machine - last.Machine).Ticks, 0, LongestAway.Ticks));

    /// In the time zone of the clock that she compares it with.
    static string Question(DateTime machine, DateTime last, TimeZoneInfo zone)
    {
        var form = machine.Year == last.Year ? "M月d日 H:mm" : "yyyy年M月d日 H:mm";
        return $"この端末の時計は\n{Told(machine)} ですが、\n前回あそんだのは\n{Told(last)} です。\n時計は合っていますか？";

        string Told(DateTime time) => TimeZoneInfo.ConvertTime(WorldTime.Read(time), zone).ToString(form, CultureInfo.InvariantCulture);
    }
}
