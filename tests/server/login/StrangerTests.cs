using System.Text;
using System.Text.Json.Nodes;
using Server;

namespace Tests;

/// Another user of the machine, or a page in her browser: they reach the server's ports and know the player's uuid.
public sealed class StrangerTests : Running
{
    string Proof => $"Bearer {Server.Keys.PaymentAppSecret}";

    [Fact]
    public async Task A_uuid_alone_opens_no_account_and_makes_none()
    {
        var account = await Enter();
        var seal = Server.World.Save.Seal;
        foreach (var path in CallBook.All.Keys.Where(static path => path.StartsWith("/gamelib/", StringComparison.Ordinal)))
            foreach (var proof in (string?[])[null, "Bearer ", $"Bearer {Server.Keys.ModerationAppSecret}", Server.Keys.PaymentAppSecret])
                foreach (var uuid in (string[])[account, ""])
                    Assert.Equal((401, ""), await Ask(path, Takeover(uuid), proof));
        Assert.Equal(seal, Server.World.Save.Seal);
        Assert.Equal(account, await Enter(account));
        Assert.Equal(account, await Enter());
    }

    [Fact]
    public async Task Pages_and_plain_lines_are_refused_whatever_they_know()
    {
        var account = await Enter();
        var seal = Server.World.Save.Seal;
        const string path = "/gamelib/updateUserToken";
        Assert.Equal(404, (await Ask(path, Takeover(account), Proof, $"http://{Server.FilesDomain}")).Status);
        foreach (var origin in (string[])["https://example.com", "null", $"https://{Server.Domain}"])
        {
            Assert.Equal(403, (await Ask(path, Takeover(account), Proof, origin: origin)).Status);
            Assert.Equal(403, (await Ask("/socket.io/", "", null, origin: origin)).Status);
        }
        Assert.Equal(seal, Server.World.Save.Seal);
    }

    [Fact]
    public async Task Nothing_is_kept_that_the_game_would_not_send()
    {
        var account = await Enter();
        var seal = Server.World.Save.Seal;
        string[] bodies =
        [
            "", "null", "[]", "\"text\"", "{", """{"uuid":7}""", """{"uuid":"\ud800"}""", Takeover(account, device: "\\ud800"),
            Takeover(account, device: new('x', 65)), Takeover(account, key: "AAAA"), Takeover(account, key: "no key"),
            Takeover(account) + new string(' ', 64 << 10),
        ];
        foreach (var body in bodies)
        {
            var (status, answer) = await Ask("/gamelib/updateUserToken", body, Proof);
            Assert.Equal((200, 7), (status, (int)JsonNode.Parse(answer)!["DATA"]!["code"]!));
        }
        foreach (var sum in (string[])["1e999", "\"NaN\"", "\"Infinity\""])
            foreach (var path in (string[])["/gamelib/queryPurchaseAlert", "/gamelib/updatePurchaseAlertSetting"])
            {
                var body = $$$"""{"uuid":"{{{account}}}","thresholdAmount":{{{sum}}},"product":{"price":{{{sum}}}}}""";
                var (status, answer) = await Ask(path, body, Proof);
                Assert.Equal((200, 7), (status, (int)JsonNode.Parse(answer)!["DATA"]!["code"]!));
            }
        Assert.Equal(seal, Server.World.Save.Seal);
        Assert.Empty(Log);
    }

    /// The player's own device, which may have forgotten who she is.
    async Task<string> Enter(string uuid = "")
    {
        var (_, answer) = await Ask("/gamelib/authorize", Introduction(uuid, "hers", Key(1)), Proof);
        return (string)JsonNode.Parse(answer)!["DATA"]!["uuid"]!;
    }

    static string Key(byte fill) => Convert.ToBase64String(Enumerable.Repeat(fill, 32).ToArray());

    static string Takeover(string uuid, string device = "thief", string? key = null) => Introduction(uuid, device, key ?? Key(2));

    static string Introduction(string uuid, string device, string key) =>
        $$"""{"uuid":"{{uuid}}","device":"{{device}}","newDevice":"{{device}}","key":"{{key}}","birthday":"2001-02-02"}""";

    async Task<(int Status, string Answer)> Ask(string path, string body, string? proof, string? address = null, string? origin = null)
    {
        using var http = new HttpClient(Visitor.Trusting(Server)) { Timeout = Patience };
        using var request = new HttpRequestMessage(HttpMethod.Post, (address ?? $"https://{Server.Domain}") + path)
        {
            Content = new StringContent(body, Encoding.UTF8, "text/plain"),
        };
        if (proof != null) request.Headers.TryAddWithoutValidation("Authorization", proof);
        if (origin != null) request.Headers.Add("Origin", origin);
        using var response = await http.SendAsync(request, TestContext.Current.CancellationToken);
        return ((int)response.StatusCode, await response.Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
    }
}
