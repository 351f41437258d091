namespace App;

/// <summary>Keeps the exception that nobody caught in the data folder: a player who started the game by a click sees no terminal.</summary>
static class CrashLog
{
    public static void Watch(string data) => AppDomain.CurrentDomain.UnhandledException += (_, crash) =>
    {
        var file = Path.Combine(data, "crash.log");
        try
        {
            Directory.CreateDirectory(data);
            File.AppendAllText(file, $"{TimeProvider.System.GetLocalNow():O} {crash.ExceptionObject}\n\n");
            Console.Error.WriteLine($"The game has crashed. Its progress is safe; {file} tells what happened.");
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // the runtime still prints it
        }
    };
}
