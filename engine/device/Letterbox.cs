using System.Numerics;

namespace Engine;

/// <summary>Where the screen that the game is told of lies in a window of another shape: as large as it fits, in the middle.</summary>
/// <param name="Window">The window's size in whatever unit the points to convert have.</param>
readonly record struct Letterbox(Vector2 Screen, Vector2 Window)
{
    public float Scale => MathF.Min(Window.X / Screen.X, Window.Y / Screen.Y);

    Vector2 Corner => (Window - Screen * Scale) / 2;

    /// <summary>
    /// The place in a window of pixels, y downwards. It covers whole ones: one that it covered in part would mix the game with whatever
    /// was there, and be left as a line along the edge.
    /// </summary>
    public Rect Place
    {
        get
        {
            var (x, y) = (MathF.Max(0, MathF.Floor(Corner.X)), MathF.Max(0, MathF.Floor(Corner.Y)));
            return new(x, y, Window.X - x * 2, Window.Y - y * 2);
        }
    }

    /// <summary>From the window, y downwards, to the screen, y upwards.</summary>
    public Vector2 ToScreen(Vector2 point)
    {
        var inside = (point - Corner) / Scale;
        return new Vector2(inside.X, Screen.Y - inside.Y);
    }

    /// <summary>A rectangle of the screen, y upwards, as the window counts it: (X, Y) is its upper left corner.</summary>
    public Rect ToWindow(Rect area) =>
        new(Corner.X + area.X * Scale, Corner.Y + (Screen.Y - area.Top) * Scale, area.Width * Scale, area.Height * Scale);
}
