using System.Security.Cryptography;
using Zephan.GameLib;

namespace Server.Login;

/// Takes a player with all their progress from one device to another. Each data folder has a server of its own: the new
/// one goes on with what the old one has kept.
static class TransferCalls
{
    sealed record Renewal(int Renew);
    sealed record Chosen(string Password);
    sealed record Asked(string Code, string Password);
    sealed record Taking(string Token, string Device, string Key);

    [Answers("/gamelib/requestMigrationCode", Changes = true)]
    static object Issue(Call call, Renewal renewal)
    {
        var account = SdkAccount.Of(call);
        if (account.TransferCode == null || renewal.Renew != 0) account.TransferCode = Parcel.DrawCode();
        return new Dictionary<string, object> { ["migration_code"] = account.TransferCode };
    }

    [Answers("/gamelib/registerMigrationPassword")]
    static object Register(Call call, Chosen chosen)
    {
        var options = call.Server.Options;
        var account = SdkAccount.Of(call);
        var code = account.TransferCode ?? throw Refused(GameLibPaymentError.REQUEST_MIGRATION_PASSWORD_CODE_NOT_EXIST);
        var parcel =
            new Parcel { Code = code, Uuid = call.Uuid!, Folder = Path.GetFullPath(options.Data), Balance = CoinCalls.BalanceOf(account) };
        parcel.WithPassword(chosen.Password).Save(options);
        return new { };
    }

    [Answers("/gamelib/verifyMigrationCode")]
    static object Verify(Call call, Asked asked)
    {
        var options = call.Server.Options;
        var parcel = Parcel.Find(options, asked.Code) ?? throw Refused(GameLibPaymentError.VERIFY_MIGRATION_CODE_NOT_EXIST);
        if (parcel.IsLocked || parcel.TakenBy != null) throw Refused(GameLibPaymentError.VERIFY_MIGRATION_LOCKED);
        if (!parcel.Fits(asked.Password))
        {
            (parcel with { WrongTries = parcel.WrongTries + 1 }).Save(options);
            throw Refused(GameLibPaymentError.VERIFY_MIGRATION_INCORRECT_PASSWORD);
        }
        parcel = parcel with { Token = $"{parcel.Code}-{Convert.ToHexString(RandomNumberGenerator.GetBytes(16))}" };
        parcel.Save(options);
        return new Dictionary<string, object>(parcel.Balance) { ["migration_token"] = parcel.Token, ["src_uuid"] = parcel.Uuid };
    }

    [Answers("/gamelib/requestMigration", Changes = true)]
    static object Take(Call call, Taking taking)
    {
        var options = call.Server.Options;
        var parcel = Parcel.Find(options, taking.Token.Split('-')[0]);
        if (parcel == null || parcel.Token != taking.Token || parcel.TakenBy != null)
            throw Refused(GameLibPaymentError.MIGRATION_INCORRECT_TOKEN);
        if (parcel.Folder != Path.GetFullPath(options.Data)) call.World.Adopt(parcel.Folder);

        var accounts = call.World.Shared<SdkAccounts>();
        var account = accounts.ByUuid[accounts.LastUuid = parcel.Uuid];
        account.Device = taking.Device;
        account.Key = taking.Key;
        account.TransferCode = null;
        // from then on the old device is told that it has nobody to play
        call.World.Afterwards(() => (parcel with { TakenBy = taking.Device }).Save(options));
        return new { uuid = parcel.Uuid };
    }

    /// Whether another device plays the account now, be it at this server or at another.
    public static bool HasMoved(Call call, SdkAccount account, string device) =>
        account.Device != device || Parcel.Find(call.Server.Options, account.TransferCode) is { TakenBy: { } taker } && taker != device;

    static Refusal Refused(GameLibPaymentError error) => new((int)error, error.ToString());
}
