namespace Engine;

/// <summary>Finds what somebody probably meant.</summary>
static class NearMiss
{
    /// <summary>" Did you mean X?", or nothing when no name comes close.</summary>
    public static string Hint(string written, IEnumerable<string> known)
    {
        var (best, least) = ("", Math.Max(2, written.Length / 3) + 1);
        foreach (var name in known)
        {
            var distance = string.Equals(name, written, StringComparison.OrdinalIgnoreCase) ? 0 : Distance(written, name, least);
            if (distance < least) (best, least) = (name, distance);
        }
        return best == "" ? "" : $" Did you mean \"{best}\"?";
    }

    /// <summary>How many letters must be put in, taken out or changed; <paramref name="most"/> or more when it's far.</summary>
    static int Distance(string a, string b, int most)
    {
        if (Math.Abs(a.Length - b.Length) >= most) return most;
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var same = char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1;
                (diagonal, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, diagonal + same));
            }
        }
        return row[^1];
    }
}
