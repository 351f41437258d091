/*
 * Starts a local server in a temporary folder and runs the client's table update against it three
 * times, each in a new world. The client's data folder decides what is measured: an empty one
 * takes all tables, a filled one finds nothing new. The exit code is 0 if both times keep within
 * their limits.
 */
using System.Diagnostics;
using Duzoru.Config;
using Duzoru.Net.Http.Mst;
using Engine;
using Server;
using Zephan;
using Zephan.Http;

namespace Bench;

// How long the game's master tables take from its own server into the store, and how long it takes to learn that nothing is new.
static class MasterBench
{
    const double FirstAllowed = 3, NextAllowed = 0.2;

    public static async Task<int> Run()
    {
        var folder = Directory.CreateTempSubdirectory("kodama").FullName;
        var content = Path.Combine(Environment.CurrentDirectory, "content");
        await using var server = await LocalServer.Start(new() { Data = Path.Combine(folder, "server"), Content = content });
        // what a process does once isn't the tables' time
        Update(server, Path.Combine(folder, "warm"));
        var first = Update(server, Path.Combine(folder, "client"));
        // The same folder as the line before, so the tables are already there and the check alone
        // is timed.
        var next = Update(server, Path.Combine(folder, "client"));
        Directory.Delete(folder, recursive: true);

        Console.WriteLine(FormattableString.Invariant(
            $"all tables {first:F2} s (allowed {FirstAllowed:F1}), nothing new {next:F2} s (allowed {NextAllowed:F1})"));
        return first <= FirstAllowed && next <= NextAllowed ? 0 : 1;
    }

    /// <returns>Seconds.</returns>
    static double Update(LocalServer server, string data)
    {
        using var world = new Engine.World(new NoScenes(), new QuietDevice(data));
        RunningGame.Begin();
        // The settings from here to Initialize point the client at this server and have to be in
        // place before the update starts.
        HttpTransfer.TrustsAlso = certificate => certificate?.GetCertHashString() == server.Thumbprint;
        EnvironmentDefine.Bind(new EnvironmentSettings { GameServer = server.Domain });
        AppConfig.KeysFile = server.KeysFile;
        AppConfig.Initialize();

        var begun = Stopwatch.GetTimestamp();
        // An error throws, so a failed update can't pass for a fast one.
        var update =
            ZephanCoroutine.Process(MstUpdate.Run(() => { }, errors => throw new InvalidOperationException(errors.First().ToString())));
        // Each step gets the real time since the last one, so waits inside the update last as long
        // as they would in the game.
        for (double last = world.RealNow, now; !update.Ended; last = now)
        {
            now = world.RealNow;
            world.Step((float)(now - last));
            Thread.Yield();
        }
        return Stopwatch.GetElapsedTime(begun).TotalSeconds;
    }
}
