namespace Engine;

/// <summary>Everything that lives: the scenes, the clock and the order of a frame.</summary>
public sealed partial class World : IDisposable
{
    [ThreadStatic] static World? current;

    readonly int thread = Environment.CurrentManagedThreadId;
    readonly List<Scene> scenes = [];
    readonly List<(Node Node, double At)> doomed = [];
    readonly List<SceneLoad> loads = [];
    readonly Lazy<Preferences> preferences;

    public World(ISceneFiles files, IDevice device, TimeProvider? time = null)
    {
        (Files, Device) = (files, device);
        Time = time ?? TimeProvider.System;
        start = Time.GetTimestamp();
        Routines = new Routines(this);
        Pointer = new Pointer(this);
        Lineup = new Lineup(this);
        drawList = new DrawList(Lineup);
        tidying = new Tidying(drawList);
        Tweens = new Tweens(this);
        Animators = new Animators(this);
        preferences = new Lazy<Preferences>(() => new Preferences(Path.Combine(device.DataFolder, "preferences.json")));
        Lasting = new Scene(this, "Lasting");
        scenes.Add(Lasting);
        current = this;
    }

    /// <summary>The world of this thread. Asking on another thread is a mistake, and says so.</summary>
    public static World Current => current
        ?? throw new InvalidOperationException("The world belongs to the main thread: hand the work over with the main-thread queue");

    public static bool IsMainThread => current != null;

    public ISceneFiles Files { get; }
    public IDevice Device { get; }
    public Preferences Preferences => preferences.Value;
    public Sounds Sounds { get; } = new();

    /// <summary>The one source of luck; a start with a seed puts its own here.</summary>
    public Random Dice { get; set; } = new(1);

    /// <summary>A developer plays, and wants the tools that players never meet.</summary>
    public bool IsDebugged { get; set; }

    /// <summary>What the player has done since the last frame.</summary>
    public Queue<InputEvent> Inputs { get; } = new();

    public IReadOnlyList<Scene> Scenes => scenes;

    /// <summary>Holds the objects that outlive their scenes.</summary>
    public Scene Lasting { get; }

    /// <summary>The newest scene that isn't <see cref="Lasting"/> or loaded beside another as a part of it.</summary>
    public Scene? Main { get; private set; }

    internal Steps Steps { get; } = new();
    internal List<object> Dead { get; } = [];
    public Routines Routines { get; }
    internal Tweens Tweens { get; }
    internal Animators Animators { get; }

    /// <summary>One frame, in the order that everything in the game relies on.</summary>
    public void Step(float seconds)
    {
        if (Environment.CurrentManagedThreadId != thread) throw new InvalidOperationException("A frame runs on the main thread");
        Tick(seconds);
        Sounds.Update(seconds);

        Input();
        Steps.Start();
        Steps.Frame();
        LoadScenes();
        Routines.Step();
        Tweens.Step();
        Animators.Step();
        Steps.LateFrame();
        Steps.Start();
        Animators.ShowBegun();
        Bury();
        LayOut();
        Steps.Resized();
        Draw();
        Routines.EndFrame();
    }

    /// <summary>Starts loading a scene beside those that are there.</summary>
    /// <param name="letIn">Let it in as soon as it's ready; otherwise it waits at 90 % for <see cref="SceneLoad.LetIn"/>.</param>
    public SceneLoad Load(string name, bool letIn = true)
    {
        var load = new SceneLoad(this, name, letIn);
        loads.Add(load);
        return load;
    }

    /// <summary>An empty scene, for objects made by code.</summary>
    public Scene NewScene(string name)
    {
        var scene = new Scene(this, name);
        scenes.Add(scene);
        Main ??= scene;
        return scene;
    }

    /// <summary>Says which scene counts as the one being played; objects without a parent are made there.</summary>
    public void MakeMain(Scene scene) => Main = scene;

    /// <summary>A scene has gone, with all its objects.</summary>
    public event Action<Scene>? Unloaded;

    /// <summary>Destroys a scene's objects with their hooks inside this call.</summary>
    public void Unload(Scene scene)
    {
        if (!scene.Loaded || scene == Lasting) return;
        scene.Loaded = false;
        foreach (var root in scene.RootList.ToArray()) Life.DestroyNow(root);
        scenes.Remove(scene);
        if (Main == scene) Main = scenes.LastOrDefault(other => other != Lasting);
        Touch();
        tidying.Begin(Now);
        KeepReady([], []);
        Unloaded?.Invoke(scene);
    }

    /// <summary>Lets a root object outlive its scene.</summary>
    public void Keep(Node root)
    {
        if (root.Parent != null)
        {
            Log.Warning($"{root.Path} can't outlive its scene: only root objects can");
            return;
        }
        if (root.Scene == Lasting) return;
        root.LeaveTree();
        root.SetScene(Lasting);
        Lasting.RootList.Add(root);
    }

    /// <summary>The first component of a type in the active objects of all scenes.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var scene in scenes)
            if (scene.Find<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first active object of that name in all scenes.</summary>
    public Node? FindNode(string name)
    {
        return scenes.SelectMany(scene => scene.Roots).Select(Search).FirstOrDefault(found => found != null);

        Node? Search(Node node) =>
            !node.ActiveInTree ? null : node.Name == name ? node : node.Children.Select(Search).FirstOrDefault(found => found != null);
    }

    /// <summary>All active objects with that tag, in all scenes.</summary>
    public List<Node> FindTagged(string tag)
    {
        var found = new List<Node>();
        foreach (var scene in scenes)
            foreach (var root in scene.RootList) Collect(root);
        return found;

        void Collect(Node node)
        {
            if (!node.ActiveInTree) return;
            if (node.Tag == tag) found.Add(node);
            foreach (var child in node.ChildList) Collect(child);
        }
    }

    /// <summary>Calls a hook of all components of active objects, such as <see cref="Component.OnSuspended"/>.</summary>
    internal void Tell(Action<Component> hook)
    {
        foreach (var component in scenes.SelectMany(s => s.Roots).SelectMany(r => r.FindAllDown<Component>()).ToArray())
            if (component.IsAlive() && component.WasCreated) Life.Call(component, hook);
    }

    public void Suspend(bool suspended)
    {
        if (suspended) Pointer.Lose();
        Tell(component => component.OnSuspended(suspended));
        Sounds.Output.Rest(suspended);
    }

    public void Quit() => Tell(static component => component.OnQuit());

    internal void DestroyLater(Node node, float seconds) => doomed.Add((node, Now + seconds));

    void LoadScenes()
    {
        foreach (var load in loads.ToArray()) load.Step();
        loads.RemoveAll(static load => load.Done);
    }

    void Bury()
    {
        for (var i = doomed.Count - 1; i >= 0; i--)
        {
            if (doomed[i].At > Now) continue;
            var node = doomed[i].Node;
            doomed.RemoveAt(i);
            Life.Destroy(node);
        }
        for (var i = 0; i < Dead.Count; i++)
        {
            if (Dead[i] is Node node) Life.CallDestroyed(node);
            else Life.CallDestroyed((Component)Dead[i]);
        }
        Dead.Clear();
    }

    /// <summary>Its objects go one after the other, so none can count on the rest.</summary>
    public bool IsEnding { get; private set; }

    public void Dispose()
    {
        IsEnding = true;
        foreach (var scene in scenes.ToArray())
            foreach (var root in scene.RootList.ToArray()) Life.DestroyNow(root);
        Outside.Dispose();
        if (current == this) current = null;
    }
}
