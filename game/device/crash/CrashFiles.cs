using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Engine;
using Zephan.Services;

namespace Zephan.CrashReport;

/// <summary>The exceptions that wait in a data folder, a file each. Any thread may write one, also as the process dies.</summary>
public sealed partial class CrashFiles(string dataFolder)
{
    const int LengthOfName = 16;

    public string Folder { get; } = Path.Combine(dataFolder, "logs");

    public string[] Waiting => Directory.Exists(Folder) ? [.. Directory.GetFiles(Folder, "*.log").Where(IsOwn)] : [];

    /// <summary>The name comes from the place in the code, so that what is thrown in every frame is one file.</summary>
    public void Write(string message, string stackTrace) => DeviceFiles.Try(() =>
    {
        var place = Encoding.UTF8.GetBytes(stackTrace == "" ? message : stackTrace);
        var name = Convert.ToHexStringLower(SHA256.HashData(place))[..LengthOfName];
        var path = Path.Combine(Folder, $"{name}.log");
        if (!File.Exists(path)) WholeFile.Write(path, Encoding.UTF8.GetBytes($"{Secret().Replace(message, "…")}\n{stackTrace}\n"));
    });

    /// <summary>Of a report too, which bears the same name. Others may keep their files here.</summary>
    public static bool IsOwn(string path) => HashedName.Is(path, LengthOfName);

    /// <summary>What looks like a key or a session, and whatever follows the word for one.</summary>
    [GeneratedRegex(@"[0-9a-f]{32,}|[a-z0-9+/]{40,}=*|(?<=(password|secret|token|key|sessionid)\W{1,3})[^\s&,""]+",
        RegexOptions.IgnoreCase)]
    private static partial Regex Secret();
}
