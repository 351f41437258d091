/*
 * Runs a function over a sequence, immediately or as a routine, and picks or shuffles with the
 * world's dice. The ForEach family enumerates the source once, while the For family counts it and
 * fetches each element by position. The routine versions all pass through Each and EachAt, and do
 * nothing until somebody steps them.
 */
using System.Collections;
using Engine;

namespace LumoCommon.Core.Extension;

/// <summary>Loops by element and by position, at once or as routines that wait between the elements.</summary>
public static class IEnumerableExtension
{
    /// <summary>Shared by everything that picks or shuffles.</summary>
    public static Random Generator { get => World.Current.Dice; set => World.Current.Dice = value; }

    public static void ForEach<T>(this IEnumerable<T> source, Action<T> action)
    {
        // A List that the action changes makes this loop throw.
        foreach (var element in source) action(element);
    }

    /// <summary>Ends after the first element for which the function answers true.</summary>
    public static void ForEach<T>(this IEnumerable<T> source, Func<T, bool> func)
    {
        foreach (var element in source)
            if (func(element)) return;
    }

    public static void For<T>(this IEnumerable<T> source, Action<T, int> action)
    {
        // The count is fixed beforehand: elements added meanwhile are not visited, and removed
        // ones make ElementAt throw. A source that isn't a list is walked from its start for each
        // position, so a lazy query runs again and again.
        var count = source.Count();
        for (var i = 0; i < count; i++) action(source.ElementAt(i), i);
    }

    public static void For<T>(this IEnumerable<T> source, Func<T, int, bool> func)
    {
        var count = source.Count();
        for (var i = 0; i < count; i++)
            if (func(source.ElementAt(i), i)) return;
    }

    /// <summary>
    /// These differ in what the function returns, not in the loop: a function that yields a
    /// reference type also fits one that yields object.
    /// </summary>
    public static IEnumerator ForEach<T>(this IEnumerable<T> source, Func<T, IEnumerator> func) => Each(source, func);
    public static IEnumerator ForEachWaitForSeconds<T>(this IEnumerable<T> source, Func<T, IWait> func) => Each(source, func);
    public static IEnumerator ForEachWaitPredicate<T>(this IEnumerable<T> source, Func<T, IWait> func) => Each(source, func);
    public static IEnumerator For<T>(this IEnumerable<T> source, Func<T, int, IEnumerator> func) => EachAt(source, func);
    public static IEnumerator ForWaitForSeconds<T>(this IEnumerable<T> source, Func<T, int, IWait> func) => EachAt(source, func);
    public static IEnumerator ForWaitPredicate<T>(this IEnumerable<T> source, Func<T, int, IWait> func) => EachAt(source, func);

    public static Queue<T> ToQueue<T>(this IEnumerable<T> source) => new(source);

    public static T? Random<T>(this IEnumerable<T> source)
    {
        var count = source.Count();
        // An empty source gives the default, which for int is a 0 that looks like a picked one.
        // With three elements the dice give 0 to 2.
        return count < 1 ? default : source.ElementAt(Generator.Next(count));
    }

    public static IEnumerable<T> Shuffle<T>(this IEnumerable<T> source)
    {
        // Shuffles a copy at the time of the call; the source keeps its order.
        T[] elements = [.. source];
        Generator.Shuffle(elements);
        return elements;
    }

    static IEnumerator Each<T>(IEnumerable<T> source, Func<T, object> func)
    {
        // The function for an element runs only when the routine is resumed, after the wait for
        // the one before.
        foreach (var element in source) yield return func(element);
    }

    static IEnumerator EachAt<T>(IEnumerable<T> source, Func<T, int, object> func)
    {
        // Counted at the first step, not when the routine is created.
        var count = source.Count();
        for (var i = 0; i < count; i++) yield return func(source.ElementAt(i), i);
    }
}
