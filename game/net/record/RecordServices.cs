using LumoCommon.Core.Local;

namespace Zephan.Records;

// What the few records with a mind of their own ask of the running game. Set at start, by tests as they need it.
public static class RecordServices
{
    // the server's clock: no period is ever judged by the machine's
    public static Func<DateTime> Now { get; set; } = () => throw new InvalidOperationException("The records have no clock yet");

    public static IRecordStores Stores { get; set; } = new NoStores();

    sealed class NoStores : IRecordStores
    {
        public IEnumerable<T> Rows<T>() where T : RecordBase, new() => [];
        public T? Value<T>() where T : StoredValueBase => null;
        public void Keep(StoredValueBase value) => throw new InvalidOperationException("The records have no store yet");
    }
}

// The local database and the settings, as far as records themselves read them.
public interface IRecordStores
{
    IEnumerable<T> Rows<T>() where T : RecordBase, new();
    T? Value<T>() where T : StoredValueBase;
    void Keep(StoredValueBase value);
}
