/*
 * Checks components that animate materials, cut particle sprites out of a sheet and pass on what a
 * skeleton figure reports. Each test builds its own GameWorld, while the 400 by 200 sheet is
 * shared. Add fills a component's fields by name and only then puts it on the node, and the tests
 * then run frames where time matters and read the result from the material, the sprite or the
 * handler.
 */
using System.Numerics;
using Engine;
using LumoCommon.Core.Common;
using SkiaSharp;
using SPC;

namespace Tests;

public class EffectTests
{
    static readonly Sprite sheet = new(Texture.Of("sheet", SKImage.Create(new SKImageInfo(400, 200))));

    /// <summary>Adds a component with the fields that a file would have filled.</summary>
    static T Add<T>(Node node, params (string Name, object Value)[] fields) where T : Component, new()
    {
        var component = new T();
        // A name that the type doesn't have makes First throw, so a misspelt field fails the test
        // instead of being passed over.
        foreach (var (name, value) in fields) AuthoredMember.Of(typeof(T)).First(member => member.Name == name).Set(component, value);
        return (T)node.Add(component);
    }

    /// <summary>
    /// Cells count from 0 along the rows from the top, while y counts from the bottom. At 0.1 s the
    /// curve gives 5.5, so cell 5: column 1 of the lower row, offset 0.25 and 0. At 0.3 s, past the
    /// last key, it holds 2.5, so cell 2: column 2 of the upper row, offset 0.5 and 0.5.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0.25f, 0)]
    [InlineData(0.3f, 0.5f, 0.5f)]
    public void A_sheet_is_stepped_through_cell_by_cell(float seconds, float x, float y)
    {
        using var game = new GameWorld();
        var image = game.Canvas.AddChild("Echo").Add<Image>();
        image.Sprite = sheet;
        Add<ShaderParamContoroller>(image.Node, ("UVLabel", ShaderUVLabelType._MainTex), ("UVAnime", ShaderUVAnimeType.Atlus),
            ("xTile", 4), ("yTile", 2), ("atlusAnimation", new Curve((0.1f, 5.5f), (0.2f, 2.5f))));
        // A frame without time lets the component start, so that the next one brings it to exactly
        // the given second.
        game.Frames(1, 0);
        game.Frames(1, seconds);
        Assert.Equal((new Vector2(0.25f, 0.5f), new Vector2(x, y)),
            (image.Material!.GetTiling("_MainTex"), image.Material.GetOffset("_MainTex")));
    }

    /// <summary>
    /// A falling number swings; a rising one stays at the top, and one that may not leave its bounds never starts from one.
    /// </summary>
    [Theory]
    [InlineData(ShaderParamColorAnimeType.PingPong, -1f, 0.5f, "0.25 0 0 0.25")]
    [InlineData(ShaderParamColorAnimeType.PingPong, 1f, 0.5f, "0.75 1 1 1")]
    [InlineData(ShaderParamColorAnimeType.Clamp, 1f, 0f, "0 0 0 0")]
    [InlineData(ShaderParamColorAnimeType.Loop, 1f, 0.75f, "1 1.25 1 1.25")]
    public void A_number_of_a_look_keeps_to_its_bounds(ShaderParamColorAnimeType type, float speed, float start, string expected)
    {
        using var game = new GameWorld();
        var image = game.Canvas.AddChild("Card").Add<Image>();
        image.Material = new Material(Look.Find("Dissolve")!);
        // The number is set before the component is added, because the animation goes on from the
        // value it finds in the material.
        image.Material.SetNumber("_Strength", start);
        Add<ShaderParamContoroller>(image.Node, ("ParamLabel", ShaderParamLabelType._Strength),
            ("paramAnimetype", type), ("addNum", speed));
        var seen = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            // Quarter steps are exact in a float, so the texts can be compared. Falling from 0.5
            // gives 0.25 and 0, one more frame at 0 for the turn, then 0.25. The loop may
            // overshoot to 1.25 before it drops back to 1.
            game.Frames(1, 0.25f);
            seen.Add(image.Material.GetNumber("_Strength"));
        }
        Assert.Equal(expected, string.Join(' ', seen));
    }

    /// <summary>
    /// Here cells count from 1, and 0 shows the first as well. Cell 6 of 4 by 2 is column 1 of the
    /// lower row, so x 100 and y 0. In the last case a cell is 200 by 100, and padding takes 10 off
    /// left and right but 5 off top and bottom, the same twentieth of each length.
    /// </summary>
    [Theory]
    [InlineData(4, 2, 6, 0, 100, 0, 100, 100)]
    [InlineData(4, 1, 4, 0, 300, 0, 100, 200)]
    [InlineData(2, 2, 0, 10, 10, 105, 180, 90)]
    public void Particles_show_one_cell_of_a_sheet(int columns, int rows, int cell, int padding, float x, float y,
        float width, float height)
    {
        using var game = new GameWorld();
        var particles = game.Scene.Add("Notes").Add<ParticleSystem>();
        particles.Sprite = sheet;
        Add<ParticleMesh>(particles.Node, ("xTile", columns), ("yTile", rows), ("dispIndex", cell), ("padding", padding));
        Assert.Equal(new Rect(x, y, width, height), particles.Sprite!.Source);
    }

    sealed class Enemy : Component, ISkeletonPlayEventHandler, ISkeletonPlayCompleteHandler
    {
        public readonly List<string> Heard = [];
        public void OnPlayEvent(SkeletonFigure state, int trackIndex, FigureEvent e) => Heard.Add(e.Name);
        public void OnPlayComplete(SkeletonFigure state, int trackIndex, int loopCount) => Heard.Add($"end {loopCount}");
    }

    [Fact]
    public void What_a_figure_reports_reaches_the_view_above_it()
    {
        using var game = new GameWorld();
        var enemy = game.Scene.Add("Enemy").Add<Enemy>();
        var body = enemy.Node.AddChild("Body");
        var figure = body.Add<SkeletonFigure>();
        body.Add<SkeletonEventRelay>();
        body.Add<SkeletonEventDispatcher>();
        body.Add<SkeletonPlayCompleteDispatcher>();
        // The dispatchers need a frame to start listening to the figure before it reports
        // anything.
        game.Frames(1);
        figure.Heard.Invoke(new FigureEvent("Hit", "", 0));
        figure.Completed.Invoke(2);
        Assert.Equal(["Hit", "end 2"], enemy.Heard);
    }
}
