namespace Server.GuildBattle;

enum GuildEventKind { Festival = 1, Kestra = 2, Box = 3 }

enum GuildEventPhase { None, Before, In, After }

/// The event of a moment's week. Three take turns; each is announced on Wednesday and fought from Thursday to Saturday night.
readonly record struct GuildEvent(GuildEventKind Kind, GuildEventPhase Phase)
{
    const int Kinds = 3;

    static readonly DateTime AFestivalsMonday = new(2030, 1, 14);
    static readonly TimeSpan Announced = TimeSpan.FromDays(2), Opens = TimeSpan.FromDays(3), Closes = TimeSpan.FromDays(5, 23);

    public static GuildEvent At(DateTime time)
    {
        var monday = new Calendar(time).Monday;
        var (weeks, since) = ((monday - AFestivalsMonday).Days / 7, time - monday);
        return new(GuildEventKind.Festival + (weeks % Kinds + Kinds) % Kinds,
            since < Announced ? GuildEventPhase.None
            : since < Opens ? GuildEventPhase.Before
            : since < Closes ? GuildEventPhase.In
            : GuildEventPhase.After);
    }

    /// Its row of gvg_warmoot.csv; the first is that of battles outside any event.
    public static int IdOf(GuildEventKind? kind) => 1 + (int)(kind ?? 0);

    public bool Runs(GuildEventKind kind) => Kind == kind && Phase == GuildEventPhase.In;
}
