using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Engine;

namespace LumoCommon.Util;

/// <summary>Destroys the objects of components that a collection holds, and takes them out of it.</summary>
public static class CollectionUtil
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] IEnumerable? enumerable) =>
        enumerable == null || !enumerable.Cast<object?>().Any();

    public static void DestroyAllAndClear<T>(ICollection<T>? collection) where T : Component => DestroyAndClear(collection);

    public static void DestroyAndClear<T>(ICollection<T>? collection) where T : Component
    {
        if (collection == null) return;
        foreach (var element in collection.ToArray()) element?.Node.Destroy();
        collection.Clear();
    }

    /// <summary>Leaves an element alone that the collection doesn't hold.</summary>
    public static void DestroyAndRemove<T>(ICollection<T>? collection, T element) where T : Component
    {
        if (collection?.Remove(element) == true) element.Node.Destroy();
    }

    public static void DestroyAndRemoveAt<T>(IList<T>? list, int index) where T : Component
    {
        if (list is not { Count: > 0 } || index >= list.Count) return;
        list[index].Node.Destroy();
        list.RemoveAt(index);
    }

    public static void DestroyAndRemoveAt<TKey, T>(IDictionary<TKey, T>? dictionary, TKey key) where T : Component
    {
        if (dictionary == null || !dictionary.TryGetValue(key, out var element)) return;
        element.Node.Destroy();
        dictionary.Remove(key);
    }

    /// <summary>Destroys the element even when a non-empty collection doesn't hold it.</summary>
    public static void DestroyOneAndRemove<T>(T? element, ICollection<T>? collection) where T : Component
    {
        if (element == null || collection is not { Count: > 0 }) return;
        collection.Remove(element);
        element.Node.Destroy();
    }
}
