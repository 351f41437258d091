/*
 * Checks that a film screen reports each finished, skipped or failed showing once, and that
 * malformed films are refused. The told list gathers the answers over the whole first test, so
 * each assertion also proves that nothing extra came before it.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class FilmTests
{
    [Fact]
    public void A_film_answers_once_at_its_end_or_when_it_cannot_be_shown()
    {
        var test = new TestWorld();
        var file = Path.GetTempFileName();
        File.WriteAllText(file, """<film length="1"><text from="0.2" to="0.8">あ</text></film>""");
        var node = test.Canvas.AddChild("Screen");
        node.Area!.Size = new Vector2(750, 400);
        var screen = node.Add<FilmScreen>();
        var told = new List<bool>();

        screen.Play("/no/such/film", told.Add);
        // The failure is told within Play itself, before a frame has passed.
        Assert.Equal((FilmStatus.Failed, false), (screen.Status, told.Single()));
        screen.Play(file, told.Add);
        for (var i = 0; i < 12; i++) test.World.Step(0.1f);
        Assert.Equal([false, true], told);

        // Stop ends a showing without an answer, so these two plays add a single true, the one
        // from Skip.
        screen.Play(file, told.Add);
        screen.Stop();
        screen.Play(file, told.Add);
        screen.Skip();
        test.World.Step(0.1f);
        test.World.Step(0.1f);
        Assert.Equal([false, true, true], told);

        // whoever waits for a film that nobody can see would wait for ever
        screen.Play(file, told.Add);
        node.Active = false;
        screen.Play(file, told.Add);
        Assert.Equal([false, true, true, false, false], told);
        File.Delete(file);
    }

    /// <summary>
    /// Throws accepts the exact type alone, so an XmlException escaping from the first row would
    /// fail the test.
    /// </summary>
    [Theory]
    [InlineData("nonsense")]
    [InlineData("<film length=\"0\"/>")]
    [InlineData("<film length=\"5\"><script/></film>")]
    [InlineData("<film length=\"5\"><text place=\"1\">x</text></film>")]
    public void What_is_no_film_is_refused(string text) => Assert.Throws<FormatException>(() => Film.Read(text));
}
