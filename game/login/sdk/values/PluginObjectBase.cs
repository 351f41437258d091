using System.Globalization;
using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>
/// Something that the SDK answered. Its services write numbers now as numbers, now as texts: each value is read as what it
/// is asked for, and as nothing when it is something else.
/// </summary>
public abstract class PluginObjectBase(JsonObject mJsonData)
{
    protected JsonObject mJsonData { get; } = mJsonData;

    public string toJsonString() => mJsonData.ToJsonString();

    /// <summary>For handing it back to the SDK.</summary>
    internal JsonObject Data => mJsonData;

    protected string? readAsString(string key) => mJsonData[key]?.ToString();
    protected int readAsInt(string key) => optInt(key);
    protected double readAsDouble(string key) => optDouble(key);

    protected double optDouble(string key, double fallback = 0) =>
        double.TryParse(readAsString(key), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    protected int optInt(string key, int fallback = 0) => (int)optDouble(key, fallback);
    protected bool optBool(string key, bool fallback = false) => bool.TryParse(readAsString(key), out var flag) ? flag : fallback;
    protected string optString(string key, string fallback = "") => readAsString(key) ?? fallback;

    protected List<T> readList<T>(string key, Func<JsonObject, T> make) =>
        [.. (mJsonData[key] as JsonArray ?? []).OfType<JsonObject>().Select(make)];
}
