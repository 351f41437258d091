/*
 * Keeps the file settings in DefaultContainer, where one must be bound before GetConfig is called,
 * or it throws.
 */
namespace Zephan.FileManager;

public interface IFileManagerConfig
{
    bool GetAndroidUseForceInternalStorage();
}

public class FileManagerDefaultConfig : IFileManagerConfig
{
    public virtual bool GetAndroidUseForceInternalStorage() => false;
}

public static class FileManagerConfigManager
{
    public static IFileManagerConfig GetConfig() => DefaultContainer.Resolve<IFileManagerConfig>();
    /// <summary>
    /// Bound under the interface, whatever the class, because GetConfig looks up that type.
    /// </summary>
    [Spare] public static void SetConfig(IFileManagerConfig config) => DefaultContainer.Bind(config);
}
