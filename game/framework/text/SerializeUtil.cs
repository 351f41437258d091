using System.Collections;
using System.Formats.Nrbf;
using System.Runtime.Serialization;
using System.Text;
using Zephan.Records;

namespace LumoCommon.Util;

/// <summary>
/// The text that a settings object is stored as. What is read becomes the expected type and what that is made of, never
/// a type that the text names: a file that somebody changed must not run code.
/// </summary>
public static class SerializeUtil
{
    public static string SerializeObject(object objectToSerialize)
    {
        using var bytes = new MemoryStream();
        new ObjectGraphWriter(bytes).Write(objectToSerialize);
        return Convert.ToBase64String(bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
    }

    /// <returns>Nothing when the text was written by another version of the type.</returns>
    /// <exception cref="FormatException">The text is no Base64.</exception>
    /// <exception cref="InvalidCastException">It holds another type.</exception>
    public static T? DeserializeObject<T>(string str) where T : class
    {
        var bytes = Convert.FromBase64String(str);
        try
        {
            var root = NrbfDecoder.Decode(new MemoryStream(bytes));
            if (!root.TypeNameMatches(typeof(T))) throw new InvalidCastException($"{root.TypeName.FullName} is no {typeof(T)}");
            return (T)Build((ClassRecord)root, typeof(T), bytes.Length);
        }
        catch (Exception exception) when (exception
            is SerializationException or NotSupportedException or FormatException or IOException or DecoderFallbackException)
        {
            return null;
        }
    }

    static object Build(ClassRecord source, Type type, int room)
    {
        var table = RecordTable.Of(type);
        var built = table.CreateEmpty();
        foreach (var member in table.Members)
        {
            if (!source.HasMember(member.Name)) throw new SerializationException($"{type} has a new member {member.Name}");
            member.Set(built, Read(source.GetRawValue(member.Name), member.Type, room));
        }
        return built;
    }

    static object? Read(object? value, Type type, int room) => value switch
    {
        null when !type.IsValueType => null,
        int number when type.IsEnum => Enum.ToObject(type, number),
        string name when type == typeof(Type) =>
            RecordCatalogue.Find(name) ?? throw new SerializationException($"No stored type is named {name}"),
        ArrayRecord array when type.IsArray => ReadArray(array, type.GetElementType()!, room),
        ArrayRecord array when type.IsGenericType => Activator.CreateInstance(type, ReadArray(array, type.GetGenericArguments()[0], room)),
        ClassRecord record when record.TypeNameMatches(type) => Build(record, type, room),
        _ when value?.GetType() == type => value,
        _ => throw new SerializationException($"{value ?? "nothing"} stands where a {type} is expected"),
    };

    static Array ReadArray(ArrayRecord source, Type type, int room)
    {
        // every element takes a byte at least, so a lying length is found out before it takes memory
        if (source.Lengths[0] > room) throw new SerializationException($"{source.Lengths[0]} elements can't lie in {room} bytes");
        IList elements = source switch
        {
            SZArrayRecord<int> numbers => numbers.GetArray(),
            SZArrayRecord<long> numbers => numbers.GetArray(),
            SZArrayRecord<float> numbers => numbers.GetArray(),
            SZArrayRecord<double> numbers => numbers.GetArray(),
            SZArrayRecord<bool> switches => switches.GetArray(),
            SZArrayRecord<DateTime> dates => dates.GetArray(),
            SZArrayRecord<string> texts => texts.GetArray(),
            SZArrayRecord<SerializationRecord> records => records.GetArray(),
            _ => throw new SerializationException($"No setting holds {source.TypeName.FullName}"),
        };
        var array = Array.CreateInstance(type, elements.Count);
        for (var i = 0; i < elements.Count; i++) array.SetValue(Read(elements[i], type, room), i);
        return array;
    }
}
