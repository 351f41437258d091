/*
 * Checks how tweens and sequences move values over time, when they call back, and what stopping,
 * finishing, pausing and restarting do to them. Tests set up moves on fresh nodes, advance the
 * world frame by frame and compare positions or the log that the callbacks fill. Unlike wall time,
 * these steps have fixed lengths, so the value for a frame can be worked out by hand. Many tests
 * set a linear ease for that reason.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Engine;

namespace Tests;

public class TweenTests
{
    readonly TestWorld test = new();
    readonly List<string> log = [];

    Node Ball() => test.Scene.Add("Ball");

    void Frames(int count, float seconds = 0.1f)
    {
        for (var i = 0; i < count; i++) test.World.Step(seconds);
    }

    [Fact]
    public void Every_ease_leads_from_start_to_end_without_a_jump()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            // The ease stands on both sides so that a failure names it.
            Assert.Equal((ease, 0f, 1f), (ease, Eases.At(ease, 0), Eases.At(ease, 1)));
            var last = 0f;
            for (var i = 1; i <= 2000; i++)
            {
                var now = Eases.At(ease, i / 2000f);
                // A step is 1/2000 of the way, so 0.05 leaves room for steep and swinging eases,
                // up to 100 times the even pace, and still catches a break in the curve.
                Assert.True(MathF.Abs(now - last) < 0.05f, $"{ease} jumps from {last} to {now} at {i / 2000f}");
                last = now;
            }
        }
        // the hurry of In comes late, that of Out early
        Assert.True(Eases.At(Ease.InCubic, 0.3f) < 0.1f);
        Assert.True(Eases.At(Ease.OutCubic, 0.3f) > 0.6f);
    }

    /// <summary>The x of a move from 0 to 10 over 0.2 s, in steps of 0.1 s.</summary>
    [Theory]
    [InlineData(0, LoopType.Restart, "0 5 10 10 10 10")]
    [InlineData(2, LoopType.Restart, "0 5 0 5 10 10")]
    [InlineData(2, LoopType.BackAndForth, "0 5 10 5 0 0")]
    [InlineData(3, LoopType.BackAndForth, "0 5 10 5 0 5 10 10")]
    [InlineData(2, LoopType.Incremental, "0 5 10 15 20 20")]
    [InlineData(Tween.Endless, LoopType.Restart, "0 5 0 5 0 5 0 5")]
    public void Loops(int count, LoopType type, string expected)
    {
        var single = Ball();
        // One run takes two frames: three runs back and forth read 5 10, 5 0, 5 10 and rest at 10,
        // while two incremental ones add up to 20. A count of 0 still plays once.
        single.MoveXTo(10, 0.2f).Ease(Ease.Linear).Loop(count, type);
        var within = Ball();
        // The same move inside a looped sequence has to give the same values; the incremental type
        // is compared for the single tween alone.
        if (type != LoopType.Incremental) new Sequence().Append(within.MoveXTo(10, 0.2f).Ease(Ease.Linear)).Loop(count, type);

        foreach (var x in expected.Split(' '))
        {
            // The first step has no length, so the first expected number is the value at time 0.
            // The test of the frame keeps later returns to 0, as in "0 5 0 5", from getting an
            // empty step too.
            test.World.Step(single.Position.X == 0 && test.World.Frame == 0 ? 0 : 0.1f);
            Assert.Equal(float.Parse(x, CultureInfo.InvariantCulture), single.Position.X, 0.001f);
            if (type != LoopType.Incremental) Assert.Equal(single.Position.X, within.Position.X, 0.001f);
        }
    }

    [Fact]
    public void Starts_from_where_its_object_is_when_the_delay_is_over()
    {
        var ball = Ball();
        ball.MoveXTo(10, 0.2f).Delay(0.2f).Ease(Ease.Linear).Relative();
        // A move without length takes effect in the next frame; it changes x while the other still
        // waits.
        ball.MoveTo(new Vector3(1, 0, 0), 0);
        Frames(1);
        // Set during the delay, so this is the place the relative move has to start from. After
        // 0.3 s it is half done, at 100 + 5, and then ends at 110 with y untouched.
        ball.Position = new Vector3(100, 7, 0);
        Frames(2);
        Assert.Equal(105, ball.Position.X, 0.01f);
        Frames(1);
        Assert.Equal(new Vector3(110, 7, 0), ball.Position);
    }

    [Fact]
    public void The_later_of_two_on_one_value_wins_and_hidden_objects_go_on()
    {
        var ball = Ball();
        ball.MoveXTo(10, 0.5f);
        ball.MoveXTo(-10, 0.5f);
        ball.Active = false;
        // 0.7 s is past the end of both moves, so a first one still at work would show in the
        // final value.
        Frames(7);
        Assert.Equal(-10, ball.Position.X);
    }

    [Fact]
    public void Stopped_and_orphaned_ones_call_nobody_and_finished_ones_everybody()
    {
        var (ball, other, gone) = (Ball(), Ball(), Ball());
        Tween Watched(Node node, string name) =>
            node.MoveXTo(10, 1).OnStart(() => log.Add($"{name} start")).OnComplete(() => log.Add($"{name} end"));
        Watched(ball, "stopped");
        Watched(other, "named").Named("id");
        new Sequence().Append(Watched(gone, "gone")).Call(() => log.Add("gone call"));
        // This sequence has its own move of the node that "named" moves too, so finishing by id
        // and finishing by node can be told apart in the log.
        new Sequence().Append(Watched(other, "first")).Wait(1).Call(() => log.Add("call")).Append(other.ScaleTo(3, 1))
            .OnComplete(() => log.Add("all"));
        var paused = gone.ScaleTo(2, 1);
        paused.Pause();
        Frames(2);
        // The starts were logged during the two frames; from here on the log holds just what the
        // calls below bring about.
        log.Clear();

        gone.Destroy();
        Tween.Stop(ball);
        Tween.Finish("id");
        Tween.Finish(other);
        // Three more seconds give whatever survived a stop or the destroyed node the time to
        // report itself.
        Frames(30);

        Assert.Equal(["named end", "first end", "call", "all"], log);
        // The end of a node ends its paused tweens as well, though they would not have got there
        // by themselves.
        Assert.True(paused.Ended);
        Assert.Equal(new Vector3(3), other.Scale);
        // Stopping leaves the ball on its way, neither put back to 0 nor sent on to 10.
        Assert.InRange(ball.Position.X, 0.1f, 9);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time()
    {
        var ball = Ball();
        // Both moves begin at 0, and the longer one ends the pair at 0.3. The wait leads to 0.4,
        // where the call and the last move follow, up to 0.6. Insert counts from the sequence's
        // start, so the scale comes at 0.1.
        var sequence = new Sequence()
            .Append(ball.MoveXTo(10, 0.2f).OnComplete(() => log.Add("x")))
            .Join(ball.MoveYTo(10, 0.3f).OnComplete(() => log.Add("y")))
            .Wait(0.1f)
            .Call(() => log.Add("call"))
            .Append(ball.MoveXTo(0, 0.2f).OnStart(() => log.Add($"from {ball.Position.X}")))
            .Insert(0.1f, ball.ScaleTo(2, 0).OnComplete(() => log.Add("scale")))
            .OnComplete(() => log.Add("all"));

        var expected = new[] { "scale", "x", "y", "call, from 10", "", "all", "" };
        foreach (var line in expected)
        {
            // A little more than 0.1, so that rounding can't leave a part due at a full tenth to
            // the next frame.
            test.World.Step(0.1001f);
            Assert.Equal(line, string.Join(", ", log));
            log.Clear();
        }
        Assert.True(sequence.Ended);

        sequence.Restart();
        Frames(2);
        // By now 0.2 s have passed: scale and x are done and y is not. The nine paused frames must
        // add nothing.
        sequence.Pause();
        Frames(9);
        Assert.Equal(["scale", "x"], log);
        sequence.Play();
        Frames(9);
        Assert.Equal("all", log[^1]);
    }

    [Fact]
    public void A_finished_tween_takes_a_new_way()
    {
        var bar = test.Canvas.AddChild("Bar").Area!;
        var tween = bar.SizeTo(new Vector2(100, 8), 1).Ease(Ease.Linear);
        Frames(12);
        Assert.True(tween.Ended);
        // Change gives new ends and a new length to the tween that has already ended, and Restart
        // sets it going: 0.2 of 0.4 s lead from 40 to 60.
        tween.Change(new Vector2(40, 8), new Vector2(80, 8), 0.4f);
        tween.Restart();
        Frames(2);
        Assert.Equal(60, bar.SizeDelta.X, 0.01f);
        // Rewinding puts the value back to the new start and leaves the tween at rest, so the
        // three frames change nothing.
        tween.Rewind();
        Frames(3);
        Assert.Equal(40, bar.SizeDelta.X, 0.01f);
    }

    [Fact]
    public void A_step_may_finish_its_own_tween()
    {
        // Declared ahead because the callback has to reach the tween it belongs to.
        Tween<int> tween = null!;
        tween = Tween.Count(0, 100, 1, value =>
        {
            log.Add($"{value}");
            // Finishing calls this same callback once more with 100, which asks to finish again.
            // The log shows that this second request adds neither another value nor another end.
            if (value >= 50) tween.Finish();
        }).Ease(Ease.Linear).OnComplete(() => log.Add("end"));
        Frames(20);
        Assert.Equal(["10", "20", "30", "40", "50", "100", "end"], log);
    }

    [Fact]
    public void Routines_wait_for_tweens_and_go_on_when_one_is_stopped()
    {
        var owner = test.Scene.Add("Owner").Add<Group>();
        IEnumerator Steps()
        {
            yield return owner.FadeTo(0, 0.3f);
            log.Add($"faded {owner.Alpha}");
            yield return owner.FadeTo(1, 10);
            log.Add("stopped");
        }
        owner.Run(Steps());
        Frames(5);
        Assert.Equal(["faded 0"], log);
        // The second fade would take 10 s. Stopping it has to release the routine that waits for
        // it, or the line after the yield would not be reached.
        Tween.Stop(owner);
        Frames(1);
        Assert.Equal("stopped", log[^1]);
    }

    [Fact]
    public void A_path_leads_through_its_points_and_a_punch_back()
    {
        var (ball, fist) = (Ball(), Ball());
        ball.MoveAlong(2, new Vector3(10, 10, 0), new Vector3(20, 0, 0)).Ease(Ease.Linear);
        fist.PunchScale(new Vector3(0.5f), 0.4f, vibrato: 10, elasticity: 0.5f);
        var (least, most) = (1f, 1f);
        for (var i = 0; i <= 10; i++)
        {
            // An empty step and ten of 0.1 make 1 s, half of the path. Its two legs are equally
            // long, so the ball is then at the middle point.
            test.World.Step(i == 0 ? 0 : 0.1f);
            (least, most) = (MathF.Min(least, fist.Scale.X), MathF.Max(most, fist.Scale.X));
        }
        Assert.Equal((10f, 10f), (MathF.Round(ball.Position.X, 2), MathF.Round(ball.Position.Y, 2)));
        Frames(11);
        Assert.Equal(20, ball.Position.X, 0.001f);
        Assert.Equal(1, fist.Scale.X);
        // A punch of 0.5 leads up to 1.5 at most; with an elasticity of 0.5 the swing back is half
        // as wide, down to 0.75.
        Assert.InRange(most, 1.4f, 1.5f);
        Assert.InRange(least, 0.75f, 0.9f);
    }
}
