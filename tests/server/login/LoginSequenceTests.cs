/*
 * Runs the client's login sequence against the server and reduces its many callbacks to one short
 * word for how it ended. Login starts the sequence with an Outcomes handler and lets the client
 * run until that handler has an end. The tests cover the extra call made on a developer's machine
 * and the announcing of an account's move, which needs a login first.
 */
using Zephan.DebugUtilities;
using Zephan.GameLib.Login;
using Zephan.GameLib.Migration;
using Zephan.Http;

namespace Tests;

/// <summary>The ways into an account that no player's title takes.</summary>
[Collection("client")]
public sealed class LoginSequenceTests : Running
{
    protected override bool IsDebugged => true;

    /// <summary>
    /// The same trouble is set for both kinds of machine, but only the developer's one fails. So
    /// the preparing call is made there alone, and its refusal stops the login with no session id
    /// left behind.
    /// </summary>
    [Theory]
    [InlineData(false, "", "in")]
    [InlineData(true, "", "in")]
    [InlineData(false, "/api/login/dev_prepare_user=11002", "in")]
    [InlineData(true, "/api/login/dev_prepare_user=11002", "refused 11002")]
    public void A_developers_machine_is_told_of_the_player_before_she_logs_in(bool isDevVm, string trouble, string outcome)
    {
        using var client = new ApiClient(Server);
        client.World.IsDebugged = true;
        HostSelectorDevVmManager.SetDevVm(isDevVm);
        Server.Trouble = global::Server.Trouble.Parse(trouble);
        Assert.Equal((outcome, outcome == "in"), (Login(client), NubboUserInfo.HasSessionId));
    }

    [Fact]
    public void Only_who_has_an_account_may_announce_its_move()
    {
        using var client = new ApiClient(Server);
        Login(client);
        List<string> heard = [];
        // The index tells how many answers came before, so the second move isn't announced until
        // the first is answered. That fixes the order of the two results: the own account is
        // reserved, the unknown one refused.
        foreach (var (asked, uuid) in new[] { NubboUserInfo.UUID!, "somebody-else" }.Index())
        {
            MigrationAPI.ReserveMigration(uuid, () => heard.Add("reserved"), error => heard.Add($"refused {error.code}"), null);
            client.Until(() => heard.Count > asked);
        }
        Assert.Equal(["reserved", "refused 11002"], heard);
    }

    static string Login(ApiClient client)
    {
        var handler = new Outcomes();
        new GameLibLoginSequence(handler).Login();
        client.Until(() => handler.End != null);
        return handler.End!;
    }

    /// <summary>
    /// Callbacks that end the login set End; the last three are steps on the way and leave it null,
    /// so Login goes on waiting. A required restoration counts as an end too, since the handler
    /// never calls confirmed.
    /// </summary>
    sealed class Outcomes : IGameLibLoginEventHandler
    {
        public string? End { get; private set; }

        public void OnLoginSuccess() => End = "in";
        public void OnNubboLoginFailure(NubboResError error, LoginRes? res) => End = $"refused {error.code}";
        public void OnGameLibLoginFailure(int code, string message) => End = $"failed {code}";
        public void OnGameLibRestrationRequired(Action confirmed) => End = "restored";
        public void OnGameLibRestorationFailure(int code, string error) => End = "not restored";
        public void OnGameLibServerMaintenance() => End = "maintenance";
        public void OnGameLibInvalidUser() => End = "invalid";
        public void OnGameLibMigratedDevice() => End = "moved";
        public void OnNubboBannedUser() => End = "banned";
        public void OnGameLibRestorationSuccess() { }
        public void OnPaymentLoginSuccess() { }
        public void OnModerationLoginSuccess() { }
    }
}
