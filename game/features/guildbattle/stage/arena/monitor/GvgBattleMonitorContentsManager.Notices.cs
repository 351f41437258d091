/*
 * Turns battle events into notices on the monitor. The public methods choose a template and a
 * sound and pass through TellArt, TellArrival or TellSwap, which know what text to fill in. All
 * end in Tell, which copies the template, fills the copy, hands it to the queue and plays the
 * sound.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.Manager.GvgBattle;

// What there is to tell. While the arena is hidden, a notice is lost.
public sealed partial class GvgBattleMonitorContentsManager
{
    const string Executes = "発動";

    // templates
    [Authored] Node ownArtContents = null!, enemyArtContents = null!, artPrepare = null!, enemyArtPrepare = null!;
    [Authored] Node ownAddPlayerContents = null!, enemyAddPlayerContents = null!, battleEndSoonContents = null!;
    [Authored] Node ownPositionChangeContents = null!, enemyPositionChangeContents = null!;

    bool isPlayBattleEndSoon;

    static IGvgBattleSoundConfig soundConfig => GvgSounds.Config;

    public void PlayOwnArtPrepare(string? name, string artName) => TellArt(artPrepare, name, artName, soundConfig.SeArtPrepare);
    public void PlayEnemyArtPrepare(string? name, string artName) => TellArt(enemyArtPrepare, name, artName, soundConfig.SeArtPrepare);
    public void PlayOwnArt(string? name, string artName) => TellArt(ownArtContents, Executing(name), artName, soundConfig.SeArtExecute);
    /// <summary>
    /// The null leaves the enemy's art without a sound.
    /// </summary>
    public void PlayEnemyArt(string? name, string artName) => TellArt(enemyArtContents, Executing(name), artName, null);

    public void PlayOwnAddPlayer(string name, int qiraMemberMstId) => TellArrival(ownAddPlayerContents, name, qiraMemberMstId);
    public void PlayEnemyAddPlayer(string name, int qiraMemberMstId) => TellArrival(enemyAddPlayerContents, name, qiraMemberMstId);

    public void PlayOwnPositionChange(string forwardName, string backwardName) =>
        TellSwap(ownPositionChangeContents, forwardName, backwardName);

    public void PlayEnemyPositionChange(string forwardName, string backwardName) =>
        TellSwap(enemyPositionChangeContents, forwardName, backwardName);

    /// <summary>Once in a battle.</summary>
    public void PlayBattleEndSoon()
    {
        // The flag rises only after the notice has been told, so a call made while the arena is
        // hidden doesn't use up the one showing.
        if (isPlayBattleEndSoon || !Node.ActiveInTree) return;
        Tell(battleEndSoonContents, soundConfig.SeBattleEndSoon, static _ => { });
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnPlayMyAvatarVoice(VoiceComment.BattleEndSoon));
        isPlayBattleEndSoon = true;
    }

    /// <summary>
    /// Null has to stay null for TellArt to notice it; plain concatenation would give the suffix
    /// alone.
    /// </summary>
    static string? Executing(string? name) => name == null ? null : name + Executes;

    void TellArt(Node template, string? name, string artName, SoundPlayData? sound) => Tell(template, sound, view =>
    {
        // Without a user name the art name is left out too. The notice still takes its turn, with
        // the texts that its template holds.
        if (name == null) return;
        view.SetUserName(name);
        view.SetArtName(artName);
    });

    void TellArrival(Node template, string name, int qiraMemberMstId) => Tell(template, soundConfig.SeAddMember, view =>
    {
        view.SetUserName(name);
        // The arrival templates must carry this view as well as MonitorContentsView.
        view.Get<GvgBattleMonitorQiraMemberView>()!.SetMemberSprite(qiraMemberMstId);
    });

    void TellSwap(Node template, string forwardName, string backwardName) =>
        Tell(template, soundConfig.SePositionChangeOther, view => view.SetChangeMemberName(forwardName, backwardName));

    void Tell(Node template, SoundPlayData? sound, Action<MonitorContentsView> fill)
    {
        if (!Node.ActiveInTree) return;
        // The copy brings its own ContentsType, authored on the template, and that decides its
        // place in the queue.
        var view = template.Copy(Node).Get<MonitorContentsView>()!;
        // Filled before it is queued, because PlayContentsListAdd shows a BattleEndSoon notice
        // immediately.
        fill(view);
        PlayContentsListAdd(view.Node, view.ContentsType);
        // Sounds when the notice is queued, not when its turn comes, so one that has to wait is
        // heard before it is seen.
        if (sound is { } cue) GvgSounds.Play(_ => cue);
    }
}
