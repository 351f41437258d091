/*
 * Steps small worlds by hand and checks how scenes replace one another, what a throwing component
 * does to its neighbours, and which objects outlive their scene. Files builds scenes in code and
 * hangs a Witness on their root; a Witness writes its life-cycle calls to a list, and the tests
 * compare that list with the expected order. Loading, starting and frames advance with World.Step,
 * so the number of steps is part of each test.
 */
using System.Collections;
using Engine;

namespace Tests;

public class SceneTests
{
    sealed class Files(List<string> log) : ISceneFiles
    {
        public bool HasScene(string name) => true;
        public Node Template(string name) => throw new FormatException(name);

        /// <summary>
        /// "Broken" passes HasScene and throws only here, so the failure arises during the load and
        /// not when the name is looked up.
        /// </summary>
        public IReadOnlyList<Node> BuildScene(string name)
        {
            if (name == "Broken") throw new FormatException("no such scene");
            var root = new Node(name);
            root.Add(new Witness { Log = log });
            return [root];
        }
    }

    sealed class Witness : Component
    {
        public required List<string> Log;
        public bool Fails;

        protected internal override void OnCreated() => Say("created");
        protected internal override void OnStarted() => Say("started");
        protected internal override void OnFrame() => Say("frame");
        protected internal override void OnDestroyed()
        {
            // too late, but no reason to fall
            Node.Add<Empty>();
            Say("destroyed");
        }

        void Say(string what)
        {
            // Written before the throw, so a failing call still leaves its line.
            Log.Add($"{Node.Name} {what}");
            if (Fails) throw new InvalidOperationException(what);
        }
    }

    static World Make(List<string> log) => new(new Files(log), new QuietDevice(Path.GetTempPath()));

    /// <summary>
    /// One scene follows another: the new one wakes, the old one goes, and what the new one is entered with arrives before it starts.
    /// </summary>
    [Fact]
    public void A_scene_is_let_in_and_handed_its_data_before_it_starts()
    {
        var log = new List<string>();
        using var world = Make(log);
        var old = world.NewScene("Old");
        var host = old.Add("Old").Add<Empty>();
        var load = world.Load("New", letIn: false);

        IEnumerator Transition()
        {
            // With letIn false the load waits at Held until LetIn is set; without that line the
            // routine would wait for it in vain.
            yield return Wait.Until(() => load.Progress >= SceneLoad.Held);
            log.Add($"ready {load.Progress:0.0}");
            load.LetIn = true;
            yield return load;
            world.Unload(old);
            // the step goes on although its own host has just died
            log.Add($"data for {load.Scene!.Name}, host alive: {host.IsAlive()}");
        }
        host.Run(Transition());
        // Five steps suffice for hold, entry and first frame; later frames are cut off by Take(5).
        for (var i = 0; i < 5; i++) world.Step(0.1f);
        Assert.Equal(["ready 0.9", "New created", "data for New, host alive: False", "New started", "New frame"], log.Take(5));
        Assert.Equal("New", world.Main!.Name);

        // The exception doesn't leave Step: the load ends as Done and Failed, without a scene.
        var broken = world.Load("Broken");
        world.Step(0.1f);
        Assert.True(broken is { Failed: true, Done: true, Scene: null });
    }

    sealed class Empty : Component;

    [Fact]
    public void Who_throws_is_named_and_nobody_else_notices()
    {
        var log = new List<string>();
        using var world = Make([]);
        var scene = world.NewScene("Play");
        var named = new List<string>();
        // Log.Written is static and may be raised by tests running in parallel, hence the filter
        // by name and the lock.
        void Hear(LogLevel level,
            string message)
        { if (message.Contains("Thrower", StringComparison.Ordinal)) lock (named) named.Add(message.Split(':')[1]); }
        Log.Written += Hear;
        try
        {
            var thrower = scene.Add("Thrower");
            // Has a list of its own, so that its lines don't mix with those of Other.
            thrower.Add(new Witness { Log = [], Fails = true });
            scene.Add("Other").Add(new Witness { Log = log });
            world.Step(0.1f);
            thrower.Destroy();
            world.Step(0.1f);
        }
        finally { Log.Written -= Hear; }
        Assert.Equal(["Other created", "Other started", "Other frame", "Other frame"], log);
        // One message each for created, started, frame and destroyed; the second step brings the
        // thrower no further frame.
        Assert.Equal(4, named.Count);
    }

    [Fact]
    public void Roots_can_outlive_their_scene_and_are_still_found()
    {
        using var world = Make([]);
        var scene = world.NewScene("Play");
        var (root, inner) = (scene.Add("Root"), scene.Add("Other").AddChild("Inner"));
        world.Keep(root);
        // Inner is no root: Keep doesn't part it from Other, and it goes with the scene.
        world.Keep(inner);
        world.Unload(scene);
        Assert.Equal((true, false), (root.IsAlive(), inner.IsAlive()));
        Assert.Same(root, world.FindNode("Root"));

        var walls = Enumerable.Range(0, 3).Select(_ => root.AddChild("Wall")).ToList();
        foreach (var wall in walls) wall.Tag = "Wall";
        // An inactive node isn't found by its tag.
        walls[1].Active = false;
        Assert.Equal([walls[0], walls[2]], world.FindTagged("Wall"));
    }
}
