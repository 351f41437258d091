/*
 * Plays what the HUD shows in step with the stage and its monitor. For combos, UpdateComboQira
 * compares the guilds with two remembered flags and starts or stops effects only when they differ.
 * Arts run as coroutines, one for each call, and both guilds share a single flag: an art waits
 * until it is down, raises it, goes through monitor, cut-in and effect, and lowers it again. The
 * loading screen is a copy that lives from its showing to its hiding.
 */
using System.Collections;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Manager.GvgBattle.GvgBattleMonitorContentsManager;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// What the HUD plays together with the stage and its monitor: the way in, the countdown, group combos and arts.
public sealed partial class GvgBattleUiManager
{
    /// <summary>
    /// In seconds. Together they make an art hold its turn for about 5 seconds.
    /// </summary>
    const float ArtMonitorTime = 3, ArtCutinTime = 2;

    /// <summary>
    /// Measured in battle time from the art's startTime once its turn has come, so waiting behind
    /// other arts counts too. At exactly 15 seconds an art is still played.
    /// </summary>
    static readonly TimeSpan StaleArt = TimeSpan.FromSeconds(15);

    [Authored] Node gvgBattleLoadingScreenView = null!;

    [Authored] public GvgBattleStatusPartsListView StatusPartsList { get; private set; } = null!;

    Node? gvgFirstTimeView;
    /// <summary>
    /// The two combo flags tell what is being shown, not what the guilds report; the gap between
    /// the two is what triggers a switch.
    /// </summary>
    bool isPlayArtDirection, isOwnQiraComboPlay, isEnemyQiraComboPlay;

    static GvgBattleMonitorContentsManager Monitor => GvgBattleMonitorContentsManager.Instance!;
    static GvgBattlePlayManager Stage => GvgBattlePlayManager.Instance!;

    public void ShowGvgFirstTimeLoading(int ownQiraMemberMstId, string ownGuildName, int enemyQiraMemberMstId, string enemyGuildName) =>
        Run(ShowGvgFirstTimeLoadingAsync(ownQiraMemberMstId, ownGuildName, enemyQiraMemberMstId, enemyGuildName));

    /// <summary>Its template has come with the scene, so there is nothing to wait for.</summary>
    public IEnumerator ShowGvgFirstTimeLoadingAsync(
        int ownQiraMemberMstId, string ownGuildName, int enemyQiraMemberMstId, string enemyGuildName)
    {
        // The copy hangs below the PopupList. Only the latest copy is remembered for
        // HideGvgFirstTimeLoading, so hide one before showing another.
        gvgFirstTimeView = gvgBattleLoadingScreenView.Copy(Node.FindDown<PopupList>()!.Node);
        gvgFirstTimeView.Get<GvgLoadingScreenView>()!.Init(ownQiraMemberMstId, ownGuildName, enemyQiraMemberMstId, enemyGuildName);
        yield break;
    }

    public void HideGvgFirstTimeLoading()
    {
        // With no screen up this does nothing, and forgetting the node lets a second call pass
        // without destroying it twice.
        gvgFirstTimeView?.Destroy();
        gvgFirstTimeView = null;
    }

    public void SetEnableCardBonusEffect(bool isEnable)
    {
        foreach (var bar in StatusPartsList.GetAll()) bar.SetEnableCardBonusEffect(isEnable);
    }

    public void InitBeforeBattleTimer() => Monitor.PlayBeforeBattle();
    public void UpdateBeforeBattleTimer(TimeSpan timeSpan) => Monitor.UpdateBeforeBattleStartTimer(timeSpan);
    public void StopBeforeBattleTimer() => Monitor.StopBeforeBattleStartTimer();

