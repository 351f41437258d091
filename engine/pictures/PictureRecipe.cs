using System.Globalization;

namespace Engine;

// A picture in words short enough to send: a drawing, the size in units that it is wanted in, and values for slots that the
// drawing leaves open. "member/plate", "card/19/water/3 240x320", "member/plate 300x80 name=霧原しずく"; tabs stand between.
public sealed record PictureRecipe(string Drawing, PictureFrame? Frame = null, params (string Slot, string Value)[] Values)
{
    public static PictureRecipe Parse(string text)
    {
        var words = text.Split('\t');
        var frame = words.Skip(1).FirstOrDefault(word => !word.Contains('='));
        return new(words[0], frame is null ? null : PictureFrame.Parse(frame),
            [.. words.Skip(1).Where(word => word.Contains('=')).Select(word => word.Split('=', 2)).Select(pair => (pair[0], pair[1]))]);
    }

    public override string ToString() =>
        string.Join('\t',
            [Drawing, .. Frame is null ? [] : new[] { Frame.ToString() }, .. Values.Select(value => $"{value.Slot}={value.Value}")]);
}

// The drawing fills the frame from the top: all of it, or only a part of its height.
public sealed record PictureFrame(int Width, int Height, int Filled)
{
    public PictureFrame(int width, int height) : this(width, height, height) { }

    public static PictureFrame Parse(string text) =>
        text.Split('x').Select(number => int.Parse(number, CultureInfo.InvariantCulture)).ToArray() is [var width, var height, var filled]
            ? new(width, height, filled) : throw new FormatException($"\"{text}\" is no frame");

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Width}x{Height}x{Filled}");
}
