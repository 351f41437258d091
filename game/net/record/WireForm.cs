/*
 * Finds for a type the object that writes and reads its values as MessagePack.
 * WireForm<T>.Instance asks WireForms.Create, which looks in a table of plain types first and then
 * tries enum, array, list and record in that order. Refuse builds the exception for a value of the
 * wrong kind.
 */
using MessagePack;

namespace Zephan.Records;

// How one type of value stands on the wire.
abstract class WireForm<T>
{
    /// <summary>
    /// Made once for each T and then shared, so a form must not keep state between calls. If Create
    /// throws, later uses of the same T fail as well, with a TypeInitializationException.
    /// </summary>
    public static readonly WireForm<T> Instance = (WireForm<T>)WireForms.Create(typeof(T));

    public abstract void Write(ref MessagePackWriter writer, T? value);
    public abstract T? Read(ref MessagePackReader reader);
}

static class WireForms
{
    static readonly Dictionary<Type, Func<object>> Plain = new()
    {
        [typeof(int)] = () => new Int32Form(),
        [typeof(long)] = () => new Int64Form(),
        [typeof(short)] = () => new Int16Form(),
        [typeof(uint)] = () => new UInt32Form(),
        [typeof(bool)] = () => new BoolForm(),
        [typeof(float)] = () => new FloatForm(),
        [typeof(double)] = () => new DoubleForm(),
        [typeof(string)] = () => new TextForm(),
        [typeof(DateTime)] = () => new DateForm(),
        [typeof(Type)] = () => new RecordTypeForm(),
    };

    public static object Create(Type type)
    {
        if (Plain.TryGetValue(type, out var create))
            return create();
        if (type.IsEnum)
            return Make(typeof(EnumForm<>), type);
        if (type.IsSZArray)
            return Make(typeof(ArrayForm<>), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Make(typeof(ListForm<>), type.GetGenericArguments()[0]);
        // The namespace test turns away library classes: a Dictionary<,> matches no rule above and
        // ends in the exception below.
        if (type is { IsClass: true, IsAbstract: false } && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true)
            return Make(typeof(RecordForm<>), type);
        throw new NotSupportedException($"{type} has no form on the wire");
    }

    static object Make(Type form, Type argument) => Activator.CreateInstance(form.MakeGenericType(argument))!;

    /// <summary>
    /// NextCode looks at the coming value without consuming it. The exception is returned, so the
    /// caller has to throw it.
    /// </summary>
    public static MessagePackSerializationException Refuse(string wanted, in MessagePackReader reader) =>
        new($"{wanted} can't be read from {MessagePackCode.ToFormatName(reader.NextCode)}");
}
