using Engine;

namespace App.Steps;

/// <summary>The cues that sound now, and those that began since the player last did something.</summary>
sealed class Heard
{
    readonly HashSet<SoundPlayer> players = [];
    readonly HashSet<string> recent = [];

    public Heard(Sounds sounds) => sounds.Played += player =>
    {
        players.Add(player);
        recent.Add(NameOf(player));
    };

    public IEnumerable<string> Cues =>
        recent.Union(players.Where(static player => player.Status is SoundStatus.Playing or SoundStatus.Preparing).Select(NameOf));

    /// <param name="cue">By its name alone, or with its sheet's before it: "login/se_common/ok".</param>
    public bool Has(string cue) => Cues.Any(name => name == cue || name.EndsWith($"/{cue}", StringComparison.Ordinal));

    public void Forget() => recent.Clear();

    static string NameOf(SoundPlayer player) => $"{player.SheetName}/{player.CueName}";
}
