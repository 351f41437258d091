using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace HarkinGameLib;

/// <summary>
/// Who the player is to the SDK's service. It lies in a file of its own: the game throws all its settings away now and
/// then, and must not lose the account with them.
/// </summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
sealed record GameLibIdentity
{
    /// <summary>An account belongs to one device at a time.</summary>
    public string Device { get; init; } = Guid.NewGuid().ToString("N");

    public string Uuid { get; init; } = "";

    /// <summary>Signs the game's requests; the service knows it too.</summary>
    public string Key { get; init; } = NewKey();

    public bool IsAuthorized { get; init; }

    /// <summary>The data come from a backup of another device, whose place this one has to take first.</summary>
    public bool IsRestored => Machine != "" && Here != "" && Machine != Here;

    /// <summary>Where the device was itself last.</summary>
    public string Machine { get; init; } = Here;

    /// <summary>The player has let go of her account. A device that knows nobody for another reason asks for its player back.</summary>
    public bool BeginsAnew { get; init; }

    /// <summary>Tells damage that still reads as JSON. Files of the first builds have none.</summary>
    public string? Sum { get; init; }

    public static string Here => World.Current.Device.Machine;

    static string Place => Path.Combine(World.Current.Device.DataFolder, "gamelib.json");

    public static string NewKey() => Convert.ToBase64String(RandomNumberGenerator.GetBytes(32));

    public static GameLibIdentity Read()
    {
        if (!File.Exists(Place)) return new();
        if (Parse(File.ReadAllBytes(Place)) is { } known && (known.Sum == null || known.Sum == known.Reckon())) return known;
        Log.Warning($"{Place} is damaged: this device asks for its player back");
        File.Move(Place, Place + ".damaged", overwrite: true);
        return new();
    }

    /// <summary>One that can't be written is asked back at the next start, like one that was lost.</summary>
    public void Save()
    {
        try { WholeFile.Write(Place, JsonSerializer.SerializeToUtf8Bytes(this with { Sum = Reckon() }, JsonSerializerOptions.Web)); }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { Log.Warning(problem.Message); }
    }

    static GameLibIdentity? Parse(byte[] text)
    {
        try { return JsonSerializer.Deserialize<GameLibIdentity>(text, JsonSerializerOptions.Web); }
        catch (Exception damage) when (damage is JsonException or InvalidOperationException) { return null; }
    }

    string Reckon() => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Device} {Uuid} {Key}")));
}
