/*
 * Turns an element into field values: Fill takes its attributes, then its child elements grouped
 * by name, then its text, and Set finds the member for each. FromText and FromElement convert by
 * the member's type and lead into each other for lists; a nested record comes back to Fill with
 * the same node, so its paths start there too. Failures are thrown up to the nearest Try, which
 * passes them to complain and lets the rest go on.
 */
using System.Collections;

namespace Engine;

/// <summary>Fills the authored fields of components and of the records within them. Complaints name the line at fault, and the rest is still filled.</summary>
sealed class Filler(ContentFiles files, Action<FileLine, string> complain)
{
    /// <param name="node">Where paths start.</param>
    public void Fill(object target, Node node, Element element)
    {
        var members = AuthoredMember.Of(target.GetType());
        var filled = new HashSet<AuthoredMember>();

        foreach (var attribute in element.Attributes)
        {
            if (attribute.Name == "enabled" && target is Component) continue;
            Set(attribute.Name, attribute.At, member => FromText(attribute.Value, member.Type, node));
        }
        foreach (var field in element.Children.GroupBy(static child => child.Name))
        {
            var at = field.First().At;
            // This runs inside Set's Try, so a field that stands twice becomes a complaint at its
            // first line. Fields of calls may repeat: their elements are bound one after another
            // to the same object.
            Set(field.Key, at, member => member.Type.IsAssignableTo(typeof(CallsBase))
                ? Calls(member.Get(target) ?? Activator.CreateInstance(member.Type)!, field, node)
                : FromElement(field.Count() == 1 ? field.First() : throw new FormatException($"{field.Key} stands here twice."), member.Type, node));
        }
        if (element.Text != "") Set("content", element.At, member => FromText(element.Text, member.Type, node));

        foreach (var member in members)
            if (!member.Optional && !filled.Contains(member) && !member.Type.IsAssignableTo(typeof(CallsBase)))
                complain(element.At, $"{element.Name} needs {member.InFiles}.");

        void Set(string name, FileLine at, Func<AuthoredMember, object?> read)
        {
            if (members.LastOrDefault(member => member.InFiles == name || member.Name == name) is not { } member)
            {
                complain(at, $"{element.Name} has no field \"{name}\".{NearMiss.Hint(name, members.Select(static known => known.InFiles))}");
                return;
            }
            // Noted before the value is read, so that one that fails isn't also reported as
            // missing. The setter is then never reached, and the field keeps what it had.
            filled.Add(member);
            Try(at, () => member.Set(target, read(member)));
        }
    }

    object? FromText(string text, Type type, Node node)
    {
        if (files.Values.Knows(type)) return files.Values.Read(text, type);
        // For an int[] "3 5" gives two entries. A single bad word throws and loses the whole list,
        // unlike a bad item element.
        if (ItemType(type) is { } item)
            return List(type, item, text.Split(' ', StringSplitOptions.RemoveEmptyEntries), word => FromText(word, item, node));
        // Find looks at the first character of the path, so empty text has to end here, as a null
        // reference.
        if (text == "") return null;
        if (References.CanPointTo(type)) return References.Find(node, text, type, files);
        throw new FormatException($"A {type.Name} can't be written as text: give it an element of its own.");
    }

    object? FromElement(Element element, Type type, Node node)
    {
        if (ItemType(type) is { } item && (element.Children.Count > 0 || element.Text == ""))
            return List(type, item, [.. element.All("item")], entry => Item(entry, item, node));
        if (AuthoredMember.Of(type).Count == 0 || References.CanPointTo(type)) return FromText(element.Text, type, node);
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        Fill(record, node, element);
        return record;
    }

    object? Item(Element element, Type type, Node node)
    {
        // An empty item holds its place in the list: 0 for an int, null for a class. Strings go on
        // to be read, since an empty one is a value. A failed item gives null, which SetValue
        // stores as the type's default, so later entries keep their index.
        if (!element.IsEmpty || type == typeof(string)) return Try(element.At, () => FromElement(element, type, node));
        return type.IsValueType ? Activator.CreateInstance(type) : null;
    }

    object Calls(object calls, IEnumerable<Element> elements, Node node)
    {
        foreach (var element in elements)
            Try(element.At, () =>
            {
                ((CallsBase)calls).Bind(Bindings.Bind(node, element, files, (text, type) => FromText(text, type, node)));
                return calls;
            });
        return calls;
    }

    /// <summary>Nothing for types that aren't lists.</summary>
    static Type? ItemType(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable)) ? type.GetGenericArguments()[0]
        : null;

    static IList List<T>(Type type, Type item, IReadOnlyList<T> entries, Func<T, object?> read)
    {
        var array = Array.CreateInstance(item, entries.Count);
        for (var i = 0; i < entries.Count; i++) array.SetValue(read(entries[i]), i);
        // An array will do for interfaces such as IReadOnlyList; a class such as List is built by
        // its constructor that takes a collection.
        return type.IsArray || type.IsInterface ? array : (IList)Activator.CreateInstance(type, array)!;
    }

    void Try(FileLine at, Action action) => Try(at, () => { action(); return null; });

    object? Try(FileLine at, Func<object?> read)
    {
        try { return read(); }
        // a reader or a field's own setter may refuse the value with any exception
        catch (Exception exception)
        {
            // Reflection wraps what a constructor throws, so the innermost message is the useful
            // one.
            complain(at, exception.GetBaseException().Message);
            return null;
        }
    }
}
