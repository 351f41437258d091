using SkiaSharp;

namespace Engine;

/// <summary>What a window shows beside the game: a picture on the left, its mirror image on the right, and plain colour beyond.</summary>
/// <param name="draw">Asked once, and only by a window that has room for the picture.</param>
sealed class Surround(Func<SKImage?> draw) : IDisposable
{
    // less is a rounding of the window's size, not a margin
    const float LeastWidth = 4;

    static readonly SKColor plain = new(0x24, 0x18, 0x4a);

    readonly Lazy<SKImage?> picture = new(draw);
    readonly SKPaint copy = new() { BlendMode = SKBlendMode.Src };

    /// <param name="game">The game's place, in the middle of the canvas.</param>
    /// <param name="kept">The margins are still there. Without a graphics card they would take a third of a wide window's frame.</param>
    public void Paint(SKCanvas canvas, Rect game, bool kept)
    {
        canvas.Save();
        if (kept) canvas.ClipRect(SKRect.Create(game.X, game.Y, game.Width, game.Height));
        canvas.Clear(plain);
        canvas.Restore();
        if (kept || game.X < LeastWidth || picture.Value is not { } side) return;
        var width = side.Width * game.Height / side.Height;
        // a pixel under the game, so that no seam shows
        var left = SKRect.Create(game.X + 1 - width, game.Y, width, game.Height);
        canvas.DrawImage(side, left, new SKSamplingOptions(SKFilterMode.Linear), copy);
        canvas.Save();
        canvas.Scale(-1, 1, game.X + game.Width / 2, 0);
        canvas.DrawImage(side, left, new SKSamplingOptions(SKFilterMode.Linear), copy);
        canvas.Restore();
    }

    public void Dispose()
    {
        if (picture.IsValueCreated) picture.Value?.Dispose();
        copy.Dispose();
    }
}
