/*
 * Finds or creates the one root component and keeps its node through scene changes. Instance
 * returns a live root at once, on any thread; otherwise it searches the world, then falls back to
 * a node of the right name or a new lasting one. OnCreated alone registers the root, and a second
 * root that reaches it removes itself.
 */
using Engine;

namespace Zephan;

/// <summary>The object that outlives all scenes and carries the process-wide components.</summary>
public sealed class ZephanRootObject : Component
{
    static ref ZephanRootObject? instance => ref RunningGame.Keeps<ZephanRootObject?>();

    /// <summary>
    /// Set only on the thread that ran the winning OnCreated; other threads read null here, which
    /// is what IsInMainThread tests.
    /// </summary>
    [ThreadStatic] static object? mainThreadToken;

    public static ZephanRootObject? Instance
    {
        get
        {
            if (instance.IsAlive()) return instance;
            if (!EngineEditorApplicationVariables.isPlaying) return null;
            if (!World.IsMainThread)
                throw new InvalidOperationException("Do not touch ZephanRootObject from other than Main Thread");

            var world = World.Current;
            var found = world.Find<ZephanRootObject>();
            var node = found?.Node ?? world.FindNode(nameof(ZephanRootObject)) ?? world.Lasting.Add(nameof(ZephanRootObject));
            // Either branch must have run OnCreated before the next line, which reads the node
            // from the instance registered there.
            if (found == null) node.Add<ZephanRootObject>();
            else found.OnCreated();
            world.Keep(instance!.Node);
            return instance;
        }
    }

    [Spare] public static bool IsInMainThread => mainThreadToken != null;

    protected override void OnCreated()
    {
        if (!instance.IsAlive())
        {
            instance = this;
            mainThreadToken = new object();
        }
        else if (instance != this) DestroyRootObject(this);
    }

    /// <summary>Removes a surplus root, with its object when that holds nothing else.</summary>
    public static void DestroyRootObject(ZephanRootObject rootObject)
    {
        if (rootObject == instance) return;
        if (rootObject.Node.Children.Count == 0 && rootObject.Node.Components.Count == 1) rootObject.Node.Destroy();
        else rootObject.Destroy();
    }
}
