/*
 * Tracks disposable objects from Register to Disposed, and turns those that were collected in
 * between into entries of drains. The set, the list and the changed flag are shared through
 * RunningGame, and the set is touched only under its lock. OnFrame looks for collected targets
 * about once a second, and raises OnChange at most once a frame however many reports came in.
 */
using System.Diagnostics;
using Engine;

namespace Zephan.DebugUtilities;

/// <summary>Notices what was collected without having been disposed, and remembers where it came from. Any thread may report.</summary>
public sealed class DebugDisposables : NamedObjectSingleton<DebugDisposables>
{
    const double CheckEvery = 1;

    public sealed record DisposableInfo(WeakReference reference, Type type, StackTrace stackTrace);

    public sealed record DisposableDrainInfo(Type type, StackTrace stackTrace);

    double lastCheckedTime;

    static HashSet<DisposableInfo> disposables => RunningGame.Owns<HashSet<DisposableInfo>>();
    static ref bool changed => ref RunningGame.Keeps<bool>();

    public static List<DisposableDrainInfo> drains => RunningGame.Owns<List<DisposableDrainInfo>>();

    public event Action? OnChange;

    public static void Register(object target)
    {
        if (!EngineEditorApplicationVariables.isPlaying) return;
        // Other threads skip the singleton, but their objects are recorded all the same.
        if (World.IsMainThread) Instance!.Enabled = true;
        // without this call and the constructor that made it
        var entry = new DisposableInfo(new(target), target.GetType(), new StackTrace(skipFrames: 2, fNeedFileInfo: true));
        lock (disposables) disposables.Add(entry);
        changed = true;
    }

    public static void Disposed(object target)
    {
        if (!EngineEditorApplicationVariables.isPlaying) return;
        // Compares by identity, so an equal but different object keeps its entry. An unregistered
        // target removes nothing.
        lock (disposables)
            if (disposables.FirstOrDefault(entry => entry.reference.Target == target) is { } found) disposables.Remove(found);
        changed = true;
    }

    /// <summary>For finalizers to call. The tracker finds out by itself.</summary>
    public static void Drained(object target) { }

    public override Node? GetSingletonParent() => ZephanRootObject.Instance?.Node;

    protected override void OnFrame()
    {
        if (World.Now - lastCheckedTime > CheckEvery) CollectDrains();
        if (!changed) return;
        // Cleared before the handlers run, so that a report made during them is told of in a later
        // frame.
        changed = false;
        OnChange?.Invoke();
    }

    void CollectDrains()
    {
        lastCheckedTime = World.Now;
        // ToList takes a copy, since the loop removes from the set that it searches.
        lock (disposables)
            foreach (var lost in disposables.Where(static entry => !entry.reference.IsAlive).ToList())
            {
                disposables.Remove(lost);
                drains.Add(new(lost.type, lost.stackTrace));
                changed = true;
            }
    }
}
