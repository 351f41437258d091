using System.Numerics;

namespace Engine;

public sealed partial class Node
{
    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;

    // Once set, it is set for everything below too, so that a move costs nothing until somebody looks.
    bool placeDirty = true;

    /// <summary>The rectangle on a canvas; nothing for objects of the world.</summary>
    public Area? Area { get; internal set; }

    /// <summary>Relative to the parent. On a canvas it follows from the rectangle, and setting it moves that.</summary>
    public Vector3 Position
    {
        get
        {
            if (Area is { } area) area.Resolve(ref position);
            return position;
        }
        set
        {
            if (Area is { } area) area.MoveTo(new Vector2(value.X, value.Y));
            position = value;
            PlaceChanged();
        }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set { rotation = value; PlaceChanged(); }
    }

    /// <summary>
    /// Degrees about x, y and z. Setting keeps full turns out; read back after a turn it may name the same place otherwise.
    /// </summary>
    public Vector3 Turn
    {
        get => Angles.FromQuaternion(rotation);
        set => Rotation = Angles.ToQuaternion(value);
    }

    public Vector3 Scale
    {
        get => scale;
        set { scale = value; PlaceChanged(); }
    }

    /// <summary>From the object's own coordinates to the world's.</summary>
    public ref readonly Matrix4x4 World3D
    {
        get
        {
            if (placeDirty) ResolvePlace();
            return ref world;
        }
    }

    public Vector3 WorldPosition
    {
        get => World3D.Translation;
        set
        {
            if (Parent == null) { Position = value; return; }
            Position = Matrix4x4.Invert(Parent.World3D, out var inverse) ? Vector3.Transform(value, inverse) : value;
        }
    }

    public Quaternion WorldRotation
    {
        get => Parent == null ? rotation : Parent.WorldRotation * rotation;
        set => Rotation = Parent == null ? value : Quaternion.Inverse(Parent.WorldRotation) * value;
    }

    /// <summary>The scales along the way multiplied; exact as long as nothing in between is turned askew.</summary>
    public Vector3 WorldScale => Parent == null ? scale : Parent.WorldScale * scale;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World3D);

    public Vector3 ToLocal(Vector3 point) =>
        Matrix4x4.Invert(World3D, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    internal void TakePlaceOf(Node other)
    {
        position = other.position;
        rotation = other.rotation;
        scale = other.scale;
        if (other.Area == null) return;
        Area = new Area(this);
        Area.CopyFrom(other.Area);
    }

    /// <summary>Gives the object a rectangle, as everything below a canvas has.</summary>
    public Area MakeArea() => Area ??= new Area(this);

    internal void PlaceChanged()
    {
        if (placeDirty) return;
        placeDirty = true;
        foreach (var child in children) child.PlaceChanged();
        Touch();
    }

    void ResolvePlace()
    {
        var local = Position;
        world = Matrix4x4.CreateScale(scale);
        if (!rotation.IsIdentity) world *= Matrix4x4.CreateFromQuaternion(rotation);
        world.Translation = local;
        if (Parent != null) world *= Parent.World3D;
        placeDirty = false;
    }
}
