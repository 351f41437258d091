using System.Numerics;

namespace Engine;

/// <summary>Finds what lies in front at a point of the screen, among all graphics that catch taps. Their order is that of the drawing.</summary>
sealed class HitTest(World world)
{
    readonly record struct Rank(int Camera, int Layer, int Order);

    Vector2 point;
    Graphic? front;
    Rank frontRank;

    public Node? Find(Vector2 at)
    {
        (point, front, frontRank) = (at, null, default);
        foreach (var scene in world.Scenes)
            foreach (var root in scene.RootList) Visit(root, null, default, default);
        return front?.Node;
    }

    /// <summary>Where a point of the screen lies on an object's plane, in the object's own coordinates.</summary>
    public Vector2? On(Node node, Vector2 at) => CameraOf(node) is { } camera ? Sight.Through(camera, at).On(node) : null;

    /// <summary>Where a point of an object is seen on the screen.</summary>
    public Vector2? OnScreen(Node node, Vector2 point)
    {
        if (CameraOf(node) is not { } camera) return null;
        var seen = camera.ToViewport(node.ToWorld(new Vector3(point, 0)));
        return new Vector2(seen.X, seen.Y) * world.ScreenSize;
    }

    /// <summary>Nothing for what no camera draws.</summary>
    Camera? CameraOf(Node node)
    {
        Canvas? canvas = null;
        for (var above = node; above != null && canvas is not { SortsItself: true }; above = above.Parent)
            canvas = above.Get<Canvas>() ?? canvas;
        return canvas != null && world.Cameras.Of(canvas) is >= 0 and var index ? world.Cameras.All[index] : null;
    }

    void Visit(Node node, Canvas? canvas, Rank rank, Sight sight)
    {
        if (!node.ActiveInTree) return;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            switch (component)
            {
                case Group { CatchesTaps: false }:
                case Clip when canvas != null && !Covers(sight, node):
                    return;
                case Canvas own when canvas == null || own.SortsItself:
                    var camera = world.Cameras.Of(own);
                    if (camera < 0) return;
                    (canvas, rank, sight) = (own, new Rank(camera, own.SortingLayer, own.Order), Sight.Through(world.Cameras.All[camera], point));
                    break;
            }
        }
        if (canvas != null)
            foreach (var component in node.ComponentList)
                if (component is Graphic { IsRunning: true, CatchesTaps: true } graphic && IsInFront(rank) && Covers(sight, node))
                    (front, frontRank) = (graphic, rank);
        foreach (var child in node.ChildList) Visit(child, canvas, rank, sight);
    }

    /// <summary>Of two with the same rank the later one in the tree lies on top.</summary>
    bool IsInFront(Rank rank)
    {
        if (front == null) return true;
        if (rank.Camera != frontRank.Camera) return rank.Camera > frontRank.Camera;
        return rank.Layer != frontRank.Layer ? rank.Layer > frontRank.Layer : rank.Order >= frontRank.Order;
    }

    static bool Covers(Sight sight, Node node) => node.Area is { } area && sight.On(node) is { } met && area.Rect.Contains(met);
}
