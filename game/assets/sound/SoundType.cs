/*
 * Sorts sounds into three kinds and finds the mixer groups of each through the bound
 * ISoundCategoryConfig.
 */
using LumoCommon.Config;
using Zephan;

namespace LumoCommon.Manager.Sound;

public enum SoundType
{
    Bgm = 0,
    Se = 1,
    Voice = 2,
}

public static class SoundTypeExtention
{
    /// <summary>The mixer's groups whose volume follows the player's.</summary>
    public static int[] GetCategories(this SoundType type)
    {
        // Looked up at each call, so AppConfig.BindSounds must have run before; an undefined type
        // gives an empty array.
        var config = DefaultContainer.Resolve<ISoundCategoryConfig>();
        return type switch
        {
            SoundType.Bgm => config.bgmCategory,
            SoundType.Se => config.seCategory,
            SoundType.Voice => config.voiceCategory,
            _ => [],
        };
    }
}
