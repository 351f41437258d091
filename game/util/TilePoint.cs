/*
 * A tile's two coordinates, compared by value though they can be changed.
 */
namespace Duzoru.Util;

public sealed class TilePoint(int x = 0, int y = 0) : IEquatable<TilePoint>
{
    public int XTile { get; set; } = x;
    public int YTile { get; set; } = y;

    [Spare] public static TilePoint InvalidPoint => new(-1, -1);

    public TilePoint Clone() => new(XTile, YTile);

    public static bool operator ==(TilePoint? a, TilePoint? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(TilePoint? a, TilePoint? b) => !(a == b);

    public bool Equals(TilePoint? other) => other is not null && (XTile, YTile) == (other.XTile, other.YTile);
    public override bool Equals(object? other) => Equals(other as TilePoint);
    /// <summary>
    /// (1, 2) and (2, 1) both give 3, which Equals then tells apart. Changing a point that serves
    /// as a key would make it unfindable.
    /// </summary>
    public override int GetHashCode() => XTile ^ YTile;
    public override string ToString() => $"x: {XTile}  y: {YTile}";
}
