/*
 * Checks that the save outlives damage, crashes, full disks, other languages and other builds.
 * Most tests work through Play, which opens a world, runs one changing call and closes the world
 * again, so that the next Play has to read from disk. Between two plays they spoil or replace
 * files by hand. Good copies lie in the folder "copies", files that were set aside in "damaged",
 * and the stepped clock decides how old they are.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Duzoru.Net.Common;
using Engine;
using Server;
using SQLite;
using World = Server.World;

namespace Tests;

public sealed class SaveTests : IDisposable
{
    sealed class Purse
    {
        public int Coins { get; set; }
        public string Note { get; set; } = "";
    }

    /// <summary>
    /// The key under which player 1's purse is stored: her number and the full name of the type.
    /// Saves written by hand must use the same name, or Get would not find them.
    /// </summary>
    static readonly PartKey PurseOfOne = new(1, typeof(Purse).FullName!);

    /// <summary>
    /// xUnit makes a new instance for each test case, so each has a folder of its own, which
    /// Dispose removes.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("save-").FullName;
    /// <summary>
    /// Three in the afternoon at nine hours ahead of UTC, kept as 06:00 UTC. The mending notice is
    /// expected to show the local hour.
    /// </summary>
    readonly SteppedTime clock = new(new DateTimeOffset(2030, 1, 16, 15, 0, 0, TimeSpan.FromHours(9)).ToUniversalTime());

    string Save => Path.Combine(folder, SaveFile.Name);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [MemberData(nameof(Damage.Ways), MemberType = typeof(Damage))]
    public void A_damaged_save_is_set_aside_and_the_newest_good_copy_goes_on(string way)
    {
        Play(world => world.Player(1).Put(new Purse { Coins = 5, Note = new('あ', 9000) }));
        clock.Advance(TimeSpan.FromHours(1));
        Play(world => world.Player(1).Get<Purse>().Coins = 7);
        Damage.Do(way, Save);
        // The newest copy is spoiled as well, so opening has to pass over two bad files and reach
        // the state with 5 coins, saved at 15:00.
        Damage.Do(way, Directory.GetFiles(Path.Combine(folder, "copies")).Max()!);

        Play(world =>
        {
            Assert.Equal(5, world.Player(1).Get<Purse>().Coins);
            Assert.Contains("1月16日 15:00", world.Shared<Mending>().Notice);
        });
        // A file that is gone can't be set aside; otherwise the save and its copy both are.
        if (way != "gone") Assert.Equal(2, Directory.GetFiles(Path.Combine(folder, "damaged")).Length);
    }

    [Theory, InlineData(false, 7), InlineData(true, 5)]
    public void A_crashs_journal_mends_its_own_save_and_spares_a_backup_in_its_place(bool isBackup, int coins)
    {
        Play(world => world.Player(1).Put(new Purse { Coins = 5, Note = new('あ', 9000) }));
        var backup = File.ReadAllBytes(Save);
        Play(world => world.Player(1).Get<Purse>().Coins = 7);
        byte[] journal;
        using (var database = new SQLiteConnection(Save))
        {
            // With syncing off SQLite writes a journal header that counts at once. Otherwise the
            // header is completed only at a sync before the commit, and the journal read below
            // would hold nothing to roll back.
            database.Execute("PRAGMA synchronous = OFF");
            database.Execute("BEGIN");
            database.Execute("UPDATE parts SET content = zeroblob(9)");
            // Must be read between BEGIN and COMMIT: it holds the pages as they were before the
            // update, with 7 coins, and the commit does away with it.
            journal = File.ReadAllBytes($"{Save}-journal");
            database.Execute("COMMIT");
        }
        // Without the backup, the journal rolls the blanked parts back to 7 coins. With it, the
        // journal belongs to another state of the file, and the backup's 5 coins must stay.
        // Neither case may leave a notice.
        if (isBackup) File.WriteAllBytes(Save, backup);
        File.WriteAllBytes($"{Save}-journal", journal);
        Play(world => Assert.Equal((coins, null), (world.Player(1).Get<Purse>().Coins, world.Shared<Mending>().Notice)));
    }

    /// Older builds sealed a save in the way of the system's language, and under another one took it for damaged.
    [Theory]
    [InlineData("sv-SE")]
    [InlineData("he-IL")]
    [InlineData("ar-EG")]
    [InlineData("fa-IR")]
    [InlineData("ps-AF")]
    public void A_save_opens_whatever_language_has_sealed_it_and_comes_back_if_it_was_set_aside(string language)
    {
        Play(world => world.Player(1).Put(new Purse { Coins = 5 }));
        SealIn(new CultureInfo(language));
        var damaged = Directory.CreateDirectory(Path.Combine(folder, "damaged")).FullName;
        var (aside, broken) = (Path.Combine(damaged, "0123abcd save.db"), Path.Combine(damaged, "89abcdef save.db"));
        File.Copy(Save, aside);
        File.WriteAllText(broken, "broken");

        // whoever has begun anew since goes on
        Play(world => Assert.Equal(5, world.Player(1).Get<Purse>().Coins++));
        Play(world => Assert.Equal(6, world.Player(1).Get<Purse>().Coins));
        // The move succeeds only if the world has taken the readable file out of "damaged" and
        // kept it in "copies" under this name. It is then put back for the second half.
        File.Move(Path.Combine(folder, "copies", "language 0123abcd save.db"), aside);

        // With neither save nor copies left, the file that was set aside becomes the save, with
        // its 5 coins. The broken one stays where it is.
        File.Delete(Save);
        Directory.Delete(Path.Combine(folder, "copies"), recursive: true);
        Play(world => Assert.Equal(5, world.Player(1).Get<Purse>().Coins));
        Assert.Equal([broken], Directory.GetFiles(damaged));
    }

    /// <summary>
    /// Reseals the save as a build would that wrote numbers in the given language. The seal is the
    /// XOR of the first eight bytes of each part's SHA-256, so the order of the parts doesn't
    /// matter.
    /// </summary>
    void SealIn(CultureInfo language)
    {
        using var save = SaveFile.Open(Save)!;
        var seal = 0L;
        foreach (var ((owner, name), content) in save.Parts)
        {
            var heading = Encoding.UTF8.GetBytes(string.Create(language, $"{owner} {name} "));
            seal ^= BinaryPrimitives.ReadInt64LittleEndian(SHA256.HashData([.. heading, .. content]));
        }
        // .NET takes a number's minus sign from the culture but not its digits, so the sums differ
        // only through a negative owner. Without this check the test could pass with an ordinary
        // seal.
        Assert.NotEqual(save.Seal, seal);
        using var database = new SQLiteConnection(Save);
        database.Execute("UPDATE seal SET sum = ?", seal);
    }

    [Fact]
    public void Copies_reach_back_for_days_but_neither_they_nor_damaged_files_pile_up()
    {
        var damaged = Directory.CreateDirectory(Path.Combine(folder, "damaged")).FullName;
        var hers = Path.Combine(damaged, "thesis.db");
        File.WriteAllText(hers, "hers");
        // Forty starts six hours apart make ten days, and 14 of them end with a spoiled save. The
        // 40 coins at the end show that no mending has cost a call.
        for (var start = 0; start < 40; start++)
        {
            clock.Advance(TimeSpan.FromHours(6));
            Play(world => world.Player(1).Get<Purse>().Coins++);
            if (start % 3 == 0) Damage.Do("noise", Save);
        }
        Play(world => Assert.Equal(40, world.Player(1).Get<Purse>().Coins));
        var copies = Directory.GetFiles(Path.Combine(folder, "copies"));
        Assert.InRange(copies.Length, 5, 8);
        Assert.Equal(5, copies.Select(copy => Path.GetFileName(copy)[7..17]).Distinct().Count());
        // Her own file is among those counted and must outlive the clearing, however many spoiled
        // saves have come in since.
        Assert.InRange(Directory.GetFiles(damaged).Length, 2, 7);
        Assert.True(File.Exists(hers));
    }

    [Fact]
    public void The_files_of_the_first_builds_are_taken_over_once()
    {
        Directory.CreateDirectory(Path.Combine(folder, "players"));
        File.WriteAllText(Path.Combine(folder, "players", "1.json"), $$$"""{"{{{PurseOfOne.Name}}}":{"Coins":3}}""");
        File.WriteAllText(Path.Combine(folder, "shared.json"), $$$"""{"{{{PurseOfOne.Name}}}":{"Coins":4}}""");
        Play(world => world.Player(1).Get<Purse>().Coins += world.Shared<Purse>().Coins);
        // Still 7, from 3 and 4; had the old files been read again, the purse would be back at 3.
        Play(world => Assert.Equal(7, world.Player(1).Get<Purse>().Coins));
    }

    /// <summary>
    /// The first text has a field that Purse lacks, the second a list where Purse has a string. The
    /// 3 coins must be read from both.
    /// </summary>
    [Theory]
    [InlineData("""{"Coins":3,"Gems":9}""")]
    [InlineData("""{"Coins":3,"Note":["a list now"]}""")]
    public void What_another_build_has_written_is_neither_dropped_nor_fatal(string written)
    {
        var unknown = new PartKey(1, "Server.Later.Garden");
        SaveFile.Write(Save, [new(PurseOfOne, Encoding.UTF8.GetBytes(written)), new(unknown, "{}"u8.ToArray())], flushes: false);
        Play(world => Assert.Equal(4, ++world.Player(1).Get<Purse>().Coins));

        using var save = SaveFile.Open(Save)!;
        Assert.Contains(unknown, save.Parts.Keys);
        // The purse has been written anew with 4 coins, yet the old text must still be found,
        // unchanged, in some part.
        Assert.Contains(written, save.Parts.Values.Select(Encoding.UTF8.GetString));
    }

    [Fact]
    public void A_full_disk_refuses_the_call_whole_until_there_is_room_again()
    {
        using var world = Open();
        world.Run(() => world.Player(1).Get<Purse>().Coins = 10, changes: true);
        world.Save.Limit(pages: 1);
        Assert.Equal(NetErrorCode.DB_REGISTER_ERROR, Assert.Throws<Refusal>(Give).Code);
        // The coin taken from player 1 is back in memory too, not just on disk, though Give had
        // changed both purses before the save refused.
        Assert.Equal((10, 0), Coins());

        world.Save.Limit(pages: 1000);
        Give();
        Assert.Equal((9, 1), Coins());

        (int, int) Coins() => world.Run(() => (world.Player(1).Get<Purse>().Coins, world.Player(2).Get<Purse>().Coins), changes: false);

        void Give() => world.Run(() =>
        {
            world.Player(1).Get<Purse>().Coins--;
            world.Player(2).Put(new Purse { Coins = 1, Note = new('x', 50_000) });
        }, changes: true);
    }

    [Fact]
    public void Another_save_takes_the_place_of_this_one_whole_or_not_at_all()
    {
        var path = Path.Combine(folder, "other", SaveFile.Name);
        SaveFile.Write(path, [new(new(2, PurseOfOne.Name), """{"Coins":40}"""u8.ToArray())], flushes: false);
        using var other = SaveFile.Open(path)!;
        using var world = Open();
        world.Run(() => world.Player(1).Get<Purse>().Coins = 5, changes: true);
        // Two ways to fail after the other save was adopted: the call itself refuses, or the disk
        // has no room. Either way player 1 keeps her 5 coins and nothing of the other's 40 shows.
        Assert.Throws<Refusal>(() => Adopt(() => throw new Refusal(1, "no")));
        world.Save.Limit(pages: 1);
        Assert.Throws<Refusal>(() => Adopt(() => world.Player(2).Get<Purse>().Note = new('x', 50_000)));
        Assert.Equal((5, 0), Coins());

        world.Save.Limit(pages: 1000);
        Adopt(() => world.Player(2).Get<Purse>().Coins++);
        // Now the other save counts alone: player 1's purse is gone, and what ran after the
        // adoption has raised 40 to 41.
        Assert.Equal((0, 41), Coins());

        (int, int) Coins() => world.Run(() => (world.Player(1).Get<Purse>().Coins, world.Player(2).Get<Purse>().Coins), changes: false);

        void Adopt(Action then) => world.Run(() =>
        {
            world.Adopt(other);
            then();
        }, changes: true);
    }

    [Fact]
    public void A_change_is_answered_once_also_across_a_restart()
    {
        for (var start = 0; start < 2; start++)
            Play(world => Assert.Equal([1], world.Once("token", () => [(byte)++world.Player(1).Get<Purse>().Coins])));
    }

    World Open() => new(new ServerOptions { Data = folder, Content = folder, Clock = clock, Flushes = false }, new(clock));

    void Play(Action<World> call)
    {
        using var world = Open();
        world.Run(() => call(world), changes: true);
    }
}
