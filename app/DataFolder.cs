namespace App;

/// <summary>Where a run keeps its player. Without a named folder, that of steps, a picture or --player is gone afterwards.</summary>
sealed class DataFolder(Options options) : IDisposable
{
    /// <summary>Lies in every folder that the game has taken, and says so.</summary>
    const string Mark = ".kodama";

    readonly bool isOwn = IsOwn(options);

    public string Path => field ??= isOwn
        ? Directory.CreateTempSubdirectory("kodama-").FullName
        : Private(options.Data ?? Usual("kodama"), isNamed: options.Data != null);

    public static bool IsOwn(Options options) =>
        options is { Data: null } and ({ Steps: not null } or { Shot: not null } or { Player: not null });

    /// <summary>A folder of that name among those that outlast all runs on this machine.</summary>
    public static string Usual(string name) => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), name);

    /// <summary>Where drawn pictures are kept. A passing player's game shares them with all such games on this machine.</summary>
    public string PixelsFolder()
    {
        var own = System.IO.Path.Combine(Directory.CreateDirectory(new Engine.QuietDevice(Path).CacheFolder).FullName, "pictures");
        if (!isOwn) return own;
        var shared = Directory.CreateDirectory(Usual("kodama-pixels")).FullName;
        if (!Directory.Exists(own)) Directory.CreateSymbolicLink(own, shared);
        return shared;
    }

    /// <summary>Refuses a folder with anything else in it. A crash may have left its log there before the game began.</summary>
    static void RequireNothingElse(string folder)
    {
        string[] signs = [Mark, System.IO.Path.Combine("server", "keys.json")];
        var isTaken = signs.Any(sign => File.Exists(System.IO.Path.Combine(folder, sign)));
        var isEmpty = !Directory.Exists(folder) || Directory.EnumerateFileSystemEntries(folder).All(IsLogs);
        if (isTaken || isEmpty) return;
        throw new UnusableFolderException(folder,
            "holds other files: name an empty folder, or one that the game has made, with --data DIR.");

        static bool IsLogs(string entry) => System.IO.Path.GetFileName(entry) == "logs";
    }

    /// <summary>The player's identity lies in it, so nobody else may look inside, also if it was made by an older build.</summary>
    static string Private(string folder, bool isNamed)
    {
        const UnixFileMode ownerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        OwnFiles.RequireMine(folder);
        if (isNamed) RequireNothingElse(folder);
        if (OperatingSystem.IsWindows()) return folder;
        try
        {
            Directory.CreateDirectory(folder, ownerOnly);
        }
        catch (FileNotFoundException nowhere)
        {
            throw new IOException($"{folder} can't be made", nowhere);
        }
        OwnFiles.Inspect(folder);
        File.Open(System.IO.Path.Combine(folder, Mark), FileMode.OpenOrCreate).Dispose();
        try
        {
            // a folder for everybody, such as /tmp, stays one
            if (!File.GetUnixFileMode(folder).HasFlag(UnixFileMode.StickyBit)) File.SetUnixFileMode(folder, ownerOnly);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Engine.Log.Warning($"Other users of this machine may look into the data folder: {problem.Message}");
        }
        return folder;
    }

    public void Dispose()
    {
        if (isOwn) Directory.Delete(Path, recursive: true);
    }
}
