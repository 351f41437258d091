using System.Collections;
using Duzoru.Data.OptionSetting;
using LumoCommon.Manager.Sound;
using static LumoCommon.Config.SoundFileDefaultConfig;

namespace Duzoru.Model.Login;

public sealed partial class LoginModel
{
    public IEnumerator AsyncInitSoundManager(Action onSuccess) => SoundManager.Instance!.Init(onSuccess);

    /// <summary>As loud as the player wants, with the sounds that need no download.</summary>
    public void InitCommonSound()
    {
        var (sounds, steps) = (SoundManager.Instance!, VolumeConfigValue.GetVolumeConfigValue());
        sounds.InitVolume(NormalizeVolumeValue(steps.bgmVolume), NormalizeVolumeValue(steps.seVolume), NormalizeVolumeValue(steps.voiceVolume));
        sounds.LoadCueSheet("login/se_common", isStreamingFiles: false);
        sounds.LoadCueSheet("login/se_buildin", isStreamingFiles: false);
        sounds.LoadCueSheet("login/bgm_buildin", isStreamingFiles: true);
        sounds.LoadCueSheet("login/voice_buildin", isStreamingFiles: false);
    }

    public void InitTitleSound() => InitCommonSound();
}
