using System.Numerics;

namespace Engine;

/// <summary>Sees the objects of some layers. Looks along z, from its object's place; drawn in the order of <see cref="Depth"/>.</summary>
public sealed class Camera : Component
{
    float size = 5, depth, fieldOfView;
    string? read;
    uint mask;

    /// <summary>The layers it sees, separated by spaces.</summary>
    [Authored(Optional = true)] string layers = "Default";

    /// <summary>Cameras with a higher depth draw over the others.</summary>
    [Authored(Optional = true)]
    public float Depth
    {
        get => depth;
        set { if (depth != value) { depth = value; Node?.Rearrange(); } }
    }

    /// <summary>Half the height of what it sees, in world units.</summary>
    [Authored(Optional = true)]
    public float Size
    {
        get => size;
        set { size = value; Node?.Touch(); }
    }

    /// <summary>For a perspective camera its angle of view from top to bottom in degrees; 0 for one without perspective.</summary>
    [Authored(Optional = true)]
    public float FieldOfView
    {
        get => fieldOfView;
        set { fieldOfView = value; Node?.Touch(); }
    }

    public bool Sees(int layer) => (Mask & 1u << layer) != 0;

    /// <summary>One bit for each layer that it sees.</summary>
    public uint Mask
    {
        get
        {
            if (read == layers) return mask;
            read = layers;
            return mask = layers.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Aggregate(0u, static (mask, name) => mask | 1u << Layers.Index(name));
        }
        set
        {
            layers = string.Join(' ', Layers.Names.Where((_, index) => (value & 1u << index) != 0));
            Node?.Rearrange();
        }
    }

    float Aspect => World.ScreenSize.X / World.ScreenSize.Y;

    /// <summary>From the world to a view that spans -1 to 1 both ways.</summary>
    public Matrix4x4 ViewProjection
    {
        get
        {
            Matrix4x4.Invert(Node.World3D, out var view);
            // the world's z runs away from the viewer
            view *= Matrix4x4.CreateScale(1, 1, -1);
            return view * (FieldOfView > 0
                ? Matrix4x4.CreatePerspectiveFieldOfView(FieldOfView * MathF.PI / 180, Aspect, 0.1f, 1000)
                : Matrix4x4.CreateOrthographic(size * 2 * Aspect, size * 2, -1000, 1000));
        }
    }

    /// <summary>Where a point of the world lies in the view: 0 to 1 from the lower left, and its distance as z.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var seen = Vector4.Transform(new Vector4(world, 1), ViewProjection);
        return new Vector3((seen.X / seen.W + 1) / 2, (seen.Y / seen.W + 1) / 2, Distance(world));
    }

    /// <summary>The point of the world that lies there in the view at such a distance.</summary>
    public Vector3 ToWorld(Vector3 viewport)
    {
        var height = FieldOfView > 0 ? viewport.Z * MathF.Tan(FieldOfView * MathF.PI / 360) : size;
        var beforeLens = new Vector3((viewport.X * 2 - 1) * height * Aspect, (viewport.Y * 2 - 1) * height, viewport.Z);
        return Vector3.Transform(beforeLens, Node.World3D);
    }

    /// <summary>Where a point of the world is seen, in pixels of the told screen from its lower left corner.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var seen = ToViewport(world);
        return new Vector2(seen.X, seen.Y) * World.ScreenSize;
    }

    /// <summary>
    /// Where a point of the screen lies on an object's plane, in the object's own coordinates; nothing when it's seen edge-on.
    /// </summary>
    public Vector2? On(Node node, Vector2 screen) => Sight.Through(this, screen).On(node);

    float Distance(Vector3 world) => Node.ToLocal(world).Z;

    /// <summary>From the world to a picture, or a part of it, whose pixels count downwards.</summary>
    internal Matrix4x4 ToPixels(in Rect place)
    {
        var (x, y) = (place.Width / 2, place.Height / 2);
        return ViewProjection * new Matrix4x4(x, 0, 0, 0, 0, -y, 0, 0, 0, 0, 1, 0, place.X + x, place.Y + y, 0, 1);
    }
}
