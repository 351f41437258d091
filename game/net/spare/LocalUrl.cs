/*
 * Brings a path in one of several spellings to a single absolute form, fixed at construction, from
 * which the folder tests, the scheme and the address are derived. The sealed classes only override
 * transform, which puts the path under their own folder before the base constructor normalizes it.
 */
namespace Zephan.Http;

public interface ILocalUrl
{
    bool IsStreamingAssetsPath { get; }
    bool IsPersistentDataPath { get; }
    bool IsDataPath { get; }
    string LocalPath { get; }
}

public class LocalUrl : ILocalUrl, IUrl
{
    readonly string absolutePath;

    public LocalUrl(string path)
    {
        // An override runs before the body of the derived constructor, so it should work from its
        // argument alone.
        path = transform(path);
        if (path.Begins(EngineFilePath.File)) path = path[EngineFilePath.File.Length..];
        else if (!path.StartsWith('/') && !path.Begins(EngineFilePath.streamingAssetsPathUrl))
            path = Path.Combine(Directory.GetCurrentDirectory(), path);
        absolutePath = path;
    }

    public virtual bool IsStreamingAssetsPath => absolutePath.Begins(EngineFilePath.streamingAssetsPath);
    public virtual bool IsPersistentDataPath => absolutePath.Begins(EngineFilePath.persistentDataPath);
    public virtual bool IsDataPath => !IsStreamingAssetsPath && absolutePath.Begins(EngineFilePath.dataPath);
    public virtual string LocalPath => absolutePath;
    public virtual bool IsLocalPath => true;
    public virtual string Scheme => absolutePath.IndexOf("://", StringComparison.Ordinal) is > 0 and var at ? absolutePath[..at] : "file";
    public virtual string AbsoluteUrl => EngineFilePath.ToUrl(absolutePath);

    protected virtual string transform(string path) => path;

    private protected static string In(string folder, string path) =>
        path.Begins(folder) ? path
        : path.Begins(EngineFilePath.ToUrl(folder)) ? path[EngineFilePath.File.Length..]
        : path.StartsWith('/') ? folder + path : $"{folder}/{path}";
}

public sealed class DataUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.dataPath, path);
}

public sealed class PersistentDataUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.persistentDataPath, path);
}

public sealed class StreamingAssetsUrl(string path) : LocalUrl(path)
{
    protected override string transform(string path) => In(EngineFilePath.streamingAssetsPath, path);
}
