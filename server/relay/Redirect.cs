namespace Server;

/// The address a client wants called on its behalf. Its host says nothing: the function of that path runs in this process.
sealed record Redirect(string Path, IReadOnlyDictionary<string, string> Query)
{
    const string Functions = "/json/";

    /// Queries come as they are, unescaped and with an "&" at their end.
    public static Redirect Read(string? url)
    {
        var start = url?.IndexOf(Functions, StringComparison.Ordinal) ?? -1;
        if (start < 0) throw new FormatException($"\"{url}\" names no function");
        var parts = url![start..].Split('?', 2);
        var query = new Dictionary<string, string>();
        foreach (var pair in parts.ElementAtOrDefault(1)?.Split('&') ?? [])
        {
            if (pair.Split('=', 2) is [var name, var value]) query[name] = value;
        }
        return new(parts[0], query);
    }
}
