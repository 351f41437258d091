/*
 * Checks that preferences survive in their file and that a damaged file doesn't stop them.
 */
using Engine;

namespace Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama");

    /// <summary>
    /// Hides System.IO.File within this class, which is why that one is written in full below.
    /// </summary>
    string File => Path.Combine(folder.FullName, "preferences.json");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void Texts_and_numbers_outlive_their_process()
    {
        var preferences = new Preferences(File);
        preferences.Set("name", "こだま");
        preferences.Set("volume", 0.5f);
        preferences.Set("count", -3);
        preferences.Set("gone", 1);
        preferences.Delete("gone");

        // A second object on the same file stands for the next process. It is made without a save
        // in between, so Set and Delete must have written already.
        var next = new Preferences(File);
        Assert.Equal(("こだま", 0.5f, -3), (next.GetText("name"), next.GetFloat("volume"), next.GetInt("count")));
        // The fallback serves for a deleted key and also for a text that is no number.
        Assert.Equal((7, 7), (next.GetInt("gone", 7), next.GetInt("name", 7)));
        next.DeleteAll();
        Assert.False(new Preferences(File).Has("name"));
    }

    /// <summary>
    /// An empty file, JSON that breaks off, and sound JSON that is a list instead of an object.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"a\": ")]
    [InlineData("[1]")]
    public void A_damaged_file_is_kept_aside_and_replaced(string content)
    {
        System.IO.File.WriteAllText(File, content);
        new Preferences(File).Set("a", 1);
        Assert.Equal(1, new Preferences(File).GetInt("a"));
        Assert.Equal(content, System.IO.File.ReadAllText(File + ".damaged"));
    }
}
