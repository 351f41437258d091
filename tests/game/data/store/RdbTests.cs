/*
 * Checks Rdb, the local store of records: how it collects them from an answer, translates
 * predicates, remembers master tables and reads on a worker. Synchronous calls give their result
 * at once. Asynchronous ones need the worker to finish and then a frame, in which their callbacks
 * run on the main thread.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using LumoCommon.Core.Local;

namespace Tests.Data.Store;

public sealed class RdbTests : IDisposable
{
    readonly GameWorld world = new();

    static Rdb Rdb => Rdb.Instance;

    public void Dispose() => world.Dispose();

    class Answer
    {
        public UserDataRecord? userData { get; set; }
        public Inner? inner { get; set; }
        /// <summary>
        /// Lists are not searched, unlike arrays and nested objects. The card put in here has the
        /// id 0 and must not turn up among the stored ones.
        /// </summary>
        public List<CardDataRecord>? notLookedInto { get; set; }
        public DateTime time { get; set; }
    }

    class Inner
    {
        public CardDataRecord[]? cards { get; set; }
        public int[]? numbers { get; set; }
        public Inner? itself { get; set; }
    }

    [Fact]
    public void An_answers_records_are_stored_however_deep_they_lie()
    {
        var inner = new Inner { cards = [new() { cardDataId = 1, level = 5 }, new() { cardDataId = 2 }], numbers = [1] };
        // The object refers to itself, so a search that didn't remember where it had been would
        // never end.
        inner.itself = inner;
        Rdb.RegistrationDataAtLocalDB(new Answer { userData = new() { userId = 7, name = "コーチ" }, inner = inner, notLookedInto = [new()] });
        Assert.Equal("コーチ", Assert.Single(Rdb.GetDataSync<UserDataRecord>()).name);
        Assert.Equal([1, 2], Rdb.GetDataSync<CardDataRecord>().Select(card => card.cardDataId));

        // the same key again replaces the row
        Rdb.LocalInsertData(new CardDataRecord { cardDataId = 1, level = 6 });
        Assert.Equal(6, Rdb.GetDataSync<CardDataRecord>(card => card.cardDataId == 1).Single().level);
        // Deletes by key, which leaves card 2 alone.
        Rdb.Delete<CardDataRecord>(1);
        Assert.Equal(1, Rdb.GetCountSync<CardDataRecord>());
    }

    [Fact]
    public void Predicates_find_what_they_would_find_in_memory()
    {
        HelpMstRecord[] rows =
        [
            new() { helpMstId = 1, title = "曲", categoryType = HelpMstRecord.CategoryType.Main, createdTime = new(2024, 5, 1) },
            new() { helpMstId = 2, title = null, categoryType = HelpMstRecord.CategoryType.Sub, isDeleted = true },
            new() { helpMstId = 3, title = "it's", mainCategoryId = -4, createdTime = new(2024, 5, 2) },
        ];
        Rdb.RegistrationDataAtLocalDB(rows);

        int[] ids = [3, 1];
        int[] none = [];
        var list = new List<string?> { "曲", "舞" };
        string? missing = null;
        var may = new DateTime(2024, 5, 1);
        // Rows come in the order of the table, 1 before 3, whatever the order of the ids asked
        // for.
        AssertSame(rows, row => ids.Contains(row.helpMstId), [1, 3]);
        // An empty list matches nothing and must still make a valid query.
        AssertSame(rows, row => none.Contains(row.helpMstId), []);
        AssertSame(rows, row => list.Contains(row.title), [1]);
        // A variable that holds null has to find the rows without a title, which a plain SQL
        // comparison with null never does.
        AssertSame(rows, row => row.title == missing, [2]);
        // Row 2 has no title and counts as different, as in C#; plain SQL would leave it out.
        AssertSame(rows, row => row.title != "曲", [2, 3]);
        AssertSame(rows, row => row.title == "it's", [3]);
        // Row 1 was created exactly at may and isn't later, so only the deleted row 2 and row 3
        // remain.
        AssertSame(rows, row => row.isDeleted || row.createdTime > may, [2, 3]);
        AssertSame(rows, row => !row.isDeleted && row.createdTime >= may.AddDays(1), [3]);
        AssertSame(rows, row => row.categoryType == HelpMstRecord.CategoryType.Main && row.mainCategoryId > -1, [1]);
        // What can't be translated is refused with an exception.
        Assert.Throws<NotSupportedException>(() => Rdb.GetDataSync<HelpMstRecord>(row => row.title!.Length == 1));
    }

    /// <summary>
    /// Runs the predicate both compiled over the array and through the database, so the expected
    /// ids are proved by C# itself before the query is held to them.
    /// </summary>
    static void AssertSame(HelpMstRecord[] rows, System.Linq.Expressions.Expression<Func<HelpMstRecord, bool>> predicate, int[] expected)
    {
        Assert.Equal(expected, rows.Where(predicate.Compile()).Select(row => row.helpMstId));
        Assert.Equal(expected, Rdb.GetDataSync(predicate).Select(row => row.helpMstId));
    }

    [Fact]
    public void Master_tables_are_read_from_disk_once()
    {
        Rdb.RegistrationDataAtLocalDB(new CardMstRecord[] { new() { id = 1, name = "しずく" }, new() { id = 2 } });
        var first = Rdb.GetDataSync<CardMstRecord>();
        // The list belongs to its reader, so a row removed here must not be missing for the next
        // one.
        first.RemoveAt(0);

        var again = Rdb.GetDataSync<CardMstRecord>();
        Assert.Equal([1, 2], again.Select(card => card.id)); // whatever the first reader did to its list
        // The rows themselves are shared: after the removal first[0] is card 2, the same object as
        // again[1]. Whoever changes a row changes it for other readers too.
        Assert.Same(first[0], again[1]);

        // new rows count at once; without a key they come on top
        Rdb.RegistrationDataAtLocalDB(new CardMstRecord[] { new() { id = 2 } });
        Assert.Equal([1, 2, 2], Rdb.GetDataSync<CardMstRecord>().Select(card => card.id));
        Rdb.DeleteAll<CardMstRecord>();
        Assert.Empty(Rdb.GetDataSync<CardMstRecord>());
    }

    [Fact]
    public void Reads_on_the_worker_come_back_on_the_main_thread_in_their_order()
    {
        Rdb.LocalInsertData(new UserDataRecord { userId = 1 });
        Rdb.LocalInsertData(new CardDataRecord { cardDataId = 2 });
        var heard = new List<string>();
        Rdb.GetDataAsync<UserDataRecord>(null, users => heard.Add($"{users.Count} user"));
        Rdb.GetDataAsync<CardDataRecord>(card => card.cardDataId > 5, cards => heard.Add($"{cards.Count} cards"));
        // This predicate can't be translated. The failure has to reach the error callback in its
        // turn and not be thrown by the call.
        Rdb.GetDataAsync<CardDataRecord>(card => card.GetHashCode() == 2, null, error => heard.Add(error.GetType().Name));
        // Even if the worker is done by now, nothing is told before a frame runs.
        Assert.Empty(heard);

        // Waits for the worker only; the frame after it runs the callbacks in the order of the
        // calls.
        world.World.Outside.WaitUntilQuiet(TimeSpan.FromMinutes(2));
        world.Frames(1);
        Assert.Equal(["1 user", "0 cards", nameof(NotSupportedException)], heard);
    }

    [Fact]
    public void Rows_read_before_a_change_are_not_remembered_after_it()
    {
        Rdb.LocalInsertData(new CardMstRecord { id = 1 });
        Rdb.GetDataAsync<CardMstRecord>(null, null);
        world.World.Outside.WaitUntilQuiet(TimeSpan.FromMinutes(2));
        // The worker has read row 1 alone, and its result waits for the next frame. This insert
        // comes in between, so when the frame delivers the old list, it must not be remembered as
        // the table's rows; otherwise the last read would miss card 2.
        Rdb.LocalInsertData(new CardMstRecord { id = 2 });
        world.Frames(1);
        Assert.Equal([1, 2], Rdb.GetDataSync<CardMstRecord>().Select(card => card.id));
    }
}
