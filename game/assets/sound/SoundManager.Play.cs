/*
 * Plays, stops and keeps track of sounds with a pool of SoundSource components on the manager's
 * node. Play moves a source from idleList to workList, and SortSources rebuilds both lists in each
 * frame once Init is done, which frees the sources that have ended. Music is told by its sheet's
 * name; it is stopped before other music begins, and its position is kept by cue in
 * bgmPlayTimeList.
 */
using System.Collections;
using Engine;
using LumoCommon.Config;
using Zephan;

namespace LumoCommon.Manager.Sound;

public sealed partial class SoundManager
{
    /// <summary>
    /// Between two frames a source that has ended may still be in workList, and IsPlaying goes by
    /// that list.
    /// </summary>
    readonly List<SoundSource> workList = [], idleList = [];

    // by cue alone, so that the same piece goes on whichever sheet it is played from
    readonly Dictionary<string, int> bgmPlayTimeList = [];

    /// <summary>
    /// The change of music that SetNextBgm asked for. Play clears it when it starts a sound; if
    /// Play refuses, it stays and is tried again at the next section.
    /// </summary>
    Action? eventCallback;
    bool isApplicationPause;

    public bool IsExist(string cueSheetName, string cueName) => World.Sounds.FindSheet(cueSheetName)?.Find(cueName) != null;
    public bool IsExist(SoundPlayData data) => IsExist(data.cueSheetName ?? "", data.cueName ?? "");

    /// <param name="isContinuous">Music goes on where it was when it last stopped.</param>
    /// <param name="startTime">Where it begins otherwise, in milliseconds.</param>
    /// <returns>Nothing when there is no such cue, and for music that is playing already.</returns>
    public SoundSource? Play(string cueSheetName, string cueName, bool isContinuous = false, int startTime = 0)
    {
        if (isApplicationPause || !isInit) return null;
        if (!IsExist(cueSheetName, cueName))
        {
            Log.Error($"Sound {cueSheetName} {cueName}がありません。");
            return null;
        }
        if (IsBgm(cueSheetName))
        {
            // Must come before StopBgmAll, or music asked for again would break off.
            if (IsPlaying(cueSheetName, cueName)) return null;
            // Has to come before the lookup, as it stores the position of the music it stops: a
            // cue that stood at 42000 in one sheet goes on at 42000 from another. Without
            // isContinuous the stored time is overwritten with startTime.
            StopBgmAll();
            if (isContinuous && bgmPlayTimeList.TryGetValue(cueName, out var time)) startTime = time;
            else bgmPlayTimeList[cueName] = startTime;
        }
        // Music stopped just above is still in workList, so its source isn't the one taken here.
        var source = TakeSource();
        source.Player.SheetName = cueSheetName;
        source.Player.CueName = cueName;
        source.Player.StartTime = startTime;
        workList.Add(source);
        eventCallback = null;
        source.Player.Play();
        return source;
    }

    public void Play(SoundPlayData? data, bool isContinuous = false)
    {
        if (data != null) Play(data.cueSheetName ?? "", data.cueName ?? "", isContinuous);
    }

