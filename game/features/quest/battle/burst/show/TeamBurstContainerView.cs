/*
 * Stages the gathering of a burst and reports its progress to the manager. Init hides everything,
 * BurstStartInit switches on the node and its camera, and the ring of joiners has triggers of its
 * own for start and completion. Events from the clips come back through OnAnimationEvent, which
 * passes the end of the sequence and of the title to the manager. Both white-outs work on one
 * shared image, so they go through Fade, which lets only the latest one run.
 */
using Duzoru.Manager.QuestBattle;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Util;
using LumoCommon.View;

namespace Duzoru.View.QuestBattle;

/// <summary>The night wood in which a burst gathers: the white-out, the ring of those who join, and the title.</summary>
public sealed class TeamBurstContainerView : Component, IAnimationEventReceiver
{
    internal const string Layer = "CutinSprite";
    /// <summary>
    /// Brings a shake given in world units to the scale of this camera: 0.2 becomes a strength of
    /// 20.
    /// </summary>
    const float PixelsPerUnit = 100;

    [Authored] Node teamBurstCamera = null!, teamBurstCameraContainer = null!, teamBurstAllBackgroundEffect = null!;
    [Authored] Node teamBurstJoinPlayerContainer = null!;
    [Authored] Image whiteOutSprite = null!;
    [Authored, Asks("trigger Start")] Animator teamBurstController = null!;
    [Authored, Asks("trigger Start", "trigger Complete", "event PlayTeamBurstTextEnd")] Animator teamBurstJoinPlayerController = null!;
    [Authored] TeamBurstPlace[] places = [];

    /// <summary>For whoever tunes the clips: counts the seconds, if the template has a text for them.</summary>
    [Authored(Optional = true)] Text? testTimer;
    /// <summary>
    /// Adds up frame times only while the text exists and debugging is enabled, and is not reset
    /// between bursts.
    /// </summary>
    float second;

    public bool IsJoinMe { get; set; }

    static QuestBattleTeamBurstManager Manager => QuestBattleTeamBurstManager.Instance!;

    public void Init()
    {
        Node.Active = false;
        // White with alpha 0, so that the first fade to 1 starts from nothing visible.
        whiteOutSprite.Color = Color.White.WithAlpha(0);
        HideObject();
    }

    public void HideObject()
    {
        // The camera's container is switched off here, but not the camera node itself;
        // CameraActivate sets both.
        teamBurstCameraContainer.Active = false;
        teamBurstAllBackgroundEffect.Active = false;
        teamBurstJoinPlayerContainer.Active = false;
    }

    public void BurstStartInit()
    {
        // The node must be active before its animator gets the trigger; TeamBurstPlace keeps the
        // same order by delaying its trigger until it is enabled.
        Node.Active = true;
        CameraActivate(true);
        teamBurstController.SetTrigger("Start");
    }

    public void CameraActivate(bool isActive) => (teamBurstCamera.Active, teamBurstCameraContainer.Active) = (isActive, isActive);
    public void ShowAllBackgroundEffect(bool isActive) => teamBurstAllBackgroundEffect.Active = isActive;

    public void JoinPlayerAnimatorStartTrigger()
    {
        teamBurstJoinPlayerContainer.Active = true;
        teamBurstJoinPlayerController.SetTrigger("Start");
    }

    public void JoinPlayerAnimatorCompleteTrigger() => teamBurstJoinPlayerController.SetTrigger("Complete");

    /// <param name="number">The joiner's place, from 1.</param>
    public void PlayTeamBurstJoinPlayerItem(int number, int userId, int teamBurstSymbolMstId, int cardMstId) =>
        places.ElementAtOrDefault(number - 1)?.Fill(userId, teamBurstSymbolMstId, cardMstId);

    /// <summary>
    /// Takes one second to reach full white and only then runs the callback, which may be null.
    /// With easing, the white stays faint for most of that time and rises steeply at the end.
    /// </summary>
    public void PlayWhiteOut(Action? callback, bool isEasing)
    {
        var fade = Fade(1, 1).OnComplete(() => callback?.Invoke());
        if (isEasing) fade.Ease(Ease.InExpo);
    }

    public void PlayWhiteOutEnd(float duration)
    {
        // Starts from full white even if an earlier fade had not got there, so the picture is
        // covered before it clears.
        whiteOutSprite.Color = Color.White;
        Fade(0, duration);
    }

    public void OnAnimationEvent(string eventName)
    {
        switch (eventName)
        {
            case "TeamBurstEnd": Manager.SetIsBurstStartSequenceEnd(); break;
            case "CameraShakeFirst": teamBurstCamera.Get<CameraEffectView>()!.CameraShakePlay(0.2f, 0.2f * PixelsPerUnit, 1); break;
            case "PlaySeJoinPlayer": BattleSounds.Play(sounds => sounds.SeTeamBurstSequenceJoinPlayer); break;
            case "PlayTeamBurstTextEnd":
                // The title ends under white: the camera is switched on and the white begins to
                // clear before the manager hears that the text is over.
                Manager.CutinSpriteCameraSetActive(true);
                PlayWhiteOutEnd(0.8f);
                Manager.SetPlayTeamBurstTextEnd();
                break;
        }
    }

    protected override void OnFrame()
    {
        if (testTimer != null && PlatformUtil.IsDebugEnable())
            testTimer.Content = FormattableString.Invariant($"{second += World.Delta:F2}");
    }

    Tween Fade(float alpha, float seconds)
    {
        // Without this stop, a white-out still rising and one that clears would both write the
        // alpha of the same image.
        Tween.Stop(whiteOutSprite);
        whiteOutSprite.Node.Active = true;
        return whiteOutSprite.FadeTo(alpha, seconds);
    }
}
