using Zephan.GameLib;

namespace Server.Login;

/// Who a device is.
static class IdentityCalls
{
    public const int WelcomeGems = 300;

    sealed record Introduction(string Device, string Key, bool BeginsAnew);
    sealed record Successor(string Device, string NewDevice, string Key);

    [Answers("/gamelib/authorize", Changes = true)]
    static object Authorize(Call call, Introduction device)
    {
        call = ClockQuestion.Settle(call, isRight: null);
        var accounts = call.World.Shared<SdkAccounts>();
        var uuid = accounts.PlayedOn(device.Device, call.Uuid) ?? Returning(call, accounts, device) ?? Welcome(call, accounts, device);
        // somebody has played here, and no copy of the save knows her: the player decides whether to begin anew
        var account = accounts.ByUuid.GetValueOrDefault(uuid)
            .OrRefuse("Nobody is known by this uuid", (int)GameLibCommonError.COMMON_NOT_EXIST_USER);
        var stays = !TransferCalls.HasMoved(call, account);
        Require.That(stays, "The account has moved to another device", (int)GameLibCommonError.COMMON_MIGRATED_DEVICE);
        TransferCalls.NoteFolder(call.Server.Options, account);
        account.Logins.Insert(0, Session.Draw());
        (account.Key, accounts.LastUuid) = (device.Key, uuid);
        return new { uuid, notice = call.World.Shared<Mending>().Notice };
    }

    /// Whoever gets here knows the secret of this data folder, and is its own device.
    static string? Returning(Call call, SdkAccounts accounts, Introduction device)
    {
        var uuid = accounts.LastUuid ?? accounts.ByUuid.Keys.LastOrDefault();
        if (uuid == null || device.BeginsAnew) return null;
        accounts.ByUuid[uuid].Device = device.Device;
        return uuid;
    }

    static string Welcome(Call call, SdkAccounts accounts, Introduction device)
    {
        // one who has never played has nothing to lose
        var isGivenUp = device.BeginsAnew && accounts.LastUuid is { } last && call.World.Shared<PlayerList>().ByUuid.ContainsKey(last);
        if (isGivenUp) call.World.KeepForGood("reset");
        var uuid = Guid.NewGuid().ToString("N");
        accounts.ByUuid[uuid] = new() { Xuid = ++accounts.LastXuid, Device = device.Device };
        accounts.ByUuid[uuid].Move(0, WelcomeGems, "はじめてのプレゼント", call.Now);
        return uuid;
    }

    [Answers("/gamelib/authorizeModeration")]
    static object AuthorizeModeration() => new { restrictions = Array.Empty<string>() };

    [Answers("/gamelib/queryXuid")]
    static object Xuid(Call call) => new { x_uid = $"{SdkAccount.Of(call).Xuid}", x_app_id = "1" };

    /// The save may have been put back and not know whom the device names: authorizing finds out who is played instead.
    [Answers("/gamelib/updateUserToken", Changes = true)]
    static object UpdateUserToken(Call call, Successor device)
    {
        if (call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(call.Uuid ?? "") is { } account)
            (account.Device, account.Key) = (device.NewDevice, device.Key);
        return new { };
    }
}
