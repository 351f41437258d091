using System.Collections;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.GvgBattle;

/// <summary>A notice that waits for the monitor, or is on it.</summary>
public sealed record MoniterContents(GvgBattleMonitorContentsManager.ContentsType type, Node contents)
{
    /// <summary>It has played to its end, and only waits to be taken away.</summary>
    public bool IsOver { get; set; }
}

/// <summary>
/// The big screen behind the stage. Notices take turns, the most urgent first; beneath them lie the countdown, a group combo and the
/// idle loop. The idle animator wipes between them and calls back, through <see cref="MonitorIdleView"/>, when the next is due.
/// </summary>
public sealed partial class GvgBattleMonitorContentsManager : SceneSingleton<GvgBattleMonitorContentsManager>
{
    /// <summary>The lower plays first.</summary>
    public enum ContentsType
    {
        None = -1, BattleEndSoon, OwnArt, EnemyArt, ArtPrepare, EnemyArtPrepare, OwnQiracombo, EnemyQiracombo, BothQiracombo,
        OwnAddPlayer = 10, EnemyAddPlayer, OwnPositionChange, EnemyPositionChange, BeforeBattle,
    }

    const float FadeInTime = 0.5f;

    /// <summary>The first is on the screen, or the next to come.</summary>
    readonly List<MoniterContents> playContentsList = [];

    [Authored, Asks("trigger Start", "trigger End", "state FadeIn", "state FadeOut", "state FadeInBackToIdle")]
    Animator monitorIdleAnimator = null!;

    ContentsType nowPlayContentsType = ContentsType.None, endContentsType = ContentsType.None;

    public void PlayContentsListAdd(Node contents, ContentsType type)
    {
        if (isPlayBattleBeforeTimer) HideBeforeBattleStartTimer();
        contents.Get<Animator>()!.Enabled = false;
        contents.Active = false;
        contents.SetParent(Node);

        if (IsQiraCombo(type)) Run(PlayQiraCombo(contents));
        else if (type == ContentsType.BattleEndSoon)
        {
            RemoveFirst();
            playContentsList.Insert(0, new(type, contents));
            Show(contents);
            AnimationStart();
        }
        else
        {
            playContentsList.Add(new(type, contents));
            if (IsAnyQiraComboPlaying) Run(PlayNextTransition());
            else if (playContentsList.Count == 1) AnimationStart();
        }
    }

    public void AnimationStart() => monitorIdleAnimator.SetTrigger("Start");

    public IEnumerator PlayNextTransition() => FadeIn(NextContentsPlay);

    public void NextContentsPlay()
    {
        if (playContentsList is not [var first, ..]) return;
        // a wipe has cut off the way back to idle, at whose end it would have gone
        if (first.IsOver) PlayContentsEnd(first.type);
        else Show(first.contents);
    }

    public void OnPlayEnd(ContentsType contents)
    {
        endContentsType = contents;
        if (playContentsList is [var first, ..] && first.type == contents) first.IsOver = true;
        AnimationEnd();
    }

    public void AnimationEnd()
    {
        if (IsAnyQiraComboPlaying)
        {
            PlayContentsEnd(endContentsType);
            return;
        }
        var state = monitorIdleAnimator.State();
        monitorIdleAnimator.SetTrigger("End");
        if (state.Is("Base Layer.FadeOut")) monitorIdleAnimator.Play("FadeInBackToIdle", 0);
    }

    public void BackToIdleAnimation()
    {
        // the end of a group combo leads here too, and mustn't cost a notice its turn
        if (playContentsList is [{ IsOver: false }, ..]) Run(PlayNextTransition());
        else PlayContentsEnd(endContentsType);
    }

    public void PlayContentsEnd(ContentsType contents)
    {
        if (isPlayBattleBeforeTimer) ShowBeforeBattleStartTimer();
        if (IsQiraCombo(contents)) return;
        RemoveFirst();
        if (playContentsList.Count == 0) return;
        // not List.Sort, which wouldn't keep those of one kind in the order of their coming
        MoniterContents[] waiting = [.. playContentsList.OrderBy(static entry => entry.type)];
        playContentsList.Clear();
        playContentsList.AddRange(waiting);
        Run(PlayNextTransition());
    }

    /// <summary>Empties the monitor. A group combo that still lasts comes back.</summary>
    public void ResetContents()
    {
        monitorIdleAnimator.ResetTrigger("Start");
        monitorIdleAnimator.ResetTrigger("End");
        monitorIdleAnimator.Rebind();
        while (playContentsList.Count > 0) RemoveFirst();
        ShowQiraCombo(isFadedIn: true);
    }

    /// <summary>Clears the screen for a notice, unless one at least as urgent has had it cleared before.</summary>
    public bool CheckContentsOrder(ContentsType contents)
    {
        if (nowPlayContentsType != ContentsType.None && contents != ContentsType.BattleEndSoon && contents >= nowPlayContentsType)
            return false;
        nowPlayContentsType = contents;
        ContentsReset();
        return true;
    }

    protected override void OnStarted()
    {
        // looks for it while it can be found: it is hidden with the arena, and must still hear that a group combo has ended
        _ = Instance;
        World.ExpectPictures(ownArtContents, enemyArtContents, ownPositionChangeContents, battleEndSoonContents, bothQiraComboContents);
    }

    protected override void OnEnabled() => ShowQiraCombo(isFadedIn: false);
    protected override void OnDisabled() => ResetContents();

    static void Show(Node contents)
    {
        contents.Active = true;
        contents.Get<Animator>()!.Enabled = true;
    }

    IEnumerator FadeIn(Action then)
    {
        monitorIdleAnimator.Play("FadeIn", 0);
        yield return Wait.Seconds(FadeInTime);
        then();
    }

    void RemoveFirst()
    {
        if (playContentsList is not [var first, ..]) return;
        first.contents.Destroy();
        playContentsList.RemoveAt(0);
    }

    void ContentsReset()
    {
        playContentsList.Clear();
        foreach (var child in Node.Children.ToArray()) child.Destroy();
    }
}
