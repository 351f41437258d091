namespace App;

/// <summary>Where a run keeps its player. Without a named folder, that of steps, a picture or --player is gone afterwards.</summary>
sealed class DataFolder(Options options) : IDisposable
{
    readonly bool isOwn = IsOwn(options);

    public string Path => field ??= options.Data ?? (isOwn ? Directory.CreateTempSubdirectory("kodama-").FullName : Usual("kodama"));

    public static bool IsOwn(Options options) =>
        options is { Data: null } and ({ Steps: not null } or { Shot: not null } or { Player: not null });

    /// <summary>A folder of that name among those that outlast all runs on this machine.</summary>
    public static string Usual(string name) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), name);

    /// <summary>Where drawn pictures are kept. A passing player's game shares them with all such games on this machine.</summary>
    public string PixelsFolder()
    {
        var own = System.IO.Path.Combine(Directory.CreateDirectory(new Engine.QuietDevice(Path).CacheFolder).FullName, "pictures");
        if (!isOwn) return own;
        var shared = Directory.CreateDirectory(Usual("kodama-pixels")).FullName;
        if (!Directory.Exists(own)) Directory.CreateSymbolicLink(own, shared);
        return shared;
    }

    public void Dispose()
    {
        if (isOwn) Directory.Delete(Path, recursive: true);
    }
}
