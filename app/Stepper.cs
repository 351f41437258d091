using Engine;

namespace App;

/// <summary>Steps a world on a clock of its own, which stands still while anything outside is under way.</summary>
sealed class Stepper
{
    readonly World world;
    readonly SteppedTime time;

    public Stepper(World world, SteppedTime time)
    {
        (this.world, this.time) = (world, time);
        world.Outside.InLockstep = true;
    }

    public void Frame() => world.StepInLockstep(time, TimeSpan.FromSeconds(1.0 / world.FrameRate));

    /// <summary>Throws an <see cref="OperationCanceledException"/> when the run is broken off from outside.</summary>
    public void Play(Func<bool> until)
    {
        var isBrokenOff = false;
        using var signals = new EndSignals(() => isBrokenOff = true);
        while (!until())
        {
            if (isBrokenOff) throw new OperationCanceledException();
            Frame();
        }
    }
}
