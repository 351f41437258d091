using System.Runtime.InteropServices;

namespace Zephan.Http;

/// <summary>How the game introduces itself to servers.</summary>
public static class UserAgent
{
    static string? userAgent;

    public static string ProductName { get; set { field = value; userAgent = null; } } = "";
    public static string BundleVersion { get; set { field = value; userAgent = null; } } = "";

    public static string GetUserAgent() =>
        userAgent ??= $"KodamaRequest {ProductName} {BundleVersion} ({RuntimeInformation.OSArchitecture} {RuntimeInformation.OSDescription})";
}
