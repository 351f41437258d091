namespace Engine;

public enum LogLevel { Debug, Info, Warning, Error }

/// <summary>Where the whole process writes what a developer should know. Players never see it.</summary>
public static class Log
{
    /// <summary>Receives every line; tests put their own here. May be called from any thread.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>An exception was caught that ended a hook, a task or a handler. May be called from any thread.</summary>
    public static event Action<string, Exception>? Thrown;

    public static LogLevel Least { get; set; } = LogLevel.Info;

    public static void Debug(string message) => Write(LogLevel.Debug, message);
    public static void Info(string message) => Write(LogLevel.Info, message);
    public static void Warning(string message) => Write(LogLevel.Warning, message);
    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Error(string where, Exception exception)
    {
        Thrown?.Invoke(where, exception);
        Write(LogLevel.Error, $"{where}: {exception}");
    }

    static void Write(LogLevel level, string message)
    {
        Written?.Invoke(level, message);
        if (level >= Least) Console.Error.WriteLine($"{level.ToString().ToLowerInvariant()}: {message}");
    }
}
