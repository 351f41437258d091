/*
 * Checks how addresses are joined, escaped and classified. The join cases go straight to
 * UrlString.Join, the escaping case goes through UrlString.Create, and the last test builds
 * UniversalUrl and PersistentDataUrl objects inside a GameWorld and reads their properties.
 */
using System.Collections.Specialized;
using Zephan.Http;
using Zephan.Http.Util.EncodingUtility;

namespace Tests;

public class UrlTests
{
    /// <summary>
    /// Surplus slashes, a bare question mark and a trailing ampersand collapse into one separator,
    /// and an empty base adds no leading slash.
    /// </summary>
    [Theory]
    [InlineData("http://h/", "/a", "", "http://h/a")]
    [InlineData("http://h//", "/a", "", "http://h/a")]
    [InlineData("http://h", "a", "x=1", "http://h/a?x=1")]
    [InlineData("http://h", "a?", "x=1", "http://h/a?x=1")]
    [InlineData("http://h", "a?y=2", "x=1", "http://h/a?y=2&x=1")]
    [InlineData("http://h", "a?y=2&", "?x=1", "http://h/a?y=2&x=1")]
    [InlineData("", "a", "?x=1", "a?x=1")]
    public void Addresses_are_joined_with_one_separator(string from, string to, string parameters, string joined) =>
        Assert.Equal(joined, UrlString.Join(from, to, parameters));

    [Fact]
    public void Parameters_are_escaped()
    {
        // The ampersand inside the value must become %26, or it would start a new parameter; a
        // null value keeps its key.
        var parameters = new OrderedDictionary { ["a b"] = "ひ&と", ["empty"] = null };
        Assert.Equal("http://h/p?a%20b=%E3%81%B2%26%E3%81%A8&empty=", UrlString.Create("http://h", "p", parameters));
    }

    [Fact]
    public void Paths_and_addresses_tell_what_they_are()
    {
        using var game = new GameWorld();
        var path = new UniversalUrl("/tmp/x.bin");
        Assert.Equal((true, "/tmp/x.bin", "file"), (path.IsLocalPath, path.LocalPath, path.Scheme));
        var page = new UniversalUrl("https://h/p?x=1");
        Assert.Equal((false, "/p?x=1", true), (page.IsLocalPath, page.PathAndQuery, page.IsHTTPS));
        Assert.True(new PersistentDataUrl("sub/a.txt") is { IsPersistentDataPath: true, LocalPath: var local }
            && local.EndsWith("/sub/a.txt", StringComparison.Ordinal));
    }
}
