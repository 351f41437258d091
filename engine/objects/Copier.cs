/*
 * Copies a subtree in two passes that share one map from originals to copies. Tree first makes all
 * nodes and components, then Fill sets the authored members, so a reference to a later sibling
 * already finds its copy. Only after that does the copy join a parent or scene.
 */
using System.Collections;

namespace Engine;

/// <summary>Copies an object with its authored state; references inside the subtree point into the copy.</summary>
sealed class Copier
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static Node Copy(Node original, Node? parent)
    {
        var copier = new Copier();
        var copy = copier.Tree(original);
        copier.Fill(original);
        copy.Name = original.Name + "(Clone)";
        // Attached last, because SetParent may run the created and enabled hooks, which need the
        // filled values.
        if (parent != null) copy.SetParent(parent);
        else if (World.Current.Main is { } scene) scene.Add(copy);
        return copy;
    }

    Node Tree(Node original)
    {
        var copy = new Node(original.Name) { Tag = original.Tag, Layer = original.Layer, Active = original.Active };
        copy.TakePlaceOf(original);
        copies[original] = copy;
        if (original.Area is { } area) copies[area] = copy.Area!;
        foreach (var component in original.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            // The twin has no node yet, so this switch runs no hooks.
            twin.Enabled = component.Enabled;
            copy.Add(twin);
            copies[component] = twin;
        }
        foreach (var child in original.Children) Tree(child).SetParent(copy);
        return copy;
    }

    void Fill(Node original)
    {
        foreach (var component in original.Components)
            foreach (var member in AuthoredMember.Of(component.GetType()))
                member.Set(copies[component], Value(member.Get(component)));
        foreach (var child in original.Children) Fill(child);
    }

    /// <summary>
    /// Nodes, components and areas outside the subtree aren't in the map and stay shared. Arrays
    /// must be matched before IList, which they implement too, since they need their length to be
    /// created.
    /// </summary>
    object? Value(object? value) => value switch
    {
        null or string or ValueType => value,
        Node or Component or Area => copies.GetValueOrDefault(value, value),
        CallsBase calls => Bindings(calls),
        Array array => Items(array, Array.CreateInstance(array.GetType().GetElementType()!, array.Length)),
        IList list => Items(list, (IList)Activator.CreateInstance(list.GetType())!),
        _ when AuthoredMember.Of(value.GetType()) is { Count: > 0 } members => Record(value, members),
        // pictures, looks and other shared things
        _ => value,
    };

    /// <summary>
    /// Carries over only the calls from Bound; handlers added by code stay with the original.
    /// </summary>
    CallsBase Bindings(CallsBase calls)
    {
        var copy = (CallsBase)Activator.CreateInstance(calls.GetType())!;
        foreach (var call in calls.Bound)
            copy.Bind(call with { Target = (Component)Value(call.Target)!, With = Value(call.With) });
        return copy;
    }

    IList Items(IList from, IList to)
    {
        for (var i = 0; i < from.Count; i++)
        {
            if (to.IsFixedSize) to[i] = Value(from[i]);
            else to.Add(Value(from[i]));
        }
        return to;
    }

    object Record(object value, IReadOnlyList<AuthoredMember> members)
    {
        if (copies.TryGetValue(value, out var known)) return known;
        var copy = Activator.CreateInstance(value.GetType(), nonPublic: true)!;
        // Entered before its members are filled, so records that refer to each other in a circle
        // end here, and one held twice is copied once.
        copies[value] = copy;
        foreach (var member in members) member.Set(copy, Value(member.Get(value)));
        return copy;
    }
}
