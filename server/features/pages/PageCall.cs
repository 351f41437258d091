namespace Server.Pages;

static class PageCall
{
    const string Root = "/web/";

    /// Pages that need no function of their own lie under their path in content/pages.
    [Answers("/web/*")]
    static Document? Page(Call call)
    {
        var folder = Path.GetFullPath(Path.Combine(call.Server.Options.Content, "pages")) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(Path.Combine(folder, $"{call.Path[Root.Length..].TrimEnd('/')}.html"));
        return file.StartsWith(folder, StringComparison.Ordinal) && File.Exists(file)
            ? new("text/html; charset=utf-8", File.ReadAllBytes(file))
            : null;
    }
}
