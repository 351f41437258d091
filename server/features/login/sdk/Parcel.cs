using System.Security.Cryptography;
using System.Text.Json;

namespace Server.Login;

/// An account that may move to another device: a file that all games on this machine find by its code.
sealed record Parcel
{
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int CodeLength = 10, MostTries = 5;

    public required string Code { get; init; }
    public required string Uuid { get; init; }

    /// The server that keeps the account.
    public required string Folder { get; init; }

    /// What the new device may know before it decides.
    public required Dictionary<string, object> Balance { get; init; }

    public byte[] Salt { get; init; } = RandomNumberGenerator.GetBytes(16);
    public byte[] Password { get; init; } = [];
    public int WrongTries { get; init; }

    /// Proves that the password was right.
    public string Token { get; init; } = "";

    /// Whose the account is now.
    public string? TakenBy { get; init; }

    public bool IsLocked => WrongTries >= MostTries;

    public static string DrawCode() => RandomNumberGenerator.GetString(Letters, CodeLength);

    public Parcel WithPassword(string password) => this with { Password = Hash(password), WrongTries = 0 };

    public bool Fits(string password) => CryptographicOperations.FixedTimeEquals(Hash(password), Password);

    /// Null for a code that nobody has issued, whatever it looks like.
    public static Parcel? Find(ServerOptions options, string? code) =>
        code is { Length: > 0 } && code.All(char.IsAsciiLetterOrDigit) && File.Exists(PathOf(options, code))
            ? JsonSerializer.Deserialize<Parcel>(File.ReadAllBytes(PathOf(options, code))) : null;

    public void Save(ServerOptions options) => WholeFile.Write(PathOf(options, Code), JsonSerializer.SerializeToUtf8Bytes(this));

    static string PathOf(ServerOptions options, string code) => Path.Combine(options.Transfers, $"{code}.json");

    byte[] Hash(string password) => Rfc2898DeriveBytes.Pbkdf2(password, Salt, 100_000, HashAlgorithmName.SHA256, 32);
}
