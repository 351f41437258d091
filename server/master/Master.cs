using System.Buffers.Binary;
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Server;

/// The fixed rows of the game, one file of content/master for each type: CardMstRecord lies in card.csv. The first line names the
/// members; a member without a column, or a cell left empty, stays unset. A date may be "monday", the last one, or "monday+6", six days
/// later: what runs this week runs every week, and players see an end that is near.
public sealed partial class Master(string content, DateTimeOffset now = default)
{
    const string RecordEnding = "MstRecord";

    readonly string folder = Path.Combine(content, "master");
    readonly ConcurrentDictionary<Type, (byte[] Text, int Version)> files = new();
    readonly ConcurrentDictionary<Type, IList> tables = new();

    /// Shared by all who ask: not to be changed.
    public IReadOnlyList<T> Rows<T>() => (List<T>)Rows(typeof(T));

    internal IList Rows(Type type) => tables.GetOrAdd(type, Read);

    /// Changes with the rows and with the members that a row has.
    internal int Version(Type type) => files.GetOrAdd(type, Open).Version;

    internal static string NameOf(Type type)
    {
        var name = type.Name.EndsWith(RecordEnding, StringComparison.Ordinal) ? type.Name[..^RecordEnding.Length] : type.Name;
        return string.Concat(name.Select((c, i) => char.IsUpper(c) && i > 0 ? $"_{char.ToLowerInvariant(c)}" : $"{char.ToLowerInvariant(c)}"));
    }

    /// Read once, so that a version and the rows sent under it always belong together.
    (byte[] Text, int Version) Open(Type type)
    {
        var text = File.Exists(FileOf(type)) ? Encoding.UTF8.GetBytes(Monday().Replace(File.ReadAllText(FileOf(type)), Day)) : [];
        var members = Encoding.UTF8.GetBytes(string.Join(',', Shape.Of(type).Members.Select(m => m.Name)));
        return (text, BinaryPrimitives.ReadInt32BigEndian(SHA256.HashData([.. members, .. text])) & int.MaxValue);
    }

    string Day(Match monday)
    {
        var days = monday.Groups["later"] is { Success: true, Value: var later } ? int.Parse(later, CultureInfo.InvariantCulture) : 0;
        return now.Date.AddDays(days - ((int)now.DayOfWeek + 6) % 7).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"(?<=,)monday(\+(?<later>\d+))?")]
    private static partial Regex Monday();

    string FileOf(Type type) => Path.Combine(folder, $"{NameOf(type)}.csv");

    IList Read(Type type)
    {
        var text = Encoding.UTF8.GetString(files.GetOrAdd(type, Open).Text).TrimStart('\uFEFF');
        return new RowReader(type, FileOf(type)).Read(text);
    }
}
