using System.Buffers;

namespace Server;

/// The rows of one player, or those that all share. Every feature keeps a part of its own in it, found by the part's type,
/// so that none needs to know of another.
public sealed class Drawer
{
    readonly int owner;
    readonly SaveFile save;
    readonly Dictionary<Type, object> open = [];

    /// Handed out since the last saving: only these can have changed.
    readonly HashSet<Type> touched = [];

    /// What parts that aren't in the save looked like when they were made. Looking at one doesn't put it there.
    readonly Dictionary<Type, byte[]> blanks = [];

    /// Parts that another build has written and this one understands only in part.
    readonly HashSet<Type> foreign = [];

    internal Drawer(int owner, SaveFile save) => (this.owner, this.save) = (owner, save);

    /// The part of this type, made anew where there is none. Change it freely within a call that changes things.
    public T Get<T>() where T : class, new()
    {
        if (!open.TryGetValue(typeof(T), out var part)) open[typeof(T)] = part = Read<T>();
        touched.Add(typeof(T));
        return (T)part;
    }

    /// Takes the place of the part that was there.
    public void Put<T>(T part) where T : class
    {
        open[typeof(T)] = part;
        touched.Add(typeof(T));
    }

    /// Adds what differs from the save.
    internal void Collect(Dictionary<PartKey, byte[]?> changes, ArrayBufferWriter<byte> room)
    {
        foreach (var type in touched)
        {
            var key = KeyOf(type);
            var text = PartForm.Write(open[type], type, room);
            var before = save.Parts.GetValueOrDefault(key) ?? blanks.GetValueOrDefault(type);
            if (text.SequenceEqual(before)) continue;
            changes[key] = text.ToArray();
            if (foreign.Contains(type)) changes[key with { Name = $"{key.Name} as found {save.Seal:x}" }] = before;
        }
    }

    internal void Saved()
    {
        foreign.ExceptWith(touched);
        touched.Clear();
    }

    /// Back to what was saved last.
    internal void Undo()
    {
        foreach (var type in touched) open.Remove(type);
        touched.Clear();
    }

    T Read<T>() where T : class, new()
    {
        if (save.Parts.TryGetValue(KeyOf(typeof(T)), out var text))
        {
            var part = PartForm.Read<T>(text, out var whole);
            if (!whole) foreign.Add(typeof(T));
            return part;
        }
        var blank = new T();
        blanks[typeof(T)] = PartForm.Write(blank, typeof(T));
        return blank;
    }

    PartKey KeyOf(Type part) => new(owner, part.FullName!);
}
