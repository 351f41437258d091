/*
 * Writes and reads the same number of rows in two ways, through the game's record store and
 * through bare SQLite calls, and compares the times. Each round empties both stores, then times
 * both writes and both reads in turn, so that a disturbance of the machine tends to meet both
 * sides. The result is an exit code: 0 while the store stays within the allowed multiple of the
 * plain time, otherwise 1.
 */
using Duzoru.Data.Card;
using Engine;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using SQLitePCL;
using Zephan;
using Zephan.Records;
using Zephan.SQLite;

namespace Bench;

// How long 5,000 cards take to disk and back, beside plain prepared statements with the same numbers in the same run.
static class StoreBench
{
    const int Rounds = 40;
    const double Allowed = 1.5;

    /// <summary>
    /// Taken from the record itself, so the plain table grows with it and both sides keep the same
    /// number of columns.
    /// </summary>
    static readonly int Columns = RecordTable.Of(typeof(CardDataRecord)).Columns.Length;

    public static int Run()
    {
        var cards = RecordsBench.OwnedCards();
        var folder = Directory.CreateTempSubdirectory("kodama").FullName;
        using var world = new World(new NoScenes(), new QuietDevice(folder));
        DefaultContainer.Bind<ISQLiteConfig>(new SQLiteConfigDefault());
        DefaultContainer.Bind<IAppResourceConfig>(new AppResourceConfig());
        var plain = Path.Combine(folder, "plain.db");

        List<double> writes = [], reads = [], plainWrites = [], plainReads = [];
        for (var round = 0; round < Rounds; round++)
        {
            // Both sides start each round empty, so the writes insert rows and don't replace those
            // of the round before. In the first round there is no plain file yet, which
            // File.Delete accepts.
            Rdb.Instance.DeleteAll<CardDataRecord>();
            File.Delete(plain);
            writes.Add(RecordsBench.Time(() => Rdb.Instance.RegistrationDataAtLocalDB(cards)));
            plainWrites.Add(RecordsBench.Time(() => Write(plain, cards.Length)));
            reads.Add(RecordsBench.Time(() => Rdb.Instance.GetDataSync<CardDataRecord>()));
            plainReads.Add(RecordsBench.Time(() => Read(plain)));
        }
        Directory.Delete(folder, recursive: true);

        // the best round is the one that other programs disturbed least
        var ratio = (writes.Min() + reads.Min()) / (plainWrites.Min() + plainReads.Min());
        Console.WriteLine(string.Create(System.Globalization.CultureInfo.InvariantCulture,
            $"write {writes.Min():F1} ms, plain {plainWrites.Min():F1}; read {reads.Min():F1} ms, plain {plainReads.Min():F1}: "
            + $"ratio {ratio:F2} (allowed {Allowed:F1})"));
        // With best times of 6 and 3 ms against 5 and 2, the ratio is 9 / 7, about 1.29, and the
        // run passes.
        return ratio <= Allowed ? 0 : 1;
    }

    // every column of a card is a whole number on disk
    static void Write(string path, int rows)
    {
        raw.sqlite3_open_v2(path, out var file, raw.SQLITE_OPEN_READWRITE | raw.SQLITE_OPEN_CREATE, null);
        // The id is the first column, so one fewer is named here: 3 columns make id, column1 and
        // column2.
        var names = Enumerable.Range(1, Columns - 1).Select(i => $"column{i} integer");
        // The closing "begin" opens one transaction for all rows. Without it SQLite would commit
        // each insert on its own, and the time would be mostly that of the disk.
        raw.sqlite3_exec(file, $"create table cards (id integer primary key, {string.Join(',', names)}); begin");
        var slots = string.Join(',', Enumerable.Repeat('?', Columns));
        raw.sqlite3_prepare_v2(file, $"insert or replace into cards values ({slots})", out var insert);
        for (var row = 0; row < rows; row++)
        {
            // Parameters count from 1 in SQLite. The row's number goes into every column, the id
            // too, which keeps the keys distinct.
            for (var i = 1; i <= Columns; i++) raw.sqlite3_bind_int(insert, i, row);
            raw.sqlite3_step(insert);
            // A statement must be reset before it can be bound and run again.
            raw.sqlite3_reset(insert);
        }
        insert.Dispose();
        // Part of the measured time, since the rows are only lasting once this is done.
        raw.sqlite3_exec(file, "commit");
        file.Dispose();
    }

    /// <summary>
    /// Keeps every row in memory, so that the plain side also pays for building its result and not
    /// just for stepping through it.
    /// </summary>
    static List<int[]> Read(string path)
    {
        raw.sqlite3_open_v2(path, out var file, raw.SQLITE_OPEN_READONLY, null);
        raw.sqlite3_prepare_v2(file, "select * from cards", out var select);
        var rows = new List<int[]>();
        while (raw.sqlite3_step(select) == raw.SQLITE_ROW)
        {
            var row = new int[Columns];
            // Unlike parameters, result columns count from 0.
            for (var i = 0; i < Columns; i++) row[i] = raw.sqlite3_column_int(select, i);
            rows.Add(row);
        }
        select.Dispose();
        file.Dispose();
        return rows;
    }
}
