namespace Engine;

/// <summary>
/// All that shows something, back to front: sorted by camera, sorting layer, order and place in the tree. It is collected
/// anew only when something has come, gone or changed its rank: mere movement keeps it.
/// </summary>
sealed class Lineup(World world)
{
    /// <param name="Clip">The innermost one around it.</param>
    /// <param name="Alpha">The opacity of all groups above it.</param>
    /// <param name="TakesTaps">No group above it lets them through.</param>
    public readonly record struct Entry(Renderer Renderer, int Camera, Clip? Clip, float Alpha, bool TakesTaps);

    Entry[] entries = new Entry[64];
    ulong[] ranks = new ulong[64];
    int count;

    /// <summary>Of the world, when it was collected.</summary>
    public long Arrangement { get; private set; } = -1;

    /// <summary>Who wants to know when a camera sees its renderer.</summary>
    public List<(IWatchesCameras Watcher, Renderer Renderer, int Camera)> Watched { get; } = [];

    /// <summary>Those that are switched on, in the order in which they draw.</summary>
    public List<Camera> Cameras { get; } = [];

    public ReadOnlySpan<Entry> Entries => entries.AsSpan(0, count);

    public Lineup Update()
    {
        if (Arrangement == world.Arrangement) return this;
        Arrangement = world.Arrangement;
        Cameras.Clear();
        foreach (var scene in world.Scenes)
            foreach (var root in scene.RootList) FindCameras(root);
        Cameras.Sort(static (a, b) => a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : a.Id.CompareTo(b.Id));

        Array.Clear(entries, 0, count);
        count = 0;
        Watched.Clear();
        foreach (var scene in world.Scenes)
            foreach (var root in scene.RootList) Visit(root, null, new Entry(null!, -1, null, 1, true));
        ranks.AsSpan(0, count).Sort(entries.AsSpan(0, count));
        return this;
    }

    void FindCameras(Node node)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
            if (component is Camera { IsRunning: true } camera) Cameras.Add(camera);
        foreach (var child in node.ChildList) FindCameras(child);
    }

    /// <param name="above">What the objects above say about all below them.</param>
    void Visit(Node node, Canvas? canvas, Entry above)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            switch (component)
            {
                case Group group:
                    above = above with { Alpha = above.Alpha * group.Alpha, TakesTaps = above.TakesTaps && group.CatchesTaps };
                    break;
                case Clip clip when node.Area != null:
                    clip.Outer = above.Clip;
                    above = above with { Clip = clip };
                    break;
                case Canvas own when canvas == null || own.SortsItself:
                    canvas = own;
                    above = above with { Camera = Cameras.FindIndex(camera => camera.Sees(node.Layer)) };
                    if (above.Camera < 0) return;
                    break;
            }
        }
        foreach (var component in node.ComponentList)
            if (component is Renderer { IsRunning: true } renderer) Add(renderer, canvas, above);
        foreach (var child in node.ChildList) Visit(child, canvas, above);
    }

    void Add(Renderer renderer, Canvas? canvas, in Entry above)
    {
        var (layer, order) = renderer is Graphic && canvas != null
            ? (canvas.SortingLayer, canvas.Order)
            : (renderer.SortingLayer, renderer.Order);
        // what stands below a canvas is drawn by the canvas's camera, whatever its own layer
        if (canvas != null) Add(above with { Renderer = renderer }, layer, order);
        else
            for (var i = 0; i < Cameras.Count; i++)
                if (Cameras[i].Sees(renderer.Node.Layer)) Add(above with { Renderer = renderer, Camera = i }, layer, order);
    }

    void Add(in Entry entry, int layer, int order)
    {
        if (count == entries.Length)
        {
            Array.Resize(ref entries, count * 2);
            Array.Resize(ref ranks, count * 2);
        }
        const int middle = 1 << 23;
        var bounded = (ulong)(Math.Clamp(order, -middle, middle - 1) + middle);
        // the place in the tree comes last and makes each rank the only one of its kind
        ranks[count] = (ulong)entry.Camera << 58 | (ulong)layer << 52 | bounded << 28 | (uint)count;
        entries[count++] = entry;
        foreach (var component in entry.Renderer.Node.ComponentList)
            if (component is IWatchesCameras { } watcher && component.IsRunning) Watched.Add((watcher, entry.Renderer, entry.Camera));
    }
}
