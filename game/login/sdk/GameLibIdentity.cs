using System.Security.Cryptography;
using System.Text.Json;
using Engine;

namespace HarkinGameLib;

/// <summary>
/// Who the player is to the SDK's service. It lies in a file of its own: the game throws all its settings away now and
/// then, and must not lose the account with them.
/// </summary>
sealed record GameLibIdentity
{
    /// <summary>An account belongs to one device at a time.</summary>
    public string Device { get; init; } = Guid.NewGuid().ToString("N");

    public string Uuid { get; init; } = "";

    /// <summary>Signs the game's requests; the service knows it too.</summary>
    public string Key { get; init; } = NewKey();

    public bool IsAuthorized { get; init; }

    /// <summary>The data come from a backup of another device, whose place this one has to take first.</summary>
    public bool IsRestored { get; init; }

    static string File => Path.Combine(World.Current.Device.DataFolder, "gamelib.json");

    public static string NewKey() => Convert.ToBase64String(RandomNumberGenerator.GetBytes(32));

    public static GameLibIdentity Read()
    {
        try
        {
            if (System.IO.File.Exists(File)) return JsonSerializer.Deserialize<GameLibIdentity>(System.IO.File.ReadAllBytes(File), JsonSerializerOptions.Web)!;
        }
        catch (JsonException exception)
        {
            Log.Error($"{File} is damaged: this device begins as a new one", exception);
            System.IO.File.Move(File, File + ".damaged", overwrite: true);
        }
        return new();
    }

    public void Save() => WholeFile.Write(File, JsonSerializer.SerializeToUtf8Bytes(this, JsonSerializerOptions.Web));
}
