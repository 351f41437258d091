/*
 * Reads two curves each frame at the share of life that has passed, and scales the form kept at
 * creation by them, so that one frame's scale never builds on the last.
 */
using System.Numerics;
using Engine;

/// <summary>Stretches the pictures of a particle system over the life of its first particles.</summary>
public sealed class ParticleMeshScaleCurve : Component
{
    [Authored(Optional = true)] Curve scaleX = Curve.One, scaleY = Curve.One;

    ParticleSystem ParticleSystemCP = null!;
    Matrix3x2 original;
    Vector2 preScale = Vector2.One;
    double startTime;

    protected override void OnCreated()
    {
        ParticleSystemCP = Get<ParticleSystem>() ?? throw new InvalidOperationException($"{Path} needs a ParticleSystem beside it");
        original = ParticleSystemCP.Form;
    }

    /// <summary>
    /// Enabling it again restarts the curves; until the delay is over the share below is negative.
    /// </summary>
    protected override void OnEnabled() => startTime = World.Now + ParticleSystemCP.StartDelay;

    protected override void OnFrame()
    {
        var part = (float)(World.Now - startTime) / ParticleSystemCP.Life.To;
        var scale = new Vector2(scaleX.At(part), scaleY.At(part));
        // Starts from one, which is the untouched form, so the system is written to only when the
        // scale changes.
        if (scale == preScale) return;
        preScale = scale;
        ParticleSystemCP.Form = original * Matrix3x2.CreateScale(scale);
    }
}
