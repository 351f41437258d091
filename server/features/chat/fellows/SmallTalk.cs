using Duzoru.View.Chat;

namespace Server.Chat;

/// What the fellows of a guild or group say by themselves. It follows from the seed and the day, whenever somebody asks.
sealed class SmallTalk(Call call, ChatRoomRow room)
{
    const int FewestInGuild = 10, MostInGuild = 20, MostInGroup = 5, MostFilledIn = 50, DaysLookedBack = 30;

    readonly List<Fellow> talkers = room.Kind is ChatRoomType.Group or ChatRoomType.Guild ? Saying.Talkers(call, room) : [];
    readonly Guild? guild = room.GuildOf(call);

    /// Writes down what has been said since somebody last looked. An open chat looks at every poll, and so hears it almost live.
    public void FillIn()
    {
        var now = call.Now.DateTime;
        var due = Between(new[] { room.FilledUntil, now.AddDays(-DaysLookedBack) }.Max(), now).TakeLast(MostFilledIn).ToList();
        if (due.Count == 0) return;
        // the call may be one that only reads, and ids that a client has seen must never be given again
        call.World.Afterwards(() => call.World.Run(() => { }, changes: true));
        foreach (var saying in due) saying.Post(call, room);
        room.FilledUntil = now;
    }

    /// The earliest first.
    public IEnumerable<Saying> Between(DateTime after, DateTime until) =>
        from day in Enumerable.Range(0, talkers.Count == 0 ? 0 : Math.Max((until.Date - after.Date).Days + 1, 0))
        from saying in On(after.Date.AddDays(day))
        where saying.At > after && saying.At <= until
        select saying;

    /// <param name="lines">More than the day would have by itself.</param>
    public List<Saying> On(DateTime day, int? lines = null)
    {
        var luck = Luck("lines", day, 0);
        var (fewest, most) = guild == null ? (0, MostInGroup) : (FewestInGuild, MostInGuild);
        var count = lines ?? fewest + (int)(luck * (most - fewest + 1));
        var battles = AroundBattles(day).ToList();
        var idle = Enumerable.Range(0, count - battles.Count).Select(nth => Idle(day, nth, isStamp: nth < count / 3));
        return [.. battles.Concat(idle).Concat(Welcomes(day)).Where(IsMemberByThen).OrderBy(saying => saying.At)];
    }

    Saying Idle(DateTime day, int nth, bool isStamp)
    {
        var speaker = Pick(talkers, Luck("who", day, nth));
        var hour = Pick(speaker.Row.Hours, Luck("hour", day, nth));
        var occasion = isStamp ? null : Subject(day, nth, hour);
        return new(day.AddHours(hour).AddSeconds((int)(Luck("minute", day, nth) * TimeSpan.SecondsPerHour)), speaker.Id, occasion);
    }

    string Subject(DateTime day, int nth, int hour)
    {
        if (Luck("subject", day, nth) < 0.6) return guild != null && nth % 3 == 0 ? "chat.guild" : "chat.talk";
        return hour switch { < 5 or 23 => "chat.night", < 11 => "chat.morning", < 17 => "chat.day", _ => "chat.evening" };
    }

    IEnumerable<Saying> AroundBattles(DateTime day) =>
        from slot in BattleSlot.In(guild?.IsMatchedOn(day) == true ? guild.SlotsOn(day) : 0)
        let minutes = TimeSpan.FromSeconds(60 + (int)(Luck("battle", day, slot.Index) * 420))
        from saying in (Saying[])[By(day + slot.Start - minutes, "chat.cheer"), By(day + slot.End + minutes / 2, "chat.thanks")]
        select saying;

    IEnumerable<Saying> Welcomes(DateTime day) =>
        from member in guild?.Members ?? []
        where member.Since.Date == day && member.Since > guild!.Founded
        let others = talkers.FindAll(fellow => fellow.Id != member.UserId && guild!.Member(fellow.Id)!.Since <= member.Since)
        where others.Count > 0
        select By(new[] { member.Since.AddSeconds(8), day.AddDays(1).AddTicks(-1) }.Min(), "chat.welcome", others);

    /// By somebody whose hour it is, if there is one.
    Saying By(DateTime at, string occasion, List<Fellow>? among = null)
    {
        var present = (among ??= talkers).FindAll(fellow => fellow.Row.Hours.Contains(at.Hour));
        return new(at, Pick(present.Count > 0 ? present : among, Luck(occasion, at, 0)).Id, occasion);
    }

    bool IsMemberByThen(Saying saying) => guild == null || guild.Member(saying.FellowId)!.Since <= saying.At;

    double Luck(string matter, DateTime when, int nth) => call.Luck("chat." + matter, room.RoomId, when.Ticks + nth);

    static T Pick<T>(IReadOnlyList<T> choice, double luck) => choice[(int)(luck * choice.Count)];
}
