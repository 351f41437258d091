namespace Engine;

/// <summary>The cameras at work, in the order in which they draw. They are looked for anew only when something has come, gone or changed its rank.</summary>
sealed class Cameras(World world)
{
    readonly List<Camera> sorted = [];
    long arrangement = -1;

    public List<Camera> All
    {
        get
        {
            if (arrangement == world.Arrangement) return sorted;
            arrangement = world.Arrangement;
            sorted.Clear();
            foreach (var scene in world.Scenes)
                foreach (var root in scene.RootList) Find(root);
            sorted.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));
            return sorted;
        }
    }

    /// <summary>The place in <see cref="All"/> of the camera that draws a canvas: the first that sees its layer. Below 0 when none does.</summary>
    public int Of(Canvas canvas)
    {
        var all = All;
        for (var i = 0; i < all.Count; i++)
            if (all[i].Sees(canvas.Node.Layer)) return i;
        return -1;
    }

    void Find(Node node)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
            if (component is Camera { IsRunning: true } camera) sorted.Add(camera);
        foreach (var child in node.ChildList) Find(child);
    }
}
