/*
 * Exercises the developers' tools against a game world whose time moves only by a stepped clock:
 * stored switches, key and file stores, the search for undisposed objects, a chat poster, load
 * timing and the parsing of typed arguments. Tests whose work is done by the game loop first set
 * something going and then run frames before they look at the outcome. The poster is heard by a
 * real listener on the loopback address, served by Answer on another task.
 */
using System.Net;
using System.Net.Sockets;
using System.Runtime.CompilerServices;
using System.Text;
using Duzoru.Config;
using Duzoru.Data.Chat;
using Duzoru.Test.Api;
using Engine;
using Zephan.DebugUtilities;

namespace Tests;

public sealed class DebugUtilitiesTests : IDisposable
{
    readonly SteppedTime clock = new(DateTimeOffset.UnixEpoch);
    readonly GameWorld game;

    /// <summary>
    /// The world is made here because a field initializer can't refer to another instance field,
    /// and it must share this clock for Advance to have an effect.
    /// </summary>
    public DebugUtilitiesTests() => game = new(time: clock);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false), InlineData(true)]
    public void Stored_preferences_and_scenes_of_developers_count_only_with_the_switch(bool isDebugged)
    {
        game.World.IsDebugged = isDebugged;
        // The value is stored in both cases; without the switch it is ignored when read, as is the
        // host's "localhost", which gives way to "own".
        HostSelectorDevVmManager.SetDevVm(true);
        var host = new HostSelectorConfigDefault("own") { Domain = "localhost" };
        Assert.Equal((isDebugged, isDebugged, !isDebugged),
            (HostSelectorDevVmManager.IsDevVm(), host.Domain != "own", DebugScenes.IsClosed("Top")));
        Assert.False(DebugScenes.IsClosed("MyPage"));
    }

    [Fact]
    public void The_stores_give_back_what_they_were_given_and_nothing_for_what_is_absent()
    {
        var (table, files) = (DataStore.Instance, LocalStorageManager.Instance);
        table.SetModel("words");
        // A model is filed under its type's full name, so the string is found by this key, and
        // asking for it as a Uri fails on the cast.
        Assert.Equal("words", table.Get("System.String"));
        Assert.Throws<InvalidCastException>(() => table.GetModel<Uri>("System.String"));
        table.DeleteModel<string>();
        Assert.Null(table.GetModel<string>());

        Assert.Null(files.Load<HostGroupsRes>("new/hosts"));
        files.Save("new/hosts", new HostGroupsRes { env = "local", hosts = ["a", "b"] });
        Assert.Equal(["a", "b"], files.Load<HostGroupsRes>("new/hosts")!.GetHosts());
    }

    [Fact]
    public void Only_what_was_collected_without_being_disposed_is_a_drain()
    {
        RegisterTwo();
        // Both objects are unreachable by now, but the writer was reported as disposed, so only
        // the stream remains as a drain once the frames have run.
        GC.Collect();
        game.Frames(12);
        Assert.Equal(typeof(MemoryStream), Assert.Single(DebugDisposables.drains).type);
    }

    [Fact]
    public async Task The_poster_sends_one_form_with_its_token_and_logs_no_secret()
    {
        // Port 0 lets the system pick a free one, which LocalEndpoint then gives for the host
        // address.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        List<string> logged = [];
        void Keep(LogLevel level, string line) => logged.Add(line);

        Log.Written += Keep;
        var poster = game.Scene.Add("Poster").Add<Chatwork>();
        (poster.Token, poster.RoomId) = ("secret", "7");
        // No host is set yet, so this post must not be the request that the listener hears.
        poster.PostAsync("nowhere to go");
        poster.Host = $"http://{listener.LocalEndpoint}";
        poster.PostAsync("a & b");
        var heard = Task.Run(() => Answer(listener));
        game.Frames(3);
        Log.Written -= Keep;

        var request = await heard;
        Assert.StartsWith("POST /v1/rooms/7/messages ", request);
        Assert.Contains("X-ChatWorkToken: secret", request);
        Assert.EndsWith("body=a+%26+b", request);
        Assert.DoesNotContain(logged, static line => line.Contains("secret", StringComparison.Ordinal));
    }

    [Fact]
    public void A_scene_has_loaded_when_its_last_run_of_even_frames_began()
    {
        List<long> reported = [];
        LoadSceneElapseTime.OnReport += (_, milliseconds) => reported.Add(milliseconds);
        LoadSceneElapseTime.Start("Somewhere", targetStableFPS: 50, targetStableFrameCount: 3);
        // At 50 frames a second a frame may take 20 ms, so the one of 21 ms breaks off the first
        // run before it has three. The clock stands at 100 + 20 + 20 + 21 + 10 = 171 when the
        // lasting run begins, and that is reported, not the later moment at which the run is long
        // enough.
        foreach (var milliseconds in (int[])[100, 20, 20, 21, 10, 20, 20, 20])
        {
            clock.Advance(TimeSpan.FromMilliseconds(milliseconds));
            game.Frames(1);
        }
        Assert.Equal([171], reported);
    }

    [Fact]
    public void Typed_lists_are_read_whole_or_not_at_all()
    {
        Assert.Equal([1, -2], (int[])TypedArgument.Read(typeof(int[]), "1, -2")!);
        // Only the first colon parts the number from the text, so the one in "12:30" stays in the
        // message.
        Assert.Equal("12:30 に", ((FixedMessage[])TypedArgument.Read(typeof(FixedMessage[]), "1:はい,2:12:30 に")!)[1].fixedMessage);
        Assert.Null(TypedArgument.Read(typeof(int[]), "1,x"));
        Assert.Null(TypedArgument.Read(typeof(int), "99999999999"));
        Assert.Null(TypedArgument.Read(typeof(FixedMessage[]), "はい"));
    }

    static async Task<string> Answer(TcpListener listener)
    {
        using var client = await listener.AcceptTcpClientAsync();
        var (stream, bytes, request) = (client.GetStream(), new byte[4096], "");
        // Stops at the body, because the client keeps the connection open while it waits for an
        // answer; reading on to the end of the stream would leave both waiting.
        while (!request.Contains("body=", StringComparison.Ordinal) && await stream.ReadAsync(bytes) is > 0 and var count)
            request += Encoding.UTF8.GetString(bytes, 0, count);
        await stream.WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8.ToArray());
        return request;
    }

    // in a frame of its own, so that nothing holds them afterwards
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void RegisterTwo()
    {
        var disposed = new StringWriter();
        DebugDisposables.Register(disposed);
        DebugDisposables.Register(new MemoryStream());
        DebugDisposables.Disposed(disposed);
    }
}
