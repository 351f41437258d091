/*
 * Gathers the parts from the old JSON files under their owner and name, and moves the files into a
 * subfolder. Read leaves the files where they are. It finds nothing more once PutAway has moved
 * them, so it has to come first.
 */
using System.Globalization;
using System.Text.Json;

namespace Server;

/// The first builds kept a JSON file for each drawer. Those are taken over once, and then put away.
static class OldSaves
{
    const string Shared = "shared.json", Players = "players";

    public static Dictionary<PartKey, byte[]> Read(string folder, Action<string> log)
    {
        var parts = new Dictionary<PartKey, byte[]>();
        var players = Path.Combine(folder, Players);
        foreach (var file in (Directory.Exists(players) ? Directory.GetFiles(players, "*.json") : []).Append(Path.Combine(folder, Shared)))
        {
            if (!File.Exists(file)) continue;
            // "players/12.json" belongs to owner 12; "shared" is no number and falls to
            // World.Nobody.
            var owner = int.TryParse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture, out var id) ? id : World.Nobody;
            try
            {
                using var drawer = JsonDocument.Parse(File.ReadAllBytes(file));
                // Broken JSON, or a root that is no object, throws before a part is added, so a
                // damaged file gives nothing and the next is still read.
                foreach (var part in drawer.RootElement.EnumerateObject())
                    parts[new(owner, part.Name)] = JsonSerializer.SerializeToUtf8Bytes(part.Value);
            }
            catch (Exception damage) when (damage is JsonException or InvalidOperationException)
            {
                log($"{file} is damaged and is not taken over: {damage.Message}");
            }
        }
        return parts;
    }

    public static void PutAway(string folder)
    {
        var shared = Path.Combine(folder, Shared);
        var players = Path.Combine(folder, Players);
        var away = Path.Combine(folder, "taken-over");
        // A folder that is already there counts as done, and without old files none is made.
        if (Directory.Exists(away) || !File.Exists(shared) && !Directory.Exists(players)) return;
        Directory.CreateDirectory(away);
        if (File.Exists(shared)) File.Move(shared, Path.Combine(away, Shared));
        if (Directory.Exists(players)) Directory.Move(players, Path.Combine(away, Players));
    }
}
