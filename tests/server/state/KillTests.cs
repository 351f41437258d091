/*
 * Kills a second process while it writes its save, then opens the folder to see what has survived.
 * Kill starts this program again with only Victim to run and reads its answers from standard
 * output. Both sides agree on the folder by an environment variable, and on the progress by the
 * Tally parts that Count raises together.
 */
using System.Diagnostics;
using System.Globalization;
using Server;

namespace Tests;

/// Only a process of its own can be killed in the middle of a write: this program starts itself to be the victim.
public sealed class KillTests
{
    const string FolderVariable = "KODAMA_VICTIM_FOLDER", Answered = "answered ";

    sealed class Tally
    {
        public int Calls { get; set; }
        public string Ballast { get; set; } = "";
    }

    [Fact]
    public async Task Each_call_is_there_whole_or_not_at_all_and_none_that_was_answered_is_missing()
    {
        var folder = Directory.CreateTempSubdirectory("killed-").FullName;
        // The rounds share one folder, so the later victims go on from a save that has already
        // lived through a kill.
        foreach (var answers in new[] { 1, 3, 8, 21 })
        {
            var last = await Kill(folder, answers);
            using var world = Open(folder);
            var calls = world.Run(() => Tallies(world).Select(tally => tally.Calls).ToArray(), changes: false);
            // The three tallies must agree, or a call was stored in part. After a last answer of 8
            // they may hold 8 or 9, as a call can be stored and its process die before telling.
            Assert.InRange(Assert.Single(calls.Distinct()), last, last + 1);
        }
        Assert.False(Directory.Exists(Path.Combine(folder, "damaged")));
        Directory.Delete(folder, recursive: true);
    }

    [Fact(Explicit = true)]
    public void Victim()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder) return;
        using var world = Open(folder);
        using var told = new StreamWriter(Console.OpenStandardOutput()) { AutoFlush = true };
        // An answer is told only after Run has returned, and flushed at once, so a line that was
        // read stands for a finished call.
        for (var left = 10_000; left > 0; left--) told.WriteLine($"{Answered}{world.Run(Count, changes: true)}");

        int Count()
        {
            // The size goes up and down: 3000 letters at call 1, 18000 at call 6, none at call 7.
            foreach (var tally in Tallies(world)) tally.Ballast = new('x', 3000 * (++tally.Calls % 7));
            return world.Shared<Tally>().Calls;
        }
    }

    /// The last answer that left the victim, who is well into a later call when it dies.
    static async Task<int> Kill(string folder, int afterAnswers)
    {
        string[] only = ["-explicit", "only", "-method", $"{typeof(KillTests).FullName}.{nameof(Victim)}"];
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "ServerTests"), only) { RedirectStandardOutput = true };
        start.Environment[FolderVariable] = folder;
        using var victim = Process.Start(start)!;
        var last = 0;
        // Reads on after the kill until the pipe closes, because answers may still lie in it. The
        // count then falls below zero, so Kill is called once.
        while (await victim.StandardOutput.ReadLineAsync() is { } line)
        {
            if (!line.StartsWith(Answered, StringComparison.Ordinal)) continue;
            last = int.Parse(line[Answered.Length..], CultureInfo.InvariantCulture);
            if (--afterAnswers == 0) victim.Kill();
        }
        await victim.WaitForExitAsync();
        Assert.True(afterAnswers <= 0, "the victim has ended by itself");
        return last;
    }

    static Tally[] Tallies(World world) => [world.Player(1).Get<Tally>(), world.Shared<Tally>(), world.Player(2).Get<Tally>()];

    static World Open(string folder)
    {
        var options = new ServerOptions { Data = folder, Content = folder };
        return new(options, new(options.Clock));
    }
}
