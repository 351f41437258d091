using System.Collections;
using SkiaSharp;

namespace Engine;

// The pictures of a page come after it, and it is set anew for each.
public partial class PageView
{
    const string OwnScheme = "picture";

    /// <summary>One of the program's own pictures, which a page names as in <c>src="picture:item/drink"</c>.</summary>
    protected virtual Texture? OwnPicture(string name) => null;

    SKImage? Picture(Uri source)
    {
        if (pictures.TryGetValue(source, out var known)) return known;
        if (source.Scheme == OwnScheme) return pictures[source] = OwnPicture(source.AbsolutePath)?.Draw(2);
        pictures[source] = null;
        Run(LoadPicture(source));
        return null;
    }

    IEnumerator LoadPicture(Uri source)
    {
        using var cancel = new CancellationTokenSource(TimeSpan.FromSeconds(LongestLoad), World.Time);
        var coming = Fetch(source, static reply => reply, cancel.Token);
        yield return Wait.For(coming);
        if (!coming.IsCompletedSuccessfully || coming.GetAwaiter().GetResult() is not { Status: < 400 } reply) yield break;
        if (SKImage.FromEncodedData(reply.Body) is not { } image) yield break;
        pictures[source] = image;
        Set();
    }
}
