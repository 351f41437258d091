/*
 * Steps a world's running animated components, walking a copy because callbacks may add or remove
 * entries.
 */
namespace Engine;

/// <summary>All that animates and runs, oldest first.</summary>
sealed class Animators(World world)
{
    readonly StepList running = new();

    public void Add(Component animated) => running.Add(animated);
    public void Remove(Component animated) => running.Remove(animated);

    public void Step()
    {
        // IsRunning is asked at each turn: an earlier step may have disabled this one.
        foreach (var component in running.Copy())
            if (component.IsRunning) ((IAnimated)component).Step(world.Delta);
    }

    public void ShowBegun()
    {
        foreach (var component in running.Copy())
            if (component.IsRunning) ((IAnimated)component).ShowBegun();
    }
}
