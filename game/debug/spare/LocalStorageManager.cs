using Zephan.Records;
using static Zephan.FileManager.FileManager;

namespace Zephan.DebugUtilities;

/// <summary>Keeps an object between runs, in a file of the data folder that is whole or absent.</summary>
public sealed class LocalStorageManager : RootSingleton<LocalStorageManager>
{
    public void Save<T>(string file, T obj) => WriteBinary(GetPersistentDataPath(file), RecordPacker.Pack(obj));

    public T? Load<T>(string file) => ReadBinary(GetPersistentDataPath(file)) is { } bytes ? RecordPacker.Unpack<T>(bytes) : default;
}
