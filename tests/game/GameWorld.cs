using Engine;
using Xunit.Sdk;
using Xunit.v3;
using Zephan;

[assembly: Parallelization(Mode = ParallelMode.None)]

namespace Tests;

/// <summary>A fresh start of the game's process-wide state, with a world to live in. The game's statics are why these tests take turns.</summary>
sealed class GameWorld : IDisposable
{
    readonly TestWorld test = new();

    public GameWorld() => ProcessState.Forget();

    public World World => test.World;
    public Scene Scene => test.Scene;

    public void Frames(int count, float seconds = 0.1f)
    {
        for (var i = 0; i < count; i++) World.Step(seconds);
    }

    public void Dispose() => World.Dispose();
}
