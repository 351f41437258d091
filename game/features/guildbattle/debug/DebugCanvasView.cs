/*
 * Drives a panel of developer buttons that starts hidden and is toggled by OnDebugMenuShowButton.
 * The buttons come in two kinds. One kind posts a request through GvgBattleDebugApi and leaves the
 * panel as it is. The other plays a notice on the battle monitor through Announce, without any
 * call to the server, and then toggles the panel.
 */
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.User;
using Duzoru.Net.Http.GvgBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>A developer's hand in the running battle. It bends the battle, or shows the monitor's notices with made-up names.</summary>
public sealed class DebugCanvasView : Component
{
    /// <summary>
    /// The length handed to both combo notices, the player's side and the enemy's.
    /// </summary>
    public const float comboQiraContinueTime = 20, contentsShowTime = 3;

    /// <summary>
    /// Fill the places of names in the notices, so that these can be looked at without a real
    /// player, art or change of position behind them.
    /// </summary>
    const string Somebody = "TEST", SomeArt = "ArtName", Forward = "TEST1", Backward = "TEST2";
    const int SomeMember = 1;

    [Authored] Node debugButtonPanel = null!;

    /// <summary>
    /// Flips whatever the panel's present state is, so two calls in a row leave it as it was.
    /// </summary>
    public void OnDebugMenuShowButton() => debugButtonPanel.Active = !debugButtonPanel.Active;

    public void OnArtDebugButton() => GvgBattleDebugApi.ArtRecordReset();
    public void OnOwnForwardKillDebugButton() => GvgBattleDebugApi.OwnAllDeadDamage();
    public void OnEnemyForwardKillDebugButton() => GvgBattleDebugApi.EnemyAllDeadDamage();
    public void OnOwnForwardReviveDebugButton() => GvgBattleDebugApi.OwnAllRevive();
    public void OnSpRecoverDebugButton() => GvgBattleDebugApi.ownSpRecover();
    /// <summary>
    /// Aims at the player's own user id. Without an own user record the request still goes out,
    /// with id 0.
    /// </summary>
    public void OnSelfKillDebugButton() => GvgBattleDebugApi.TargetUserDead(UserModelRepository.Instance.GetOwn()?.UserId ?? 0);
    public void OnShorteningSiegeTime() => GvgBattleDebugApi.ShorteningSiegeTime();

    public void PlayOwnQiracombo() => Announce(static monitor => monitor.PlayOwnQiracombo(comboQiraContinueTime));
    public void PlayEnemyQiracombo() => Announce(static monitor => monitor.PlayEnemyQiracombo(comboQiraContinueTime));
    public void PlayOwnArt() => Announce(static monitor => monitor.PlayOwnArt(Somebody, SomeArt));
    public void PlayEnemyArt() => Announce(static monitor => monitor.PlayEnemyArt(Somebody, SomeArt));
    public void PlayOwnAddPlayer() => Announce(static monitor => monitor.PlayOwnAddPlayer(Somebody, SomeMember));
    public void PlayEnemyAddPlayer() => Announce(static monitor => monitor.PlayEnemyAddPlayer(Somebody, SomeMember));
    public void PlayOwnPositionChange() => Announce(static monitor => monitor.PlayOwnPositionChange(Forward, Backward));
    public void PlayEnemyPositionChange() => Announce(static monitor => monitor.PlayEnemyPositionChange(Forward, Backward));
    public void PlayBattleEnd() => Announce(static monitor => monitor.PlayBattleEndSoon());

    /// <summary>
    /// Hidden from the start, so the first toggle opens it.
    /// </summary>
    protected override void OnCreated() => debugButtonPanel.Active = false;

    /// <summary>The panel lies over the monitor, so it goes.</summary>
    void Announce(Action<GvgBattleMonitorContentsManager> play)
    {
        // Without a monitor no notice is played, yet the panel is toggled all the same.
        if (GvgBattleMonitorContentsManager.Instance is { } monitor) play(monitor);
        // A toggle and not a plain hide: it closes the panel because the notice buttons are
        // pressed while it is open. Called with the panel closed, it would open it.
        OnDebugMenuShowButton();
    }
}
