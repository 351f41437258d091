using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Small texts and numbers that stay between runs, by name. Every change is on disk when the call returns, so that
/// nothing is lost when the game is killed. Any thread may use it.
/// </summary>
public sealed class Preferences
{
    readonly Lock gate = new();
    readonly string path;
    readonly Dictionary<string, string> entries;

    public Preferences(string path)
    {
        this.path = path;
        entries = Read(path);
    }

    public string GetText(string key, string fallback = "")
    {
        lock (gate) return entries.GetValueOrDefault(key, fallback);
    }

    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetText(key), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        float.TryParse(GetText(key), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public void Set(string key, string value)
    {
        lock (gate)
        {
            if (entries.TryGetValue(key, out var old) && old == value) return;
            entries[key] = value;
            Write();
        }
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    public void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public bool Has(string key)
    {
        lock (gate) return entries.ContainsKey(key);
    }

    public void Delete(string key)
    {
        lock (gate)
            if (entries.Remove(key)) Write();
    }

    public void DeleteAll()
    {
        lock (gate)
        {
            entries.Clear();
            Write();
        }
    }

    /// <summary>On a full disk they hold for this run, and are written with the next change.</summary>
    void Write()
    {
        try { WholeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(entries)); }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { Log.Warning(problem.Message); }
    }

    static Dictionary<string, string> Read(string path)
    {
        if (!File.Exists(path)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(path)) ?? [];
        }
        catch (JsonException exception)
        {
            Log.Warning($"The preferences can't be read and start anew; the old ones lie beside them: {exception.Message}");
            File.Move(path, path + ".damaged", overwrite: true);
            return [];
        }
    }
}
