using System.Net.Sockets;
using Engine;
using Server;

namespace App;

/// <summary>The ways in which the game can't start or go on, each as one sentence with the way out, and an exit code.</summary>
static class NotStarting
{
    public const int Misunderstood = 2, NoWindow = 3, NoFolder = 4, NoPort = 5, BrokenOff = 130;

    /// <summary>The system's number for it.</summary>
    const int ReadOnlyDisk = 30;

    /// <summary>Nothing for a fault of the game itself.</summary>
    public static (string Sentence, int ExitCode)? Explain(Exception exception) => exception switch
    {
        OperationCanceledException => ("It was broken off.", BrokenOff),
        NoWindowException => (exception.Message, NoWindow),
        FolderInUseException or UnusableFolderException => (exception.Message, NoFolder),
        _ when exception.GetBaseException() is SocketException refused =>
            ($"The game's server gets no port on this machine ({refused.Message}): allow connections to 127.0.0.1, and try again.", NoPort),
        ArgumentException or FormatException or ContentException or FileNotFoundException => (exception.Message, Misunderstood),
        _ when SaveFile.IsDiskTrouble(exception) =>
            ($"The data folder can't be written ({exception.Message}): {WayOut(exception)}, or name another with --data DIR.", NoFolder),
        _ => null,
    };

    static string WayOut(Exception trouble) =>
        trouble is UnauthorizedAccessException or IOException { HResult: ReadOnlyDisk } ? "allow that" : "make room there";
}
