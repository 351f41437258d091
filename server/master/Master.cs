using System.Collections;
using System.Collections.Concurrent;

namespace Server;

/// The fixed rows of the game, one file for each type: CardMstRecord lies in card.csv, in any folder of content/master.
/// The README there tells how rows are written. Their dates may count from the last Monday, so each week has a Master of its own.
public sealed class Master
{
    const string RecordEnding = "MstRecord";

    readonly string content;
    readonly DateTime monday;
    readonly ConcurrentDictionary<Type, MasterTable> tables = new();
    readonly ConcurrentDictionary<Delegate, object> derived = new();

    /// The tables that are the same in every week.
    readonly ConcurrentDictionary<Type, MasterTable> lasting;

    /// The week that works out for all the others what doesn't depend on the week.
    readonly Master first;

    /// <param name="now">Any week will do for whoever asks for no dates.</param>
    public Master(string content, DateTimeOffset? now = null)
        : this(content, new Calendar(now?.DateTime ?? new DateTime(2030, 1, 1)).Monday, first: null) { }

    internal Master(string content, DateTime monday, Master? first)
    {
        this.content = content;
        this.monday = monday;
        this.first = first ?? this;
        lasting = first?.lasting ?? new();
    }

    /// Shared by all who ask: not to be changed.
    public IReadOnlyList<T> Rows<T>() => (List<T>)Rows(typeof(T));

    /// By the number in the table's first column.
    public T? Find<T>(int id) where T : class => (T?)Table(typeof(T)).Find(id);

    /// For ids that come from other rows or from the save; one that a client names may be wrong, and takes `Find`.
    public T Row<T>(int id) where T : class =>
        Find<T>(id) ?? throw new InvalidOperationException($"{NameOf(typeof(T))}.csv has no row {id}");

    /// What follows from the rows alone, such as an index, is worked out once. The function is its key, so it must be a static one.
    public T Derived<T>(Func<Master, T> derive) where T : class =>
        (T)derived.GetOrAdd(derive, static (derive, master) => ((Func<Master, T>)derive)(master), this);

    /// The same for what reads no dates: it is kept once, and not for each week that passes.
    public T DerivedOnce<T>(Func<Master, T> derive) where T : class => first.Derived(derive);

    /// Where a table lies, by its name without the ending. One that has no file has no rows.
    public static string FileOf(string content, string table)
    {
        var (folder, name) = (Path.Combine(content, "master"), $"{table}.csv");
        return Directory.EnumerateFiles(folder, name, SearchOption.AllDirectories).SingleOrDefault() ?? Path.Combine(folder, name);
    }

    internal IList Rows(Type type) => Table(type).Rows;

    /// Changes with the rows and with the members that a row has.
    internal int Version(Type type) => Table(type).Version;

    internal static string NameOf(Type type)
    {
        var name = type.Name.EndsWith(RecordEnding, StringComparison.Ordinal) ? type.Name[..^RecordEnding.Length] : type.Name;
        return string.Concat(name.Select((c, i) => char.IsUpper(c) && i > 0 ? $"_{c}" : $"{c}")).ToLowerInvariant();
    }

    MasterTable Table(Type type) => tables.GetOrAdd(type, static (type, master) => master.Open(type), this);

    MasterTable Open(Type type)
    {
        if (lasting.TryGetValue(type, out var known)) return known;
        var table = new MasterTable(type, FileOf(content, NameOf(type)), monday);
        return table.IsWeekly ? table : lasting.GetOrAdd(type, table);
    }
}
