/*
 * Converts degrees about three axes to quaternions and back, where equal turns may return as other
 * angles.
 */
using System.Numerics;

namespace Engine;

/// <summary>Turns in degrees about x, y and z, applied in the order z, x, y.</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion ToQuaternion(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Vector3 FromQuaternion(Quaternion q)
    {
        // Rounding may exceed 1, where Asin would give NaN.
        var sinX = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        // Here y and z turn about one axis, so y takes the whole turn.
        if (MathF.Abs(sinX) > 0.99999f)
            return new Vector3(MathF.CopySign(90, sinX), Positive(2 * MathF.Atan2(q.Y, q.W) / ToRadians), 0);
        var y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
        var z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        return new Vector3(Positive(MathF.Asin(sinX) / ToRadians), Positive(y / ToRadians), Positive(z / ToRadians));
    }

    static float Positive(float degrees)
    {
        // The remainder keeps its sign: -90 becomes 270, but -0.00005 becomes 0 instead of nearly
        // 360.
        var turned = degrees % 360;
        return turned < -0.0001f ? turned + 360 : MathF.Max(turned, 0);
    }
}
