using Engine;

namespace Zephan;

/// <summary>A component that is added to the root object on first use and lives as long as the process. The newest one wins.</summary>
public abstract class RootSingleton<T> : Component where T : RootSingleton<T>, new()
{
    static ref T? instance => ref RunningGame.Keeps<T?>();

    public static T Instance => GetInstance()!;

    public static T? GetInstance()
    {
        if (instance.IsAlive()) return instance;
        if (!EngineEditorApplicationVariables.isPlaying) return null;
        instance = ZephanRootObject.Instance!.Node.Add<T>();
        return instance;
    }

    protected override void OnCreated()
    {
        if (instance.IsAlive() && instance != this) instance.Destroy();
        instance = (T)this;
    }
}
