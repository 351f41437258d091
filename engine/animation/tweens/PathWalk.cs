using System.Numerics;

namespace Engine;

/// <summary>
/// An object's way along a Catmull-Rom curve through given points, at an even pace however far apart they lie.
/// </summary>
sealed class PathWalk(Node node, Vector3[] points, bool inWorld)
{
    const int StepsPerPoint = 10;

    // from the start through all points; then how far along the curve each small step ends
    readonly Vector3[] way = [default, .. points];
    readonly float[] distances = new float[points.Length * StepsPerPoint + 1];

    Vector3 Place
    {
        get => inWorld ? node.WorldPosition : node.Position;
        set
        {
            if (inWorld) node.WorldPosition = value;
            else node.Position = value;
        }
    }

    public Tween<float> Over(float seconds) => new OwnedTween<PathWalk, float>(this,
        static walk => walk.Begin(), static (walk, part) => walk.Place = walk.At(part), Mix.Float, 1, seconds).On(node);

    float Begin()
    {
        way[0] = Place;
        var last = way[0];
        for (var i = 1; i < distances.Length; i++)
        {
            var point = Curve((float)i / StepsPerPoint);
            distances[i] = distances[i - 1] + Vector3.Distance(last, point);
            last = point;
        }
        return 0;
    }

    Vector3 At(float part)
    {
        var distance = Math.Clamp(part, 0, 1) * distances[^1];
        var found = Array.BinarySearch(distances, distance);
        var step = Math.Clamp(found < 0 ? ~found : found, 1, distances.Length - 1);
        var length = distances[step] - distances[step - 1];
        var inside = length > 0 ? (distance - distances[step - 1]) / length : 1;
        return Curve((step - 1 + inside) / StepsPerPoint);
    }

    /// <summary>Passes point n of the way at n.</summary>
    Vector3 Curve(float at)
    {
        var index = Math.Min((int)at, way.Length - 2);
        var t = at - index;
        var (a, b) = (way[index], way[index + 1]);
        // at both ends, a point mirrored beyond the end gives the direction
        var before = index > 0 ? way[index - 1] : 2 * a - b;
        var after = index + 2 < way.Length ? way[index + 2] : 2 * b - a;
        var slope = b - before;
        var bend = 2 * before - 5 * a + 4 * b - after;
        var twist = 3 * (a - b) + after - before;
        return 0.5f * (2 * a + slope * t + bend * t * t + twist * t * t * t);
    }
}
