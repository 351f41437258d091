/*
 * Wraps the rows that list the game's loose files and picks them by type or by name.
 * ResourceFileManager takes these models to check and fetch the files.
 */
using LumoCommon.Core.Local;
using LumoCommon.Data.Mst;

namespace LumoCommon.Manager.ResourceFile;

/// <summary>When a file is needed.</summary>
public enum ResourceFileType
{
    /// <summary>
    /// Type casts the row's number as it is, so these values must match the data; a row with 7
    /// would fit none of them.
    /// </summary>
    BeforeLogin = 0,
    Login = 1,
    Card = 2,
}

public sealed class ResourceFileMstModel(ResourceFileMstRecord record)
{
    public string ResourceFileName => record.resourceName ?? "";
    public string? AndroidHash => record.androidHash;
    [Spare] public string? IOsHash => record.iosHash;
    public ResourceFileType Type => (ResourceFileType)record.type;
    /// <summary>
    /// Files are checked against this hash, and one where it is null or empty is never fetched
    /// ahead by the check.
    /// </summary>
    public string? Hash => AndroidHash;
}

public sealed class ResourceFileMstModelFactory()
    : ModelFactory<ResourceFileMstModelFactory, ResourceFileMstRecord, ResourceFileMstModel>(static row => new(row));

public sealed class ResourceFileMstModelRepository()
    : ModelRepository<ResourceFileMstModelRepository, ResourceFileMstRecord, ResourceFileMstModel>(
        static row => ResourceFileMstModelFactory.Instance.Create(row))
{
    public List<ResourceFileMstModel> GetByType(ResourceFileType type) => [.. GetAll().Where(file => file.Type == type)];

    /// <summary>
    /// The result follows the order of the table, not of the names, and a name without a row is
    /// simply missing.
    /// </summary>
    public List<ResourceFileMstModel> GetByResourceNames(IReadOnlyCollection<string> names) =>
        [.. GetAll().Where(file => names.Contains(file.ResourceFileName))];
}
