namespace Engine;

/// <summary>
/// The one place that switches objects and components on and off, whoever asks: code, a parent, a clip, a scene.
/// Outer objects come first, and the state is looked at again before each hook, since a hook may change anything.
/// </summary>
static class Life
{
    public static void Refresh(Node node)
    {
        var active = node.InWorld && node.Active && (node.Parent?.ActiveInTree ?? true);
        if (active == node.ActiveInTree && !active) return;
        if (active && !node.ActiveInTree) node.TimesShown++;
        node.ActiveInTree = active;

        foreach (var component in node.ComponentList.ToArray())
        {
            if (node.ActiveInTree != active) return;
            Refresh(component);
        }
        if (!active) node.World.Routines.StopAll(node);

        foreach (var child in node.ChildList.ToArray())
        {
            if (node.ActiveInTree != active) return;
            if (child.Parent == node) Refresh(child);
        }
    }

    public static void Refresh(Component component)
    {
        if (component.Dead) return;
        if (component.Node.ActiveInTree && !component.WasCreated)
        {
            component.WasCreated = true;
            Call(component, static c => c.OnCreated());
            // the hook may have hidden or destroyed its object, or switched itself
            if (component.Dead || component.Node.Dead) return;
        }

        var running = component.WasCreated && component.Enabled && component.Node.ActiveInTree;
        if (running == component.Running) return;
        component.Running = running;
        component.World.Rearrange();
        if (running)
        {
            component.World.Steps.Add(component);
            Call(component, static c => c.OnEnabled());
        }
        else
        {
            component.World.Steps.Remove(component);
            Call(component, static c => c.OnDisabled());
        }
    }

    /// <summary>
    /// From here on the object is gone from its parent, from look-ups and from under the finger, and its routines end;
    /// a step that is running finishes. The destroyed hooks follow at the end of the frame.
    /// </summary>
    public static void Destroy(Node node)
    {
        if (Bury(node)) node.World.Dead.Add(node);
    }

    public static void DestroyNow(Node node)
    {
        if (Bury(node)) CallDestroyed(node);
    }

    public static void Destroy(Component component)
    {
        if (component.Dead || component.Node.Dead) return;
        component.Dead = true;
        Stop(component);
        component.Node.ComponentList.Remove(component);
        component.World.Routines.StopAll(component);
        component.World.Dead.Add(component);
        component.Node.Touch();
    }

    public static void CallDestroyed(Node node)
    {
        // by index, for a hook may still add something
        for (var i = 0; i < node.ComponentList.Count; i++) CallDestroyed(node.ComponentList[i]);
        for (var i = 0; i < node.ChildList.Count; i++) CallDestroyed(node.ChildList[i]);
    }

    public static void CallDestroyed(Component component)
    {
        // who was never woken has nothing to clean up
        if (component.WasCreated) Call(component, static c => c.OnDestroyed());
    }

    static bool Bury(Node node)
    {
        if (node.Dead) return false;
        node.Touch();
        MarkDead(node);
        node.LeaveTree();
        Silence(node);
        return true;
    }

    static void MarkDead(Node node)
    {
        node.Dead = true;
        foreach (var child in node.ChildList) MarkDead(child);
    }

    static void Silence(Node node)
    {
        node.ActiveInTree = false;
        foreach (var component in node.ComponentList.ToArray()) Stop(component);
        if (node.Scene != null) node.World.Routines.StopAll(node);
        foreach (var child in node.ChildList.ToArray()) Silence(child);
    }

    static void Stop(Component component)
    {
        if (!component.Running) return;
        component.Running = false;
        component.World.Rearrange();
        component.World.Steps.Remove(component);
        Call(component, static c => c.OnDisabled());
    }

    public static void Call(Component component, Action<Component> hook)
    {
        try { hook(component); }
        catch (Exception exception) { Log.Error(component.Path, exception); }
    }
}
