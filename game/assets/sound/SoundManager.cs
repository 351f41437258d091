using System.Collections;
using Engine;
using LumoCommon.Config;
using Zephan;

namespace LumoCommon.Manager.Sound;

/// <summary>
/// Plays music, effects and voices by the names of their sheet and cue. One piece of music sounds at a time, and goes on
/// when it is asked for again; of effects and voices any number.
/// </summary>
public sealed partial class SoundManager : SceneSingleton<SoundManager>
{
    const float minimunVolume = 0, maximumVolume = 2;
    const float defaultBgmVolume = 0.5f, defaultSeVolume = 0.5f, defaultVoiceVolume = 0.5f;

    string cvFilePrefix = "";
    bool isInit;

    /// <summary>Of the player's scale, as a part of its loudest step.</summary>
    public static float DefaultBgmVolume => defaultBgmVolume;
    public static float DefaultSeVolume => defaultSeVolume;
    public static float DefaultVoiceVolume => defaultVoiceVolume;

    /// <summary>Before this nothing can be loaded or heard.</summary>
    public bool IsReady => isInit;

    /// <summary>Does its work once; later calls call back at once.</summary>
    public IEnumerator Init(Action? callback)
    {
        if (!isInit)
        {
            yield return ExtractSoundDatasets();
            UseSettings(PathOf(DefaultContainer.Resolve<IResourceFileConfig>().acfFileName));
            cvFilePrefix = DefaultContainer.Resolve<ISoundFileConfig>().cvFilePrefix;
            yield return null;
            isInit = true;
        }
        callback?.Invoke();
    }

    /// <summary>From 0 to 2, where 1 is as recorded.</summary>
    public void InitVolume(float bgm, float se, float voice)
    {
        SetVolume(SoundType.Bgm, bgm);
        SetVolume(SoundType.Se, se);
        SetVolume(SoundType.Voice, voice);
    }

    public void SetVolume(SoundType type, float volume)
    {
        foreach (var category in type.GetCategories()) World.Sounds.SetVolume(category, Math.Clamp(volume, minimunVolume, maximumVolume));
    }

    /// <summary>While the game is put aside nothing sounds, and nothing can be started.</summary>
    public void Pause(bool paused)
    {
        isApplicationPause = paused;
        foreach (var source in workList) source.Player.Pause(paused);
    }

    protected override void OnSuspended(bool suspended) => Pause(suspended);

    protected override void OnCreated() => World.Sounds.SectionStarted += SequencerEventCallback;

    protected override void OnFrame()
    {
        if (isInit) SortSources();
    }

    protected override void OnDestroyed()
    {
        World.Sounds.SectionStarted -= SequencerEventCallback;
        base.OnDestroyed();
    }
}
