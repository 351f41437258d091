using Engine;

/// <summary>How far a page keeps from the screen's edges, in pixels.</summary>
public readonly record struct WebViewEdgeInsets(int top, int left, int bottom, int right)
{
    /// <summary>The same frame as a size, hung from that side or corner.</summary>
    public WebViewLayout.Size ToSize(WebViewLayout.Anchor anchor)
    {
        var screen = World.Current.ScreenSize;
        return new(anchor, (int)screen.X - left - right, (int)screen.Y - top - bottom,
            Offset(left, right, anchor.HasFlag(WebViewLayout.Anchor.Left), anchor.HasFlag(WebViewLayout.Anchor.Right)),
            Offset(top, bottom, anchor.HasFlag(WebViewLayout.Anchor.Top), anchor.HasFlag(WebViewLayout.Anchor.Bottom)));
    }

    static int Offset(int before, int after, bool atStart, bool atEnd) => atStart ? before : atEnd ? after : before - (before + after) / 2;
}

/// <summary>The frames of pages, which are laid over the screen in its own pixels.</summary>
public static class WebViewLayout
{
    [Flags]
    public enum Anchor { Center = 0, Top = 1, Bottom = 2, Left = 4, TopLeft = 5, BottomLeft = 6, Right = 8, TopRight = 9, BottomRight = 10 }

    public enum ScaleMode { ByInsets = 0, BySize = 1 }

    /// <summary>The offsets lead from the anchor's side into the screen; from its middle to the right and downwards.</summary>
    public sealed class Size(Anchor anchor, int width, int height, int offsetX = 0, int offsetY = 0)
    {
        public int Height { get; set; } = height;
        public int Width { get; set; } = width;
        public int OffsetX { get; set; } = offsetX;
        public int OffsetY { get; set; } = offsetY;
        public Anchor Anchor { get; set; } = anchor;

        (int, int, int, int, Anchor) Values => (Height, Width, OffsetX, OffsetY, Anchor);

        /// <summary>Takes the other's values over.</summary>
        public void Clone(Size other) => (Height, Width, OffsetX, OffsetY, Anchor) = other.Values;

        public static bool operator ==(Size? a, Size? b) => a?.Values == b?.Values;
        public static bool operator !=(Size? a, Size? b) => !(a == b);
        public override bool Equals(object? other) => this == other as Size;
        public override int GetHashCode() => Height + Width + OffsetX + OffsetY;
        public override string ToString() => $"h = {Height}, w = {Width}, ox = {OffsetX}, oy = {OffsetY}, anchor = {Anchor}";

        public WebViewEdgeInsets ToInsets()
        {
            var screen = World.Current.ScreenSize;
            var (left, right) = Insets((int)screen.X, Width, OffsetX, Anchor.HasFlag(Anchor.Left), Anchor.HasFlag(Anchor.Right));
            var (top, bottom) = Insets((int)screen.Y, Height, OffsetY, Anchor.HasFlag(Anchor.Top), Anchor.HasFlag(Anchor.Bottom));
            return new(top, left, bottom, right);
        }

        static (int Before, int After) Insets(int room, int length, int offset, bool atStart, bool atEnd)
        {
            var free = room - length;
            var before = atStart ? offset : atEnd ? free - offset : offset + free / 2;
            return (before, free - before);
        }
    }
}
