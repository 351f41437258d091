using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads the texts of content files as the values of fields, by the field's type. A part of the engine or the game that
/// brings a new kind of value adds its reader here; a reader throws a <see cref="FormatException"/> that says what's wrong.
/// </summary>
public sealed class Values
{
    readonly Dictionary<Type, Func<string, object?>> readers = [];

    public Values()
    {
        Add(static text => text.Replace("\\n", "\n", StringComparison.Ordinal));
        Add(static text => text switch
        {
            "true" => true,
            "false" => false,
            _ => throw new FormatException($"\"{text}\" must be true or false."),
        });
        AddNumber<int>();
        AddNumber<long>();
        AddNumber<short>();
        AddNumber<byte>();
        AddNumber<uint>();
        AddNumber<float>();
        AddNumber<double>();
        Add(static text => new Vector2(Placement.Numbers(text, 2)));
        Add(static text => new Vector3(Placement.Numbers(text, 3)));
        Add(static text => new Vector4(Placement.Numbers(text, 4)));
        Add(static text => Placement.Numbers(text, 4) is [var x, var y, var width, var height] ? new Rect(x, y, width, height) : default);
        Add(Color.Parse);
        Add(Look.Read);
        Add(Curve.Parse);
        Add(Gradient.Parse);
        Add(Between.Parse);
        Add(static text => Placement.Numbers(text, 1, 4) is { Length: 4 } n
            ? new Margins(n[0], n[1], n[2], n[3]) : new Margins(Placement.Numbers(text, 1)[0]));
    }

    public void Add<T>(Func<string, T> read) => readers[typeof(T)] = text => read(text);

    void AddNumber<T>() where T : IParsable<T> => Add(static text =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{text}\" is no {Called(typeof(T))}."));

    public bool Knows(Type type) => type.IsEnum || readers.ContainsKey(Plain(type));

    public object? Read(string text, Type type)
    {
        type = Plain(type);
        return readers.TryGetValue(type, out var read) ? read(text) : ReadName(text, type);
    }

    public T Read<T>(string text) => (T)Read(text, typeof(T))!;

    /// <summary>What people call a value of that type, after "a" or "no".</summary>
    public static string Called(Type type) => Type.GetTypeCode(Plain(type)) switch
    {
        _ when type.IsEnum => type.Name,
        TypeCode.String => "text",
        TypeCode.Boolean => "true-or-false value",
        TypeCode.Single or TypeCode.Double => "number",
        >= TypeCode.SByte and <= TypeCode.UInt64 => "whole number",
        _ => type.Name,
    };

    static Type Plain(Type type) => Nullable.GetUnderlyingType(type) ?? type;

    static object ReadName(string text, Type type)
    {
        // numbers would be taken too, and nobody could read them
        if (text != "" && !char.IsAsciiDigit(text[0]) && Enum.TryParse(type, text, ignoreCase: true, out var value)) return value;
        throw new FormatException($"\"{text}\" is no {type.Name}.{NearMiss.Hint(text, Enum.GetNames(type))}");
    }
}
