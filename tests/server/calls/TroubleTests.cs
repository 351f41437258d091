/*
 * Tries the failures that the server can be told to make. A path under /api/test/ names one for a
 * single call, while Server.Trouble, read from text or built as an object, holds until it is
 * replaced. The last test ends the server itself while a call and a relay line are open.
 */
using System.Diagnostics;
using Server;

namespace Tests;

public class TroubleTests : Running
{
    /// <summary>
    /// The larger numbers come back as the code of a reply whose status is 200; 401 and 502 are the
    /// status itself and leave the code at 0.
    /// </summary>
    [Theory]
    [InlineData("13010", 200, 13010)]
    [InlineData("20500", 200, 20500)]
    [InlineData("2001", 200, 2001)]
    [InlineData("401", 401, 0)]
    [InlineData("502", 502, 0)]
    public async Task Every_failure_can_be_tried_without_a_login(string what, int status, int code)
    {
        using var visitor = new Visitor(Server);
        var reply = await visitor.Call($"/api/test/{what}");
        Assert.Equal((status, code), (reply.Status, reply.Code));
        if (code != 0) Assert.True(reply.Headers.Contains("X-SERVERTIME"));
    }

    [Fact]
    public async Task A_ban_tells_when_it_ends()
    {
        using var visitor = new Visitor(Server);
        var reply = await visitor.Call("/api/test/ban:3600");
        Assert.Equal((41001, "nubbo/plugin/account"), (reply.Code, (string)reply.Error!["domain"]!));
        // The number after the colon in the path has to arrive unchanged in the header.
        Assert.Equal("3600", reply.Headers.GetValues("X-BanExpire").Single());
    }

    [Fact]
    public async Task Trouble_is_read_from_text()
    {
        // Words are parted by spaces: a delay for calls in general, then a failure for each path
        // named.
        Server.Trouble = Trouble.Parse("delay=150ms /api/test/echo=30000 /api/maintenance/is_maintenance=cut");
        using var visitor = new Visitor(Server);
        var watch = Stopwatch.StartNew();
        Assert.Equal(30000, (await visitor.Call("/api/test/echo")).Code);
        Assert.True(watch.ElapsedMilliseconds >= 140, "timers may be a little early, but not by more");
        await Assert.ThrowsAsync<HttpRequestException>(() => visitor.Call("/api/maintenance/is_maintenance"));

        // At 100% the loss does not depend on chance, so a single call is enough.
        Server.Trouble = Trouble.Parse("loss=100%");
        await Assert.ThrowsAsync<HttpRequestException>(() => visitor.Call("/api/test/echo"));
        // In turn: a delay without its unit, a loss without its percent sign, an unknown state of
        // the relay, an unknown failure for a path, and an unknown word.
        foreach (var wrong in new[] { "delay=200", "loss=5", "relay=perhaps", "/api/x=soon", "rain" })
        {
            Assert.Throws<FormatException>(() => Trouble.Parse(wrong));
        }
    }

    [Fact]
    public async Task The_relay_can_fall_silent_die_and_come_back()
    {
        var (rin, _, room) = await Meet("rin", "kotoha");
        await using var member = await Member.Enter(Server, rin);
        Server.Trouble = new() { Relay = RelayTrouble.Silent };
        // The relay takes the join but says nothing. HasNews is looked at only after the line is
        // lost, so an answer would have had time to arrive.
        await member.Join(room);
        Server.Trouble = new() { Relay = RelayTrouble.Cut };
        await member.Lost.WaitAsync(Patience, TestContext.Current.CancellationToken);
        Assert.False(member.HasNews);
        // As long as the trouble is Cut, no new line can be opened. Which exception tells of it is
        // left open.
        await Assert.ThrowsAnyAsync<Exception>(() => Member.Enter(Server, rin));
        Server.Trouble = new();
        await using var again = await Member.Enter(Server, rin);
    }

    [Fact]
    public async Task The_server_closes_while_calls_and_lines_are_open()
    {
        using var visitor = new Visitor(Server);
        await using var member = await Member.Enter(Server, visitor);
        var call = visitor.Call("/api/test/silent");
        // Gives the call time to reach the server, so that it is open when the closing begins.
        await Task.Delay(50, TestContext.Current.CancellationToken);
        var closing = Server.DisposeAsync().AsTask();
        // after 30 s the host cuts them off by itself; counted in short waits, so that a machine that stalls holds up both
        for (var waits = 0; !closing.IsCompleted; waits++)
        {
            // 250 waits of 100 ms are about 25 s, which stays below the 30 s after which the host
            // would hide a server that waits.
            Assert.True(waits < 250, "the server waits for its callers to go");
            await Task.WhenAny(closing, Task.Delay(100, TestContext.Current.CancellationToken));
        }
        await closing;
        // The open call must end with an error and not hang.
        await Assert.ThrowsAsync<HttpRequestException>(() => call);
    }
}
