using System.Collections.Concurrent;

namespace Server;

/// The rows of whichever week is asked for, so that a running server follows its clock over Monday.
sealed class MasterWeeks(string content)
{
    readonly ConcurrentDictionary<DateTime, Master> weeks = new();
    readonly Master first = new(content);

    public Master Of(DateTimeOffset time)
    {
        var monday = new Calendar(time.DateTime).Monday;
        return weeks.TryGetValue(monday, out var known) ? known : weeks.GetOrAdd(monday, new Master(content, monday, first));
    }
}
