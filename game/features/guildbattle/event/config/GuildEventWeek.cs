namespace Duzoru.Config.GvgBattleEvent;

/// <summary>When guilds have which event. The server names it at each visit; whoever stays at home sees it come and go.</summary>
public static class GuildEventWeek
{
    const int Kinds = 3;

    public static DateTime Monday(DateTime now) => now.Date.AddDays(-((int)now.DayOfWeek + 6) % 7);
    public static DateTime Announced(DateTime now) => Monday(now).AddDays(2);
    public static DateTime Opens(DateTime now) => Monday(now).AddDays(3);

    /// <summary>With the last battle of the third day.</summary>
    public static DateTime Closes(DateTime now) => Opens(now).AddDays(2).AddHours(23).AddMinutes(10);

    /// <summary>A <see cref="GvgBattleScheduleType"/>, or 0 before the week's event is announced.</summary>
    public static int Phase(DateTime now) => (int)(
        now < Announced(now) ? 0
        : now < Opens(now) ? GvgBattleScheduleType.Before
        : now < Closes(now) ? GvgBattleScheduleType.In
        : GvgBattleScheduleType.After);

    /// <summary>A <see cref="GvgBattleEventType"/>. The three take turns.</summary>
    public static int Kind(DateTime now)
    {
        var weeks = (Monday(now) - new DateTime(2030, 1, 14)).Days / 7;
        return (int)GvgBattleEventType.WarMoot + (weeks % Kinds + Kinds) % Kinds;
    }
}
