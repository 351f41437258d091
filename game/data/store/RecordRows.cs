using System.Collections;
using System.Linq.Expressions;
using SQLite;
using SQLitePCL;
using Zephan.Records;

namespace LumoCommon.Core.Local;

/// <summary>Moves records in and out of their table, by the same member tables that pack them for the server.</summary>
static class RecordRows
{
    /// <summary>Replaces rows of the same key; a table without a key takes every record as a new row.</summary>
    public static void Insert(SQLiteConnection connection, Type type, IEnumerable records)
    {
        var columns = RecordTable.Of(type).Columns;
        var names = string.Join(',', columns.Select(column => $"\"{column.Name}\""));
        using var insert =
            Prepare(connection, $"insert or replace into \"{type.Name}\" ({names}) values ({string.Join(',', columns.Select(_ => '?'))})");
        foreach (var record in records)
        {
            for (var i = 0; i < columns.Length; i++) columns[i].Bind(insert, i + 1, record);
            Step(connection, insert);
            raw.sqlite3_reset(insert);
        }
    }

    public static List<T> Read<T>(SQLiteConnection connection, Expression<Func<T, bool>>? predicate) where T : RecordBase
    {
        var table = RecordTable.Of(typeof(T));
        using var select = Select(connection, "*", predicate);
        // by name: a file written by an older version of the game may lack columns, or hold them in another order
        var members = Enumerable.Range(0, raw.sqlite3_column_count(select))
            .Select(i => raw.sqlite3_column_name(select, i).utf8_to_string())
            .Select(name => table.Columns.FirstOrDefault(column => column.Name == name)).ToArray();

        var rows = new List<T>();
        while (Step(connection, select))
        {
            var record = table.CreateEmpty();
            for (var i = 0; i < members.Length; i++) members[i]?.Take(select, i, record);
            rows.Add((T)record);
        }
        return rows;
    }

    public static long Count<T>(SQLiteConnection connection, Expression<Func<T, bool>>? predicate) where T : RecordBase
    {
        using var select = Select(connection, "count(*)", predicate);
        Step(connection, select);
        return raw.sqlite3_column_int64(select, 0);
    }

    static sqlite3_stmt Select<T>(SQLiteConnection connection, string what, Expression<Func<T, bool>>? predicate)
    {
        var text = $"select {what} from \"{typeof(T).Name}\"";
        if (predicate == null) return Prepare(connection, text);

        var condition = new RowCondition(predicate);
        var select = Prepare(connection, $"{text} where {condition.Text}");
        for (var i = 0; i < condition.Values.Count; i++) ColumnForms.Bind(select, i + 1, condition.Values[i]);
        return select;
    }

    static sqlite3_stmt Prepare(SQLiteConnection connection, string text) => SQLite3.Prepare2(connection.Handle, text);

    static bool Step(SQLiteConnection connection, sqlite3_stmt statement) => SQLite3.Step(statement) switch
    {
        SQLite3.Result.Row => true,
        SQLite3.Result.Done => false,
        var failed => throw SQLiteException.New(failed, SQLite3.GetErrmsg(connection.Handle)),
    };
}
