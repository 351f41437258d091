namespace App;

/// <summary>Where a run keeps its player. Steps and pictures begin with a new one, who is gone afterwards, unless one is named.</summary>
sealed class DataFolder(Options options) : IDisposable
{
    readonly bool isOwn = IsOwn(options);

    public string Path => field ??= options.Data ?? (isOwn ? Directory.CreateTempSubdirectory("kodama-").FullName : Usual("kodama"));

    public static bool IsOwn(Options options) => options is { Data: null } and ({ Steps: not null } or { Shot: not null });

    /// <summary>A folder of that name among those that outlast all runs on this machine.</summary>
    public static string Usual(string name) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), name);

    public void Dispose()
    {
        if (isOwn) Directory.Delete(Path, recursive: true);
    }
}
