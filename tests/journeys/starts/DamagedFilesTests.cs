/*
 * Damages or swaps files in copies of a data folder that has been home once, then plays from the
 * title and looks who comes home. The class fixture Played makes that folder a single time and
 * remembers its files, its player and the digests of its loose files. Each test takes its own
 * Copy, spoils it, and compares Players, and where it matters LooseFiles, with what was there
 * before.
 */
using System.Security.Cryptography;
using System.Text.RegularExpressions;
using Server;

namespace Tests;

/// <summary>Whatever befalls the data folder, the same player comes home, by at most one question.</summary>
public class DamagedFilesTests(DamagedFilesTests.Played played) : IClassFixture<DamagedFilesTests.Played>
{
    /// <summary>
    /// Each piece ends with a line break, so that they can be joined in any order.
    /// </summary>
    const string Start = "wait text タップして始める\ntap Start\n", Home = "wait scene MyPage\nadvance 1\n",
        Restored = "wait text 控えから\ntap CommonOKPopup/Window/Ok\n";

    /// <summary>A data folder that has been home once.</summary>
    public sealed class Played : IAsyncLifetime
    {
        readonly Starts first = new();

        public async ValueTask InitializeAsync()
        {
            await first.Play(Start + Home, "--skip-tutorial");
            var files = Directory.GetFiles(first.Data, "*", SearchOption.AllDirectories);
            // A sorted list gives the same file the same damage in each run, as long as the names
            // stay the same.
            Files = [.. files.Select(file => Path.GetRelativePath(first.Data, file)).Order(StringComparer.Ordinal)];
            (Player, LooseFiles) = (Players(first), DamagedFilesTests.LooseFiles(first));
        }

        /// <summary>
        /// The copies are read from this folder, so it has to last until the tests of the class are
        /// done.
        /// </summary>
        public ValueTask DisposeAsync()
        {
            first.Dispose();
            return default;
        }

        /// <summary>
        /// These three are empty until InitializeAsync has run, which xUnit awaits before the first
        /// test.
        /// </summary>
        internal string[] Files { get; private set; } = [];
        internal int[] Player { get; private set; } = [];
        internal string[] LooseFiles { get; private set; } = [];

        /// <summary>
        /// Gives a new folder with the files as they were after the first play. Whoever asks for it
        /// disposes of it, and damage done there doesn't reach the other tests.
        /// </summary>
        internal Starts Copy()
        {
            var copy = new Starts();
            foreach (var file in Files)
                Engine.WholeFile.Write(Path.Combine(copy.Data, file), File.ReadAllBytes(Path.Combine(first.Data, file)));
            return copy;
        }
    }

    /// <summary>
    /// Each file in another way, and then a start that finds nothing left to mend. What would have others fetched anew is damaged
    /// without them, too: preferences without tables, and tables without what they list.
    /// </summary>
    [Theory]
    [InlineData("^(?!server/copies)")]
    [InlineData("^(preferences|device|server/(?!save|copies))")]
    [InlineData(@"^(\w{40}$|server/save)")]
    [InlineData("^(resource-files|cache|gamelib)")]
    public async Task Damaged_files_cost_a_question_at_most(string which)
    {
        var ways = Damage.Ways.Select(static way => way.Data).ToList();
        using var starts = played.Copy();
        // The ways are dealt out in turn and start again at the first when they are used up. The
        // index counts the matching files only.
        foreach (var (index, file) in played.Files.Where(file => Regex.IsMatch(file, which)).Index())
            Damage.Do(ways[index % ways.Count], Path.Combine(starts.Data, file));

        // The question is expected only if the pattern takes in the save itself, as the first and
        // the third do. The second start has to get home without any, which shows that the first
        // one mended everything.
        await starts.Play(Start + (Regex.IsMatch("server/save.db", which) ? Restored : "") + Home + "restart\n" + Start + Home);
        Assert.Equal(played.Player, Players(starts));
        Assert.Equal(played.LooseFiles, LooseFiles(starts));
    }

