using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;

namespace HarkinGameLib;

/// <summary>
/// The order that the player has confirmed and the service hasn't credited yet: one for each account. It lies beside the
/// identity and not in the preferences, which go with the cache.
/// </summary>
static class Receipts
{
    static string Place => Path.Combine(World.Current.Device.DataFolder, "receipts",
        $"{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Payment.getUUID())))}.json");

    public static JsonObject? Waiting()
    {
        try { return File.Exists(Place) ? JsonNode.Parse(File.ReadAllBytes(Place)) as JsonObject : null; }
        catch (Exception problem) when (problem is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Place} can't be read: {problem.Message}");
            return null;
        }
    }

    public static bool Keep(JsonObject order) => Try(() => WholeFile.Write(Place, JsonSerializer.SerializeToUtf8Bytes(order)));

    /// <summary>A late answer must not take the receipt of a newer order.</summary>
    public static void Drop(JsonObject order)
    {
        if (JsonNode.DeepEquals(Waiting(), order)) Try(static () => File.Delete(Place));
    }

    static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning(problem.Message);
            return false;
        }
    }
}
