/*
 * Sends one call to the server and checks that Japanese text and a negative number come back
 * unchanged, past an extra nested field, with the time given at +09:00.
 */
namespace Tests;

public class CallTests : Running
{
    [Fact]
    public async Task ACallGoesThereAndBack()
    {
        using var visitor = new Visitor(Server);
        var reply = await visitor.Call("/api/test/echo", new { text = "こだま", number = -70000, unknown = new { depth = new[] { 1, 2 } } });
        Assert.Equal("こだま", (string)reply.Payload!["text"]!);
        Assert.Equal(-70000, (int)reply.Payload["number"]!);
        Assert.Matches(@"^[A-Z][a-z]{2}, \d{1,2} [A-Z][a-z]{2} \d{4} \d\d:\d\d:\d\d \+09:00$", reply.Headers.GetValues("X-SERVERTIME").Single());
    }
}
