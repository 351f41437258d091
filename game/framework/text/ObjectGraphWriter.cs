/*
 * Walks an object graph breadth first and writes it as binary records to the caller's stream.
 * Write puts out the header and library, then empties a queue: WriteObject and WriteArray write
 * one object each, and WriteValue writes plain values and texts in place but queues other objects,
 * leaving a reference by number. FormOf decides how a type is stored, and the type descriptions
 * and array records both follow it. Numbers and described types last as long as the instance, so
 * each instance serves a single Write.
 */
using System.Collections;
using System.Text;
using Zephan.Records;

namespace LumoCommon.Util;

/// <summary>
/// Writes settings in Microsoft's binary format for object graphs (MS-NRBF): one record for each object, in which every
/// member stands with name and type. Lists stand as arrays, types as their names, enumerations as numbers.
/// </summary>
sealed class ObjectGraphWriter(Stream output)
{
    const int Library = 1;
    const int Root = 2;

    enum Kind : byte
    {
        Header, ClassWithId, ClassWithTypes = 5, Text = 6, Array = 7, Reference = 9, Null = 10, End = 11, Library = 12,
        NumberArray = 15, TextArray = 17,
    }

    enum Form : byte { Primitive, Text, Class = 4, TextArray = 6, NumberArray = 7 }

    static readonly Dictionary<Type, byte> primitives = new()
    {
        [typeof(bool)] = 1, [typeof(double)] = 6, [typeof(int)] = 8, [typeof(long)] = 9, [typeof(float)] = 11, [typeof(DateTime)] = 13,
    };

    /// <summary>
    /// The stream stays open for the caller, who reads the result from it after Write.
    /// </summary>
    readonly BinaryWriter writer = new(output, Encoding.UTF8, leaveOpen: true);

    // objects are written one after the other and refer to each other by number
    readonly Queue<(int Id, object Value)> waiting = new();
    /// <summary>
    /// The number of the first object written of each type; later objects point to it instead of
    /// repeating names and types.
    /// </summary>
    readonly Dictionary<Type, int> described = [];
    /// <summary>
    /// Numbers 1 and 2 belong to the library and the root, so the first text or queued object gets
    /// 3.
    /// </summary>
    int lastId = Root;

    public void Write(object root)
    {
        Begin(Kind.Header, Root, -1, 1, 0);
        Begin(Kind.Library, Library);
        writer.Write(root.GetType().Assembly.GetName().Name!);
        waiting.Enqueue((Root, root));
        while (waiting.TryDequeue(out var next))
        {
            if (next.Value is IList list) WriteArray(next.Id, list);
            else WriteObject(next.Id, next.Value);
        }
        Begin(Kind.End);
        writer.Flush();
    }

    void WriteObject(int id, object value)
    {
        var members = RecordTable.Of(value.GetType()).Members;
        // With two objects of one type numbered 3 and 4, 3 carries the full description and 4 only
        // its own number and a 3, followed by its values.
        if (described.TryGetValue(value.GetType(), out var first)) Begin(Kind.ClassWithId, id, first);
        else
        {
            described[value.GetType()] = id;
            Begin(Kind.ClassWithTypes, id);
            writer.Write(value.GetType().FullName!);
            writer.Write(members.Length);
            // Names, forms, details and values are matched by position, so all four loops must run
            // over the members in the same order.
            foreach (var member in members) writer.Write(member.Name);
            foreach (var member in members) writer.Write((byte)FormOf(member.Type));
            foreach (var member in members) WriteDetail(member.Type);
            writer.Write(Library);
        }
        foreach (var member in members) WriteValue(member.Get(value));
    }

    void WriteArray(int id, IList list)
    {
        var element = ElementOf(list.GetType())!;
        // The list's declared element type picks the record, not its contents, so an empty list
        // still gets the right one.
        switch (FormOf(list.GetType()))
        {
            case Form.NumberArray:
                Begin(Kind.NumberArray, id, list.Count);
                WriteDetail(element);
                break;
            case Form.TextArray:
                Begin(Kind.TextArray, id, list.Count);
                break;
            default:
                Begin(Kind.Array, id);
                writer.Write((byte)0); // one dimension, counted from 0
                writer.Write(1);
                writer.Write(list.Count);
                writer.Write((byte)Form.Class);
                WriteDetail(element);
                break;
        }
        foreach (var value in list) WriteValue(value);
    }

    /// <summary>
    /// Numbers, flags and dates carry no record mark, since the member or array description already
    /// tells their type; null, texts and references begin with one.
    /// </summary>
    void WriteValue(object? value)
    {
        switch (value)
        {
            case null: Begin(Kind.Null); break;
            case bool flag: writer.Write(flag); break;
            case int or Enum: writer.Write(Convert.ToInt32(value, null)); break;
            case long number: writer.Write(number); break;
            case float number: writer.Write(number); break;
            case double number: writer.Write(number); break;
            // Ticks fill the lower 62 bits and the kind the upper two: Utc, which is 1, sets bit
            // 62, and Local, which is 2, sets bit 63.
            case DateTime date: writer.Write(date.Ticks | (long)date.Kind << 62); break;
            case string or Type:
                Begin(Kind.Text, ++lastId);
                writer.Write(value as string ?? ((Type)value).FullName!);
                break;
            default:
                // No object is looked up again: one met twice gets two numbers and is written
                // twice, so the graph must not contain a cycle.
                waiting.Enqueue((++lastId, value));
                Begin(Kind.Reference, lastId);
                break;
        }
    }

    /// <summary>What a type needs to be told beyond its form.</summary>
    void WriteDetail(Type type)
    {
        // Texts and text arrays fall through and write nothing, because their form says enough.
        switch (FormOf(type))
        {
            case Form.Primitive: writer.Write(primitives[Plain(type)]); break;
            case Form.NumberArray: WriteDetail(ElementOf(type)!); break;
            case Form.Class:
                // A List<Foo> is named as Foo's full name with "[]", which agrees with its being
                // written as an array.
                writer.Write(ElementOf(type) is { } element ? element.FullName + "[]" : type.FullName!);
                writer.Write(Library);
                break;
        }
    }

    void Begin(Kind kind, params ReadOnlySpan<int> numbers)
    {
        writer.Write((byte)kind);
        foreach (var number in numbers) writer.Write(number);
    }

    /// <summary>
    /// List&lt;int&gt; has the element int, a primitive, and becomes NumberArray; a class or a list
    /// of classes becomes Class. An array of int[] has an element that is itself NumberArray, and
    /// throws.
    /// </summary>
    static Form FormOf(Type type) =>
        primitives.ContainsKey(Plain(type)) ? Form.Primitive
        : type == typeof(string) || type == typeof(Type) ? Form.Text
        : ElementOf(type) is not { } element ? Form.Class
        : FormOf(element) switch
        {
            Form.Primitive => Form.NumberArray,
            Form.Text => Form.TextArray,
            Form.Class => Form.Class,
            _ => throw new NotSupportedException($"{type} can't be stored"),
        };

    /// <summary>
    /// Enumerations count as int here because WriteValue writes them through Convert.ToInt32, which
    /// throws for a value beyond int's range.
    /// </summary>
    static Type Plain(Type type) => type.IsEnum ? typeof(int) : type;

    static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType ? type.GetGenericArguments()[0] : null;
}
