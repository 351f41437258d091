/*
 * Checks particle systems, the Effect component that picks one of several variants, and the curves
 * that give values over time. The tests build their objects in a TestWorld and move it on in
 * frames of a tenth of a second through Frames, so the expected counts follow from rates, delays
 * and lives.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class EffectTests
{
    static void Frames(TestWorld test, int count)
    {
        for (var i = 0; i < count; i++) test.World.Step(0.1f);
    }

    [Fact]
    public void Particles_are_born_move_and_die()
    {
        var test = new TestWorld();
        // The first frame is used up by the delay. The next three would bear 20 * 0.3 = 6
        // particles and 5 from the burst, but Most holds them to 9. After seven frames the 0.5
        // seconds of birth are over while the last particles still live; four more frames outlast
        // their 0.3 seconds.
        var system = new ParticleSystem
        { Rate = 20, Duration = 0.5f, Life = new(0.3f), Speed = new(10), Direction = new(90), StartDelay = 0.1f, Most = 9 };
        system.Bursts.Add(new ParticleBurst { At = 0.2f, Count = 5 });
        test.Scene.Add("Effect").Add(system);
        Frames(test, 1);
        Assert.Equal((0, true), (system.Count, system.IsPlaying));
        Frames(test, 3);
        Assert.Equal(9, system.Count);
        Frames(test, 3);
        Assert.False(system.IsPlaying);
        Assert.True(system.IsAliveWithChildren);
        Frames(test, 4);
        Assert.False(system.IsAliveWithChildren);
    }

    [Fact]
    public void An_effect_shows_one_variant_and_goes_away_at_its_end()
    {
        var test = new TestWorld();
        var node = new Node("Effect");
        Node[] variants = [node.AddChild("One"), node.AddChild("Two")];
        foreach (var variant in variants) variant.Add(new ParticleSystem { Duration = 0.2f, Rate = 30, Life = new(0.2f) });
        var effect = new Effect { PlayOnEnable = false };
        // Sets the variants by their authored name, the way content would fill them.
        AuthoredMember.Of(typeof(Effect)).First(member => member.Name == "variants").Set(effect, variants.ToList<Node?>());
        node.Add(effect);
        test.Scene.Add(node);

        Assert.True(Effect.IsOver(effect));
        // Variants count from one, so 2 shows the second.
        effect.Play(2);
        Frames(test, 1);
        Assert.Equal((false, true, false), (variants[0].Active, variants[1].Active, Effect.IsOver(effect)));
        Frames(test, 8);
        Assert.True(Effect.IsOver(effect) && !node.IsAlive());
        Assert.True(Effect.IsOver(null));
    }

    /// <summary>
    /// A lone number is constant. At 0.25, halfway between the keys 0:0 and 0.5:1, the value is
    /// 0.5; past the last key its value stays.
    /// </summary>
    [Theory]
    [InlineData("2", 0.5f, 2)]
    [InlineData("0:0 0.5:1 1:0", 0.25f, 0.5f)]
    [InlineData("0:0 0.5:1 1:0", 3, 0)]
    public void Curves_go_from_key_to_key(string text, float time, float value) => Assert.Equal(value, Curve.Parse(text).At(time));

    [Fact]
    public void What_leaves_a_trail_stays_where_it_was_born()
    {
        var test = new TestWorld();
        var node = test.Scene.Add("Star");
        var system = new ParticleSystem { Life = new(9), LeavesTrail = true, Sprite = null };
        node.Add(system);
        system.Emit(1);
        node.Position = new Vector3(50, 0, 0);
        Frames(test, 1);
        // Places are told relative to the node: it moved 50 to the right, so a particle that
        // stayed behind is at -50.
        Assert.Equal(new Vector2(-50, 0), system.PlaceOf(0));
    }
}