    public void UpdateComboQira()
    {
        // The assignment in the argument flips the flag and hands on its new value. If the flag is
        // false and the guild reports true, SwitchComboQira gets true, and the next call finds
        // both equal and does nothing.
        if (OwnGuild.IsComboQira != isOwnQiraComboPlay) SwitchComboQira(isOwn: true, isOwnQiraComboPlay = !isOwnQiraComboPlay);
        if (EnemyGuild.IsComboQira != isEnemyQiraComboPlay) SwitchComboQira(isOwn: false, isEnemyQiraComboPlay = !isEnemyQiraComboPlay);
        // Set on every call, changed or not, and only from the player's own guild.
        comboRatePartsView.IsQiraCombo = isOwnQiraComboPlay;
    }

    public void PlayOwnArtDirection(List<GvgBattleArtInfluenceData> data) => Run(CorutionePlayOwnArtDirection(data));
    public void PlayEnemyArtDirection(List<GvgBattleArtInfluenceData> data) => Run(CorutionePlayEnemyArtDirection(data));

    static void SwitchComboQira(bool isOwn, bool isOn)
    {
        if (!isOn)
        {
            Monitor.OnPlayEndQiraCombo(isOwn ? ContentsType.OwnQiracombo : ContentsType.EnemyQiracombo);
            if (isOwn) Stage.StopOwnQiraComboEffect();
            else Stage.StopEnemyQiraComboEffect();
            return;
        }
        if (isOwn) Monitor.PlayOwnQiracombo();
        else Monitor.PlayEnemyQiracombo();
        if (isOwn) Stage.PlayOwnQiraComboEffect();
        else Stage.PlayEnemyQiraComboEffect();
        // The sounds belong to the start of a combo, whichever guild has it; the end returns above
        // without them.
        GvgSounds.Play(static sounds => sounds.VoiceComboQira);
        GvgSounds.Play(static sounds => sounds.SeComboQira);
    }

    IEnumerator CorutionePlayOwnArtDirection(List<GvgBattleArtInfluenceData> data) => PlayArt(data, Monitor.PlayOwnArt, () =>
    {
        cutinRoot.CutinPlayOwn(OwnGuild.FavoriteQiraMember);
        GvgSounds.Play(static sounds => sounds.VoiceExecuteArt);
    });

    IEnumerator CorutionePlayEnemyArtDirection(List<GvgBattleArtInfluenceData> data) => PlayArt(data, Monitor.PlayEnemyArt, () =>
    {
        cutinRoot.CutinPlayEnemy(EnemyGuild.FavoriteQiraMember);
        GvgSounds.Play(static sounds => sounds.SeArtExecute);
    });

    /// <summary>One art at a time: the monitor tells of it, then comes its cut-in, then what it does.</summary>
    IEnumerator PlayArt(List<GvgBattleArtInfluenceData> data, Action<string, string> announce, Action playCutin)
    {
        while (isPlayArtDirection) yield return null;
        // The list must not be empty. Its first entry stands for the whole art: who acts, which
        // art it is and when it began. The full list is used only by OnArtExecute.
        var first = data[0];
        // after a stall many come at once, and the ticks have long told what they did
        if (CurrentBattle.IsGvgFinished || CurrentBattle.Time - first.startTime > StaleArt) yield break;
        // Raised after the checks, so an art that is dropped never holds up the next one. There is
        // no yield between the end of the wait and this line, so two waiting arts can't both take
        // the turn.
        isPlayArtDirection = true;
        if (Stage.FindCharacterActionViewByUserId(first.actionUserId) is { Node.ActiveInTree: true } figure && !figure.IsDeadStatus())
            figure.PlayArtMotion();
        // A member or art that isn't found is announced with an empty name rather than stopping
        // the sequence, which would leave the flag raised.
        announce(Members.FindByUserId(first.actionUserId)?.Name ?? "",
            GvgBattleUserArtModelRepository.Instance.FindByArtMstId(first.artMstId)?.name ?? "");
        yield return Wait.Seconds(ArtMonitorTime);
        // The battle may end during the 3 seconds on the monitor. Then only the cut-in is left
        // out; the second wait, the effect and the lowering of the flag still follow.
        if (!CurrentBattle.IsGvgFinished) playCutin();
        yield return Wait.Seconds(ArtCutinTime);
        Stage.OnArtExecute(data);
        isPlayArtDirection = false;
    }
}
