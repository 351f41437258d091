using Server.Config;

namespace Server.Quest;

sealed class FriendMedalDay
{
    public Turn Day { get; set; } = new();
    public int Earned { get; set; }
}

/// How many friend medals the caller can still earn today by joining others.
sealed class FriendMedals(Call call)
{
    readonly FriendMedalDay kept = call.Player.Get<FriendMedalDay>();

    public int Left => GameRules.Quest.maxMedalNumEachDay - (kept.Day.Has(call.Calendar.Today) ? kept.Earned : 0);

    /// Counts as many as the day has left, and tells how many those are. Granting them is the caller's.
    public int Take(int wanted)
    {
        if (kept.Day.To(call.Calendar.Today)) kept.Earned = 0;
        var taken = Math.Min(wanted, Left);
        kept.Earned += taken;
        return taken;
    }
}
