namespace Engine;

/// <summary>All animators that run, oldest first.</summary>
sealed class Animators(World world)
{
    readonly StepList running = new();

    public void Add(Animator animator) => running.Add(animator);
    public void Remove(Animator animator) => running.Remove(animator);

    public void Step()
    {
        foreach (var component in running.Copy())
            if (component is Animator { IsRunning: true } animator) animator.Step(world.Delta);
    }

    public void ShowBegun()
    {
        foreach (var component in running.Copy())
            if (component is Animator { IsRunning: true } animator) animator.ShowBegun();
    }
}
