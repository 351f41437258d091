namespace Bench;

/// <summary>One line of what can be measured.</summary>
/// <param name="Usage">Its name, the words that must follow it, and in brackets those that may.</param>
/// <param name="What">Empty where the name is a feature's.</param>
/// <param name="Run">Gets the words after the name, and answers the exit code.</param>
sealed record Measure(string Usage, string What, Func<string[], Task<int>> Run)
{
    public Measure(string usage, string what, Func<string[], Task> run) : this(usage, what, async words =>
    {
        await run(words);
        return 0;
    })
    { }

    public Measure(string usage, string what, Action<string[]> run) : this(usage, what, words =>
    {
        run(words);
        return Task.FromResult(0);
    })
    { }

    public bool Takes(string[] words)
    {
        var needed = Usage.Split(' ').TakeWhile(static word => !word.StartsWith('[')).ToList();
        return words.Length >= needed.Count && words[0] == needed[0];
    }
}
