using Zephan.GameLib;

namespace Server.Login;

/// Who a device is.
static class IdentityCalls
{
    const int WelcomeGems = 300;

    sealed record Introduction(string Device, string Key);
    sealed record Successor(string Device, string NewDevice, string Key);

    [Answers("/gamelib/authorize", Changes = true)]
    static object Authorize(Call call, Introduction device)
    {
        var accounts = call.World.Shared<SdkAccounts>();
        var uuid = string.IsNullOrEmpty(call.Uuid) ? Guid.NewGuid().ToString("N") : call.Uuid;
        if (!accounts.ByUuid.TryGetValue(uuid, out var account))
        {
            accounts.ByUuid[uuid] = account = new() { Xuid = ++accounts.LastXuid, Device = device.Device };
            account.Move(0, WelcomeGems, "はじめてのプレゼント", call.Now);
        }
        if (TransferCalls.HasMoved(call, account, device.Device)) throw new Refusal((int)GameLibCommonError.COMMON_MIGRATED_DEVICE, "The account has moved to another device");
        account.Key = device.Key;
        return new { uuid };
    }

    [Answers("/gamelib/authorizeModeration")]
    static object AuthorizeModeration() => new { restrictions = Array.Empty<string>() };

    [Answers("/gamelib/queryXuid")]
    static object Xuid(Call call) => new { x_uid = $"{SdkAccount.Of(call).Xuid}", x_app_id = "1" };

    [Answers("/gamelib/updateUserToken", Changes = true)]
    static object UpdateUserToken(Call call, Successor device)
    {
        var account = SdkAccount.Of(call);
        (account.Device, account.Key) = (device.NewDevice, device.Key);
        return new { };
    }
}
