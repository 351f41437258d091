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

    public void Play(Func<bool> until)
    {
        while (!until()) Frame();
    }
}
