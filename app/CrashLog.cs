using Zephan.CrashReport;

namespace App;

/// <summary>Keeps the exception that nobody caught in the data folder: a player who started the game by a click sees no terminal.</summary>
static class CrashLog
{
    public static void Watch(string data) => AppDomain.CurrentDomain.UnhandledException += (_, crash) =>
    {
        var (files, exception) = (new CrashFiles(data), (Exception)crash.ExceptionObject);
        files.Write($"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "");
        Console.Error.WriteLine($"The game has crashed. Its progress is safe; {files.Folder} tells what happened.");
    };
}
