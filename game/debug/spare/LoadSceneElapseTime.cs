/*
 * Measures a scene's loading by watching frame times in a coroutine that Start launches. Watch
 * waits for an unbroken run of short frames, then reports the moment at which that run began. The
 * limits come from Start's arguments or else from the shared settings.
 */
using System.Collections;
using Engine;

namespace Zephan.DebugUtilities;

/// <summary>Tells how long a scene took to load: until the moment from which its frames have come evenly.</summary>
public static class LoadSceneElapseTime
{
    static ref int targetStableMSec => ref RunningGame.Keeps(static () => 40);
    static ref int targetStableFrameCount => ref RunningGame.Keeps(static () => 40);
    static ref Action<string, long>? listeners => ref RunningGame.Keeps<Action<string, long>?>();

    /// <summary>The scene and its milliseconds. While nobody listens, they are logged.</summary>
    public static event Action<string, long> OnReport
    {
        add => listeners += value;
        remove => listeners -= value;
    }

    /// <summary>
    /// Whole milliseconds: 60 gives 16, and 0 throws.
    /// </summary>
    public static int TargetStableFPS { set => targetStableMSec = 1000 / value; }
    public static int TargetStableFrameCount { set => targetStableFrameCount = value; }

    /// <summary>
    /// The division binds tighter than ??, so a missing rate makes it null and the shared limit
    /// applies.
    /// </summary>
    public static void Start(string sceneName, int? targetStableFPS = null, int? targetStableFrameCount = null) => ZephanCoroutine.Process(
        Watch(sceneName, 1000 / targetStableFPS ?? targetStableMSec, targetStableFrameCount ?? LoadSceneElapseTime.targetStableFrameCount));

    static IEnumerator Watch(string sceneName, int longestFrame, int frames)
    {
        var clock = World.Current.Time;
        var (start, last, loading) = (clock.GetTimestamp(), 0L, 0L);
        for (var stable = 0; stable < frames;)
        {
            yield return null;
            var elapsed = (long)clock.GetElapsedTime(start).TotalMilliseconds;
            // With a limit of 40 and frames ending at 500, 900, 930 and 960, the run starts at
            // 930, which is what gets reported. One longer frame starts the count anew.
            stable = elapsed - last <= longestFrame ? stable + 1 : 0;
            if (stable == 1) loading = elapsed;
            last = elapsed;
        }
        if (listeners is { } report) report(sceneName, loading);
        else Log.Warning($"SCENE LOADED: {sceneName}, {loading}ms");
    }
}
