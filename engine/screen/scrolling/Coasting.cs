using System.Numerics;

namespace Engine;

/// <summary>How a content moves that nobody holds: it runs out slowly, and swings back from beyond its ends.</summary>
sealed class Coasting
{
    /// <summary>What a second leaves of the speed.</summary>
    const float Slowing = 0.135f;

    /// <summary>How hard it is drawn back; higher is faster.</summary>
    const float Spring = 16;

    /// <summary>As good as there: places in very long lists are no more exact than that.</summary>
    const float Near = 0.25f;

    public Vector2 Velocity;

    /// <summary>Learns the speed from a drag, smoothed, since fingers and frames are uneven.</summary>
    public void Watch(Vector2 step, float seconds)
    {
        if (seconds > 0) Velocity = Vector2.Lerp(Velocity, step / seconds, MathF.Min(seconds * 12, 1));
    }

    /// <param name="home">The way back to the nearest end; nothing while it's within them.</param>
    /// <returns>How far it moves.</returns>
    public Vector2 Step(Vector2 home, float seconds) => new(Step(home.X, ref Velocity.X, seconds), Step(home.Y, ref Velocity.Y, seconds));

    static float Step(float home, ref float velocity, float seconds)
    {
        if (MathF.Abs(home) < Near)
        {
            velocity *= MathF.Pow(Slowing, seconds);
            if (MathF.Abs(velocity) < 1) velocity = 0;
            return velocity * seconds;
        }
        // a spring that comes to rest without swinging through, exact for frames of any length
        var (away, fading) = (-home, MathF.Exp(-Spring * seconds));
        var drive = velocity + Spring * away;
        var next = (away + drive * seconds) * fading;
        velocity = (velocity - Spring * drive * seconds) * fading;
        if (MathF.Abs(next) >= 0.5f || MathF.Abs(velocity) >= 20) return next - away;
        velocity = 0;
        return home;
    }

    /// <summary>The further beyond the end, the less it follows the finger.</summary>
    public static Vector2 Stretch(Vector2 beyond, Vector2 window) => new(Stretch(beyond.X, window.X), Stretch(beyond.Y, window.Y));

    static float Stretch(float beyond, float window) =>
        beyond == 0 ? 0 : MathF.CopySign(window * (1 - 1 / (MathF.Abs(beyond) * 0.55f / window + 1)), beyond);
}
