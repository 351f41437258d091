/*
 * Checks when the battle's state machine changes state and what happens to the routines that a
 * state started. Three recording states sit on nodes of their own, and the constructor brings the
 * machine into "Wave" before each test. A transition is only noted when asked for and carried out
 * in a later frame, so the tests run frames before they read the record.
 */
using System.Collections;
using System.Reflection;
using Duzoru.Controller.Battle;
using Engine;

namespace Tests.Features.Battle;

public sealed class BattleStateMachineTests : IDisposable
{
    sealed class State(List<string> heard) : BattleState
    {
        public override bool IsInevitable => Name == "GameOver";

        public override void OnStateBegin()
        {
            heard.Add(Name);
            // This routine stops with its state while the next one outlives it, which is why
            // "Wave:watch" is heard during "Win" but "Wave:timer" never.
            RunWhileCurrent(Later("timer"));
            Run(Later("watch"));
        }

        public override void OnStateEnd() => heard.Add($"/{Name}");

        IEnumerator Later(string what)
        {
            yield return Wait.Seconds(1);
            heard.Add($"{Name}:{what}");
        }
    }

    readonly GameWorld game = new();
    readonly List<string> heard = [];
    readonly BattleStateMachine machine;
    readonly BattleState wave, win, gameOver;

    public BattleStateMachineTests()
    {
        machine = game.Scene.Add("States").Add<BattleStateMachine>();
        (wave, win, gameOver) = (Add("Wave"), Add("Win"), Add("GameOver"));
        // The starting state is a private field, set by name through reflection; it must be there
        // before Begin, and renaming the field breaks this line.
        typeof(BattleStateMachine).GetField("first", BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(machine, wave);
        machine.Begin();
        game.Frames(1);

        BattleState Add(string name) => (BattleState)machine.Node.AddChild(name).Add(new State(heard));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_state_ends_after_the_call_that_asked_and_then_has_no_say()
    {
        wave.Transition(win);
        Assert.Same(wave, machine.Current);
        game.Frames(1);
        // "Wave" is no longer current, so its request is ignored even though "GameOver" is
        // inevitable.
        wave.Transition(gameOver);
        game.Frames(15);
        Assert.Equal("Wave /Wave Win Wave:watch Win:timer Win:watch", string.Join(' ', heard));
    }

    [Fact]
    public void An_end_that_is_due_gives_way_to_nothing()
    {
        wave.Transition(gameOver);
        wave.Transition(win);
        game.Frames(1);
        Assert.Same(gameOver, machine.Current);
    }

    [Fact]
    public void A_halted_machine_leaves_nothing_running()
    {
        wave.Transition(win);
        // The pending change is dropped too: neither "/Wave" nor "Win" is heard.
        machine.Halt();
        game.Frames(15);
        Assert.Equal(["Wave"], heard);
    }
}
