namespace Server;

readonly record struct Announcement(Deed Deed, int Subject, int Times);

/// Marks a listener: `static void Count(Call call, Announcement news)`. Without deeds it hears all of them.
[AttributeUsage(AttributeTargets.Method)]
sealed class HearsAttribute(params Deed[] deeds) : Attribute
{
    public Deed[] Deeds => deeds.Length > 0 ? deeds : Enum.GetValues<Deed>();
}

/// Lets a feature say what the player did without knowing who cares. Listeners run at once, within the same call.
static class Announcements
{
    static readonly ILookup<Deed, Action<Call, Announcement>> Listeners = (
        from listener in Marked.With<HearsAttribute, Action<Call, Announcement>>()
        from deed in listener.Mark.Deeds
        select (deed, listener.Function)).ToLookup(pair => pair.deed, pair => pair.Function);

    public static void Announce(this Call call, Deed deed, int subject = 0, int times = 1)
    {
        if (times <= 0) return;
        foreach (var listener in Listeners[deed]) listener(call, new(deed, subject, times));
    }
}
