using System.Buffers.Binary;
using System.Collections;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Server;

/// The fixed rows of the game, one file of content/master for each type: CardMstRecord lies in card.csv. The first line names the
/// members; a member without a column, or a cell left empty, stays unset.
public sealed class Master(string content)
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
        var text = File.Exists(FileOf(type)) ? File.ReadAllBytes(FileOf(type)) : [];
        var members = Encoding.UTF8.GetBytes(string.Join(',', Shape.Of(type).Members.Select(m => m.Name)));
        return (text, BinaryPrimitives.ReadInt32BigEndian(SHA256.HashData([.. members, .. text])) & int.MaxValue);
    }

    string FileOf(Type type) => Path.Combine(folder, $"{NameOf(type)}.csv");

    IList Read(Type type)
    {
        var text = Encoding.UTF8.GetString(files.GetOrAdd(type, Open).Text).TrimStart('\uFEFF');
        return new RowReader(type, FileOf(type)).Read(text);
    }
}
