/*
 * Damages the file behind one record table in various ways and checks that the game still starts,
 * reads and writes. Cards makes the rows, whose level tells old ones from new; FileOf finds the
 * table's file, and RecordFile is used directly where a test has to step into a write. A second
 * GameWorld on a folder plays the next start.
 */
using Duzoru.Data.Card;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using LumoCommon.Data.Error;
using LumoCommon.Util;
using Zephan;

namespace Tests.Data.Store;

/// <summary>What a killed process or a failing disk leaves behind.</summary>
public sealed class DamageTests : IDisposable
{
    readonly GameWorld world = new();

    public void Dispose() => world.Dispose();

    static CardDataRecord[] Cards(int level, int count = 2000) =>
        [.. Enumerable.Range(1, count).Select(id => new CardDataRecord { cardDataId = id, level = level })];

    static string FileOf<T>() => DefaultContainer.Resolve<IAppResourceConfig>().GetLocalDBFileCachePath(typeof(T));

    [Fact]
    public void A_process_killed_while_writing_leaves_the_old_rows()
    {
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 1));
        var left = Directory.CreateTempSubdirectory("kodama");
        new RecordFile(typeof(CardDataRecord)).Write(connection =>
        {
            // so little memory that the new rows go to disk before the commit
            connection.Execute("pragma cache_size = 2");
            RecordRows.Insert(connection, typeof(CardDataRecord), Cards(level: 2));
            // The files are copied inside the write, before its commit, so the copy is what a
            // process killed at this point would leave: a half-changed table and its journal.
            foreach (var file in Directory.GetFiles(world.Folder)) File.Copy(file, Path.Combine(left.FullName, Path.GetFileName(file)));
        });
        // Without a journal the new rows would not have reached the file yet, and the test would
        // prove nothing.
        Assert.Contains(left.GetFiles(), file => file.Name.EndsWith("-journal", StringComparison.Ordinal));

        // Opening the copy lets SQLite roll the unfinished write back from the journal. The
        // highest level is then 1, so not one new row is left.
        using var next = new GameWorld(left.FullName);
        var rows = Rdb.Instance.GetDataSync<CardDataRecord>();
        Assert.Equal((2000, 1), (rows.Count, rows.Max(card => card.level)));
        left.Delete(recursive: true);
    }

    [Fact]
    public void A_table_that_outgrows_the_disk_goes_on_in_memory()
    {
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 1));
        var isFull = true;
        new RecordFile(typeof(CardDataRecord)).Write(connection =>
        {
            // SQLite doesn't set the limit below the present size, so 1 means that the file can't
            // grow, and 9000 rows don't fit where 2000 were.
            if (isFull) connection.ExecuteScalar<int>("pragma max_page_count = 1");
            // The write is run again in memory after it failed on disk; that second run must not
            // be limited.
            isFull = false;
            RecordRows.Insert(connection, typeof(CardDataRecord), Cards(level: 2, count: 9000));
        });
        Assert.Equal((9000, false), (Rdb.Instance.GetDataSync<CardDataRecord>().Count, new RecordFile(typeof(CardDataRecord)).IsOnDisk));
    }

    [Fact]
    public void A_table_that_the_disk_does_not_let_go_is_gone_all_the_same()
    {
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 1));
        // whatever the user may do, a folder isn't deleted as a file
        File.Delete(FileOf<CardDataRecord>());
        // A folder in the file's place makes the deletion fail, yet the table has to read as empty
        // and take new rows afterwards.
        Directory.CreateDirectory(FileOf<CardDataRecord>());
        Rdb.Instance.DeleteAll<CardDataRecord>();
        Assert.Empty(Rdb.Instance.GetDataSync<CardDataRecord>());
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 2, count: 3));
        Assert.Equal(3, Rdb.Instance.GetDataSync<CardDataRecord>().Count);
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("no database")]
    [InlineData("cut off")]
    [InlineData("holes")]
    public void A_damaged_file_is_set_aside_and_costs_nothing_else(string damage)
    {
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 1));
        Kvs.Instance.SetData(new CardListSettings());
        var path = FileOf<CardDataRecord>();
        using (var file = File.Open(path, FileMode.Open))
        {
            // SQLite itself would take an empty file for a new database, but here it has to count
            // as damaged.
            if (damage == "emptied") file.SetLength(0);
            // These 100 bytes cover the whole header of an SQLite file.
            if (damage == "no database") file.Write(new byte[100]);
            if (damage == "cut off") file.SetLength(file.Length / 2);
            // Leaves the first 4096 bytes with the header whole and then blanks every second
            // block: writing moves the position on by one block and the loop skips another. The
            // bound keeps the file from growing.
            if (damage == "holes")
                for (file.Position = 4096; file.Position < file.Length - 4096; file.Position += 4096) file.Write(new byte[4096]);
        }

        Assert.False(new RecordFile(typeof(CardDataRecord)).IsSound());
        // This read finds the damage, moves the file aside and gives no rows; the settings in the
        // other store are untouched.
        Assert.Empty(Rdb.Instance.GetDataSync<CardDataRecord>());
        Assert.Single(Directory.GetFiles(world.Folder, Path.GetFileName(path) + ".damaged-*"));
        Assert.NotNull(Kvs.Instance.GetDataSync<CardListSettings>());

        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 3));
        Assert.True(new RecordFile(typeof(CardDataRecord)).IsSound());
        Assert.Equal(2000, Rdb.Instance.GetDataSync<CardDataRecord>().Count);
    }

    [Fact]
    public void A_damaged_file_that_stays_in_the_way_has_the_next_start_clear_up()
    {
        // The name of a file set aside holds the time down to the second, so the clock has to
        // stand still for the test to foretell it.
        using var clock = new StoppedClock(new(2030, 1, 1));
        Rdb.Instance.RegistrationDataAtLocalDB(Cards(level: 1));
        var path = FileOf<CardDataRecord>();
        File.WriteAllBytes(path, new byte[100]);
        Assert.Null(Kvs.Instance.GetDataSync<AppSQLiteExceptionValue>());

        // A folder that isn't empty already has that name, so the damaged file can't be moved
        // there.
        Directory.CreateDirectory($"{path}.damaged-{DeviceClock.Now:yyyyMMdd-HHmmss}/full");
        Assert.ThrowsAny<Exception>(() => Rdb.Instance.GetDataSync<CardDataRecord>());
        // The read fails, but it leaves this flag in the settings for the next start to find.
        Assert.True(Kvs.Instance.GetDataSync<AppSQLiteExceptionValue>()!.uncheckedSQLiteExceptionOccured);
    }

    public class CardListSettings : StoredValueBase;
}
