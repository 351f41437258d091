using System.Numerics;

namespace Engine;

/// <summary>Finds what lies in front at a point of the screen, among all graphics that catch taps.</summary>
sealed class HitTest(World world)
{
    readonly List<Camera> cameras = [];
    Vector2 point;
    Graphic? front;
    (float Depth, int Layer, int Order) frontRank;

    public Node? Find(Vector2 at)
    {
        (point, front, frontRank) = (at, null, default);
        FindCameras();
        foreach (var scene in world.Scenes)
            foreach (var root in scene.RootList) Visit(root, null, default, default);
        return front?.Node;
    }

    /// <summary>Where a point of the screen lies on an object's plane, in the object's own coordinates.</summary>
    public Vector2? On(Node node, Vector2 at)
    {
        FindCameras();
        return node.FindUp<Canvas>() is { } canvas && CameraOf(canvas) is { } camera ? Sight.Through(camera, at).On(node) : null;
    }

    /// <summary>Where a point of an object is seen on the screen.</summary>
    public Vector2? OnScreen(Node node, Vector2 point)
    {
        FindCameras();
        if (node.FindUp<Canvas>() is not { } canvas || CameraOf(canvas) is not { } camera) return null;
        var seen = camera.ToViewport(node.ToWorld(new Vector3(point, 0)));
        return new Vector2(seen.X, seen.Y) * world.ScreenSize;
    }

    void FindCameras()
    {
        cameras.Clear();
        foreach (var scene in world.Scenes)
            foreach (var root in scene.RootList) FindCameras(root);
    }

    /// <summary>The camera that draws a canvas: of those that see its layer, the one that draws first.</summary>
    Camera? CameraOf(Canvas canvas)
    {
        Camera? first = null;
        foreach (var camera in cameras)
            if (camera.Sees(canvas.Node.Layer) && (first == null || camera.Depth < first.Depth)) first = camera;
        return first;
    }

    void FindCameras(Node node)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
            if (component is Camera { IsRunning: true } camera) cameras.Add(camera);
        foreach (var child in node.ChildList) FindCameras(child);
    }

    void Visit(Node node, Canvas? canvas, (float Depth, int Layer, int Order) rank, Sight sight)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            if (component is Group { CatchesTaps: false }) return;
            if (component is Clip && canvas != null && !Covers(sight, node)) return;
            if (component is not Canvas own || canvas != null && !own.SortsItself) continue;
            if (CameraOf(own) is not { } camera) return;
            (canvas, rank, sight) = (own, (camera.Depth, own.SortingLayer, own.Order), Sight.Through(camera, point));
        }
        if (canvas != null)
            foreach (var component in node.ComponentList)
                // in tree order the later one lies on top
                if (component is Graphic { IsRunning: true, CatchesTaps: true } graphic
                    && (front == null || rank.CompareTo(frontRank) >= 0) && Covers(sight, node))
                    (front, frontRank) = (graphic, rank);
        foreach (var child in node.ChildList) Visit(child, canvas, rank, sight);
    }

    static bool Covers(Sight sight, Node node) => node.Area is { } area && sight.On(node) is { } met && area.Rect.Contains(met);
}
