namespace App.Steps;

/// <summary>A file of steps and how far it has come. It outlives the game when a step restarts that.</summary>
sealed class Script : IDisposable
{
    readonly string file;
    readonly Queue<Step> left;
    readonly LoggedErrors errors = new();
    bool hasEnded;

    public Script(string file)
    {
        this.file = file;
        left = new(Step.Read(file));
    }

    public Step? Current { get; private set; }

    /// <summary>The line that failed, and why.</summary>
    public string? Failure { get; private set; }

    /// <summary>The game that has just ended is to be started again for the steps that are left.</summary>
    public bool Restarts => Failure == null && Current is { Words: ["restart"] };

    public bool TakesShots { get; init; } = true;

    /// <summary>All that has been typed so far.</summary>
    public string Typed { get; set; } = "";

    /// <summary>Texts that were on the screen, by the words that stand for them in later steps.</summary>
    public Dictionary<string, string> Remembered { get; } = [];

    public Step Recall(Step step) => step with { Words = Array.ConvertAll(step.Words, word => Remembered.GetValueOrDefault(word, word)) };

    /// <summary>False at the end, and after a failure.</summary>
    public bool Next()
    {
        if (!Check()) return false;
        if (!left.TryDequeue(out var step))
        {
            if (Restarts) Current = null;
            hasEnded = true;
            return false;
        }
        errors.Begin(Current = step);
        return true;
    }

    /// <summary>Whether all is well so far. An error that was logged fails the step that is on.</summary>
    public bool Check()
    {
        if (errors.First is { } error) Fail($"an error was logged: {error.Split('\n')[0]}");
        return Failure == null;
    }

    public void Fail(string why) =>
        Failure ??= Current is { } step ? $"{file}:{step.Line}: {step.Text}: {why}" : $"{file}: at the start: {why}";

    /// <summary>Answers what went wrong, or null. The player may have closed the window before the last step.</summary>
    public string? Report()
    {
        if (Check() && !hasEnded) Fail("the game was closed");
        return Failure;
    }

    /// <summary>Tells of a failure, and answers what the program leaves with.</summary>
    public static int Tell(string? failure)
    {
        if (failure != null) Console.Error.WriteLine(failure);
        return failure == null ? 0 : 1;
    }

    public void Dispose() => errors.Dispose();
}
