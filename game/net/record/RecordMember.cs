/*
 * Gives access to one property of a record without reflection on each call. RecordMember.Of builds
 * the generic subclass for the property's types, which turns getter and setter into delegates and
 * joins them with the wire and column forms of the value. Callers such as RecordTable and
 * RecordForm see only the untyped base class and pass records as objects.
 */
using System.Reflection;
using System.Text;
using MessagePack;
using SQLite;
using SQLitePCL;

namespace Zephan.Records;

// One member of a record: its name is the key on the wire and the name of the column.
public abstract class RecordMember
{
    public string Name { get; }
    public Type Type { get; }
    public bool IsKey { get; }
    public bool IsStored { get; }

    // the name as it stands on the wire, header included, and bare for comparing
    internal byte[] PackedName { get; }
    internal byte[] WireName { get; }

    private protected RecordMember(PropertyInfo property)
    {
        Name = property.Name;
        Type = property.PropertyType;
        IsKey = property.IsDefined(typeof(PrimaryKeyAttribute));
        IsStored = !property.IsDefined(typeof(IgnoreAttribute));
        // Packed once, since it is the same for each record: "level" takes six bytes, one for the
        // header and five for the letters.
        PackedName = RecordPacker.Pack(Name);
        WireName = Encoding.UTF8.GetBytes(Name);
    }

    public abstract object? Get(object record);
    public abstract void Set(object record, object? value);

    internal abstract void Write(ref MessagePackWriter writer, object record);
    internal abstract void Read(ref MessagePackReader reader, object record);

    internal abstract void Bind(sqlite3_stmt row, int index, object record);
    internal abstract void Take(sqlite3_stmt row, int index, object record);

    /// <summary>
    /// Uses the declaring type, not the record's own, so an inherited property gets delegates that
    /// fit its base class; records of derived types pass the cast as well.
    /// </summary>
    internal static RecordMember Of(PropertyInfo property) => (RecordMember)Activator.CreateInstance(
        typeof(RecordMember<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), property)!;
}

sealed class RecordMember<TRecord, TValue>(PropertyInfo property) : RecordMember(property)
    where TRecord : class
{
    readonly Func<TRecord, TValue> get = property.GetMethod!.CreateDelegate<Func<TRecord, TValue>>();
    /// <summary>
    /// Null for a property without a setter. Set, Read and Take need one.
    /// </summary>
    readonly Action<TRecord, TValue>? set = property.SetMethod?.CreateDelegate<Action<TRecord, TValue>>();
    readonly WireForm<TValue> form = WireForm<TValue>.Instance;

    public override object? Get(object record) => get((TRecord)record);
    /// <summary>
    /// The value must have the property's exact type: a boxed int can't be unboxed as long, and
    /// null fails for a plain value type.
    /// </summary>
    public override void Set(object record, object? value) => set!((TRecord)record, (TValue)value!);

    internal override void Write(ref MessagePackWriter writer, object record) => form.Write(ref writer, get((TRecord)record));
    internal override void Read(ref MessagePackReader reader, object record) => set!((TRecord)record, form.Read(ref reader)!);

    /// <summary>
    /// The column form is looked up only here and in Take, so a member whose type fits no column,
    /// such as a list, can still travel on the wire.
    /// </summary>
    internal override void Bind(sqlite3_stmt row, int index, object record) =>
        ColumnForm<TValue>.Instance.Bind(row, index, get((TRecord)record));
    internal override void Take(sqlite3_stmt row, int index, object record) =>
        set!((TRecord)record, ColumnForm<TValue>.Instance.Read(row, index));
}