    [Fact]
    public async Task Without_a_good_copy_she_is_asked_before_anybody_begins_anew()
    {
        using var starts = played.Copy();
        var player = Assert.Single(Players(starts));
        // The search goes through the subfolders as well, so the copies are spoiled along with the
        // save.
        foreach (var file in Directory.GetFiles(Path.Combine(starts.Data, "server"), "*.db", SearchOption.AllDirectories))
            Damage.Do("noise", file);

        const string asked = Start + "wait text 遊びますか？\n";
        // Cancel mustn't begin anything: after the restart the same question has to come again.
        // Only Ok leads home, and then as somebody new.
        await starts.Play($"""
            {asked}
            tap CommonConfirmPopup/Window/Cancel
            advance 2
            restart
            {asked}
            tap CommonConfirmPopup/Window/Ok
            {Home}
            """, "--skip-tutorial");
        Assert.NotEqual(player, Assert.Single(Players(starts)));
    }

    /// <summary>Right after the reset, before anybody begins anew.</summary>
    [Fact]
    public async Task A_coach_who_was_given_up_comes_back_by_the_copy_that_was_kept()
    {
        using var starts = played.Copy();
        await starts.Play("""
            tap Buttons/Reset
            tap CommonConfirmPopup/Window/Ok
            wait text リセットを行いました。
            """);
        var server = Path.Combine(starts.Data, "server");
        // Single also asserts that the reset has kept exactly one copy.
        var kept = Directory.GetFiles(Path.Combine(server, "copies"), "reset *").Single();
        // The kept copy takes the place of the save, under the save's name, before the next start
        // opens it.
        File.Move(kept, Path.Combine(server, SaveFile.Name), overwrite: true);
        await starts.Play(Start + Home);
        Assert.Equal(played.Player, Players(starts));
    }

    /// <summary>Whoever moves her data to a new computer confirms it once, also when the line breaks.</summary>
    [Fact]
    public async Task Data_from_another_machine_play_on_after_a_question()
    {
        using var starts = played.Copy();
        var player = Players(starts);
        var identity = Path.Combine(starts.Data, "gamelib.json");
        // Only the name of the machine changes in the file, and that makes the data look as if
        // they came from elsewhere.
        File.WriteAllText(identity, File.ReadAllText(identity).Replace("\"quiet\"", "\"another\"", StringComparison.Ordinal));

        const string asked = Start + "wait text よろしいですか？\n";
        // The question is answered three times: with Cancel, with Ok while the server's answer
        // gets lost, and with Ok again. The first two leave it open, and after the third a restart
        // goes home unasked.
        await starts.Play($"""
            {asked}
            advance 0.5
            shot asked.png
            tap CommonConfirmPopup/Window/Cancel
            wait no object CommonConfirmPopup
            {asked}
            trouble "/gamelib/updateUserToken=lost"
            tap CommonConfirmPopup/Window/Ok
            tap CommonBackToTopPopup/Window/Ok
            trouble ""
            {asked}
            tap CommonConfirmPopup/Window/Ok
            {Home}
            restart
            {Start}
            {Home}
            """, "--skip-tutorial");
        Assert.Equal(player, Players(starts));
    }

    /// <summary>The sounds and films with their digests.</summary>
    static string[] LooseFiles(Starts starts) =>
    [
        .. from file in Directory.GetFiles(Path.Combine(starts.Data, "resource-files"), "*", SearchOption.AllDirectories)
           select $"{Path.GetFileName(file)} {Convert.ToHexString(MD5.HashData(File.ReadAllBytes(file)))}" into line
           orderby line
           select line,
    ];

    /// <summary>
    /// Reads the owners from the keys of the save. Owners of 0 or less are left out, and the rest
    /// is distinct and sorted so that two folders can be compared as they are.
    /// </summary>
    static int[] Players(Starts starts)
    {
        using var save = SaveFile.Open(Path.Combine(starts.Data, "server", SaveFile.Name))!;
        return [.. save.Parts.Keys.Select(static key => key.Owner).Where(static owner => owner > 0).Distinct().Order()];
    }
}
