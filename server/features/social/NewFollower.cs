namespace Server.Social;

sealed class FollowerDays
{
    public Turn Day { get; set; } = new();
}

/// From the player's second day on, one more fellow follows her on each day that she plays.
static class NewFollower
{
    [Hears(Deed.LoggedIn)]
    static void Come(Call call, Announcement news)
    {
        var (day, relations) = (call.Player.Get<FollowerDays>().Day, new Relations(call));
        var isFirstDay = day.IsNew;
        if (!day.To(call.Calendar.Today) || isFirstDay) return;
        var willing = Town.Of(call.Master).Fellows.Where(fellow => fellow.Row.AwayDays == 0 && !relations.Follows(fellow.Id))
            .OrderBy(fellow => call.Luck("follower", fellow.Id, call.Calendar.Today.Ticks));
        foreach (var fellow in willing)
            if (relations.Attract(fellow.Id)) return;
    }
}
