/*
 * Sorts components by the hooks they have and calls those hooks in separate passes. Add and Remove
 * keep the lists in step with what runs; a component not yet started also waits among the
 * newcomers. Start empties that queue, and until it has handled a component, Frame and LateFrame
 * pass over it, while Resized doesn't ask for a start.
 */
using System.Numerics;

namespace Engine;

/// <summary>The per-frame hooks of all running components.</summary>
sealed class Steps
{
    readonly StepList frame = new();
    readonly StepList lateFrame = new();
    readonly StepList resized = new();
    readonly Dictionary<Component, Vector2> sizes = [];
    readonly List<Component> newcomers = [];
    Component[] starting = [];

    public void Add(Component component)
    {
        var hooks = Hooks.Of(component);
        if (hooks.Frame) frame.Add(component);
        if (hooks.LateFrame) lateFrame.Add(component);
        if (hooks.Resized) resized.Add(component);
        if (!component.WasStarted) newcomers.Add(component);
    }

    public void Remove(Component component)
    {
        var hooks = Hooks.Of(component);
        if (hooks.Frame) frame.Remove(component);
        if (hooks.LateFrame) lateFrame.Remove(component);
        if (hooks.Resized) resized.Remove(component);
        // Forgetting the size means that a component that comes back is told of its size again.
        sizes.Remove(component);
        if (!component.WasStarted) newcomers.Remove(component);
    }

    /// <summary>Also starts those that come into being meanwhile.</summary>
    public void Start()
    {
        while (newcomers.Count > 0)
        {
            if (starting.Length < newcomers.Count) starting = new Component[newcomers.Count * 2];
            var count = newcomers.Count;
            // The batch is moved out before any hook runs, so hooks may add or remove newcomers;
            // the outer loop picks up the additions.
            newcomers.CopyTo(starting);
            newcomers.Clear();
            foreach (var component in starting.AsSpan(0, count))
            {
                // A component hidden and shown again by an earlier hook of this batch is queued
                // twice, and must start once.
                if (component.WasStarted) continue;
                // hidden again before it could start: it comes back to the list when it's shown
                if (!component.Running) continue;
                // Set before the call, so a component that hides and shows itself in OnStarted
                // isn't queued again.
                component.WasStarted = true;
                Life.Call(component, static c => c.OnStarted());
            }
            Array.Clear(starting, 0, count);
        }
    }

    public void Frame()
    {
        // Checked at each turn, because an earlier hook in the same walk may have stopped this
        // component.
        foreach (var component in frame.Copy())
            if (component.Running && component.WasStarted) Life.Call(component, static c => c.OnFrame());
    }

    public void LateFrame()
    {
        foreach (var component in lateFrame.Copy())
            if (component.Running && component.WasStarted) Life.Call(component, static c => c.OnLateFrame());
    }

    public void Resized()
    {
        foreach (var component in resized.Copy())
        {
            if (!component.Running || component.Node.Area is not { } area) continue;
            var size = area.Size;
            if (sizes.TryGetValue(component, out var last) && last == size) continue;
            // Stored before the call: if the hook changes the size itself, the next pass sees a
            // difference and calls it again.
            sizes[component] = size;
            Life.Call(component, static c => c.OnResized());
        }
    }
}
