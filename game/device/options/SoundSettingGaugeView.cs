/*
 * Puts the stored volumes on three faders, applies what the player changes to the sound manager,
 * and hands the result back. SetSliderValue comes first: it prepares the test sounds and fills the
 * faders under isFilling. From then on each change goes through Apply, and each toggle through
 * Switch. GetSliderValue copies the faders into the caller's object, while KeepHeardValue stores
 * the last heard volumes apart from them.
 */
using Duzoru.Config;
using Duzoru.Data.OptionSetting;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.OptionSetting;

/// <summary>The mixing desk: a change is heard at once, and a fader that is let go plays a test.</summary>
public sealed class SoundSettingGaugeView : Component
{
    const int TestLine = 31;

    /// <summary>While the stored volumes are put on the desk, it makes no sound.</summary>
    bool isFilling;

    SoundPlayData seTest = null!;
    int testSinger;

    [Authored] Fader bgm = null!;
    [Authored] Fader se = null!;
    [Authored] Fader voice = null!;

    static SoundManager? Sounds => SoundManager.Instance;

    public void SetSliderValue(VolumeConfigValue volumes)
    {
        SetSETest();
        SetVoiceTest();
        isFilling = true;
        // Nothing is stored before the first KeepHeardValue, so a new object with its default
        // volumes takes its place.
        var heard = Kvs.Instance.GetDataSync<HeardVolumeValue>() ?? new();
        bgm.Fill(volumes.bgmVolume, heard.bgmVolume);
        se.Fill(volumes.seVolume, heard.seVolume);
        voice.Fill(volumes.voiceVolume, heard.voiceVolume);
        SetSliderValueText(bgm.Value, se.Value, voice.Value);
        SetSoundSettingToggle(bgm.Value, se.Value, voice.Value);
        // Cleared only after the toggles are set too, since Switch and SetVoiceToggle also look at
        // the flag.
        isFilling = false;
    }

    public void GetSliderValue(VolumeConfigValue volumes)
    {
        volumes.bgmVolume = bgm.Value;
        volumes.seVolume = se.Value;
        volumes.voiceVolume = voice.Value;
    }

    /// <summary>For the day when the player switches a channel on again.</summary>
    public void KeepHeardValue() =>
        Kvs.Instance.SetData(new HeardVolumeValue { bgmVolume = bgm.Heard, seVolume = se.Heard, voiceVolume = voice.Heard });

    public void OnBGMValueChanged(float value) => Apply(bgm, SoundType.Bgm, value);
    public void OnSEValueChanged(float value) => Apply(se, SoundType.Se, value);
    public void OnVoiceValueChanged(float value) => Apply(voice, SoundType.Voice, value);

    public void OnSEValueEditEnd(float value)
    {
        // Stopping first keeps tests from piling up when the fader is let go several times in a
        // row.
        Sounds?.Stop(seTest);
        Sounds?.Play(seTest);
        se.Sing();
    }

    public void OnVoiceValueEditEnd()
    {
        MemberVoices.StopAll();
        MemberVoices.Play(testSinger, TestLine);
        voice.Sing();
    }

    public void SetBgmToggle(bool isOn) => Switch(bgm, isOn);
    public void SetSeToggle(bool isOn) => Switch(se, isOn);

    public void SetVoiceToggle(bool isOn)
    {
        Switch(voice, isOn);
        // Voice answers with its test line when switched on; the other two channels only switch.
        // While the desk is being filled the line stays unheard.
        if (isOn && !isFilling) OnVoiceValueEditEnd();
    }

    void SetSETest() => seTest = DefaultContainer.Resolve<IGvgBattleSoundConfig>().SeSkillDetailPopup;

    /// <summary>
    /// Keeps the singer whose voice is loaded, so that the later test plays that same one. Without
    /// an own user the number is 0.
    /// </summary>
    void SetVoiceTest() => MemberVoices.Load(testSinger = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0);

    void SetSliderValueText(float bgmValue, float seValue, float voiceValue)
    {
        bgm.Show(bgmValue);
        se.Show(seValue);
        voice.Show(voiceValue);
    }

    void SetSoundSettingToggle(float bgmValue, float seValue, float voiceValue)
    {
        // A channel counts as on when its volume isn't 0: a stored 0 shows the toggle off, 0.1
        // shows it on.
        bgm.IsOn = bgmValue != 0;
        se.IsOn = seValue != 0;
        voice.IsOn = voiceValue != 0;
    }

    void Switch(Fader fader, bool isOn)
    {
        if (!isFilling) fader.Switch(isOn);
    }

    void Apply(Fader fader, SoundType type, float value)
    {
        // The text follows even while filling; only the volume and the click are held back below.
        fader.Show(value);
        if (isFilling) return;
        Sounds?.SetVolume(type, SoundFileDefaultConfig.NormalizeVolumeValue(value));
        Sounds?.Play(DefaultContainer.Resolve<ICommonSeConfig>().GetSoundPlayData(CommonSeType.SeButtonClick));
    }
}
