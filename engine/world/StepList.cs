/*
 * Keeps components sorted by Id and hands out a snapshot to walk. Add and Remove change only the
 * list and flag it; Copy renews the array when flagged, so unchanged frames copy nothing. A
 * component removed during a walk is still in that snapshot, so callers check whether it runs.
 */
namespace Engine;

/// <summary>Components that want a step, oldest first. Walked as a copy: whoever comes during a walk waits for the next.</summary>
sealed class StepList
{
    readonly List<Component> members = [];
    Component[] copy = [];
    int copied;
    bool changed;

    public void Add(Component component)
    {
        // Searched from the end, where the highest Id belongs: 5 goes into 3, 4, 7 at index 2.
        var at = members.Count;
        while (at > 0 && members[at - 1].Id > component.Id) at--;
        members.Insert(at, component);
        changed = true;
    }

    public void Remove(Component component)
    {
        var at = Find(component.Id);
        if (at < 0) return;
        members.RemoveAt(at);
        changed = true;
    }

    public ReadOnlySpan<Component> Copy()
    {
        if (changed)
        {
            // Without clearing the unused tail, the array would keep removed components alive.
            if (copy.Length < members.Count) copy = new Component[Math.Max(members.Count, copy.Length * 2)];
            else Array.Clear(copy, members.Count, copy.Length - members.Count);
            members.CopyTo(copy);
            copied = members.Count;
            changed = false;
        }
        return copy.AsSpan(0, copied);
    }

    /// <summary>
    /// Halving works only while Add keeps the Ids in order.
    /// </summary>
    int Find(long id)
    {
        var (low, high) = (0, members.Count - 1);
        while (low <= high)
        {
            var middle = (low + high) / 2;
            if (members[middle].Id == id) return middle;
            if (members[middle].Id < id) low = middle + 1;
            else high = middle - 1;
        }
        return -1;
    }
}
