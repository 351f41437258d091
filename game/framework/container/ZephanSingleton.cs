namespace Zephan;

/// <summary>A plain object that exists once per process and is made on first use.</summary>
public abstract class ZephanSingleton<T> where T : class, new()
{
    static T? instance;
    static bool instantiated;

    public static T Instance => GetInstance()!;

    public static T? GetInstance()
    {
        if (instantiated) return instance;
        if (!EngineEditorApplicationVariables.isPlaying) return null;
        instance = new T();
        instantiated = true;
        ProcessState.OnForget(static () => (instance, instantiated) = (null, false));
        return instance;
    }
}

/// <summary>
/// What lives as long as the process. A test that plays a fresh start in the same process lets go of all of it.
/// </summary>
public static class ProcessState
{
    static readonly List<Action> forget = [];

    internal static void OnForget(Action action)
    {
        lock (forget) forget.Add(action);
    }

    public static void Forget()
    {
        Action[] actions;
        lock (forget)
        {
            actions = [.. forget];
            forget.Clear();
        }
        foreach (var action in actions) action();
    }
}
