/*
 * Tells where the game's loose files lie on the server and which sound files belong to the
 * package.
 */
using Duzoru.Config;
using Engine;

namespace LumoCommon.Config;

public interface IResourceFileConfig
{
    string remoteUrl { get; }

    /// <summary>The sounds that come with the package.</summary>
    string[] soundFiles { get; }

    /// <summary>What all sounds share.</summary>
    string acfFileName { get; }
}

public class ResourceFileDefaultConfig : IResourceFileConfig
{
    /// <summary>
    /// Worked out at each read, so it follows a change of environment. The slash at the end is
    /// needed, as ResourceFileManager appends "Android/" directly.
    /// </summary>
    public string remoteUrl => $"http://{EnvironmentDefine.GetResourceFileWebContentsServerDomain()}/resource-files/";

    public string[] soundFiles { get; } =
    [
        SoundFiles.SheetOf("login/bgm_buildin"),
        SoundFiles.MusicOf("login/bgm_buildin"),
        SoundFiles.SheetOf("login/se_buildin"),
        SoundFiles.SheetOf("login/se_common"),
        SoundFiles.SheetOf("login/voice_buildin"),
        SoundFiles.Settings,
    ];

    public string acfFileName => SoundFiles.Settings;
}
