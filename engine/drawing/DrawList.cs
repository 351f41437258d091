using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Everything visible, sorted by camera, sorting layer, order and place in the tree.</summary>
sealed class DrawList
{
    readonly record struct Entry(Renderer Renderer, Camera Camera, int Layer, int Order, int Tree, float Alpha);

    readonly List<Entry> entries = [];
    readonly List<Camera> cameras = [];
    int tree;

    public void Draw(World world, SKCanvas canvas, Rect place)
    {
        Collect(world);
        var painter = new Painter(canvas);
        Camera? camera = null;
        Matrix4x4 view = default;
        foreach (var entry in entries)
        {
            if (entry.Camera != camera)
            {
                camera = entry.Camera;
                view = camera.ViewProjection;
            }
            painter.Place(Camera.ToPixels(entry.Renderer.Node.World3D, view, place));
            painter.Alpha = entry.Alpha;
            try { entry.Renderer.Draw(painter); }
            catch (Exception exception) { Log.Error(entry.Renderer.Path, exception); }
        }
    }

    void Collect(World world)
    {
        cameras.Clear();
        foreach (var scene in world.Scenes)
            foreach (var root in scene.Roots) cameras.AddRange(root.FindAllDown<Camera>().Where(camera => camera.IsRunning));
        var sorted = cameras.OrderBy(static camera => camera.Depth).ToList();
        cameras.Clear();
        cameras.AddRange(sorted);

        entries.Clear();
        tree = 0;
        foreach (var scene in world.Scenes)
            foreach (var root in scene.Roots) Visit(root, null, 1);
        entries.Sort((a, b) =>
        {
            var byCamera = cameras.IndexOf(a.Camera).CompareTo(cameras.IndexOf(b.Camera));
            if (byCamera != 0) return byCamera;
            if (a.Layer != b.Layer) return a.Layer.CompareTo(b.Layer);
            return a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Tree.CompareTo(b.Tree);
        });
    }

    void Visit(Node node, Canvas? canvas, float alpha)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.Components)
        {
            if (!component.IsRunning) continue;
            if (component is Canvas own) canvas = own;
            if (component is Group group) alpha *= group.Alpha;
        }
        foreach (var component in node.Components)
        {
            if (component is not Renderer { IsRunning: true } renderer) continue;
            // what stands below a canvas is seen by the canvas's camera, whatever its own layer
            var layer = canvas?.Node.Layer ?? node.Layer;
            if (cameras.Find(camera => camera.Sees(layer)) is not { } seenBy) continue;
            var inCanvas = canvas != null && renderer is Graphic;
            entries.Add(new Entry(renderer, seenBy,
                inCanvas ? canvas!.SortingLayer : renderer.SortingLayer, inCanvas ? canvas!.Order : renderer.Order, tree++, alpha));
        }
        foreach (var child in node.Children) Visit(child, canvas, alpha);
    }
}
