/*
 * Searches sources, pages, templates and scenes as plain text, and checks that what they name
 * exists in the content or the call book. Each test takes its names from Named and looks them up
 * in one place. Only names written out in a form that the pattern knows are seen; one put together
 * at run time is not.
 */
using System.Text.RegularExpressions;
using App;
using Engine;
using Server;

namespace Tests.Content;

/// <summary>What the code names in plain texts is only missed when a player gets there, unless these look for it first.</summary>
public class NamesInCodeTests
{
    static readonly string code = TextOf("game", "*.cs"), pages = TextOf("content/pages", "*.html");

    [Fact]
    public void Cues_lie_in_the_sheets_that_are_named_with_them()
    {
        var cues = new CueNames(new SoundFolder(Path.Combine(GameContent.Folder, "sounds")));
        // The match still has the quotes in its middle: login/a", "b becomes "login/a b" for Read,
        // which fails the test by throwing.
        Assert.All(Named(code, """\("(login/\w+", "\w+)"\)"""), pair => cues.Read(pair.Replace("\", \"", " ", StringComparison.Ordinal)));
    }

    [Fact]
    public void Popups_have_their_templates()
    {
        var templates = Directory.EnumerateFiles(Path.Combine(GameContent.Folder, "templates"), "*.xml", SearchOption.AllDirectories);
        // A popup is named either right in the call or in a constant whose name ends in PopupName
        // or PopupPartsName.
        var opened = Named(code, """OnShowPopup\("(\w+)",""").Union(Named(code, """Popup(?:Parts)?Name = "(\w+)";"""));
        Assert.Empty(opened.Except(templates.Select(Path.GetFileNameWithoutExtension)));
    }

    [Fact]
    public void Pages_are_answered_or_lie_in_the_folder()
    {
        // a gallery shows with this one how a missing page looks
        var paths = Named(code + pages + TextOf("content/templates", "*.xml") + TextOf("content/scenes", "*.xml"), """["=](/web/[\w/]+)""")
            .Except(["/web/nowhere"]);
        // A path that no call answers must be a page: /web/help/top needs pages/help/top.html.
        Assert.All(paths, path => Assert.True(
            CallBook.All.ContainsKey(path) || File.Exists(Path.Combine(GameContent.Folder, "pages", $"{path["/web/".Length..]}.html"))));
    }

    [Fact]
    public void Pictures_of_pages_are_drawn()
    {
        var pictures = new PictureStore(Path.Combine(GameContent.Folder, "pictures"), static _ => { });
        Assert.All(Named(pages, """src="picture:([^"]+)"""), name => Assert.True(pictures.Has(name)));
    }

    static string[] Named(string text, string pattern)
    {
        string[] names = [.. Regex.Matches(text, pattern).Select(static match => match.Groups[1].Value).Distinct()];
        // A pattern that no longer fits the code would find nothing, and the checks would pass on
        // an empty list.
        Assert.NotEmpty(names);
        return names;
    }

    static string TextOf(string folder, string files) => string.Concat(
        Directory.EnumerateFiles(Path.Combine(Played.Repository, folder), files, SearchOption.AllDirectories).Select(File.ReadAllText));
}
