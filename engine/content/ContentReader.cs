using System.Collections;

namespace Engine;

/// <summary>
/// Turns what a file says at one place into values. Mistakes are reported with their line, and the rest is still read.
/// Readers of graphs, clips and other sections get one too.
/// </summary>
public sealed class ContentReader
{
    readonly ContentFiles files;
    readonly Scope scope;
    readonly Node? node;

    /// <param name="node">Where paths start; sections are shared by copies and can't refer to objects.</param>
    internal ContentReader(ContentFiles files, Scope scope, Node? node = null) =>
        (this.files, this.scope, this.node) = (files, scope, node);

    public void Complain(FileLine at, string message) =>
        files.Complain(new Problem(at, message, scope.File == at.File ? null : scope.File));

    /// <summary>Makes the thing that an element is named after, with its authored fields filled.</summary>
    public T? Make<T>(Element element) where T : class => Try(element.At, () =>
    {
        var made = (T)Activator.CreateInstance(files.Types.Find(element.Name, typeof(T)), nonPublic: true)!;
        Fill(made, element);
        return made;
    });

    /// <summary>Reads a text as a value of that type; throws a <see cref="FormatException"/> that says what's wrong.</summary>
    public object? Read(string text, Type type)
    {
        if (files.Values.Knows(type)) return files.Values.Read(text, type);
        if (ItemType(type) is { } item)
            return List(type, item, text.Split(' ', StringSplitOptions.RemoveEmptyEntries), word => Read(word, item));
        if (text == "") return null;
        if (files.Sections.Knows(type)) return files.Sections.Find(type, text, scope);
        if (node != null && References.CanPointTo(type)) return References.Find(node, text, type, files);
        throw new FormatException($"A {Values.Called(type)} can't be written as text: give it an element of its own.");
    }

    public T? Read<T>(string text) => (T?)Read(text, typeof(T));

    /// <summary>Reads an attribute; one that is missing or wrong, which is reported, counts as <paramref name="otherwise"/>.</summary>
    public T Read<T>(Element element, string attribute, T otherwise)
    {
        foreach (var own in element.Attributes)
        {
            if (own.Name != attribute) continue;
            try { return Read<T>(own.Value) ?? otherwise; }
            catch (Exception exception) { Complain(own.At, exception.GetBaseException().Message); }
        }
        return otherwise;
    }

    /// <summary>Reports attributes that nobody reads.</summary>
    public void Expect(Element element, params IReadOnlyList<string> attributes)
    {
        foreach (var own in element.Attributes)
            if (!attributes.Contains(own.Name))
                Complain(own.At, $"\"{element.Name}\" has no \"{own.Name}\".{NearMiss.Hint(own.Name, attributes)}");
    }

    internal Type ComponentType(string name) => files.Types.Find(name, typeof(Component));

    /// <summary>Fills the authored fields from attributes, elements and text, and reports those that are missing.</summary>
    public void Fill(object target, Element element)
    {
        var members = AuthoredMember.Of(target.GetType());
        var filled = new HashSet<AuthoredMember>();

        foreach (var attribute in element.Attributes)
            if (attribute.Name != "enabled" || target is not Component)
                Set(attribute.Name, attribute.At, member => Read(attribute.Value, member.Type));
        foreach (var field in element.Children.GroupBy(static child => child.Name))
            Set(field.Key, field.First().At, member => member.Type.IsAssignableTo(typeof(CallsBase))
                ? Calls(member.Get(target) ?? Activator.CreateInstance(member.Type)!, field)
                : Read(field.Count() == 1 ? field.First() : throw new FormatException($"{field.Key} stands here twice."), member.Type));
        if (element.Text != "") Set("content", element.At, member => Read(element.Text, member.Type));

        foreach (var member in members)
            if (!member.Optional && !filled.Contains(member) && !member.Type.IsAssignableTo(typeof(CallsBase)))
                Complain(element.At, $"{element.Name} needs {member.InFiles}.");

        void Set(string name, FileLine at, Func<AuthoredMember, object?> read)
        {
            if (members.LastOrDefault(member => member.InFiles == name || member.Name == name) is not { } member)
            {
                Complain(at, $"{element.Name} has no field \"{name}\"."
                    + NearMiss.Hint(name, members.Select(static known => known.InFiles)));
                return;
            }
            filled.Add(member);
            Try(at, () => { member.Set(target, read(member)); return target; });
        }
    }

    internal object? Read(Element element, Type type)
    {
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>)) return ByMember(element, type);
        if (ItemType(type) is { } item && (element.Children.Count > 0 || element.Text == ""))
            return List(type, item, [.. element.All("item")], entry => Item(entry, item));
        if (AuthoredMember.Of(type).Count == 0 || References.CanPointTo(type)) return Read(element.Text, type);
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        Fill(record, element);
        return record;
    }

    /// <summary>A value for each member of an enumeration. The one that stands for none may be left out.</summary>
    IDictionary ByMember(Element element, Type type)
    {
        var (members, value) = (type.GenericTypeArguments[0], type.GenericTypeArguments[1]);
        var found = (IDictionary)Activator.CreateInstance(type)!;
        foreach (var own in element.Attributes)
            Try(own.At, () =>
            {
                found.Add(Read(own.Name, members)!, Read(own.Value, value));
                return found;
            });
        foreach (var member in Enum.GetValues(members))
            if (!found.Contains(member) && (int)member != 0) Complain(element.At, $"{element.Name} needs {member}.");
        return found;
    }

    /// <summary>An empty item is a hole.</summary>
    object? Item(Element element, Type type)
    {
        if (!element.IsEmpty || type == typeof(string)) return Try(element.At, () => Read(element, type));
        return type.IsValueType ? Activator.CreateInstance(type) : null;
    }

    object Calls(object calls, IEnumerable<Element> elements)
    {
        var given = calls.GetType().GetGenericArguments().FirstOrDefault();
        foreach (var element in elements)
            Try(element.At, () =>
            {
                ((CallsBase)calls).Bind(Bindings.Bind(node!, element, given, files, Read));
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
        return type.IsArray || type.IsInterface ? array : (IList)Activator.CreateInstance(type, array)!;
    }

    T? Try<T>(FileLine at, Func<T?> read) where T : class
    {
        try { return read(); }
        // a reader or a field's own setter may refuse the value with any exception
        catch (Exception exception)
        {
            Complain(at, exception.GetBaseException().Message);
            return null;
        }
    }
}
