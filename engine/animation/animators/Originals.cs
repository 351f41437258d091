namespace Engine;

/// <summary>What an animator has changed, as it was before: an object that is shown again begins anew.</summary>
sealed class Originals(Node root)
{
    readonly Dictionary<(object Owner, ClipField Field), Action> restore = [];

    public void Keep<TOwner, T>(TOwner owner, ClipField<TOwner, T> field) where TOwner : class
    {
        // a clip may hide the very object that plays it, which must stay hidden
        if (field == ClipField.Active && owner is Node node && IsAtOrAbove(node)) return;
        if (restore.ContainsKey((owner, field))) return;
        var value = field.Get(owner);
        restore[(owner, field)] = () => field.Set(owner, value);
    }

    public void Restore()
    {
        foreach (var action in restore.Values) action();
        restore.Clear();
    }

    bool IsAtOrAbove(Node node)
    {
        for (var at = root; at != null; at = at.Parent)
            if (at == node) return true;
        return false;
    }
}
