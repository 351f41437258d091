using Zephan.FileManager;

namespace Duzoru.Config;

public class FileManagerConfig : FileManagerDefaultConfig
{
    public override bool GetAndroidUseForceInternalStorage() => true;
}
