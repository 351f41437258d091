using System.Numerics;

namespace Engine;

/// <summary>A component that knows how much room its contents take, such as a text.</summary>
public interface IMeasured
{
    /// <param name="width">As wide as it may become; endless to learn how wide it would like to be.</param>
    Vector2 Measure(float width);
}
