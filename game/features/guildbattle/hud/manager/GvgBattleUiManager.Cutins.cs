/*
 * Plays the battle's announcements, and the flight of light that carries a fallen statue's points
 * to the header. Announcements are copies of templates placed under the cut-in root, with a sound.
 * The two flights share FlyBall, which hovers a ball, sends it past a waypoint to its goal, swaps
 * it for a burst and then calls back. Balls and bursts are children of the direction container, so
 * their positions are in its space.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.View.GvgBattle;
using Engine;
using LumoCommon.Manager.Sound;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Words across the screen, and the ball of light in which a statue's points fly to the header.
public sealed partial class GvgBattleUiManager
{
    const float BallSway = 40, BurstTime = 3;

    [Authored] GvgBattleSceneCutinRootView cutinRoot = null!;
    [Authored] GvgBattleDirectionContainerView gvgDirectionContainer = null!;
    [Authored] Image gvgLoadingCoverImage = null!;

    // templates
    [Authored] Node gvgBattleStartAnimation = null!, resultGvgReverseCutin = null!, recoveryModeStatueBrokenCutin = null!;
    [Authored] Node resultGvgTimeUpPrefab = null!, resultGvgWinPrefab = null!, resultGvgDrawPrefab = null!, resultGvgLosePrefab = null!;
    [Authored] Node statueEffectLightBall = null!, statueCrusherBall = null!, screenEffectLightBall = null!, screenCrusherBall = null!;

    // where each ball flies to, and by which way
    [Authored] Node ownStatueEffectLightPosition = null!, ownStatueEffectLightWaypoint = null!;
    [Authored] Node enemyStatueEffectLightPosition = null!, enemyStatueEffectLightWaypoint = null!;

    /// <summary>
    /// Kept so that a new cut-in replaces the last instead of lying over it, and so that it can be
    /// taken away on demand.
    /// </summary>
    Node? recoveryModeStatueBrokenCutinInstance;

    Node Directions => gvgDirectionContainer.Node;

    /// <summary>
    /// The cover's node is destroyed once it has faded, so it can't be brought back afterwards.
    /// </summary>
    public void HideGvgLoadingCover() => gvgLoadingCoverImage.FadeTo(0, 0.5f).OnComplete(gvgLoadingCoverImage.Node.Destroy);

    public void PlayBattleStartAnimation() => gvgBattleStartAnimation.Copy(Directions);
    public void PlayStartSiegeDrama() => cutinRoot.PlayStartStatue(OwnGuild.FavoriteQiraMember);
    public void PlayStartRecoveryDrama() => cutinRoot.PlayStartRecovery(OwnGuild.FavoriteQiraMember);
    public void PlaySiegeModeReverseCutin() => Announce(resultGvgReverseCutin, static sounds => sounds.SeReverse);

    public void ShowTimeUp() => Announce(resultGvgTimeUpPrefab, static sounds => sounds.SeBattleEndTimeUp);
    public void ShowResultGvgWin() => Announce(resultGvgWinPrefab, static sounds => sounds.SeBattleEndWin);
    public void ShowResultGvgDraw() => Announce(resultGvgDrawPrefab, static sounds => sounds.SeBattleEndDraw);
    public void ShowResultGvgLose() => Announce(resultGvgLosePrefab, static sounds => sounds.SeBattleEndLose);

    public void ShowRecoveryModeStatueBrokenCutin()
    {
        DestroyRecoveryModeStatueBrokenCutin();
        recoveryModeStatueBrokenCutinInstance = recoveryModeStatueBrokenCutin.Copy(cutinRoot.Node);
    }

    public void DestroyRecoveryModeStatueBrokenCutin()
    {
        // The field isn't cleared after the destruction, so this test is what lets the method be
        // called again, or before there was a copy.
        if (recoveryModeStatueBrokenCutinInstance.IsAlive()) recoveryModeStatueBrokenCutinInstance.Destroy();
    }

    [Spare]
    public void PlaySiegeStatueDestroyLightBallEffect(Action? callback) =>
        Run(AsyncPlaySiegeStatueDestroyLightBallEffect(callback));

    /// <summary>
    /// Starts the flight and returns at once; a routine that has to wait for the landing can yield
    /// on the Async form instead.
    /// </summary>
    public void PlayMiniScreenStatueDestroyLightBallEffect(Action? callback) =>
        Run(AsyncPlayMiniScreenStatueDestroyLightBallEffect(callback));

    public IEnumerator AsyncPlaySiegeStatueDestroyLightBallEffect(Action? callback) => FlyBall(
        statueEffectLightBall, new(240, 150, 0), ownStatueEffectLightWaypoint, ownStatueEffectLightPosition, seconds: 1,
        PlaySiegeStatueDestroyStatueCrusherBallEffect, callback);

    public IEnumerator AsyncPlayMiniScreenStatueDestroyLightBallEffect(Action? callback) => FlyBall(
        screenEffectLightBall, new(210, -140, 0), enemyStatueEffectLightWaypoint, enemyStatueEffectLightPosition, seconds: 1.5f,
        PlayMiniScreenStatueDestroyStatueCrusherBallEffect, callback);

    /// <summary>
    /// The burst removes itself after BurstTime, so the caller needn't hold it.
    /// </summary>
    public void PlaySiegeStatueDestroyStatueCrusherBallEffect(Vector3 position) => Place(statueCrusherBall, position).Destroy(BurstTime);
    public void PlayMiniScreenStatueDestroyStatueCrusherBallEffect(Vector3 position) =>
        Place(screenCrusherBall, position).Destroy(BurstTime);

    void Announce(Node cutin, Func<IGvgBattleSoundConfig, SoundPlayData> sound)
    {
        cutin.Copy(cutinRoot.Node);
        GvgSounds.Play(sound);
    }

    /// <summary>
    /// Copies a template into the container and puts it at a position in the container's space,
    /// with depth flattened to 0.
    /// </summary>
    Node Place(Node template, Vector3 position)
    {
        var effect = template.Copy(Directions);
        effect.Position = position with { Z = 0 };
        return effect;
    }

    /// <summary>It hovers for a second while it gathers, and then darts off.</summary>
    IEnumerator FlyBall(Node template, Vector3 start, Node waypoint, Node goal, float seconds, Action<Vector3> burst, Action? callback)
    {
        var ball = Place(template, start);
        // From a start at Y 150 it heads for 190 and then 110. The path is given 1.5 seconds but
        // is cut off after 1, so the flight begins wherever the ball is by then.
        var hover = ball.MoveAlong(1.5f, start + Vector3.UnitY * BallSway, start - Vector3.UnitY * BallSway);
        yield return Wait.Seconds(1);
        // Without the stop, the hover would still pull at the ball while it flies.
        hover.Stop();
        // Goal and waypoint hang elsewhere in the tree, so their world positions are turned into
        // the container's space. Done after the hover, this takes the goal where it is at
        // take-off.
        var target = Directions.ToLocal(goal.WorldPosition);
        yield return ball.MoveAlong(seconds, Directions.ToLocal(waypoint.WorldPosition), target).Ease(Ease.InQuart);
        // The order gives an unbroken picture: the ball goes, the burst opens on the same spot,
        // and then the caller may move the points.
        ball.Destroy();
        burst(target);
        callback?.Invoke();
    }
}
