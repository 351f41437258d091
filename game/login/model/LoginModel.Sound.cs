/*
 * Starts the sound manager, turns the player's volume steps into mixer values and loads the cue
 * sheets that the login plays. InitCommonSound sets the volumes before it loads the sheets.
 */
using System.Collections;
using Duzoru.Data.OptionSetting;
using LumoCommon.Manager.Sound;
using static LumoCommon.Config.SoundFileDefaultConfig;

namespace Duzoru.Model.Login;

public sealed partial class LoginModel
{
    public IEnumerator AsyncInitSoundManager(Action onSuccess) => SoundManager.Instance!.Init(onSuccess);

    /// <summary>From the player's steps of 0 to 10 to what the mixer takes.</summary>
    public float GetNormalizeVolumeValue(float volumeValue) => NormalizeVolumeValue(volumeValue);

    /// <summary>
    /// Reads the stored steps anew at each call, so calling it again takes over changed settings.
    /// </summary>
    public void InitVolume()
    {
        var steps = VolumeConfigValue.GetVolumeConfigValue();
        SoundManager.Instance!.InitVolume(
            GetNormalizeVolumeValue(steps.bgmVolume), GetNormalizeVolumeValue(steps.seVolume), GetNormalizeVolumeValue(steps.voiceVolume));
    }

    /// <summary>As loud as the player wants, with the sounds that need no download.</summary>
    public void InitCommonSound()
    {
        // The manager has to exist by now: its Instance is used without a check.
        var sounds = SoundManager.Instance!;
        InitVolume();
        sounds.LoadCueSheet("login/se_common", isStreamingFiles: false);
        sounds.LoadCueSheet("login/se_buildin", isStreamingFiles: false);
        // Only the music is streamed from its file; the other three sheets are loaded without
        // streaming.
        sounds.LoadCueSheet("login/bgm_buildin", isStreamingFiles: true);
        sounds.LoadCueSheet("login/voice_buildin", isStreamingFiles: false);
    }

    [Spare] public void InitTitleSound() => InitCommonSound();
}
