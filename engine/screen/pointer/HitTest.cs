using System.Numerics;

namespace Engine;

/// <summary>Finds what lies in front at a point of the screen, among all graphics that catch taps.</summary>
sealed class HitTest(World world)
{
    public Node? Find(Vector2 at)
    {
        var lineup = world.Lineup.Update();
        var (camera, sight) = (-1, default(Sight));
        for (var i = lineup.Entries.Length - 1; i >= 0; i--)
        {
            ref readonly var entry = ref lineup.Entries[i];
            if (!entry.TakesTaps || entry.Renderer is not Graphic { CatchesTaps: true } graphic) continue;
            if (entry.Camera != camera)
            {
                camera = entry.Camera;
                sight = Sight.Through(lineup.Cameras[entry.Camera], at);
            }
            if (Covers(sight, graphic.Node) && IsInside(sight, entry.Clip)) return graphic.Node;
        }
        return null;
    }

    /// <summary>Where a point of the screen lies on an object's plane, in the object's own coordinates.</summary>
    public Vector2? On(Node node, Vector2 at) => CameraOf(node)?.On(node, at);

    /// <summary>Where a point of an object is seen on the screen.</summary>
    public Vector2? OnScreen(Node node, Vector2 point) => CameraOf(node)?.ToScreen(node.ToWorld(new Vector3(point, 0)));

    /// <summary>Nothing for what no camera draws.</summary>
    Camera? CameraOf(Node node)
    {
        Canvas? canvas = null;
        for (var above = node; above != null && canvas is not { SortsItself: true }; above = above.Parent)
            canvas = above.Get<Canvas>() ?? canvas;
        return canvas != null ? world.CameraOf(canvas.Node.Layer) : null;
    }

    static bool IsInside(Sight sight, Clip? clip)
    {
        for (; clip != null; clip = clip.Outer)
            if (!Covers(sight, clip.Node)) return false;
        return true;
    }

    static bool Covers(Sight sight, Node node) => node.Area is { } area && sight.On(node) is { } met && area.Rect.Contains(met);
}
