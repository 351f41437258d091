/*
 * Decides what the big screen shows and redraws it when that changes. The Play methods for notices
 * queue an entry through Add, and the routine ShowNotices takes them out one by one into notice.
 * Combo and countdown calls only set fields, from which Idle works out what to show between
 * notices. OnFrame brings these together: it picks what is due, compares it with shown and updates
 * the texts, colour and face.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Config.GvgBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon;
using LumoCommon.Manager.Sound;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// The big screen behind the stage. Notices take turns, the most urgent first; between them it shows the countdown or a group combo.
/// </summary>
public sealed class GvgBattleMonitorContentsManager : SceneSingleton<GvgBattleMonitorContentsManager>
{
    /// <summary>
    /// The values are also the priority, lowest first: a waiting OwnArt, 1, goes before an
    /// OwnAddPlayer, 10. Inserting or moving a name therefore changes the order of notices.
    /// </summary>
    public enum ContentsType
    {
        None = -1, BattleEndSoon, OwnArt, EnemyArt, ArtPrepare, EnemyArtPrepare, OwnQiracombo, EnemyQiracombo, BothQiracombo,
        OwnAddPlayer = 10, EnemyAddPlayer, OwnPositionChange, EnemyPositionChange, BeforeBattle,
    }

    /// <param name="IsOwn">Whose colour it has; nobody's if it concerns both.</param>
    sealed record MoniterContents(ContentsType Type, bool? IsOwn, string Title, string Words, int Face = 0);

    const float NoticeTime = 2.5f, PopTime = 0.25f;
    const int LastSeconds = 10;

    static readonly MoniterContents onAir = new(ContentsType.None, null, "♪ ON STAGE ♪", "ギルドバトル");

    readonly List<MoniterContents> playContentsList = [];

    [Authored] Node contents = null!;
    [Authored] Text title = null!, words = null!;
    [Authored] Image face = null!, backdrop = null!;
    [Authored] Color ownColor, enemyColor, plainColor;

    /// <summary>
    /// What the screen displays now, and the notice whose turn it is, null between notices.
    /// </summary>
    MoniterContents? shown, notice;
    Routine? showing;
    /// <summary>
    /// Null while no countdown runs.
    /// </summary>
    int? secondsToStart;
    bool isOwnQiraComboPlaying, isEnemyQiraComboPlaying, isPlayBattleEndSoon;

    public void PlayOwnArtPrepare(string name, string artName) =>
        Add(new(ContentsType.ArtPrepare, true, $"{name} 奥義準備中", artName), static sounds => sounds.SeArtPrepare);

    public void PlayEnemyArtPrepare(string name, string artName) =>
        Add(new(ContentsType.EnemyArtPrepare, false, $"{name} 奥義準備中", artName), static sounds => sounds.SeArtPrepare);

    public void PlayOwnArt(string name, string artName) =>
        Add(new(ContentsType.OwnArt, true, $"{name}発動", artName), static sounds => sounds.SeArtExecute);

    public void PlayEnemyArt(string name, string artName) => Add(new(ContentsType.EnemyArt, false, $"{name}発動", artName), null);

    public void PlayOwnAddPlayer(string name, int qiraMemberMstId) =>
        Add(new(ContentsType.OwnAddPlayer, true, name, "参戦！", qiraMemberMstId), static sounds => sounds.SeAddMember);

    public void PlayEnemyAddPlayer(string name, int qiraMemberMstId) =>
        Add(new(ContentsType.EnemyAddPlayer, false, name, "参戦！", qiraMemberMstId), static sounds => sounds.SeAddMember);

    public void PlayOwnPositionChange(string forwardName, string backwardName) => Swap(true, forwardName, backwardName);
    public void PlayEnemyPositionChange(string forwardName, string backwardName) => Swap(false, forwardName, backwardName);

    public void PlayBattleEndSoon()
    {
        // Played once per instance, and ResetContents doesn't clear the flag. A call while the
        // screen is inactive doesn't use it up.
        if (isPlayBattleEndSoon || !contents.ActiveInTree) return;
        isPlayBattleEndSoon = true;
        // Ends the current notice's turn so that Add can start a new routine, which picks this
        // entry first, as its type is 0. The interrupted notice has already left the list and
        // doesn't return; those still waiting follow.
        showing?.Stop();
        Add(new(ContentsType.BattleEndSoon, null, "まもなく終了", "ラストスパート！"), static sounds => sounds.SeBattleEndSoon);
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnPlayMyAvatarVoice(VoiceComment.BattleEndSoon));
    }

    public void PlayOwnQiracombo() => isOwnQiraComboPlaying = true;
    public void PlayEnemyQiracombo() => isEnemyQiraComboPlaying = true;

    public void OnPlayEndQiraCombo(ContentsType contents)
    {
        // Clears the flag of the combo that ended and leaves the other as it was.
        isOwnQiraComboPlaying &= contents != ContentsType.OwnQiracombo;
        isEnemyQiraComboPlaying &= contents != ContentsType.EnemyQiracombo;
    }

    public void PlayBeforeBattle() => ResetContents();
    /// <summary>
    /// Fractions are cut off and negative times become 0: 12.9 seconds give 12. At 0 the countdown
    /// stays up until StopBeforeBattleStartTimer sets null.
    /// </summary>
    public void UpdateBeforeBattleStartTimer(TimeSpan timeSpan) => secondsToStart = Math.Max((int)timeSpan.TotalSeconds, 0);
    public void StopBeforeBattleStartTimer() => secondsToStart = null;

    /// <summary>
    /// Drops the current and the waiting notices; the countdown and the combo flags stay. notice
    /// has to be cleared here, because a stopped routine no longer does it.
    /// </summary>
    public void ResetContents()
    {
        showing?.Stop();
        playContentsList.Clear();
        notice = null;
    }

    protected override void OnFrame()
    {
        // In the last ten seconds the countdown pushes notices aside. Without a countdown the
        // comparison with null is false, so notices go first.
        var due = secondsToStart <= LastSeconds ? Idle() : notice ?? Idle();
        // Records compare by value, so the new object that Idle makes in a frame counts as
        // unchanged while its contents are the same.
        if (due == shown) return;
        shown = due;
        backdrop.Color = due.IsOwn switch { true => ownColor, false => enemyColor, null => plainColor };
        title.SetLine(due.Title);
        words.SetLine(due.Words);
        // Hidden until the new picture has loaded, or the previous face would stand beside the new
        // words.
        face.Enabled = false;
        if (due.Face != 0) GvgBattleResourceCacheManager.Instance!.LoadQiraMemberS(due.Face, sprite => ShowFace(due, sprite));
        // A longer countdown changes its text every second and would pop each time; from 10 down
        // that is wanted.
        if (secondsToStart > LastSeconds && notice == null) return;
        contents.Scale = new(0.7f);
        contents.ScaleTo(Vector3.One, PopTime).Ease(Ease.OutBack);
    }

    void ShowFace(MoniterContents owner, Sprite? sprite)
    {
        // The load may finish after the screen has moved on, so a picture for an earlier entry is
        // dropped.
        if (face.IsAlive() && owner == shown) (face.Sprite, face.Enabled) = (sprite, sprite != null);
    }

    /// <summary>
    /// The first match wins: the countdown hides combos, and both combos together are tested before
    /// either alone. 75 seconds read "1:15", 9 read "9".
    /// </summary>
    MoniterContents Idle() => (secondsToStart, isOwnQiraComboPlaying, isEnemyQiraComboPlaying) switch
    {
        (int left, _, _) => new(ContentsType.BeforeBattle, null, "バトル開始まで", left > LastSeconds ? $"{left / 60}:{left % 60:00}" : $"{left}"),
        (_, true, true) => new(ContentsType.BothQiracombo, null, "どちらも絶好調", "キラコンボ対決！"),
        (_, true, _) => new(ContentsType.OwnQiracombo, true, "ポイントアップ中", "キラコンボ！", OwnGuild.FavoriteQiraMember),
        (_, _, true) => new(ContentsType.EnemyQiracombo, false, "相手がポイントアップ中", "キラコンボ！", EnemyGuild.FavoriteQiraMember),
        _ => onAir,
    };

    void Swap(bool isOwn, string forward, string backward) => Add(
        new(isOwn ? ContentsType.OwnPositionChange : ContentsType.EnemyPositionChange, isOwn, $"{backward}と交代", $"{forward} 前衛へ"),
        static sounds => sounds.SePositionChangeOther);

    void Add(MoniterContents entry, Func<IGvgBattleSoundConfig, SoundPlayData>? cue)
    {
        // While the screen is inactive a notice is dropped, with its sound, and not kept for
        // later.
        if (!contents.ActiveInTree) return;
        playContentsList.Add(entry);
        if (cue != null) GvgSounds.Play(cue);
        // Starts a routine if there was none or the last has ended; a running one finds the entry
        // by itself. The entry has to be in the list by now, since ShowNotices ends at once on an
        // empty one.
        if (showing is not { Ended: false }) showing = Run(ShowNotices());
    }

    IEnumerator ShowNotices()
    {
        // Of equal types MinBy takes the one added first. An empty list gives null, which ends the
        // loop and leaves notice null, so OnFrame returns to Idle.
        while ((notice = playContentsList.MinBy(static entry => entry.Type)) != null)
        {
            // Taken out before the wait, so the next round chooses among the others and whatever
            // was added meanwhile.
            playContentsList.Remove(notice);
            yield return Wait.Seconds(NoticeTime);
        }
    }
}
