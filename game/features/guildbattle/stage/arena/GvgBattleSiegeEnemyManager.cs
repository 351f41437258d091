/*
 * Raises the enemy guild's statue, changes its picture as siege HP falls, and plays its collapse.
 * Active starts a siege by taking the look from the current HP; after that ShowDamagedEffect goes
 * through CheckHp, which lets statueNow move only towards heavier damage, and then shakes the
 * statue. PlayStatueBrokenAnimation runs a timed routine whose last step tells the UI handlers
 * that the win drama is over.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>The other guild's statue. Its look follows its HP, and only worsens within a siege.</summary>
public sealed class GvgBattleSiegeEnemyManager : SceneSingleton<GvgBattleSiegeEnemyManager>
{
    /// <summary>Each begins under that percentage of HP.</summary>
    public enum StatueStatus { Normal = 100, DamagedLittle = 80, DamagedBig = 30 }

    const float RiseTime = 0.9f, TrembleTime = 0.7f, GatherTime = 1, FlightTime = 1.8f, SwellTime = 1, CommentTime = 0.8f;

    [Authored] Node enemy = null!, statue = null!, burst = null!, crumbs = null!;
    [Authored] Node[] statueImage = [];

    StatueStatus statueNow;
    Tween? shake;

    [Authored] public Node AttackerPos { get; private set; } = null!;

    public bool IsShown => enemy.Active;

    static GvgBattleUiManager Ui => GvgBattleUiManager.Instance!;

    public void Active()
    {
        // A collapse still running from before would hide the statue again after it had risen.
        StopRoutines();
        (enemy.Active, statue.Active, statueNow) = (true, true, StatusOfHp());
        ChangeStatueImage();
        // Starts flat, with no height, so that the tween makes it grow out of the ground.
        statue.Scale = new(1, 0, 1);
        statue.ScaleTo(Vector3.One, RiseTime).Ease(Ease.OutBack);
        crumbs.ShowOn(enemy);
        GvgSounds.Play(static sounds => sounds.SeStatueAppear);
    }

    public void Pause() => enemy.Active = false;
    public Vector3 GetStatuePosition() => enemy.WorldPosition;

    public void ChangeStatueImage()
    {
        // The images must be authored in this order: whole, slightly damaged, badly damaged.
        var shown = statueNow switch { StatueStatus.Normal => 0, StatueStatus.DamagedLittle => 1, _ => 2 };
        for (var i = 0; i < statueImage.Length; i++) statueImage[i].Active = i == shown;
    }

    public void CheckHp()
    {
        // The enum values fall as damage grows, so an equal or higher status means no new damage.
        // At 25% HP, 30 is below 80 and the picture changes; healing back to 90% gives 100 and
        // changes nothing.
        if (StatusOfHp() >= statueNow) return;
        statueNow = StatusOfHp();
        ChangeStatueImage();
        crumbs.ShowOn(enemy);
        GvgSounds.Play(static sounds => sounds.SeStatueDamage);
    }

    public void ShowDamagedEffect()
    {
        // Once the statue has burst it is inactive, and late hits leave it alone.
        if (!statue.Active) return;
        CheckHp();
        ShakeStatuePosition();
    }

    public void ShakeStatuePosition()
    {
        // Two tweens at once would pull the position in different directions.
        shake?.Stop();
        statue.Position = new(0.3f, 0, 0);
        shake = statue.MoveTo(Vector3.Zero, 0.3f).Ease(Ease.OutElastic);
    }

    public void PlayStatueBrokenAnimation(bool isReverse) => Run(PlayStatueDestroySequence(isReverse));

    /// <summary>
    /// The 100L makes the product a long, and the floor of 1 avoids division by zero. The division
    /// drops fractions: 799 of 1000 gives 79 and DamagedLittle, while 800 gives 80 and still counts
    /// as Normal.
    /// </summary>
    static StatueStatus StatusOfHp() => (EnemyGuild.SiegeHp * 100L / Math.Max(EnemyGuild.SiegeMaxHp, 1)) switch
    {
        < (int)StatueStatus.DamagedBig => StatueStatus.DamagedBig,
        < (int)StatueStatus.DamagedLittle => StatueStatus.DamagedLittle,
        _ => StatueStatus.Normal,
    };

    /// <summary>It bursts into small echoes, they gather into a ball, and that carries the points to the header.</summary>
    IEnumerator PlayStatueDestroySequence(bool isReverse)
    {
        CheckHp();
        statue.ScaleTo(new Vector3(1.12f, 0.92f, 1), TrembleTime).Ease(Ease.InElastic);
        yield return Wait.Seconds(TrembleTime);
        statue.Active = false;
        burst.ShowOn(enemy);
        GvgSounds.Play(static sounds => sounds.SeStatueBreak);
        yield return Wait.Seconds(GatherTime);
        Ui.PlaySiegeStatueDestroyLightBallEffect(null);
        yield return Wait.Seconds(FlightTime);
        // The header changes only when the ball has had its flight, 0.7 + 1 + 1.8 = 3.5 seconds
        // after the start.
        Ui.UpdateHeader(false, true);
        yield return Wait.Seconds(SwellTime);
        Ui.ShowStatueBrokenComment(true);
        if (isReverse) Ui.PlaySiegeModeReverseCutin();
        yield return Wait.Seconds(CommentTime);
        // Comes 5.3 seconds after the start, with or without the reverse cut-in, which adds no
        // wait of its own.
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnEndSiegeWinDrama());
    }
}
