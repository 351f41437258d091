/*
 * Checks a first contact over HTTP: the configuration, the player's data, the notification
 * switches and the web pages. Switches are changed, the server restarted, and a second login reads
 * them back, which shows that they were stored. Pages are read from a folder the test fills
 * itself.
 */
using Server;

namespace Tests;

public class LoginTests : Running
{
    [Fact]
    public async Task A_client_learns_all_it_needs_to_enter()
    {
        using var visitor = await new Visitor(Server).Login();
        var config = (await visitor.Call("/api/config/get_config")).Payload!.AsObject();
        Assert.Equal(14, config.Count(c => c.Value != null));
        var user = (await visitor.Call("/api/user/get_user_data")).Payload!["userData"]!;
        Assert.Equal((visitor.UserId, 1), ((int)user["userId"]!, (int)user["level"]!));

        Assert.True((bool)(await visitor.Call("/api/user_config/get_user_config")).Payload!["isGvgNotification"]!);
        // The list names the switches to be on. The one for battles was on and isn't named, so it
        // comes back off.
        await visitor.Call("/api/user_config/update_user_config", new { columnNameList = new { isStaminaNotification = true } });
        await Restart();
        using var later = await new Visitor(Server).Login();
        var switches = (await later.Call("/api/user_config/get_user_config")).Payload!;
        Assert.Equal((false, true), ((bool)switches["isGvgNotification"]!, (bool)switches["isStaminaNotification"]!));
    }

    [Fact]
    public async Task Pages_come_from_their_folder_only()
    {
        Directory.CreateDirectory(Path.Combine(Content, "pages", "notes"));
        File.WriteAllText(Path.Combine(Content, "pages", "notes", "index.html"), "<p>お知らせ</p>");
        File.WriteAllText(Path.Combine(Content, "secret.html"), "x");
        using var http = new HttpClient(Visitor.Trusting(Server)) { BaseAddress = new Uri($"https://{Server.Domain}") };
        var cancel = TestContext.Current.CancellationToken;
        Assert.Equal("<p>お知らせ</p>", await http.GetStringAsync("/web/notes/index?type=0", cancel));
        // The encoded slash keeps the client from resolving the dots itself, so the server sees
        // them. The file does exist beside the pages folder, so 404 means it wasn't served from
        // there.
        Assert.Equal(404, (int)(await http.GetAsync("/web/..%2Fsecret", cancel)).StatusCode);
        Server.Trouble = Trouble.Parse("/web/notes/*=lost");
        await Assert.ThrowsAsync<HttpRequestException>(() => http.GetStringAsync("/web/notes/index", cancel));
    }
}
