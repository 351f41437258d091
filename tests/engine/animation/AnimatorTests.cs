/*
 * Runs animators from templates written to a temporary folder and checks states, transitions, clip
 * events, keyed values, error messages and the order within a frame. Make writes the Actor
 * template around a graph that must be named Act, loads it, and returns the animator of a copy.
 * Announce and clip events report to the Heard component on the same node, whose log the tests
 * compare step by step. A state shows its start in the step that enters it, and time runs from the
 * following step; the expected numbers rest on that.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Says in a state what it hears, so that tests see the order.</summary>
public sealed class Announce : StateBehaviour
{
    public override void OnStateEnter(Animator animator, StateInfo state, int layer) => animator.Get<Heard>()!.Hear($"enter {state.Name}");
    public override void OnStateExit(Animator animator, StateInfo state, int layer) => animator.Get<Heard>()!.Hear($"exit {state.Name}");
}

public sealed class Heard : Component
{
    public readonly List<string> Log = [];
    public string On = "";
    public Action<Animator>? Do;

    /// <summary>
    /// Logs first and acts second, so what set off the action is on record even if it destroys the
    /// node.
    /// </summary>
    public void Hear(string what)
    {
        Log.Add(what);
        if (what == On) Do?.Invoke(Get<Animator>()!);
    }

    /// <summary>
    /// Empties the log as well, so that a frame reports only what is new since the last call.
    /// </summary>
    public string Taken()
    {
        var text = string.Join(", ", Log);
        Log.Clear();
        return text;
    }
}

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// The test runner makes a new instance for each test case, so cases don't share a folder;
    /// Dispose deletes it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("animators").FullName;
    readonly List<string> problems = [];
    /// <summary>
    /// Set by Make; null until then.
    /// </summary>
    World world = null!;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Animator Make(string content)
    {
        Directory.CreateDirectory($"{folder}/templates");
        var template = $"""<template name="Actor"><Heard/><Animator graph="Act"/>{content}</template>""";
        File.WriteAllText($"{folder}/templates/Actor.xml", template);
        // The test assembly is passed so that tags such as Heard and Announce find their classes.
        // Complaints are gathered, and Make fails on any of them before the test proper begins.
        var files = new ContentFiles(folder, typeof(AnimatorTests).Assembly) { Complain = problem => problems.Add(problem.Message) };
        world = new World(files, new QuietDevice(folder));
        world.NewScene("Test");
        var animator = world.Files.Template("Actor").Copy().Get<Animator>()!;
        Assert.Empty(problems);
        return animator;
    }

    /// <summary>
    /// With steps of 0.1 s, First stands at 0, 0.1, 0.2, 0.3 and 0.4: a0 sounds in the first frame,
    /// a1 and a2 in the third, a3 and the change to B in the fifth. a1 and a2 share a time so that
    /// a handler can step in between two events of one frame.
    /// </summary>
    const string ThreeActs = """
        <graph name="Act" triggers="ToC" bools="Stay">
          <Announce/>
          <state name="A" clip="First"/>
          <state name="B" clip="Second"/>
          <state name="C"/>
          <go to="C" when="ToC"/>
          <go from="A" to="B" when="!Stay" atEnd="true"/>
        </graph>
        <clip name="First" length="0.35">
          <event at="0" call="Hear" with="a0"/><event at="0.15" call="Hear" with="a1"/>
          <event at="0.15" call="Hear" with="a2"/><event at="0.35" call="Hear" with="a3"/>
        </clip>
        <clip name="Second" length="1"><event at="0" call="Hear" with="b0"/></clip>
        """;

    /// <summary>Whoever hears of something may do anything to the very animator that tells it.</summary>
    [Theory]
    [InlineData("", "", "enter A, a0 | - | a1, a2 | - | a3, exit A, enter B, b0 | -")]
    [InlineData("a1", "disable", "enter A, a0 | - | a1 | - | a2 | a3, exit A, enter B, b0")]
    [InlineData("a1", "stand still", "enter A, a0 | - | a1 | - | a2 | a3, exit A, enter B, b0")]
    [InlineData("a1", "play B", "enter A, a0 | - | a1, exit A, enter B, b0 | -")]
    [InlineData("a1", "play A", "enter A, a0 | - | a1, exit A, enter A, a0 | - | a1, exit A, enter A, a0")]
    [InlineData("a1", "trigger C", "enter A, a0 | - | a1, exit A, enter C | -")]
    [InlineData("a1", "destroy", "enter A, a0 | - | a1 | - | -")]
    [InlineData("a1", "hide", "enter A, a0 | - | a1 | - | enter A, a0 | -")]
    [InlineData("a1", "hide and show", "enter A, a0 | - | a1 | enter A, a0 | -")]
    [InlineData("a1", "rebind", "enter A, a0 | - | a1 | enter A, a0 | -")]
    [InlineData("exit A", "disable", "enter A, a0 | - | a1, a2 | - | a3, exit A | - | enter B, b0 | -")]
    [InlineData("exit A", "play C", "enter A, a0 | - | a1, a2 | - | a3, exit A, enter C | -")]
    [InlineData("exit A", "trigger C", "enter A, a0 | - | a1, a2 | - | a3, exit A, enter B, b0 | exit B, enter C | -")]
    [InlineData("exit A", "hide and show", "enter A, a0 | - | a1, a2 | - | a3, exit A | enter A, a0 | -")]
    [InlineData("enter B", "play A", "enter A, a0 | - | a1, a2 | - | a3, exit A, enter B | exit B, enter A, a0 | -")]
    [InlineData("enter A", "destroy", "enter A | - | -")]
    public void Handlers_may_do_anything_to_their_animator(string on, string what, string expected)
    {
        // In the expected text a bar separates steps, and a dash is a step in which nothing was
        // heard. If a1 disables the animator, a2 isn't lost: it comes first when the animator runs
        // again. If a1 hides the node, a2 is dropped and A is entered anew, without an exit.
        var animator = Make(ThreeActs);
        var heard = animator.Get<Heard>()!;
        heard.On = on;
        // Runs inside Hear, while the animator is still in the middle of telling its events.
        heard.Do = own =>
        {
            switch (what)
            {
                case "disable": own.Enabled = false; break;
                case "stand still": own.Speed = 0; break;
                case "destroy": own.Node.Destroy(); break;
                case "hide": own.Node.Active = false; break;
                // Tuple assignments go from left to right, so the node really goes off and on
                // again within the handler.
                case "hide and show": (own.Node.Active, own.Node.Active) = (false, true); break;
                case "rebind": own.Rebind(); break;
                case "trigger C": own.SetTrigger("ToC"); break;
                // Cuts off "play " and leaves the name of the state: "play B" gives B.
                default: own.Play(what[5..]); break;
            }
        };

        var frames = new List<string>();
        // The number of bars in the expected text decides how many steps are run.
        foreach (var _ in expected.Split('|'))
        {
            world.Step(0.1f);
            // After this, the frame before is looked at: if the handler acted there, enabled,
            // speed and active are put back. The effect thus lasts for one whole step, and the
            // next one shows how the animator goes on.
            frames.Add(heard.Log.Count == 0 ? "-" : heard.Taken());
            // a frame later, all goes on
            if (frames.Count > 1 && on != "" && frames[^2].Contains(on, StringComparison.Ordinal))
                (animator.Enabled, animator.Speed, animator.Node.Active) = (true, 1, true);
        }
        Assert.Equal(expected, string.Join(" | ", frames));
    }

    [Fact]
    public void What_code_sets_holds_at_once_and_only_missing_names_are_complained_of()
    {
        var animator = Make("""
            <graph name="Act" bools="Out" ints="Count=1" triggers="Hit">
              <layer name="Body">
                <state name="Still"/><state name="Gone" clip="Leave" tag="Last"/>
                <go from="Still" to="Gone" when="Out Count>1"/>
              </layer>
              <layer name="Face">
                <state name="Open"/><state name="Shut" clip="Leave"/>
                <go to="Shut" when="Hit !Out"/>
              </layer>
            </graph>
            <clip name="Leave" length="2" loop="true"/>
            """);
        world.Step(0.1f);

        // Count is still 1, so Body stays in Still; Hit needs Out to be false, so Face stays in
        // Open and the trigger keeps waiting.
        animator.SetBool("Out", true);
        animator.SetTrigger("Hit");
        Assert.Equal(("Still", "Open"), (animator.State().Name, animator.State(1).Name));
        // Now Out and Count>1 both hold, and Body changes without a step.
        animator.SetInt("Count", 2);
        // Frees the waiting trigger, so Face goes to Shut. Body stays in Gone, since no transition
        // leads back.
        animator.SetBool("Out", false);
        Assert.Equal(("Gone", 0f, "Last"), (animator.State().Name, animator.State().NormalizedTime, animator.State().Tag));
        Assert.True(animator.State(1).Is("Face.Shut"));

        // Only Face has a Shut, so the bare name finds its layer. The time is a share of the clip:
        // 0.75 of 2 s.
        animator.Play("Shut", time: 0.75f);
        animator.Play("Body.Gone");
        // The first step after Play shows the starting point whatever its length, so only the
        // following second counts. That is half of a 2 s clip: 0 becomes 0.5 and 0.75 becomes
        // 1.25, as a loop counts on beyond 1.
        world.Step(0.5f);
        world.Step(1);
        Assert.Equal((0.5f, 1.25f), (animator.State().NormalizedTime, animator.State(1).NormalizedTime));

        animator.Enabled = false;
        // Neither an unknown state nor a bool set on an int throws or changes the state, and while
        // disabled the clip stands still.
        animator.Play("Nowhere");
        animator.SetBool("Count", true);
        world.Step(1);
        Assert.Equal(0.5f, animator.State().NormalizedTime);

        animator.Node.Active = false;
        Assert.Equal(("", 1f), (animator.State().Name, animator.State().NormalizedTime));
        // Set while hidden, this doesn't last: when shown again, the animator starts with the
        // declared values, Out false and Count 1, in its first state.
        animator.SetBool("Out", true);
        animator.Node.Active = true;
        Assert.Equal(("Still", false, 1), (animator.State().Name, animator.GetBool("Out"), animator.GetInt("Count")));
    }

    /// <summary>
    /// Open states no length and ends with its last key, at 0.2 s. Its keys move in a straight
    /// line, except for the last alpha key, which has an ease of its own. In Done, the key without
    /// "of" hides the animator's own node.
    /// </summary>
    const string Door = """
        <node name="Leaf" rect="center 10 10">
          <Image/>
          <node name="Light" active="false"><Heard/></node>
        </node>
        <graph name="Act" triggers="Open">
          <state name="Shut"/><state name="Opening" clip="Open"/><state name="Wide" clip="Done"/>
          <go to="Opening" when="Open"/><go from="Opening" to="Wide" atEnd="true"/>
        </graph>
        <clip name="Open" ease="Linear">
          <key of="Leaf" field="position" at="0" value="10 0"/><key of="Leaf" field="position" at="0.2" value="30 0"/>
          <key of="Leaf" field="alpha" at="0" value="0"/><key of="Leaf" field="alpha" at="0.2" value="0.8" ease="InQuad"/>
          <key of="Leaf" field="Image.Order" at="0.1" value="3"/>
          <key of="Leaf" field="Image.enabled" at="0.1" value="false"/>
          <key of="Leaf/Light" field="active" at="0.1" value="true"/>
        </clip>
        <clip name="Done"><key field="active" at="0.1" value="false"/><key of="Leaf" field="scale" at="0" value="2"/></clip>
        """;

    [Fact]
    public void Keys_change_objects_and_all_is_as_before_when_it_is_shown_again()
    {
        var animator = Make(Door);
        var leaf = animator.Node.Find("Leaf")!;
        var image = leaf.Get<Image>()!;
        world.Step(0.1f);
        animator.SetTrigger("Open");
        // Enters Opening at time 0: the first keys hold, while those at 0.1 haven't come yet.
        world.Step(0.1f);
        Assert.Equal((10, 0, false), (leaf.Area!.AnchoredPosition.X, image.Color.A, leaf.Children[0].ActiveInTree));
        world.Step(0.1f);
        // Halfway, the position is 20 in a straight line, but alpha is 0.8 * 0.5 * 0.5 = 0.2
        // because of InQuad.
        Assert.Equal((20, 0.2f, 3, false, true),
            (leaf.Area.AnchoredPosition.X, image.Color.A, image.Order, image.Enabled, leaf.Children[0].ActiveInTree));
        // Runs past the end of Open, so the last keys hold and Wide begins at time 0. Done has no
        // keys for position or alpha, so they keep their values.
        world.Step(0.3f);
        // what a clip leaves behind stays, until another changes it
        Assert.Equal((30, 0.8f), (leaf.Area.AnchoredPosition.X, image.Color.A));
        // Takes Done beyond 0.1 s, where the animator hides its own node.
        world.Step(0.3f);
        Assert.False(animator.Node.Active);

        animator.Node.Active = true;
        // Position, alpha, the image, the light and the scale are back at what the template says,
        // though two different clips had changed them.
        Assert.Equal((0, 1, true, false, 1),
            (leaf.Area.AnchoredPosition.X, image.Color.A, image.Enabled, leaf.Children[0].Active, leaf.Scale.X));
        Assert.Equal("Shut", animator.State().Name);
    }

    [Fact]
    public void Mistakes_are_reported_with_their_lines()
    {
        // Writes the template itself, since Make would fail at the first complaint.
        Directory.CreateDirectory($"{folder}/templates");
        // The numbers in the expected messages are lines of this text, counted from the template
        // tag as 1; a line added or removed here shifts them.
        File.WriteAllText($"{folder}/templates/Actor.xml", """
            <template name="Actor">
              <Heard/>
              <Animator graph="Act"/>
              <Asker animator="."/>
              <graph name="Act" bools="On" ints="Count=x">
                <state name="A" clip="Move"><Anounce/></state>
                <state name="B" clip="Mve"/>
                <go to="C" when="On"/>
                <go to="A" when="Count On>2 Of"/>
                <go to="A" wenn="On"/>
              </graph>
              <clip name="Move" length="1">
                <key field="postion" at="0" value="1 2"/>
                <key field="Image.colour" at="0" value="#fff"/>
                <key field="alpha" at="half" value="much"/>
                <key of="Lost" field="active" at="0" value="true"/>
                <event at="0" call="Heer"/>
                <event at="2" call="Hear" with="late"/>
              </clip>
            </template>
            """);
        // Run hands over a callback for complaints, and the files made with it report there. One
        // run finds the whole list, as a mistake doesn't stop the check.
        var found = ContentCheck.Run(complain => new ContentFiles(folder, typeof(AnimatorTests).Assembly) { Complain = complain });
        Assert.Equal("""
            4: Asker.animator asks for the trigger On, which Actor doesn't have.
            4: Asker.animator asks for the event never, which Actor doesn't have.
            5: "x" is nothing that Count can begin with.
            6: There is no state behaviour "Anounce". Did you mean "Announce"?
            7: There is no clip "Mve". Did you mean "Move"?
            8: There is no state "C" here. Did you mean "A"?
            9: "Count" doesn't fit Count, which is declared in ints.
            9: "On>2" doesn't fit On, which is declared in bools.
            9: The graph declares no "Of". Did you mean "On"?
            10: "go" has no "wenn". Did you mean "when"?
            10: From any state, something must say when.
            12: The clip ends after 1 s, but has something at 2 s.
            13: Keys can't change "postion": write one of active, position, turn, scale, size, color, alpha, or Component.Field.
            14: Image has no "colour" that keys can change. Did you mean "Color"?
            15: "half" is no number.
            15: "much" is no number.
            15: The clip Move changes alpha of ".", which Actor doesn't have.
            16: The clip Move changes active of "Lost", which Actor doesn't have.
            17: The clip Move calls Heer, which no component of Actor has.
            """, string.Join('\n', found.Select(problem => $"{problem.At.Line}: {problem.Message}")));
    }

    public sealed class Asker : Component
    {
        /// <summary>
        /// State A, bool On and event late are met by the graph and clip above, late by the "with"
        /// of an event. On is a bool and not a trigger, and never occurs nowhere, so these two are
        /// reported at the line of the Asker tag.
        /// </summary>
        [Authored, Asks("state A", "bool On", "trigger On", "event late", "event never")] public Animator? Animator = null;
    }

    sealed class Everything : Component
    {
        public readonly List<string> Log = [];
        protected internal override void OnStarted() => Log.Add("started");
        protected internal override void OnLateFrame() => Log.Add("late step");
        /// <summary>
        /// Called by the clip through its name; being private doesn't prevent that.
        /// </summary>
        void Hear(string what) => Log.Add($"clip {what}");

        protected internal override void OnFrame()
        {
            Log.Add("step");
            // Starts a new routine in each frame, so from the second frame on, the end of an
            // earlier one and the beginning of a new one fall together.
            Run(Steps());
            // Go leads to B from any state, B included, so the clip starts over and its event is
            // heard in each frame.
            Get<Animator>()!.SetTrigger("Go");
        }

        IEnumerator Steps()
        {
            yield return Wait.EndOfFrame;
            Log.Add("end of frame");
            // Waits for the next frame, where the routine goes on after OnFrame and before the
            // tweens.
            yield return null;
            Log.Add("routine");
        }
    }

    [Fact]
    public void A_frame_has_its_order()
    {
        var animator = Make("""
            <graph name="Act" triggers="Go"><state name="A"/><state name="B" clip="Shout"/><go to="B" when="Go"/></graph>
            <clip name="Shout"><event at="0" call="Hear" with="event"/></clip>
            """);
        var all = animator.Node.Add<Everything>();
        // An endless tween, so that it has a step to report in both frames.
        animator.Node.MoveTo(Vector3.One, 1).Loop(Tween.Endless).OnStep(() => all.Log.Add("tween"));
        world.Step(0.1f);
        // The trigger is set in OnFrame and the clip event is heard in the same frame: animators
        // run after tweens and before OnLateFrame.
        Assert.Equal("started, step, tween, clip event, late step, end of frame", string.Join(", ", all.Log));
        // Cleared so that the second frame is read alone; it has no "started", but has the rest of
        // the first frame's routine.
        all.Log.Clear();
        world.Step(0.1f);
        Assert.Equal("step, routine, tween, clip event, late step, end of frame", string.Join(", ", all.Log));
    }
}
