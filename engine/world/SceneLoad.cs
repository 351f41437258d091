namespace Engine;

/// <summary>A scene on its way in. A routine waits for it by yielding it.</summary>
public sealed class SceneLoad : IWait
{
    /// <summary>Where a load that isn't let in yet stops.</summary>
    public const float Held = 0.9f;

    IReadOnlyList<Node>? roots;

    internal SceneLoad(World world, string name, bool letIn) => (World, Name, LetIn) = (world, name, letIn);

    World World { get; }
    public string Name { get; }

    /// <summary>The scene's objects wake up only when this is set.</summary>
    public bool LetIn { get; set; }

    public float Progress { get; private set; }
    public bool Done => Scene != null || Failed;
    public bool Failed { get; private set; }
    public Scene? Scene { get; private set; }

    bool IWait.Waiting => !Done;

    /// <summary>Runs once a frame, before the routines, so that a waiting one goes on in the frame of the scene's first hooks.</summary>
    internal void Step()
    {
        if (roots == null)
        {
            try { roots = World.Files.BuildScene(Name); }
            catch (Exception exception)
            {
                Log.Error($"scene {Name}", exception);
                Failed = true;
                return;
            }
            Progress = Held;
            World.ForeseePictures(roots);
        }
        if (!LetIn) return;

        Scene = World.NewScene(Name);
        foreach (var root in roots) Scene.Add(root);
        Progress = 1;
    }
}
