/*
 * Gives each derived type one shared component, found through Instance and made on first demand
 * while the game is playing.
 */
using Engine;

namespace Zephan;

public interface INamedObjectSingleton
{
    Node? GetSingletonParent();
    bool IsPersistentSingleton { get; }
}

/// <summary>A component on an object named after its type. The first one stays.</summary>
public abstract class NamedObjectSingleton<T> : Component, INamedObjectSingleton where T : NamedObjectSingleton<T>, new()
{
    static ref T? instance => ref RunningGame.Keeps<T?>();

    public static T? Instance => GetInstance();

    public virtual Node? GetSingletonParent() => null;
    public virtual bool IsPersistentSingleton => false;

    public static T? GetInstance()
    {
        if (instance.IsAlive()) return instance;
        // Outside play nothing is created, so callers must be ready for null.
        if (!EngineEditorApplicationVariables.isPlaying) return null;

        var world = World.Current;
        // An object that already bears the type's name is reused; otherwise one is added to the
        // main scene or, without one, to the lasting one.
        var node = world.FindNode(typeof(T).Name) ?? (world.Main ?? world.Lasting).Add(typeof(T).Name);
        instance = node.Add<T>();
        if (instance.GetSingletonParent() is { } parent) node.SetParent(parent);
        if (instance.IsPersistentSingleton) world.Keep(node);
        return instance;
    }

    protected override void OnCreated()
    {
        // A later component destroys its whole object, not just itself.
        if (!instance.IsAlive()) instance = (T)this;
        else if (instance != this) Node.Destroy();
    }
}
