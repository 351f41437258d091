using System.Text;
using System.Text.RegularExpressions;
using Server;

namespace Tests;

/// <summary>The same steps with the same seed end in the same save, whatever else the machine does meanwhile.</summary>
public partial class SameGameTests
{
    const string Steps = """
        # ./play --show MyPage --player regular
        dismiss
        tap Footer/Tabs/CardMenu
        wander 120
        skip 1d
        trouble "delay=300ms loss=5%"
        wander 30
        """;

    /// <summary>Keys and identities are secrets, and so follow no seed.</summary>
    [GeneratedRegex(@"\b[0-9a-fA-F]{32}\b|[A-Za-z0-9+/\\]{43,}=")]
    private static partial Regex Secret { get; }

    [Fact]
    public async Task Two_runs_side_by_side_take_the_same_steps_and_save_the_same()
    {
        var runs = await Task.WhenAll(Play(), Play());
        Assert.Equal(runs[0], runs[1]);
    }

    static async Task<string[]> Play()
    {
        using var starts = new Starts();
        var played = await starts.Play(Steps);
        using var save = SaveFile.Open(Path.Combine(starts.Data, "server", SaveFile.Name))!;
        // below 0 lie the answers that are remembered for a second try, under their tokens
        var parts = save.Parts.Where(static part => part.Key.Owner >= 0)
            .Select(static part => $"{part.Key} {Secret.Replace(Encoding.UTF8.GetString(part.Value), "…")}");
        return [played.Printed, .. parts.Order(StringComparer.Ordinal)];
    }
}
