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

    public void Frame()
    {
        var length = TimeSpan.FromSeconds(1.0 / world.FrameRate);
        time.Advance(length);
        // what timers have set off, such as a push of the relay, belongs to this frame
        world.Outside.Settle();
        world.Step((float)length.TotalSeconds);
        world.Outside.Settle();
    }

    public void Play(Func<bool> until)
    {
        while (!until()) Frame();
    }
}
