using Engine.Music;

namespace Engine;

/// <summary>Plays one cue at a time and can be used again as soon as it has stopped or ended.</summary>
public sealed class SoundPlayer(Sounds sounds)
{
    Cue? cue;
    Playing? playing;
    bool paused;
    bool failed;
    float volume = 1;

    public string? SheetName { get; set; }
    public string? CueName { get; set; }

    /// <summary>Where the next play begins, in milliseconds.</summary>
    public int StartTime { get; set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (playing is not null) playing.Volume = value;
        }
    }

    /// <summary>Milliseconds since the beginning of the cue, counted on through loops.</summary>
    public int Time => playing is null ? 0 : Cue.ToMilliseconds(playing.Position);

    public SoundStatus Status => this switch
    {
        { failed: true } => SoundStatus.Failed,
        { playing: { } sound } => sound.Over ? SoundStatus.Ended : SoundStatus.Playing,
        { cue: not null } => SoundStatus.Preparing,
        _ => SoundStatus.Stopped,
    };

    public void Play()
    {
        Stop();
        cue = SheetName is null || CueName is null ? null : sounds.FindSheet(SheetName)?.Find(CueName);
        failed = cue is null;
        if (cue is null) return;
        sounds.TellOf(this);
        if (!TryStart()) sounds.WaitFor(this, cue);
    }

    /// <summary>Starts the cue once its recording is read. False while that lasts.</summary>
    internal bool TryStart()
    {
        if (cue is null || playing is not null) return true;
        if (sounds.Output.IsLive && !cue.IsReady) return false;
        playing = sounds.Start(cue, StartTime, volume, paused);
        return true;
    }

    /// <summary>Fades out as the cue's category wants; the player itself is free at once.</summary>
    public void Stop()
    {
        if (cue is not null) playing?.Release(cue.Category.Release);
        cue = null;
        playing = null;
        paused = false;
        failed = false;
    }

    public void Pause(bool pause)
    {
        paused = pause;
        if (playing is not null) playing.Paused = pause;
    }
}
