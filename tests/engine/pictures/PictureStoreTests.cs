/*
 * Checks how a picture store turns SVG files and XML tables into images, shapes, cells and
 * messages. Each test writes its own small files with Store into a temporary folder and asks the
 * store that comes back. Messages go to the shared log, so a test can also prove that nothing was
 * reported. xUnit makes a new instance for each test, so folder and log start empty, and Dispose
 * deletes the folder afterwards.
 */
using Engine;
using SkiaSharp;

namespace Tests;

public sealed class PictureStoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pictures").FullName;
    private readonly List<string> log = [];

    public void Dispose() => Directory.Delete(folder, true);

    private PictureStore Store(params (string File, string Text)[] files)
    {
        foreach (var (file, text) in files)
        {
            var path = Path.Combine(folder, file);
            // File names may hold folders, as in parts/half.svg, and writing fails unless these
            // exist.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
        return new PictureStore(folder, log.Add);
    }

    /// <summary>
    /// With the default view box a picture at scale 1 is 10 by 10, so drawing units and pixels
    /// agree.
    /// </summary>
    private static string Svg(string inside, string attributes = "viewBox=\"0 0 10 10\"") =>
        $"""<svg xmlns="http://www.w3.org/2000/svg" {attributes}>{inside}</svg>""";

    private static SKColor Pixel(SKImage image, int x, int y)
    {
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.GetPixel(x, y);
    }

    [Fact]
    public void Draws_the_view_box_and_nothing_beyond_it_at_the_wanted_scale()
    {
        var store = Store(("ui/box.svg", Svg("""<rect x="-50" y="5" width="200" height="90" fill="#ff0000"/>""",
            "viewBox=\"0 0 10 20\" data-border=\"1 2 3 4\" data-pivot=\"0 1\"")));
        // At 1.5 the 10 by 20 box becomes 15 by 30 pixels. The rectangle begins at 5 * 1.5 = 7.5,
        // so row 3 is empty and row 20 red; its sides reach beyond the box without widening the
        // image.
        var image = store.Get("ui/box", 1.5f);
        Assert.Equal((15, 30), (image.Width, image.Height));
        Assert.Equal((SKColors.Empty, SKColors.Red), (Pixel(image, 7, 3), Pixel(image, 7, 20)));
        Assert.Equal(new PictureShape(10, 20, 1, 2, 3, 4, 0, 1), store.Shape("ui/box"));
    }

    [Fact]
    public void A_recipe_fills_slots_from_its_arguments_their_rows_and_its_parts()
    {
        // In member/1 the 1 picks the row of people.xml, which gives $hair and $hat, while $size
        // falls back to 5. $fill comes from the attribute of the part, $red from the palette. Row
        // 1 names the hat none, which has no file, and still nothing may be logged.
        var store = Store(
            ("palette.xml", """<p><slot id="red" value="#ff0000"/></p>"""),
            ("people.xml", """<p><row id="1" hair="#00ff00" hat="none"/><row id="2" hair="#0000ff" hat="cap"/></p>"""),
            ("parts/half.svg", Svg("""<defs><linearGradient id="a"><stop stop-color="$fill"/></linearGradient></defs>"""
                + """<rect width="5" height="10" fill="url(#a)"/>""")),
            ("hats/cap.svg", Svg("""<rect width="10" height="2" fill="$red"/>""")),
            ("member.svg", Svg("""
                <takes name="member" from="people"/><takes name="size" default="5"/>
                <part name="parts/half" fill="$hair"/>
                <part name="parts/half" fill="#ffffff" transform="translate($size 0)"/>
                <part name="hats/$hat"/>
                """)));
        var first = store.Get("member/1");
        var second = store.Get("member/2");
        // Both halves define a gradient with the id a. Green on the left and white on the right
        // show that the two don't mix.
        Assert.Equal((new SKColor(0, 255, 0), SKColors.White), (Pixel(first, 2, 1), Pixel(first, 7, 1)));
        // The cap covers the two top rows, so the hair is read further down, at row 6.
        Assert.Equal((new SKColor(0, 0, 255), SKColors.Red), (Pixel(second, 2, 6), Pixel(second, 7, 1)));
        // Naming the default size of 5 must give the same text as leaving it out.
        Assert.Equal(store.Text("member/2"), new PictureStore(folder, log.Add).Text("member/2/5"));
        Assert.NotNull(PictureStore.Draw(store.Text("member/1")!)); // stands alone, without the folder
        Assert.Empty(log);
    }

    [Fact]
    public void A_sheet_tells_where_its_cells_stand_and_shows_each_only_through_its_window()
    {
        // Face shows the part of its drawing from (100, 50), 4 wide. The rectangle reaches far
        // beyond that, but pixel 5 lies right of the window and stays empty.
        var store = Store(("sheet.svg", Svg("""
            <svg id="Face" x="0" y="0" width="4" height="10" viewBox="100 50 4 10">
              <rect x="90" y="40" width="90" height="90" fill="#ff0000"/></svg>
            <svg id="Eye_Op" x="6" y="2" width="4" height="4" viewBox="0 0 4 4"/>
            """)));
        Assert.Equal([new("Face", 0, 0, 4, 10, 100, 50), new PictureCell("Eye_Op", 6, 2, 4, 4, 0, 0)], store.Cells("sheet"));
        Assert.Equal((SKColors.Red, SKColors.Empty), (Pixel(store.Get("sheet"), 3, 5), Pixel(store.Get("sheet"), 5, 5)));
    }

    [Fact]
    public void What_is_missing_or_broken_is_told_once_and_replaced()
    {
        var store = Store(("broken.svg", "<svg>\n<oops"), ("outside.svg", Svg("<rect/>")));
        // ../outside leads out of the folder, and outside/9 hands an argument to a picture that
        // takes none. Each name is asked for three times but logged once; its replacement is 96
        // wide and follows the scale.
        foreach (var name in new[] { "missing", "broken", "../outside", "outside/9" })
        {
            Assert.Equal(96, store.Get(name).Width);
            Assert.Equal(192, store.Get(name, 2).Width);
            Assert.False(store.Has(name));
        }
        Assert.Equal(4, log.Count);
    }

    [Theory]
    [InlineData("""<rect width="3" height="3" fill="$nobody"/>""", "a.svg(3): nothing gives $nobody a value")]
    [InlineData("""<part name="ui/gone"/>""", "a.svg(3): no picture is named \"ui/gone\"")]
    [InlineData("""<part name="a"/>""", "a.svg(3): \"a\" holds itself")]
    [InlineData("""<part name="b/3"/>""", "a.svg(3): rows.xml has no row \"3\"")]
    [InlineData("""<g fill="#123456"/>""", "a.svg(1): a is drawn as nothing")]
    [InlineData("""<takes name="x" from="gone"/>""", "a.svg(1): a.svg needs a value for x")]
    [InlineData("""<takes name="x" from="twice"/>""", "twice.xml(2): each row needs an id of its own")]
    [InlineData("<g>", "a.svg(4): ")]
    public void The_check_names_file_and_line(string line, string fault)
    {
        // The doubled id in twice.xml lies there in every case but is told only when a recipe
        // takes rows from it; otherwise Single would find two messages.
        var store = Store(("a.svg", Svg($"\n\n{line}\n")), ("rows.xml", """<r><row id="1"/></r>"""),
            ("twice.xml", "<r><row id=\"1\"/>\n<row id=\"1\"/></r>"),
            ("b.svg", Svg("""<takes name="row" from="rows"/><circle r="5"/>""")));
        Assert.StartsWith(fault, Assert.Single(store.Check()).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void All_pictures_of_the_game_can_be_drawn()
    {
        var content = AppContext.BaseDirectory;
        // Climbs from the build output to the first folder above it that holds content/pictures,
        // so the test has to run somewhere below that folder.
        while (!Directory.Exists(Path.Combine(content, "content/pictures")))
            content = Path.GetDirectoryName(content)!;
        Assert.Empty(new PictureStore(Path.Combine(content, "content/pictures"), log.Add).Check().Select(fault => fault.Message));
    }
}
