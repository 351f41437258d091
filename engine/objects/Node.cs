using System.Numerics;

namespace Engine;

/// <summary>An object of the tree: a name, a place, children and components.</summary>
public sealed partial class Node
{
    static int lastId;

    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool active = true;
    int layer;

    public Node(string name = "") => Name = name;

    public string Name { get; set; }

    /// <summary>Never given twice in one process.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);

    public string Tag { get; set; } = "";

    /// <summary>Which cameras see it: an index into <see cref="Layers"/>.</summary>
    public int Layer
    {
        get => layer;
        set { if (layer != value) { layer = value; Rearrange(); } }
    }

    /// <summary>Stays after destruction, so that the object's place in the world can still be asked.</summary>
    public Node? Parent { get; private set; }

    /// <summary>Nothing for a template that waits to be copied.</summary>
    public Scene? Scene { get; internal set; }

    public World World => Scene?.World ?? World.Current;

    internal bool Dead;
    internal bool InWorld => Scene != null && !Dead;

    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;
    internal List<Node> ChildList => children;
    internal List<Component> ComponentList => components;

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The object's own switch. Whoever it makes visible gets its enabled hooks inside this call.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            if (InWorld) Life.Refresh(this);
            LayoutChanged();
            Rearrange();
        }
    }

    /// <summary>Active, as are all above it, in a scene.</summary>
    public bool ActiveInTree { get; internal set; }

    /// <summary>Counts how often it became active: who has seen another count has missed that it was hidden.</summary>
    internal int TimesShown;

    /// <summary>Children are drawn in this order, the last one on top.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? Scene?.RootList.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || Dead) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            LayoutChanged();
            Rearrange();
        }
    }

    public void MoveToFront() => Index = int.MaxValue;

    List<Node>? Siblings => Parent?.children ?? Scene?.RootList;

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>In an active object, the created and enabled hooks run inside this call.</summary>
    public Component Add(Component component)
    {
        component.Node = this;
        components.Add(component);
        if (InWorld && ActiveInTree) Life.Refresh(component);
        Touch();
        return component;
    }

    public Node AddChild(string name)
    {
        var child = new Node(name) { layer = layer };
        if (Area != null) child.Area = new Area(child);
        child.SetParent(this);
        return child;
    }

    /// <summary>Moves the object below another, or to the roots of its scene.</summary>
    /// <param name="keepWorldPlace">Stay where it is seen; otherwise its local place is kept.</param>
    public void SetParent(Node? parent, bool keepWorldPlace = false)
    {
        if (Dead || parent == Parent && Siblings?.Contains(this) == true) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Path} can't go below itself");

        var (position, rotation, scale) = keepWorldPlace ? (WorldPosition, WorldRotation, WorldScale) : default;
        Siblings?.Remove(this);
        Parent?.LayoutChanged();
        Parent = parent;
        (parent?.children ?? Scene?.RootList)?.Add(this);
        PlaceChanged();
        if (keepWorldPlace)
        {
            WorldRotation = rotation;
            Scale = Divide(scale, parent?.WorldScale ?? Vector3.One);
            WorldPosition = position;
        }
        if (parent != null && parent.Scene != Scene) SetScene(parent.Scene);
        if (InWorld) Life.Refresh(this);
        LayoutChanged();
        Rearrange();
    }

    internal void SetScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children) child.SetScene(scene);
    }

    internal void LeaveTree()
    {
        Siblings?.Remove(this);
        Parent?.LayoutChanged();
    }

    /// <summary>Gives the layer to the whole subtree.</summary>
    public void SetLayerBelow(int value)
    {
        Layer = value;
        foreach (var child in children) child.SetLayerBelow(value);
    }

    /// <summary>
    /// Makes a copy with all children and components; references among them point into the copy.
    /// The copy of an active object gets its created and enabled hooks inside this call.
    /// </summary>
    public Node Copy(Node? parent = null) => Copier.Copy(this, parent);

    public void Destroy() => Life.Destroy(this);

    /// <summary>Destroys the object after so many seconds of game time.</summary>
    public void Destroy(float seconds) => World.DestroyLater(this, seconds);

    /// <summary>Runs the destroyed hooks inside the call instead of at the end of the frame.</summary>
    public void DestroyNow() => Life.DestroyNow(this);

    /// <summary>Something visible changed: the next frame is drawn.</summary>
    internal void Touch()
    {
        if (Scene is { } scene) scene.World.Touch();
    }

    /// <summary>It is drawn before or behind others than until now, or no longer.</summary>
    internal void Rearrange()
    {
        if (Scene is { } scene) scene.World.Rearrange();
    }

    /// <summary>
    /// Its size, or whether and where it stands among others, has changed: the groups around it follow before the next picture.
    /// </summary>
    internal void LayoutChanged()
    {
        if (Scene is { } scene) scene.World.Layouts.Changed(this);
    }

    /// <summary>Sets all sizes and places below the object now, shown or not, so that they can be read within the frame.</summary>
    public void LayOut() => World.Layouts.Do(this);

    static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    public override string ToString() => Path;
}
