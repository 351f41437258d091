using System.Security.Cryptography;
using System.Text.Json;

namespace Server.Login;

/// An account that may move to another device: a file that all games on this machine find by its code.
sealed record Parcel
{
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int CodeLength = 10, MostTries = 5;

    static readonly JsonSerializerOptions Form = new() { RespectNullableAnnotations = true };

    public required string Code { get; init; }
    public required string Uuid { get; init; }

    /// The data of the server where the account is played.
    public required string Folder { get; init; }

    /// What the new device may know before it decides.
    public required Dictionary<string, object> Balance { get; init; }

    public byte[] Salt { get; init; } = [];
    public byte[] Password { get; init; } = [];
    public int WrongTries { get; init; }

    /// Proves that the password was right.
    public string Token { get; init; } = "";

    /// The token of the last transfer.
    public string? TakenBy { get; init; }

    /// The last transfer before the password was chosen: a password serves for one.
    public string? OfferedBy { get; init; }

    /// The login in which the password was chosen. Older builds didn't note it.
    public string? OfferedIn { get; init; }

    public bool IsUsed => TakenBy != OfferedBy;

    public bool IsLocked => WrongTries >= MostTries;

    /// Whether the password that was chosen last still leads to the account.
    public bool HasPassword => Password.Length > 0 && !IsUsed && !IsLocked;

    public static string DrawCode() => RandomNumberGenerator.GetString(Letters, CodeLength);

    public bool Fits(byte[] password) => CryptographicOperations.FixedTimeEquals(password, Password);

    /// Null for a code that nobody has issued, whatever it looks like, and for one that can't be read: it needs a new password.
    public static Parcel? Find(ServerOptions options, string? code)
    {
        if (code is not { Length: > 0 } || !code.All(char.IsAsciiLetterOrDigit) || !File.Exists(PathOf(options, code))) return null;
        try
        {
            var parcel = JsonSerializer.Deserialize<Parcel>(File.ReadAllBytes(PathOf(options, code)), Form);
            return parcel?.Code == code ? parcel : null;
        }
        catch (Exception problem) when (problem is JsonException or IOException or UnauthorizedAccessException) { return null; }
    }

    public void Save(ServerOptions options) => WholeFile.Write(PathOf(options, Code), JsonSerializer.SerializeToUtf8Bytes(this));

    /// Nobody gets the account by it any more.
    public void Withdraw(ServerOptions options)
    {
        (this with { Password = [], Token = "" }).Save(options);
        File.Delete(CopyIn(options));
    }

    /// By the code too: a coach who was played on in two folders has one in each, and either may have taken the other's place.
    public bool IsIn(SdkAccounts accounts) => accounts.ByUuid.GetValueOrDefault(Uuid)?.TransferCode == Code;

    /// What becomes of the folder mustn't touch the account: the newest save with it also lies here.
    public void KeepCopy(ServerOptions options, SaveFile save) => SaveFile.Write(CopyIn(options), save.Parts, options.Flushes);

    /// The save that has the newest of the account. The copy counts when the folder is gone or has gone on with somebody else.
    public SaveFile? FindSave(ServerOptions options, out bool isPlayed)
    {
        var played = Holding(Path.Combine(Folder, SaveFile.Name));
        isPlayed = played != null;
        return played ?? Holding(CopyIn(options));
    }

    /// The account as it is there.
    public SdkAccount? FindAccount(ServerOptions options, out bool isPlayed) =>
        FindSave(options, out isPlayed) is { } save ? SdkAccounts.In(save).ByUuid[Uuid] : null;

    /// Null also where the disk fails, as where it is gone.
    SaveFile? Holding(string path)
    {
        try
        {
            // looked at first: opening would play the journal of a crash into a backup that has taken the save's place. But that game may
            // also be writing just now, and only opening waits for it
            using var save = SaveFile.Look(path) ?? SaveFile.Open(path);
            return save != null && IsIn(SdkAccounts.In(save)) ? save : null;
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem)) { return null; }
    }

    string CopyIn(ServerOptions options) => Path.ChangeExtension(PathOf(options, Code), "db");

    static string PathOf(ServerOptions options, string code) => Path.Combine(options.Transfers, $"{code}.json");

    /// Takes its time, so that nobody guesses many.
    public static byte[] Hash(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, 100_000, HashAlgorithmName.SHA256, 32);
}
