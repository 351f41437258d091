/*
 * Loads a small skeleton figure from a template and checks where its bones stand, what colours are
 * drawn and what it reports. The constructor writes the template into a temporary folder, supplies
 * the pictures from code, builds a world with one camera and copies the figure, so a test starts
 * with a fresh one at rest. A test then starts a clip, lets time pass through world.Step and asks
 * Expect for a bone's place or At for a pixel. Distances in the rig are hundredths of a world
 * unit.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Tests;

public sealed class FigureTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("figures").FullName;
    readonly List<string> problems = [];
    readonly List<string> log = [];
    readonly World world;
    readonly SkeletonFigure figure;

    // a red and a blue square side by side on the one page, 10 units each; their joint is the middle of their lower edge
    const string Puppet = """
        <template name="Puppet">
          <SkeletonFigure rig="Puppet" atlas="Puppet" textures="squares"/>
          <atlas name="Puppet"><page name="Squares" picture="squares"/></atlas>
          <rig name="Puppet">
            <bone name="Root"/>
            <bone name="Arm" in="Root" at="0 100"/>
            <bone name="Hand" in="Arm" at="0 50"/>
            <slot name="Palm" bone="Hand" shows="Red"/>
            <skin name="Other"><slot name="Palm" shows="Blue" at="20 0"/></skin>
            <clip name="Wave" length="1" ease="Linear">
              <bone name="Arm" turn="0:0 0.5:-90 1:0" move="0:0,0 0.5:10,0 1:0,0"/>
              <slot name="Palm" shows="0.5:Blue"/>
              <event at="0.25" call="Clap" with="2.5"/>
            </clip>
            <clip name="Nod" length="0.7"/>
          </rig>
          <rig name="Tall" copyOf="Puppet">
            <bone name="Hand" in="Wrist"/>
            <bone name="Wrist" in="Arm" at="0 80"/>
            <clip name="Wave"><bone name="Wrist" turn="0:0 0.5:90"/></clip>
          </rig>
        </template>
        """;

    public FigureTests()
    {
        // WriteAllText makes no folders, so this one has to exist first.
        Directory.CreateDirectory($"{folder}/templates");
        File.WriteAllText($"{folder}/templates/Puppet.xml", Puppet);
        // Complaints are gathered instead of thrown, so that the end of the constructor can fail
        // on them.
        var files = new ContentFiles(folder) { Complain = problem => problems.Add(problem.ToString()) };
        // The cells have to match what Squares paints: red in the left half, blue from x = 10 on.
        files.Values.Add(_ => new PictureSheet(new PictureShape(20, 10),
            [new PictureCell("Red", 0, 0, 10, 10, -5, -10), new PictureCell("Blue", 10, 0, 10, 10, -5, -10)]));
        files.Values.Add(_ => Texture.Of("squares", Squares()));
        world = new World(files, new QuietDevice(folder));
        world.NewScene("Test").Add("Eye").Add<Camera>().Mask = uint.MaxValue;
        figure = files.Template("Puppet").Copy().Get<SkeletonFigure>()!;
        // A fault in the template shows here, before a test could take it for a wrong pose.
        Assert.Empty(problems);
    }

    public void Dispose()
    {
        // The world was given a device on this folder, so it is shut down before the folder goes.
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    static SKImage Squares()
    {
        using var surface = SKSurface.Create(new SKImageInfo(20, 10));
        surface.Canvas.Clear(SKColors.Red);
        surface.Canvas.DrawRect(10, 0, 10, 10, new SKPaint { Color = SKColors.Blue });
        return surface.Snapshot();
    }

    /// <summary>The colour at a point of the figure, in the rig's units.</summary>
    SKColor At(float x, float y)
    {
        using var bitmap = new SKBitmap(750, 1334);
        using var canvas = new SKCanvas(bitmap);
        world.DrawTo(canvas, 750, 1334);
        // The screen's 1334 rows show 10 world units, so one rig unit is 1334 / 10 / 100 = 1.334
        // pixels. Rows count downwards, which is why y is subtracted from the middle row, 667.
        var pixelsPerUnit = 1334 / 10f / Sprite.UnitsPerWorldUnit;
        return bitmap.GetPixel((int)(375 + x * pixelsPerUnit), (int)(667 - y * pixelsPerUnit));
    }

    /// <summary>
    /// Compares the hand's place in rig units. The distance includes z, so a bone that leaves the
    /// plane fails too.
    /// </summary>
    void Expect(float x, float y, float tolerance = 0.01f)
    {
        var hand = figure.FindBone("Hand")!.Value * Sprite.UnitsPerWorldUnit;
        Assert.True(Vector3.Distance(hand, new Vector3(x, y, 0)) < tolerance, $"{hand}");
    }

    [Fact]
    public void Clips_move_bones_with_all_that_hangs_on_them()
    {
        // At rest the arm's 100 and the hand's 50 add up to 150. The red square stands on that
        // joint from 150 to 160, so 155 is its middle.
        Expect(0, 150);
        Assert.Equal(SKColors.Red, At(0, 155));

        figure.Play("Wave", loop: false);
        // The first step after Play leaves the clip at its start, whatever its length. The next
        // one brings it to 0.5, where the arm is turned by -90 and moved by 10, so the hand lies
        // at 10 + 50 = 60, level with the arm at 100.
        world.Step(0.1f);
        world.Step(0.5f);
        // the arm points to the right, and so does what the hand shows
        Expect(60, 100);
        Assert.Equal(SKColors.Blue, At(65, 100));
        // The turned square reaches from 60 to 70; 55 is on the far side of the joint and has to
        // stay clear.
        Assert.Equal(0, At(55, 100).Alpha);

        // what code gives a slot is seen where the clip leaves it alone
        Assert.True(figure.Show("Palm", "Blue"));
        Assert.Equal("Blue", figure.Shown("Palm"));
        // Wave touches the slot from 0.5 on, so at its start the Blue given by code still holds.
        figure.Play("Wave", loop: false);
        Assert.Equal("Blue", figure.Shown("Palm"));
        figure.Skin = "Other";
        // The skin moves Blue by 20 to the right. That it is found at a height of 155 also shows
        // the arm upright again after Play, without a step.
        Assert.Equal(SKColors.Blue, At(20, 155));
        // Unknown names are answered with false or null, not with an exception.
        Assert.False(figure.Show("Foot", "Red"));
        Assert.Null(figure.FindBone("Foot"));
    }

    [Fact]
    public void A_rig_can_be_a_copy_with_changes()
    {
        // The figure stands in another template than its rig, so the rig has to be found across
        // the files of the folder.
        File.WriteAllText($"{folder}/templates/Other.xml",
            """<template name="Other"><SkeletonFigure rig="Tall" playing="Wave" loop="false"/></template>""");
        var tall = new ContentFiles(folder).Template("Other").Copy().Get<SkeletonFigure>()!;
        // The wrist put in between lengthens the chain to 100 + 80 + 50 = 230 units, which are 2.3
        // in the world.
        Assert.Equal(2.3f, tall.FindBone("Hand")!.Value.Y, 0.001f);
        world.Step(0.1f);
        world.Step(0.5f);
        // what the clip did to the arm it does still
        Assert.Equal(0.9f, tall.FindBone("Hand")!.Value.X, 0.001f);
        // The inherited turn of -90 at the arm and the added 90 at the wrist cancel out. The wrist
        // lies at 10 + 80 = 90, and the hand stands upright above it.
        Assert.Equal(0, tall.TurnOf("Hand"), 0.01f);
    }

    [Fact]
    public void Figures_tell_of_starts_ends_and_events()
    {
        figure.Started.Add(own => log.Add($"start {own.Playing}"));
        figure.Completed.Add(count => log.Add($"end {count}"));
        figure.Heard.Add(heard => log.Add($"{heard.Name} {heard.Value}"));

        // Play is called before this clears the log, so an expected "start" shows that the start
        // is reported by a step and not by Play itself.
        string Frames(int count)
        {
            log.Clear();
            for (var i = 0; i < count; i++) world.Step(0.3f);
            return string.Join(", ", log);
        }

        figure.Play("Wave", loop: true);
        // The six steps stand at 0, 0.3, 0.6, 0.9, 1.2 and 1.5: the event at 0.25 comes with the
        // second, the end with the fifth, and the event of the next round, at 1.25, with the
        // sixth.
        Assert.Equal("start Wave, Clap 2.5, end 1, Clap 2.5", Frames(6));
        figure.Speed = 0;
        Assert.Equal("", Frames(3));
        figure.Speed = 2;
        // At double speed one step leads from 1.5 to 2.1, past the second end but short of the
        // event at 2.25.
        Assert.Equal("end 2", Frames(1));
        figure.Play("Wave", loop: false);
        figure.Speed = 1;
        // Nine steps would reach a second end at 2.0 if the clip still looped.
        Assert.Equal("start Wave, Clap 2.5, end 1", Frames(9));

        // whoever hears of the end may begin the next
        figure.Completed.Add(_ => figure.Play("Wave", loop: false));
        figure.Play("Wave", loop: false);
        // The handler calls Play while the end is being reported, and the new run must neither be
        // lost nor report its start twice.
        Assert.Equal("start Wave, Clap 2.5, end 1, start Wave, Clap 2.5", Frames(7));
        Assert.False(figure.Play("Bow", loop: true));
    }

    [Fact]
    public void Loops_of_odd_lengths_never_stick()
    {
        var ends = 0;
        figure.Completed.Add(count => ends = count);
        figure.Play("Nod", loop: true);
        // The first step stands at 0, and the other 7000 make 70 s, which are 100 rounds of 0.7.
        // Rounding may put the last end one step too late, so 99 passes as well.
        for (var i = 0; i < 7001; i++) world.Step(0.01f);
        Assert.InRange(ends, 99, 100);
    }

    [Fact]
    public void Followers_keep_to_a_bone_and_copies_to_their_textures()
    {
        var glove = figure.Node.AddChild("Hand");
        glove.Position = new Vector3(0, 0, 7);
        var follower = glove.Add<BoneFollower>();
        (follower.Figure, follower.Bone) = (figure, "Hand");
        figure.Node.Position = new Vector3(1, 0, 0);
        figure.Node.Scale = new Vector3(-2, 2, 2);
        world.Step(0.1f);
        // The follower takes x and y from the bone and leaves z alone. The place is relative to
        // the figure's node, so neither its shift nor its mirrored, doubled scale shows in it.
        Assert.Equal(new Vector3(0, 1.5f, 7), glove.Position);

        var copy = figure.Node.Copy();
        copy.Position = Vector3.Zero;
        copy.Scale = Vector3.One;
        // With the first figure hidden, the red pixel can come from the copy alone.
        figure.Node.Active = false;
        world.Step(0.1f);
        Assert.Equal(SKColors.Red, At(0, 155));
        // The copied follower has to point to the copied figure, not to the one it was copied
        // from.
        Assert.Same(copy.Get<SkeletonFigure>(), copy.Children[0].Get<BoneFollower>()!.Figure);
    }

    [Fact]
    public void Seen_from_nearer_in_a_window_a_figure_keeps_its_pixels_until_a_worker_has_drawn_more()
    {
        // The colour tells for which scale the picture was drawn: red up to 0.5 pixels a unit,
        // lime above.
        figure.Textures = [new Texture("red from afar", new Vector2(20, 10), static pixels =>
        {
            using var surface = SKSurface.Create(new SKImageInfo(20, 10));
            surface.Canvas.Clear(pixels > 0.5f ? SKColors.Lime : SKColors.Red);
            return surface.Snapshot();
        })];
        (world.Show, world.Outside.InLockstep) = (static () => { }, true);
        figure.Node.Scale = new Vector3(0.4f);
        world.Step(0);
        // At 0.4 the hand is at 60 and the square reaches up to 64, so 62 is its middle.
        Assert.Equal(SKColors.Red, At(0, 62));

        figure.Node.Scale = Vector3.One;
        Assert.Equal(SKColors.Red, At(0, 155));
        // Until here the old red drawing is shown enlarged. Settling lets the sharper one be
        // finished, and the next shot takes it.
        world.Outside.Settle();
        Assert.Equal(SKColors.Lime, At(0, 155));
    }
}
