/*
 * Reads a table's file in the constructor, replaces its week and year marks, and derives the
 * version and the rows from that one text. The rows are parsed when first needed, the index by id
 * at the first Find. Master uses IsWeekly to decide whether the table can be shared between weeks.
 */
using System.Buffers.Binary;
using System.Collections;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Server;

/// One file as it reads in one week. It is read once, so that a version and the rows sent under it always belong together.
sealed partial class MasterTable
{
    readonly Lazy<IList> rows;
    readonly Lazy<Dictionary<int, object>> byId;

    public MasterTable(Type type, string file, DateTime monday)
    {
        var written = File.Exists(file) ? File.ReadAllText(file) : "";
        // With a Monday of 2029-12-31, a cell monday+2 becomes 2030-01-02, while {year} becomes
        // 2029 and {year+1} 2030.
        var text = Year().Replace(Monday().Replace(written, date => Day(monday, date)), year => $"{monday.Year + Later(year)}");
        IsWeekly = text != written;
        rows = new(() => new RowReader(type, file).Read(text));
        var members = string.Join(',', Shape.Of(type).Members.Select(member => member.Name));
        // Completed may read Rows, so rows has to be assigned before this.
        var digest = SHA256.HashData(Encoding.UTF8.GetBytes(members + text + Completed(type)));
        // Clearing the sign bit keeps the version between 0 and int.MaxValue.
        Version = BinaryPrimitives.ReadInt32BigEndian(digest) & int.MaxValue;
        byId = new(() => Index(type, text));
    }

    public bool IsWeekly { get; }
    public int Version { get; }
    public IList Rows => rows.Value;

    public object? Find(int id) => byId.Value.GetValueOrDefault(id);

    Dictionary<int, object> Index(Type type, string text)
    {
        // An empty file has no header line, and First below would throw.
        if (Rows.Count == 0) return [];
        // The first header cell names the key, which must be an int member; an id that occurs
        // twice makes ToDictionary throw.
        Shape.Of(type).Find(Csv.Read(text).First().Cells[0], out var key);
        return Rows.Cast<object>().ToDictionary(row => (int)key.Get(row)!);
    }

    /// What the text doesn't hold, so that a changed rule also reaches those who have the table.
    string Completed(Type type) => !ICompletion.ByRow.ContainsKey(type) ? ""
        : string.Join(',', Rows.Cast<object>().SelectMany(row => Shape.Of(type).Members.Select(member => member.Get(row))));

    static string Day(DateTime monday, Match date) => monday.AddDays(Later(date)).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    static int Later(Match date) =>
        date.Groups["later"] is { Success: true, Value: var later } ? int.Parse(later, CultureInfo.InvariantCulture) : 0;

    [GeneratedRegex(@"\{year(?<later>[+-]\d+)?\}")]
    private static partial Regex Year();

    /// <summary>
    /// Matches only straight after a comma, so a cell that opens a line or stands in quotes as
    /// "monday" keeps the word.
    /// </summary>
    [GeneratedRegex(@"(?<=,)monday(?<later>[+-]\d+)?")]
    private static partial Regex Monday();
}
