/*
 * Measures in frames when relay messages reach the game's client. Server and client share one
 * SteppedTime that moves only when a test moves it, and Play carries both forward by 100 ms a
 * frame. Each test calls Meet, Connect and Enter in this order, because Enter needs the place and
 * the client that Connect sets. The listener attached in Enter notes every wave with its frame in
 * heard, which the tests compare with computed frames.
 */
using Engine;
using Server;
using Zephan.Http;
using Zephan.Reflector;

namespace Tests;

/// <summary>The game's own client and the relay on one stepped clock: everything comes in the frame in which it is due.</summary>
[Collection("client")]
public class RelayClockTests : Running
{
    /// <summary>
    /// Ten frames make a second, so a delay of 2 s is 20 frames.
    /// </summary>
    static readonly TimeSpan Frame = TimeSpan.FromMilliseconds(100);

    readonly SteppedTime time = new(new DateTimeOffset(2030, 1, 16, 6, 0, 0, TimeSpan.Zero));
    readonly List<(int Wave, long Frame)> heard = [];
    ApiClient client = null!;
    string place = "";

    protected override TimeProvider Clock => time;

    [Fact]
    public async Task Ten_minutes_of_pushes_come_each_in_its_frame()
    {
        using var own = Connect(await Meet("rin", "kotoha"));
        using var room = Enter();
        var begun = client.World.Frame;
        var waves = Enumerable.Range(0, 1800).ToList();
        // Three waves fall due together each second: waves 0 to 2 after 1 s, which is frame 10,
        // and wave 1799 after 1799 / 3 + 1 = 600 s, which is frame 6000, the last one played.
        foreach (var wave in waves)
            Server.After(Frame * (wave / 3 + 1) * 10, () => Server.Relay.Room(place).Tell("wave", "referee", $"{wave}"), changes: false);
        Play(6000);
        Assert.Equal(waves.Select(wave => (wave, begun + (wave / 3 + 1) * 10)), heard);
    }

    [Fact]
    public async Task A_delay_is_counted_in_frames_and_a_leap_of_the_clock_keeps_the_line()
    {
        using var own = Connect(await Meet("rin", "kotoha"));
        using var room = Enter();
        room.OnLineLost = static () => Assert.Fail("the line was lost");
        // Three hours pass in one leap, with no frame in between. The handler above fails the test
        // if the client takes this for a dead line.
        time.Advance(TimeSpan.FromHours(3));
        Play(1);
        Server.Trouble = Trouble.Parse("delay=2s");
        room.EmitBroadcast("wave", 7);
        client.World.Outside.Settle();
        var sent = client.World.Frame;
        // Ten frames more than the delay needs, so that a second arrival would show as well.
        Play(30);
        Assert.Equal([(7, sent + 20)], heard);
        Assert.True(room.HasJoinedRoom);
    }

    [Theory]
    [InlineData("relay=cut", 1)]
    [InlineData("relay=silent", 150)]
    public async Task A_line_that_fails_is_missed_and_comes_back_by_the_clock(string trouble, int framesUntilMissed)
    {
        using var own = Connect(await Meet("rin", "kotoha"));
        using var room = Enter();
        Server.Trouble = Trouble.Parse(trouble);
        room.EmitBroadcast("wave", 1);
        // A cut is noticed within one frame, but silence only within 150 frames, which is 15 s.
        Play(framesUntilMissed);
        Assert.False(room.HasJoinedRoom);
        // The trouble lasts another minute of the clock, so the line has to come back after long
        // failure, within the minute that follows the all-clear.
        Play(600);
        Server.Trouble = new();
        Play(600);
        room.EmitBroadcast("wave", 2);
        Play(1);
        // Wave 1 was sent into the trouble and must stay lost, not turn up late.
        Assert.Equal([2], heard.Select(static one => one.Wave));

        var hasLeft = false;
        room.Leave(() => hasLeft = true);
        Play(1);
        Assert.True(hasLeft);
        ReflectorConnector.Instance.Close();
        Play(1);
        Assert.False(client.World.Outside.IsAwaited);
    }

    /// <summary>
    /// Sets the identity before the line is opened. These values and the connector belong to the
    /// whole process, so tests that use them must not run side by side; the shared xUnit collection
    /// sees to that.
    /// </summary>
    ApiClient Connect((Visitor Rin, Visitor, string Room) met)
    {
        place = met.Room;
        client = new ApiClient(Server, time);
        client.World.Outside.InLockstep = true;
        (CertificateVerifier.Default, NubboUserInfo.UUID, NubboUserInfo.SessionId) = (null, met.Rin.Uuid, met.Rin.SessionId);
        ReflectorConnector.Instance.Open($"https://{Server.Domain}/socket.io/");
        Play(3);
        return client;
    }

    ReflectorRoom Enter()
    {
        var room = new ReflectorRoom(place);
        // Attached before Join, so that no wave can come before there is a listener.
        room.Connection.Attach("wave", text => heard.Add(((int)JsonUtility.ResponseToJson(text!, out _)!, client.World.Frame)));
        room.Join();
        Play(1);
        Assert.True(room.HasJoinedRoom);
        return room;
    }

    void Play(int frames)
    {
        for (var i = 0; i < frames; i++) client.World.StepInLockstep(time, Frame);
    }
}
