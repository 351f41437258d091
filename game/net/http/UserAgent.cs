/*
 * Builds the User-Agent text from product name and version, both empty until set, and the system's
 * architecture and description.
 */
using System.Runtime.InteropServices;

namespace Zephan.Http;

/// <summary>How the game introduces itself to servers.</summary>
public static class UserAgent
{
    public static ref string ProductName => ref RunningGame.Keeps(static () => "");
    public static ref string BundleVersion => ref RunningGame.Keeps(static () => "");

    public static string GetUserAgent() =>
        $"KodamaRequest {ProductName} {BundleVersion} ({RuntimeInformation.OSArchitecture} {RuntimeInformation.OSDescription})";
}
