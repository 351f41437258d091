using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;

namespace Duzoru.Data.OptionSetting;

[Dump]
public class VolumeConfigValue : ExcludeDeleteStoredValueBase
{
    public float bgmVolume { get; set; }
    public float seVolume { get; set; }
    public float voiceVolume { get; set; }

    public const float defaultMaxVolume = 10;

    public VolumeConfigValue()
    {
        bgmVolume = SoundManager.DefaultBgmVolume * defaultMaxVolume;
        seVolume = SoundManager.DefaultSeVolume * defaultMaxVolume;
        voiceVolume = SoundManager.DefaultVoiceVolume * defaultMaxVolume;
    }

    // The defaults count as the player's choice only once they are set.
    public static VolumeConfigValue GetVolumeConfigValue() =>
        Kvs.Instance.GetDataSync<VolumeConfigValue>() ?? new VolumeConfigValue();

    public static void SetVolumeConfigValue(VolumeConfigValue value) => Kvs.Instance.SetData(value);
}

// What each was set to when it was last heard. A volume that is switched off is 0.
[Dump]
public class HeardVolumeValue : VolumeConfigValue;
