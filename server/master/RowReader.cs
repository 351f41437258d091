/*
 * Turns a table's text into a typed list. The first line that Csv yields names the columns, which
 * Column looks up among the type's members; each later line becomes a row, whose cells are
 * converted by Cell. A fault in a header or cell ends the reading with a FormatException.
 */
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Server;

/// Makes rows of one type from a table's text. What is wrong is named with its file and line.
sealed class RowReader(Type type, string file)
{
    public IList Read(string text)
    {
        // Has to be a List of the exact type, because Master.Rows casts it to that.
        var rows = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(type))!;
        Shape.Member[]? columns = null;
        foreach (var (line, cells) in Csv.Read(text))
        {
            try
            {
                if (columns == null) columns = [.. cells.Select(Column)];
                else rows.Add(Row(columns, cells));
            }
            catch (Exception wrong) when (wrong is FormatException or OverflowException or ArgumentException)
            {
                throw new FormatException($"{file}:{line}: {wrong.Message}");
            }
        }
        return rows;
    }

    Shape.Member Column(string name) =>
        Shape.Of(type).Find(name, out var member) ? member : throw new FormatException($"{type.Name} has no \"{name}\"");

    object Row(Shape.Member[] columns, string[] cells)
    {
        if (cells.Length != columns.Length) throw new FormatException($"{cells.Length} cells for {columns.Length} columns");
        // No constructor or initializer runs, so a member whose cell is empty stays 0, false or
        // null, whatever default its class declares.
        var row = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var (column, cell) in columns.Zip(cells))
        {
            if (cell != "") column.Set(row, Cell(column.Type, cell));
        }
        // Comes after the cells, since a completion works from the columns already set.
        ICompletion.ByRow.GetValueOrDefault(type)?.Complete(row);
        return row;
    }

    static object Cell(Type type, string text)
    {
        if (type == typeof(string)) return text.Replace("\\n", "\n", StringComparison.Ordinal);
        // what runs until 23:59 runs in that minute too
        if (type == typeof(DateTime) && text.EndsWith(" 23:59", StringComparison.Ordinal)) text += ":59";
        if (type == typeof(DateTime)) return DateTime.Parse(text, CultureInfo.InvariantCulture);
        // Splits at each single space: "1 2 3" gives three numbers, while a doubled space leaves
        // an empty word that int.Parse rejects.
        if (type == typeof(int[])) return text.Split(' ').Select(word => int.Parse(word, CultureInfo.InvariantCulture)).ToArray();
        // Has to come before Convert.ChangeType, which doesn't accept "1" or "0" as text for a
        // bool.
        if (type == typeof(bool)) return Flag(text);
        return type.IsEnum ? Enum.Parse(type, text) : Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    static bool Flag(string text) => text switch
    {
        "1" or "true" => true,
        "0" or "false" => false,
        _ => throw new FormatException($"\"{text}\" is neither true nor false"),
    };
}