    /// <summary>The sound of a turned page.</summary>
    public static void Flick() => Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().SeFrick);

    /// <summary>Interrupts whoever is speaking. Only for sheets with "cv" in their name.</summary>
    [Spare]
    public void PlaySingleVoice(string cueSheetName, string cueName, bool isContinuous = false)
    {
        if (isApplicationPause || !IsVoice(cueSheetName)) return;
        // Stops the players but leaves the list as it is, which the loop needs; SortSources frees
        // the sources in the next frame.
        foreach (var source in workList.Where(static source => IsVoice(source.Player.SheetName))) source.Player.Stop();
        Play(cueSheetName, cueName, isContinuous);
    }

    public bool IsPlaying(string cueSheetName, string cueName) => workList.Exists(source => Plays(source, cueSheetName, cueName));
    public bool IsPlaying(SoundPlayData data) => IsPlaying(data.cueSheetName ?? "", data.cueName ?? "");

    /// <summary>
    /// Walks workList only as the caller enumerates. Copy the result before calling Play or Stop by
    /// name, since a change to the list during the walk throws.
    /// </summary>
    public IEnumerable<SoundPlayData> GetPlayingBgm() =>
        workList.Where(IsBgm).Select(static source => new SoundPlayData(source.Player.SheetName!, source.Player.CueName!));

    /// <summary>In milliseconds.</summary>
    [Spare] public int PlayingBgmTime => workList.Find(IsBgm)?.Player.Time ?? 0;

    public void Stop(string cueSheetName, string cueName) => StopWhere(source => Plays(source, cueSheetName, cueName));
    public void Stop(SoundPlayData data) => Stop(data.cueSheetName ?? "", data.cueName ?? "");

    /// <summary>
    /// Notes the position of active music before it stops. The source stays in workList, so callers
    /// may loop over that list.
    /// </summary>
    public void Stop(SoundSource? source)
    {
        if (source == null) return;
        // once stopped it stands at 0 again
        if (IsBgm(source) && IsActive(source)) bgmPlayTimeList[source.Player.CueName!] = source.Player.Time;
        source.Player.Stop();
    }

    public void StopAll() => StopWhere(static _ => true);

    /// <summary>Until the next frame it still counts as playing.</summary>
    public void StopBgmAll()
    {
        // As the sources stay listed, playing the same sheet and cue again within this frame
        // returns null. Stop by name takes them out at once.
        foreach (var source in workList.Where(IsBgm)) Stop(source);
    }

    public void StopVoiceAll()
    {
        // Goes through the node's sources and not workList, so entries can be removed from the
        // list within the loop. Voices are told here by the prefix from the configuration, not by
        // IsVoice.
        foreach (var source in Node.GetAll<SoundSource>())
        {
            if (source.Player.SheetName?.StartsWith(cvFilePrefix, StringComparison.Ordinal) != true) continue;
            source.Player.Stop();
            workList.Remove(source);
        }
    }

    /// <summary>Changes the music where its next section begins. The first wish counts, and any other play cancels it.</summary>
    [Spare]
    public void SetNextBgm(string cueSheetName, string cueName, bool isContinuous) =>
        eventCallback ??= () => Play(cueSheetName, cueName, isContinuous);

    /// <summary>Changes the music when it reaches the end of a round of so many milliseconds.</summary>
    [Spare]
    public IEnumerator SetNextBgmByTime(string cueSheetName, string cueName, int loopTime, bool isContinuous)
    {
        // Follows the music found at the first step and ends without a change if there is none or
        // if it stops early. loopTime must not be 0, as it divides the time.
        if (workList.Find(IsBgm) is not { } playing) yield break;
        while (IsActive(playing))
        {
            var current = playing.Player.Time % loopTime;
            Log.Debug($"currentTime {current} {loopTime}");
            // Changes in the last frame before the round ends: at 23990 with a loopTime of 8000,
            // current is 7990, and a frame of 16 brings it to 8006.
            if (current + (int)(World.Delta * 1000) >= loopTime)
            {
                Play(cueSheetName, cueName, isContinuous);
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>
    /// Called by World.Sounds at the start of a section, from OnCreated until OnDestroyed. The text
    /// only goes to the log; whichever section begins, the waiting change is carried out.
    /// </summary>
    void SequencerEventCallback(string eventParams)
    {
        foreach (var part in eventParams.Split('\t')) Log.Debug($"SequencerEventCallback {part}");
        eventCallback?.Invoke();
    }

    /// <summary>
    /// Adds a component only when none is idle. Taking the source off the list keeps a second Play
    /// in the same frame from getting it too.
    /// </summary>
    SoundSource TakeSource()
    {
        if (idleList.Count == 0) return Node.Add<SoundSource>();
        var source = idleList[0];
        idleList.RemoveAt(0);
        return source;
    }

    void StopWhere(Predicate<SoundSource> match)
    {
        // Stop comes first because it stores the music's position; removing the sources afterwards
        // makes IsPlaying false at once.
        foreach (var source in workList.Where(source => match(source))) Stop(source);
        workList.RemoveAll(match);
    }

    void SortSources()
    {
        idleList.Clear();
        workList.Clear();
        foreach (var component in Node.Components)
            if (component is SoundSource source) (IsActive(source) ? workList : idleList).Add(source);
    }

    /// <summary>
    /// Preparing counts too, or a source just started could be handed out again before it sounds.
    /// </summary>
    static bool IsActive(SoundSource source) => source.Player.Status is SoundStatus.Preparing or SoundStatus.Playing;
    static bool Plays(SoundSource source, string cueSheetName, string cueName) =>
        source.Player.SheetName == cueSheetName && source.Player.CueName == cueName;

    static bool IsBgm(SoundSource source) => IsBgm(source.Player.SheetName);
    /// <summary>
    /// Case matters, and a source without a sheet is not music: "login/bgm_common" is,
    /// "login/se_common" isn't.
    /// </summary>
    static bool IsBgm(string? cueSheetName) => cueSheetName?.Contains("bgm", StringComparison.Ordinal) == true;
    static bool IsVoice(string? cueSheetName) => cueSheetName?.Contains("cv", StringComparison.Ordinal) == true;
}
