using System.Web;

namespace Engine;

/// <summary>What a page tells the game through a link such as "message://transition?scene=GachaEvent".</summary>
/// <param name="Raw">The link as it stands in the page.</param>
/// <param name="Path">What is asked for: "transition".</param>
public sealed record PageMessage(string Raw, string Path, IReadOnlyDictionary<string, string> Args)
{
    public const string Scheme = "message";

    public static PageMessage? Read(string link)
    {
        if (!Uri.TryCreate(link, UriKind.Absolute, out var uri) || uri.Scheme != Scheme) return null;
        var query = HttpUtility.ParseQueryString(uri.Query);
        var args = query.AllKeys.Where(static key => key != null).ToDictionary(key => key!, key => query[key] ?? "");
        // hosts are read without regard to capitals, so the name is taken from the text itself
        var name = link[(Scheme.Length + 1)..].Split('?', '#')[0].Trim('/');
        return new PageMessage(link, name, args);
    }
}
