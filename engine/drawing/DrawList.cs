using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Everything visible, sorted by camera, sorting layer, order and place in the tree. It is collected anew only when
/// something has come, gone or changed its rank: mere movement keeps it.
/// </summary>
sealed class DrawList
{
    readonly record struct Entry(Renderer Renderer, int Camera, Clip? Clip, float Alpha);

    readonly Painter painter = new();
    List<Camera> cameras = [];
    Matrix4x4[] views = [];
    Entry[] entries = new Entry[64];
    ulong[] ranks = new ulong[64];
    int count;
    long arrangement = -1;

    public void Draw(World world, SKCanvas canvas, Rect place)
    {
        if (arrangement != world.Arrangement) Collect(world);
        if (views.Length < cameras.Count) views = new Matrix4x4[cameras.Count];
        for (var i = 0; i < cameras.Count; i++) views[i] = cameras[i].ToPixels(place);

        painter.Begin(canvas, place.Width / Canvas.Width);
        Clip? clip = null;
        foreach (ref readonly var entry in entries.AsSpan(0, count))
        {
            ref readonly var view = ref views[entry.Camera];
            if (entry.Clip != clip)
            {
                clip = entry.Clip;
                painter.ClipTo(clip, view);
            }
            painter.Alpha = entry.Alpha;
            painter.Place(entry.Renderer.Node.World3D * view);
            try { entry.Renderer.Draw(painter); }
            catch (Exception exception) { Log.Error(entry.Renderer.Path, exception); }
        }
        painter.ClipTo(null, default);
        painter.End();
    }

    void Collect(World world)
    {
        // first, so that what changes meanwhile is collected by the next frame
        arrangement = world.Arrangement;
        cameras = world.Cameras.All;

        Array.Clear(entries, 0, count);
        count = 0;
        foreach (var scene in world.Scenes)
            foreach (var root in scene.Roots) Visit(root, null, -1, null, 1);
        ranks.AsSpan(0, count).Sort(entries.AsSpan(0, count));
    }

    /// <param name="eye">The camera that draws the canvas: whatever stands below it is drawn by that one, whatever its own layer.</param>
    void Visit(Node node, Canvas? canvas, int eye, Clip? clip, float alpha)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            switch (component)
            {
                case Group group:
                    alpha *= group.Alpha;
                    if (alpha <= 0) return;
                    break;
                case Clip own:
                    own.Outer = clip;
                    clip = own;
                    break;
                case Canvas own when canvas == null || own.SortsItself:
                    canvas = own;
                    eye = node.World.Cameras.Of(own);
                    if (eye < 0) return;
                    break;
            }
        }
        foreach (var component in node.ComponentList)
        {
            if (component is not Renderer { IsRunning: true } renderer) continue;
            if (canvas != null)
            {
                var flat = renderer is Graphic;
                Add(renderer, eye, flat ? canvas.SortingLayer : renderer.SortingLayer, flat ? canvas.Order : renderer.Order, clip, alpha);
                continue;
            }
            for (var i = 0; i < cameras.Count; i++)
                if (cameras[i].Sees(node.Layer)) Add(renderer, i, renderer.SortingLayer, renderer.Order, clip, alpha);
        }
        foreach (var child in node.ChildList) Visit(child, canvas, eye, clip, alpha);
    }

    void Add(Renderer renderer, int camera, int layer, int order, Clip? clip, float alpha)
    {
        if (count == entries.Length)
        {
            Array.Resize(ref entries, count * 2);
            Array.Resize(ref ranks, count * 2);
        }
        const int middle = 1 << 23;
        var bounded = (ulong)(Math.Clamp(order, -middle, middle - 1) + middle);
        // the place in the tree comes last and makes each rank the only one of its kind
        ranks[count] = (ulong)camera << 58 | (ulong)layer << 52 | bounded << 28 | (uint)count;
        entries[count++] = new Entry(renderer, camera, clip, alpha);
    }
}
