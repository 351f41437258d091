using System.Text.Json;
using System.Text.Json.Nodes;

namespace Server;

/// One file of plain rows. Every feature keeps a part of its own in it, found by the part's type, so that none needs to know of another.
public sealed class Drawer(string path)
{
    static readonly JsonSerializerOptions Form = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    readonly Dictionary<Type, object> open = [];
    JsonObject? stored;
    byte[] saved = [];

    /// The part of this type, made anew where there is none. Change it freely within a call that changes things.
    public T Get<T>() where T : class, new()
    {
        if (open.TryGetValue(typeof(T), out var part)) return (T)part;
        stored ??= Read();
        var made = stored[NameOf(typeof(T))]?.Deserialize<T>(Form) ?? new T();
        open[typeof(T)] = made;
        return made;
    }

    /// Takes the place of the part that was there.
    public void Put<T>(T part) where T : class
    {
        stored ??= Read();
        open[typeof(T)] = part;
    }

    internal void Save()
    {
        if (open.Count == 0) return;
        foreach (var (type, part) in open) stored![NameOf(type)] = JsonSerializer.SerializeToNode(part, type, Form);
        var text = JsonSerializer.SerializeToUtf8Bytes(stored, Form);
        if (text.AsSpan().SequenceEqual(saved)) return;
        WholeFile.Write(path, text);
        saved = text;
    }

    /// Back to what was saved last.
    internal void Undo()
    {
        open.Clear();
        stored = null;
    }

    JsonObject Read()
    {
        saved = File.Exists(path) ? File.ReadAllBytes(path) : [];
        return saved.Length == 0 ? [] : JsonNode.Parse(saved)!.AsObject();
    }

    static string NameOf(Type part) => part.FullName!;
}
