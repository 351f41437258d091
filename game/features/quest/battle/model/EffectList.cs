namespace Duzoru.Model.QuestBattle;

/// <summary>
/// Reads the cells in which master rows name their effects: "Idle@Eye@Glow,Dead@root@Smoke". Shorter entries are skipped.
/// </summary>
static class EffectList
{
    public static IEnumerable<string[]> Read(string? cell) =>
        (cell ?? "").Split(',').Select(entry => entry.Split('@')).Where(fields => fields.Length >= 3);

    /// <summary>For entries whose first field names a member of an enumeration, in any case.</summary>
    public static List<T> Read<TKey, T>(string? cell, Func<TKey, string, string, T> make) where TKey : struct, Enum
    {
        var entries = new List<T>();
        foreach (var fields in Read(cell))
            if (Enum.TryParse(fields[0], ignoreCase: true, out TKey key)) entries.Add(make(key, fields[1], fields[2]));
        return entries;
    }
}
