/*
 * Wraps text in colour or size tags, and turns an object into indented text. Dump calls itself for
 * array elements and for the members that a DumpAttribute selects, handing down the index or
 * member name and a rank one deeper. Each call returns finished lines, which its caller appends.
 */
using System.Globalization;
using System.Reflection;
using System.Text;

namespace LumoCommon.Core.Extension;

public static class ObjectExtension
{
    const string FORMAT = "{0} :: {1}";
    const int INDENT = 4;

    [Spare] public static string WithColor(this string origin, string color) => $"<color={color}>{origin}</color>";
    public static string WithSize(this string origin, int size) => $"<size={size}>{origin}</size>";

    /// <summary>Writes out an object and, where its type asks for it with a <see cref="DumpAttribute"/>, its members.</summary>
    public static string Dump(this object? obj, string name = "", int rank = 0)
    {
        var indent = new string(' ', rank * INDENT);
        // Elements and members arrive with a name; a call without one falls back to the full type
        // name.
        if (name.Length == 0) name = obj?.GetType().FullName ?? "null";
        string Line(string value) => indent + string.Format(CultureInfo.InvariantCulture, FORMAT, name, value) + Environment.NewLine;

        if (obj == null) return Line("null");
        var text = new StringBuilder(indent).Append(name).Append(Environment.NewLine);
        if (obj is Array array)
        {
            for (var i = 0; i < array.Length; i++)
                text.Append(array.GetValue(i).Dump(i.ToString(CultureInfo.InvariantCulture), rank + 1));
            return text.ToString();
        }

        var type = obj.GetType();
        // Primitives, dates and types without the attribute end the recursion as a single line,
        // and the heading already in text is dropped.
        if (type.IsPrimitive || obj is DateTime || type.GetCustomAttribute<DumpAttribute>(inherit: true) is not { } wanted)
            return Line(Convert.ToString(obj, CultureInfo.InvariantCulture) ?? "");

        // A key that names a property gives null here and is found by the next line, hence the
        // null checks below.
        IEnumerable<FieldInfo?> fields = wanted.isAllOn ? type.GetFields() : wanted.keys.Select(type.GetField);
        IEnumerable<PropertyInfo?> properties = wanted.isAllOn ? type.GetProperties() : wanted.keys.Select(type.GetProperty);
        foreach (var field in fields) if (field != null) text.Append(field.GetValue(obj).Dump(field.Name, rank + 1));
        foreach (var property in properties) if (property != null) text.Append(property.GetValue(obj).Dump(property.Name, rank + 1));
        return text.ToString();
    }
}
