using Server.Config;

namespace Server.Quest;

sealed class FriendMedalDay
{
    public DayCount Medals { get; set; } = new();
}

/// How many friend medals the caller can still earn today by joining others.
sealed class FriendMedals(Call call)
{
    readonly DayCount earned = call.Player.Get<FriendMedalDay>().Medals;

    public int Left => GameRules.Quest.maxMedalNumEachDay - earned.On(call.Calendar.Today);

    /// Counts as many as the day has left, and tells how many those are. Granting them is the caller's.
    public int Take(int wanted)
    {
        var taken = Math.Min(wanted, Left);
        earned.Add(call.Calendar.Today, taken);
        return taken;
    }
}
