/*
 * Takes each record through both ends: the client's RecordPacker packs it, the server's Unpacker
 * and Packer read it and pack it again, and the client reads the result, which must equal the
 * start. Each type goes once empty and once filled by Fill and Value, which call each other for
 * records within records. Types are known only at run time, so the client's generic methods are
 * called by reflection.
 */
using System.Collections;
using System.Reflection;
using Server;
using Zephan.Records;

namespace Tests;

/// The two ends of the wire were written apart. Whatever one packs, the other must read.
public class WireTests
{
    /// The client alone keeps lists of its own types.
    static IEnumerable<Type> Sent => RecordCatalogue.Types.Where(t => RecordTable.Of(t).Members.All(m => m.Type != typeof(List<Type>)));

    [Fact]
    public void Records_come_back_from_the_server_as_they_went()
    {
        Assert.All(Sent, type =>
        {
            foreach (var record in new[] { RecordTable.Of(type).CreateEmpty(), Fill(type, 1) })
            {
                var sent = Client<byte[]>(nameof(RecordPacker.Pack), type, record);
                var answer = Packer.Pack(Unpacker.Unpack(sent, type));
                var read = Client<object>(nameof(RecordPacker.Unpack), type, new ReadOnlyMemory<byte>(answer));
                Assert.Equivalent(record, read, strict: true);
            }
        });
    }

    /// <summary>
    /// DoNotWrapExceptions lets an error of the packer come through as it is, not inside a
    /// TargetInvocationException.
    /// </summary>
    static T Client<T>(string method, Type type, object argument) => (T)typeof(RecordPacker).GetMethod(method)!
        .MakeGenericMethod(type).Invoke(null, BindingFlags.DoNotWrapExceptions, null, [argument], null)!;

    static object Fill(Type type, int seed)
    {
        var record = RecordTable.Of(type).CreateEmpty();
        // The seed grows with each member, so two neighbours of the same type get different values
        // and a swap between them shows.
        foreach (var member in RecordTable.Of(type).Members) member.Set(record, Value(member.Type, seed++));
        return record;
    }

    static object Value(Type type, int seed)
    {
        // Seeds 1, 2 and 3 give 40,000, 80,000 and -3,000: both signs, and numbers too large for
        // 16 bits.
        if (type == typeof(int)) return seed % 3 == 0 ? -seed * 1000 : seed * 40_000;
        if (type == typeof(bool)) return seed % 2 == 1;
        if (type == typeof(float)) return seed + 0.5f;
        if (type == typeof(double)) return seed + 0.25;
        if (type == typeof(string)) return new string('こ', seed);
        if (type == typeof(DateTime)) return new DateTime(2020, 1, 1).AddHours(seed);
        // The second value, so that it differs from the first one; an enum with a single value
        // would throw here.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(1)!;
        // What is neither a simple type nor a list is taken for a record. One that contained
        // itself would never come to an end.
        if (!typeof(IList).IsAssignableFrom(type)) return Fill(type, seed);
        var element = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var list = Array.CreateInstance(element, 1);
        list.SetValue(Value(element, seed), 0);
        // A list type is built by its constructor that copies a collection, here the array with
        // one element.
        return type.IsArray ? list : Activator.CreateInstance(type, list)!;
    }
}
