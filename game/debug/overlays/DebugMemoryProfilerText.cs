/*
 * Shows process and garbage collector memory on a text overlay while the memoryProfilerEnabled
 * preference is 1. OnStarted reads that preference once and switches the node on or off; enabling
 * starts the Measure routine and disabling stops it.
 */
using System.Collections;
using Engine;

namespace Duzoru.Development.View;

/// <summary>The runtime's memory in KiB, once a second.</summary>
public sealed class DebugMemoryProfilerText : Component
{
    public const string EnabledKey = "memoryProfilerEnabled";

    const string formatText = "MemoryProfiler:\nGC Used/Heap => {0:#,0} / {1:#,0}\n"
        + "Total Allocate + UnusedReserved / Heap => {2:#,0} + {3:#,0} / {4:#,0}\nHeap => {5:#,0}";

    [Authored] Text memoryProfilerText = null!;

    protected override void OnStarted() => Node.Active = World.Preferences.GetInt(EnabledKey) == 1;
    protected override void OnEnabled() => Run(Measure());
    protected override void OnDisabled() => StopRoutines();

    IEnumerator Measure()
    {
        while (true)
        {
            var heap = GC.GetGCMemoryInfo();
            var used = GC.GetTotalMemory(forceFullCollection: false);
            var resident = Environment.WorkingSet;
            // the collector's own figures are those of its last run
            var reserved = Math.Max(heap.TotalCommittedBytes, used);
            // The order follows the placeholders in formatText, and the third and fourth figures
            // add up to the fifth. With 30 used, 50 committed and 200 resident it shows 30 / 50,
            // then 180 + 20 / 200.
            long[] bytes = [used, reserved, resident - (reserved - used), reserved - used, resident, heap.HeapSizeBytes];
            memoryProfilerText.Content = formatText.Filled([.. bytes.Select(static size => (object)(size / 1024))]);
            yield return Wait.Seconds(1);
        }
    }
}
