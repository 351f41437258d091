using System.Numerics;

namespace Engine;

/// <summary>The line from the eye through a point of the screen, on which everything lies that is seen there.</summary>
readonly record struct Sight(Vector3 From, Vector3 To)
{
    public static Sight Through(Camera camera, Vector2 at)
    {
        var viewport = at / camera.World.ScreenSize;
        return new Sight(camera.ToWorld(new Vector3(viewport, 0)), camera.ToWorld(new Vector3(viewport, 1)));
    }

    /// <summary>Where the line meets the plane of an object, in its own coordinates; nothing when it's seen edge-on.</summary>
    public Vector2? On(Node node)
    {
        if (!Matrix4x4.Invert(node.World3D, out var inverse)) return null;
        var (from, to) = (Vector3.Transform(From, inverse), Vector3.Transform(To, inverse));
        var depth = to.Z - from.Z;
        if (depth == 0) return null;
        var met = from - (to - from) * (from.Z / depth);
        return new Vector2(met.X, met.Y);
    }
}
