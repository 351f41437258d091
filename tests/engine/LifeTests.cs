/*
 * Checks the life of components: the order of their hooks, what their references point to after a
 * copy, and how routines run and end. Witness writes each hook it hears into the static seen list,
 * and Taken empties that list after each action, so a row of the table sees just its own hooks.
 * Holder serves the other two tests, as a bearer of references and as the owner of a routine.
 */
using System.Collections;
using Engine;

namespace Tests;

public class LifeTests
{
    /// <summary>
    /// Shared by the witnesses of original and copy alike. xUnit runs the tests of one class one
    /// after another, so they don't mix.
    /// </summary>
    static readonly List<string> seen = [];

    class Witness : Component
    {
        protected internal override void OnCreated() => Say("created");
        protected internal override void OnEnabled() => Say("enabled");
        protected internal override void OnStarted() => Say("started");
        protected internal override void OnFrame() => Say("frame");
        protected internal override void OnLateFrame() => Say("late");
        protected internal override void OnDisabled() => Say("disabled");
        protected internal override void OnDestroyed() => Say("destroyed");
        void Say(string what) => seen.Add($"{Node.Name} {what}");
    }

    static string Taken()
    {
        var text = string.Join(", ", seen);
        seen.Clear();
        return text;
    }

    /// <summary>The order that every screen relies on, one row an action.</summary>
    [Fact]
    public void Hooks_come_in_order()
    {
        seen.Clear();
        var test = new TestWorld();
        // The template and its child are witnesses too, but stay silent: the first row expects
        // just the hooks of the copy.
        var template = new Node("A");
        template.Add<Witness>();
        var inner = new Node("B");
        inner.Add<Witness>();
        inner.SetParent(template);
        // Filled by the first row and used by the later ones, so the rows build on each other and
        // can't be reordered.
        Node copy = null!;

        (string Action, Action Do, string Expected)[] table =
        [
            ("copy", () => copy = template.Copy(), "A created, A enabled, B created, B enabled"),
            ("frame", () => { copy.Name = "A"; test.World.Step(0.1f); }, "A started, B started, A frame, B frame, A late, B late"),
            ("hide", () => copy.Active = false, "A disabled, B disabled"),
            ("hidden frame", () => test.World.Step(0.1f), ""),
            ("show", () => copy.Active = true, "A enabled, B enabled"),
            ("hide inner", () => copy.Children[0].Active = false, "B disabled"),
            ("move out", () => copy.Children[0].SetParent(null), ""),
            ("destroy", () => copy.Destroy(), "A disabled"),
            ("end of frame", () => test.World.Step(0.1f), "A destroyed"),
        ];
        // Comparing the action along with the text makes a failure name its row. The replacement
        // is for the first row, where the copy is still called A(Clone). After "move out" B is no
        // child any more, so destroying A disables A alone; OnDestroyed waits until the next step.
        foreach (var (action, act, expected) in table)
        {
            act();
            Assert.Equal((action, expected), (action, Taken().Replace("A(Clone)", "A", StringComparison.Ordinal)));
        }
    }

    sealed class Holder : Component
    {
        [Authored] public Node? Inner;
        [Authored] public Component? Other;
        [Authored] public List<Node?> Several = [];
    }

    [Fact]
    public void References_inside_a_copy_point_into_the_copy()
    {
        var test = new TestWorld();
        var original = new Node("A");
        var inner = new Node("B");
        inner.SetParent(original);
        var outside = new Node("C");
        // Covers a node, a component and a list. What lies inside the original must be swapped for
        // its counterpart in the copy, while C, which lies outside, stays the same node and null
        // keeps its place.
        var holder = original.Add<Holder>();
        (holder.Inner, holder.Other, holder.Several) = (inner, inner.Add<Holder>(), [inner, null, outside]);

        var copy = original.Copy();

        var copied = copy.Get<Holder>()!;
        Assert.Same(copy.Children[0], copied.Inner);
        Assert.Same(copy.Children[0].Get<Holder>(), copied.Other);
        Assert.Equal([copy.Children[0], null, outside], copied.Several);
    }

    [Fact]
    public void Routines_step_wait_and_end_with_their_object()
    {
        var test = new TestWorld();
        var owner = test.Scene.Add("Owner").Add<Holder>();
        var log = new List<string>();
        IEnumerator Inner() { log.Add("inner"); yield return null; log.Add("inner end"); }
        IEnumerator Steps()
        {
            try
            {
                log.Add("first");
                yield return Wait.Until(() => true);
                yield return Inner();
                yield return Wait.Seconds(0.2f);
                log.Add("waited");
                yield return Wait.Seconds(10);
                log.Add("never");
            }
            finally { log.Add("cleaned"); }
        }

        // Run goes on to the first yield at once, so "first" is there before a step. The fulfilled
        // Until and the start of Inner share the first step. Inner ends in the second, where the
        // wait of 0.2 seconds begins, so steps three and four have to pass before "waited".
        var routine = owner.Run(Steps());
        Assert.Equal(["first"], log);
        test.World.Step(0.1f);
        Assert.Equal(["first", "inner"], log);
        test.World.Step(0.1f);
        Assert.Equal("inner end", log[^1]);
        test.World.Step(0.1f);
        Assert.Equal("inner end", log[^1]);
        test.World.Step(0.1f);
        Assert.Equal("waited", log[^1]);
        // Hiding the node ends the routine in the midst of its ten seconds. The finally block must
        // still run, which for an unfinished iterator takes a Dispose.
        owner.Node.Active = false;
        Assert.Equal("cleaned", log[^1]);
        Assert.True(routine.Ended);
    }
}
