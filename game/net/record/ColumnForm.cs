/*
 * Moves values between .NET types and SQLite columns without boxing them. ColumnForm<T>.Instance
 * picks the converter for a type once, through ColumnForms.Create, and RecordMember then uses it
 * to bind and read that member. ColumnForms.Bind serves values whose type is known only at run
 * time. Both ways must store a value alike, or a comparison would miss rows that a typed column
 * wrote.
 */
using SQLitePCL;

namespace Zephan.Records;

// How one type of value lies in a column of the local database.
abstract class ColumnForm<T>
{
    /// <summary>
    /// Stays null for an unsupported type, so the exception comes from Instance, with a readable
    /// message, and not from a failed type initializer.
    /// </summary>
    static readonly ColumnForm<T>? instance = (ColumnForm<T>?)ColumnForms.Create(typeof(T));

    public static ColumnForm<T> Instance => instance ?? throw new NotSupportedException($"{typeof(T)} fits into no column");

    /// <summary>
    /// SQLite counts parameters from 1 but result columns from 0, so the index given to Bind is one
    /// higher than the one for Read when the columns stand in the same order.
    /// </summary>
    public abstract void Bind(sqlite3_stmt row, int index, T value);
    public abstract T Read(sqlite3_stmt row, int index);
}

static class ColumnForms
{
    static readonly Dictionary<Type, object> Plain = new()
    {
        [typeof(int)] = new Int32Column(),
        [typeof(long)] = new Int64Column(),
        [typeof(bool)] = new BoolColumn(),
        [typeof(float)] = new FloatColumn(),
        [typeof(double)] = new DoubleColumn(),
        [typeof(string)] = new TextColumn(),
        [typeof(DateTime)] = new DateColumn(),
    };

    /// <summary>
    /// Enums get a form built for their exact type. Anything else that isn't in Plain, such as
    /// int?, yields null.
    /// </summary>
    public static object? Create(Type type) =>
        type.IsEnum ? Activator.CreateInstance(typeof(EnumColumn<>).MakeGenericType(type)) : Plain.GetValueOrDefault(type);

    // Values that a question compares with come without a type of their own.
    public static void Bind(sqlite3_stmt row, int index, object? value)
    {
        switch (value)
        {
            case null: raw.sqlite3_bind_null(row, index); break;
            case string text: raw.sqlite3_bind_text(row, index, text); break;
            case DateTime date: raw.sqlite3_bind_int64(row, index, date.Ticks); break;
            case float or double: raw.sqlite3_bind_double(row, index, Convert.ToDouble(value, null)); break;
            // Takes integers, bools and enums: true becomes 1 and an enum its number, as
            // BoolColumn and EnumColumn store them. A ulong above long.MaxValue throws an
            // OverflowException.
            default: raw.sqlite3_bind_int64(row, index, Convert.ToInt64(value, null)); break;
        }
    }
}

sealed class Int32Column : ColumnForm<int>
{
    public override void Bind(sqlite3_stmt row, int index, int value) => raw.sqlite3_bind_int(row, index, value);
    public override int Read(sqlite3_stmt row, int index) => raw.sqlite3_column_int(row, index);
}

sealed class Int64Column : ColumnForm<long>
{
    public override void Bind(sqlite3_stmt row, int index, long value) => raw.sqlite3_bind_int64(row, index, value);
    public override long Read(sqlite3_stmt row, int index) => raw.sqlite3_column_int64(row, index);
}

sealed class BoolColumn : ColumnForm<bool>
{
    public override void Bind(sqlite3_stmt row, int index, bool value) => raw.sqlite3_bind_int(row, index, value ? 1 : 0);
    public override bool Read(sqlite3_stmt row, int index) => raw.sqlite3_column_int(row, index) != 0;
}

/// <summary>
/// SQLite holds reals as doubles; every finite float fits into one exactly, so the cast back gives
/// the same number.
/// </summary>
sealed class FloatColumn : ColumnForm<float>
{
    public override void Bind(sqlite3_stmt row, int index, float value) => raw.sqlite3_bind_double(row, index, value);
    public override float Read(sqlite3_stmt row, int index) => (float)raw.sqlite3_column_double(row, index);
}

sealed class DoubleColumn : ColumnForm<double>
{
    public override void Bind(sqlite3_stmt row, int index, double value) => raw.sqlite3_bind_double(row, index, value);
    public override double Read(sqlite3_stmt row, int index) => raw.sqlite3_column_double(row, index);
}

/// <summary>
/// At run time string? is string, so this serves as the form for typeof(string).
/// </summary>
sealed class TextColumn : ColumnForm<string?>
{
    public override void Bind(sqlite3_stmt row, int index, string? value) => raw.sqlite3_bind_text(row, index, value);
    public override string? Read(sqlite3_stmt row, int index) => raw.sqlite3_column_text(row, index).utf8_to_string();
}

// Ticks, so that a date keeps its place in the order and its clock reading.
sealed class DateColumn : ColumnForm<DateTime>
{
    public override void Bind(sqlite3_stmt row, int index, DateTime value) => raw.sqlite3_bind_int64(row, index, value.Ticks);
    /// <summary>
    /// Only the ticks are stored: the date comes back with DateTimeKind.Unspecified, whatever kind
    /// it had.
    /// </summary>
    public override DateTime Read(sqlite3_stmt row, int index) => new(raw.sqlite3_column_int64(row, index));
}

/// <summary>
/// BitCast demands equal sizes, so an enum over byte or long throws a NotSupportedException when it
/// is bound or read.
/// </summary>
sealed class EnumColumn<T> : ColumnForm<T> where T : struct, Enum
{
    public override void Bind(sqlite3_stmt row, int index, T value) =>
        raw.sqlite3_bind_int(row, index, System.Runtime.CompilerServices.Unsafe.BitCast<T, int>(value));

    public override T Read(sqlite3_stmt row, int index) =>
        System.Runtime.CompilerServices.Unsafe.BitCast<int, T>(raw.sqlite3_column_int(row, index));
}
