namespace Tests;

/// <summary>Starts of the game on one machine: what one leaves behind, the next one finds.</summary>
sealed class Starts : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("starts-").FullName;

    public string Data => Path.Combine(folder, "data");

    /// <summary>Plays steps from the title on, and leaves the game in their midst.</summary>
    public async Task<Played> Play(string steps, params string[] options)
    {
        var file = Path.Combine(folder, "now.steps");
        await File.WriteAllTextAsync(file, steps);
        var played = await Played.In(folder, [.. options, "--data", Data, "--steps", file]);
        played.AssertWell();
        return played;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
