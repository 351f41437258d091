using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// What it takes to find a drawing's kept pixels. A card's text is too long to hold on to, and putting it together makes a megabyte
/// of garbage: a list that scrolls back shouldn't have to.
/// </summary>
/// <param name="Text">Puts it together again, on any thread.</param>
public sealed record KnownDrawing(string Hash, Vector2 Size, Func<string?> Text)
{
    /// <summary>Nothing when there is no such drawing.</summary>
    public static KnownDrawing? Of(Func<string?> text) => text() is { } svg ? new(HashOf(svg), PictureShape.Of(svg).Size, text) : null;

    internal static string HashOf(string svg) => Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(svg)));
}
