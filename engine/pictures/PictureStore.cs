using System.Collections.Concurrent;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

// Every picture of the game by its name: "ui/button/main" is the drawing content/pictures/ui/button/main.svg, and
// "member/19/smile" is member.svg with two arguments (PictureComposer tells how drawings are put together).
// One unit of a drawing is one unit of the 750 wide canvas; the scale says how many pixels that is in this window.
// All of it may be used from any thread: a card takes some 40 ms to draw, so lists let workers do it.
public sealed class PictureStore(PictureFiles files, Action<string> log)
{
    private readonly PictureSources sources = new(files);
    private readonly ConcurrentDictionary<string, (string Text, PictureShape Shape)?> composed = [];

    public PictureStore(string folder, Action<string> log) : this(PictureFiles.In(folder), log) { }

    // Where Get finds what an earlier run has drawn.
    public KeptPixels? Kept { get; init; }

    // The drawings; those that take arguments without them.
    public IEnumerable<string> Names => sources.Drawings();

    public bool Has(string name) => Composed(name) is not null;

    public PictureShape Shape(string name) => Composed(name)?.Shape ?? Placeholder.Shape;

    // The named cells of a sheet of parts, such as avatar/head/19.
    public IReadOnlyList<PictureCell> Cells(string name) => Text(name) is { } text ? PictureCell.Read(XElement.Parse(text)) : [];

    // The picture as one plain SVG that needs no other file: what is hashed, sent and kept.
    public string? Text(string name) => Composed(name)?.Text;

    // The same for a recipe. Nothing is remembered: there are thousands, and whoever wants one keeps its pixels.
    public string? Text(PictureRecipe recipe) => Compose(recipe)?.Text;

    // Draws it anew each time: whoever shows it keeps it. A missing or broken picture is logged and answered with a placeholder.
    public SKImage Get(string name, float scale = 1) =>
        Composed(name) is { } picture
            ? Kept?.Draw(picture.Text, scale) ?? Draw(picture.Text, scale) ?? Broken(name, scale)
            : Placeholder.Draw(scale);

    // Draws what Text gave, perhaps on another machine; null when the text is no drawing.
    public static SKImage? Draw(string text, float scale = 1) => PictureDrawing.Draw(text, scale);

    // Everything that is wrong in the folder: each drawing is composed and drawn with each row of the tables that it takes.
    public IEnumerable<PictureException> Check() => new PictureCheck(sources).Run();

    private (string Text, PictureShape Shape)? Composed(string name) => composed.GetOrAdd(name, name => Compose(new PictureRecipe(name)));

    private (string Text, PictureShape Shape)? Compose(PictureRecipe recipe)
    {
        try
        {
            var (svg, shape) = new PictureComposer(sources).Compose(recipe);
            return (svg.ToString(SaveOptions.DisableFormatting), shape);
        }
        catch (Exception error) when (error is PictureException or IOException)
        {
            log($"Picture {recipe.Drawing}: {error.Message}");
            return null;
        }
    }

    private SKImage Broken(string name, float scale)
    {
        log($"Picture {name}: could not be drawn");
        return Placeholder.Draw(scale);
    }

    private static class Placeholder
    {
        public static readonly PictureShape Shape = new(96, 96);

        // a small sleeping echo: drawn here, as it stands in for missing files
        private const string Svg = """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">
              <rect x="3" y="3" width="90" height="90" rx="20" fill="#f6eefc" stroke="#d9c8ea" stroke-width="3" stroke-dasharray="9 7"/>
              <path d="M48 26c3-9 12-12 18-9-1 7-8 12-18 9z" fill="#9fd9ae"/>
              <circle cx="48" cy="52" r="26" fill="#fff" stroke="#c9b4de" stroke-width="3"/>
              <path d="M33 50q5 5 10 0M53 50q5 5 10 0M45 60q3 3 6 0" fill="none" stroke="#8a7796" stroke-width="3" stroke-linecap="round"/>
              <circle cx="32" cy="58" r="4" fill="#ffc4d6"/><circle cx="64" cy="58" r="4" fill="#ffc4d6"/>
            </svg>
            """;

        public static SKImage Draw(float scale) => PictureDrawing.Draw(Svg, scale)!;
    }
}
