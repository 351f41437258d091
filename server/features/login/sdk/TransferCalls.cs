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
        var options = call.Server.Options;
        var account = Staying(call);
        // a code stays with the folder that it leads to: where something was played that isn't known there, the player gets another
        if (Elsewhere(options, account, out _) is { } other && !other.Holds(account)) account.TransferCode = null;
        if (renewal.Renew != 0 && Parcel.Find(options, account.TransferCode) is { } former)
            call.World.Afterwards(() => former.Withdraw(options));
        if (account.TransferCode == null || renewal.Renew != 0) account.TransferCode = Parcel.DrawCode();
        return new Dictionary<string, object>
        {
            ["migration_code"] = account.TransferCode,
            ["has_password"] = renewal.Renew == 0 && Parcel.Find(options, account.TransferCode) is { HasPassword: true },
        };
    }

    [Answers("/gamelib/registerMigrationPassword", Slow = true)]
    static object Register(Call call, Chosen chosen)
    {
        var options = call.Server.Options;
        var salt = RandomNumberGenerator.GetBytes(16);
        var password = Parcel.Hash(chosen.Password, salt);
        return call.World.Run(() =>
        {
            var account = Staying(call);
            var code = account.TransferCode ?? throw Refused(GameLibPaymentError.REQUEST_MIGRATION_PASSWORD_CODE_NOT_EXIST);
            var parcel = new Parcel
            {
                Code = code,
                Uuid = call.Uuid!,
                Folder = FolderOf(options),
                Balance = CoinCalls.BalanceOf(account),
                Salt = salt,
                Password = password,
                TakenBy = account.Transfer,
                OfferedBy = account.Transfer,
                OfferedIn = account.Logins.FirstOrDefault(),
            };
            parcel.KeepCopy(options, call.World.Save);
            parcel.Save(options);
            return new { };
        }, changes: false);
    }

    [Answers("/gamelib/verifyMigrationCode", Slow = true)]
    static object Verify(Call call, Asked asked)
    {
        var options = call.Server.Options;
        var password = Parcel.Hash(asked.Password, Offered(options, asked.Code).Salt);
        // guesses that come together are hashed together, but counted one after the other
        return call.World.Run(() =>
        {
            var parcel = Offered(options, asked.Code);
            if (!parcel.Fits(password))
            {
                (parcel with { WrongTries = parcel.WrongTries + 1 }).Save(options);
                throw Refused(GameLibPaymentError.VERIFY_MIGRATION_INCORRECT_PASSWORD);
            }
            if (!IsHere(call, parcel)) Fetch(options, parcel);
            parcel = parcel with { Token = $"{parcel.Code}-{Convert.ToHexString(RandomNumberGenerator.GetBytes(16))}" };
            parcel.Save(options);
            return new Dictionary<string, object>(parcel.Balance) { ["migration_token"] = parcel.Token, ["src_uuid"] = parcel.Uuid };
        }, changes: false);
    }

    /// The caller's account. A game that is still open where it was played must not call it back.
    static SdkAccount Staying(Call call)
    {
        var account = SdkAccount.Of(call);
        var stays = !HasMoved(call, account);
        Require.That(stays, "The account has moved to another device", (int)GameLibCommonError.COMMON_MIGRATED_DEVICE);
        return account;
    }

    static Parcel Offered(ServerOptions options, string code)
    {
        var parcel = Parcel.Find(options, code) ?? throw Refused(GameLibPaymentError.VERIFY_MIGRATION_CODE_NOT_EXIST);
        return parcel.IsLocked ? throw Refused(GameLibPaymentError.VERIFY_MIGRATION_LOCKED) : parcel;
    }

    /// Comes again when its answer was lost: then the account is here already.
    [Answers("/gamelib/requestMigration", Changes = true)]
    static object Take(Call call, Taking taking)
    {
        var parcel = Parcel.Find(call.Server.Options, taking.Token.Split('-')[0]);
        if (parcel == null || parcel.Token != taking.Token) throw Refused(GameLibPaymentError.MIGRATION_INCORRECT_TOKEN);
        if (!IsHere(call, parcel)) Move(call, parcel);

        var accounts = call.World.Shared<SdkAccounts>();
        // a device plays one account
        foreach (var former in accounts.ByUuid.Values.Where(account => account.Device == taking.Device)) former.Device = "";
        var account = accounts.ByUuid[accounts.LastUuid = parcel.Uuid];
        (account.Device, account.Key) = (taking.Device, taking.Key);
        return new { uuid = parcel.Uuid };
    }

    static void Move(Call call, Parcel parcel)
    {
        var options = call.Server.Options;
        var save = Fetch(options, parcel);
        KeepCopies(call.World, options);
        call.World.Adopt(save);
        var accounts = call.World.Shared<SdkAccounts>();
        var account = accounts.ByUuid[parcel.Uuid];
        (account.Transfer, account.Transfers) = (parcel.Token, account.Transfers + 1);
        // whoever else is in that save is still played there
        accounts.ByUuid = new() { [parcel.Uuid] = account };
        call.World.Afterwards(() =>
        {
            // from then on the old device is told that it has nobody to play
            (parcel with { TakenBy = parcel.Token, Folder = FolderOf(options) }).Save(options);
            call.Server.Secretary.Expect(DateTime.MinValue);
        });
    }

    static SaveFile Fetch(ServerOptions options, Parcel parcel)
    {
        var save = parcel.FindSave(options, out var isPlayed);
        if (isPlayed && parcel.IsUsed) throw Refused(GameLibPaymentError.MIGRATION_USER_LOCKED);
        return save.OrRefuse("The account is gone", (int)GameLibCommonError.COMMON_NOT_EXIST_USER);
    }

    /// Puts the newest of each account that can be taken from here beside its code.
    public static void KeepCopies(World world, ServerOptions options)
    {
        foreach (var account in world.Shared<SdkAccounts>().ByUuid.Values)
            if (NoteFolder(options, account) is { } parcel) parcel.KeepCopy(options, world.Save);
    }

    /// Folders are renamed, moved and copied: a code leads to the one in which the player has come furthest, and not to a copy that is only
    /// looked into.
    /// <returns>The account's code, if it leads here.</returns>
    public static Parcel? NoteFolder(ServerOptions options, SdkAccount account)
    {
        if (Parcel.Find(options, account.TransferCode) is not { } parcel) return null;
        if (parcel.Folder == FolderOf(options)) return parcel;
        if (parcel.FindAccount(options, out var isPlayed) is { } other)
        {
            // whoever chose the password elsewhere, after the two had parted, wants what was played there
            if (parcel.OfferedIn is { } login && !account.Logins.Contains(login)) return null;
            var lead = (account.Transfers, account.Moves.Count).CompareTo((other.Transfers, other.Moves.Count));
            // of two that have come equally far, the folder that the code knows keeps it, as long as it is there
            if (lead < 0 || lead == 0 && isPlayed) return null;
        }
        parcel = parcel with { Folder = FolderOf(options) };
        try { parcel.Save(options); }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem)) { options.Log($"A code leads elsewhere: {problem.Message}"); }
        return parcel;
    }

    /// Whether the account has gone on elsewhere, with all that it has here. The code alone doesn't tell: it may have come back from a
    /// backup, or the folder that it leads to may be gone, and then the player mustn't be kept out.
    public static bool HasMoved(Call call, SdkAccount account) =>
        Elsewhere(call.Server.Options, account, out var isPlayed) is { } other && isPlayed
        && other.Transfers > account.Transfers && other.Holds(account);

    /// The account as it is where its code leads, if that is another folder.
    static SdkAccount? Elsewhere(ServerOptions options, SdkAccount account, out bool isPlayed)
    {
        isPlayed = false;
        return Parcel.Find(options, account.TransferCode) is { } parcel && parcel.Folder != FolderOf(options)
            ? parcel.FindAccount(options, out isPlayed) : null;
    }

    static bool IsHere(Call call, Parcel parcel) =>
        parcel.Folder == FolderOf(call.Server.Options) && parcel.IsIn(call.World.Shared<SdkAccounts>());

    static string FolderOf(ServerOptions options) => Path.GetFullPath(options.Data);

    static Refusal Refused(GameLibPaymentError error) => new((int)error, error.ToString());
}
