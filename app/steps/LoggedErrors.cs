using Engine;

namespace App.Steps;

/// <summary>Hears the errors that the game and its server only log: a player would have met them.</summary>
sealed class LoggedErrors : IDisposable
{
    readonly List<string> allowed = [];
    bool isSpent;

    public LoggedErrors() => Log.Written += Hear;

    /// <summary>The first one that no step has allowed.</summary>
    public string? First { get; private set; }

    /// <summary>An allowance is for the next step, and for those after it that only watch: an answer comes later than its tap.</summary>
    public void Begin(Step step)
    {
        lock (allowed)
        {
            if (isSpent && step.Acts) allowed.Clear();
            if (step.Words is ["allow", "error", var text]) allowed.Add(text);
            isSpent = step.Name != "allow";
        }
    }

    public void Dispose() => Log.Written -= Hear;

    void Hear(LogLevel level, string message)
    {
        if (level != LogLevel.Error) return;
        lock (allowed)
            if (!allowed.Exists(text => message.Contains(text, StringComparison.Ordinal))) First ??= message;
    }
}
