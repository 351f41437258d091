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

    /// The token of the last transfer. Only the save that has noted the same one has the account, all others had it once.
    public string? TakenBy { get; init; }

    /// How many there were, where they were counted.
    public int Transfers { get; init; }

    /// The last transfer before the password was chosen: a password serves for one.
    public string? OfferedBy { get; init; }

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

    /// Nobody gets the account by it any more, but a device that once had it still learns that it has moved.
    public void Withdraw(ServerOptions options)
    {
        (this with { Password = [], Token = "" }).Save(options);
        File.Delete(CopyIn(options));
    }

    /// What becomes of the folder mustn't touch the account: the newest save with it also lies here.
    public void KeepCopy(ServerOptions options, SaveFile save) => SaveFile.Write(CopyIn(options), save.Parts, options.Flushes);

    /// The save that has the newest of the account. The copy counts when the folder is gone or has gone on with somebody else.
    public SaveFile? FindSave(ServerOptions options, out bool isPlayed)
    {
        using var played = SaveFile.Open(Path.Combine(Folder, SaveFile.Name));
        isPlayed = AccountIn(played) != null;
        if (isPlayed) return played;
        using var copy = SaveFile.Open(CopyIn(options));
        return copy != null && SdkAccounts.In(copy).ByUuid.ContainsKey(Uuid) ? copy : null;
    }

    /// Whether this is the account itself, and not what a transfer has left behind. One that has been through more transfers than this
    /// file knows of is newer: the file has come back from a backup.
    public bool IsWith(SdkAccount account) =>
        account.TransferCode == Code && (account.Transfer == TakenBy || TakenBy == null || account.Transfers > Transfers);

    /// Whether its folder holds more of the account. One may be a copy of the other, and the list of crystals only grows.
    public bool IsAheadOf(SdkAccount account)
    {
        try
        {
            using var played = SaveFile.Open(Path.Combine(Folder, SaveFile.Name));
            return AccountIn(played) is { } other && other.Transfer == account.Transfer && other.Moves.Count > account.Moves.Count;
        }
        catch (Exception problem) when (SaveFile.IsDiskTrouble(problem)) { return false; }
    }

    SdkAccount? AccountIn(SaveFile? save) =>
        save != null && SdkAccounts.In(save).ByUuid.GetValueOrDefault(Uuid) is { } account && IsWith(account) ? account : null;

    string CopyIn(ServerOptions options) => Path.ChangeExtension(PathOf(options, Code), "db");

    static string PathOf(ServerOptions options, string code) => Path.Combine(options.Transfers, $"{code}.json");

    /// Takes its time, so that nobody guesses many.
    public static byte[] Hash(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, 100_000, HashAlgorithmName.SHA256, 32);
}
