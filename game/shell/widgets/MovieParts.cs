using Duzoru.Data.OptionSetting;
using Engine;
using LumoCommon.Config;

namespace Duzoru.View.Common;

/// <summary>Plays a film, as loud as the player wants music.</summary>
public sealed class MovieParts : Component
{
    [Authored] FilmScreen movieScreen = null!;

    /// <param name="callback">Called at the end, also when the film can't be shown.</param>
    public void Play(string moviePath, Action? callback)
    {
        SetVolume();
        movieScreen.Play(moviePath, _ => callback?.Invoke());
    }

    public void SetVolume() =>
        movieScreen.Volume = SoundFileDefaultConfig.NormalizeVolumeValue(VolumeConfigValue.GetVolumeConfigValue().bgmVolume);

    /// <summary>Nobody is called back.</summary>
    public void Stop() => movieScreen.Stop();

    public void AllSkip() => movieScreen.Skip();
}
