using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.Controller.GvgBattle;
using Duzoru.Controller.GvgBattle.GvgBattleFsm;
using Engine;
using LumoCommon;
using LumoCommon.Util;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>The stage is three screens wide. The camera rests at one of them, and moves in for a moment when the player acts.</summary>
public sealed class GvgBattleStageCameraManager : SceneSingleton<GvgBattleStageCameraManager>
{
    public enum DirectionType { Left = -1, Center = 0, Right = 1 }

    const float Stop = 16, TallStop = 14.5f, FocusDepth = 20, MoveTime = 0.2f, ReturnTime = 0.3f;

    [Authored] Camera stageCamera = null!;

    /// <summary>How far from the stage it rests. The stage is flat, so coming closer only narrows what it sees.</summary>
    [Authored] float stageDistance;

    /// <summary>How much of the way to a focus the picture really goes: all of it would push the targets off the screen.</summary>
    [Authored] float lean;

    Vector3 beforePosition;
    Tween? focusTween, moveTween;
    float restSize;

    public DirectionType Direction { get; private set; }

    static bool IsSiege => (BaseController.Instance as GvgBattleController)?.Behaviour
        is GvgBattleStartSiegeDramaFsm or GvgBattleSiegeFsm or GvgBattleSiegeWinDramaFsm or GvgBattleBackFromSiegeDramaFsm;

    public Vector3 GetCurrentPosition() => new((int)Direction * (PlatformUtil.IsTallerThanBaseResolution() ? TallStop : Stop), 0, 0);

    public void MoveTo(DirectionType direction)
    {
        Direction = direction;
        Move();
    }

    public void MoveRelative(DirectionType direction) => MoveTo((DirectionType)Math.Clamp((int)Direction + (int)direction, -1, 1));

    public void Move()
    {
        focusTween?.Stop();
        moveTween?.Stop();
        // nobody is over there during a siege
        if (Direction == DirectionType.Right && IsSiege) Direction = DirectionType.Center;
        moveTween = Node.MoveToWorld(GetCurrentPosition(), MoveTime).Ease(Ease.InOutCubic);
    }

    /// <param name="durationTime">How long it holds, after it has arrived; 0 until the next move.</param>
    public void FocusPosition(Vector3 position, float transitionTime, float durationTime)
    {
        if (Direction != DirectionType.Center) return;
        focusTween?.Stop();
        focusTween = new Sequence().On(this).Append(Node.MoveToWorld(position with { Z = FocusDepth }, transitionTime)).Wait(durationTime);
        if (durationTime > 0) focusTween.OnComplete(() => ResetFocus(ReturnTime));
    }

    public void ResetFocus(float duration)
    {
        focusTween?.Stop();
        focusTween = Node.MoveToWorld(GetCurrentPosition(), duration);
    }

    protected override void OnStarted()
    {
        beforePosition = Node.WorldPosition;
        restSize = stageCamera.Size;
    }

    // late, when the tweens of this frame have moved it: the bars would otherwise trail a frame behind their figures
    protected override void OnLateFrame()
    {
        if (Node.WorldPosition == beforePosition) return;
        beforePosition = Node.WorldPosition;
        stageCamera.Size = restSize * (1 - beforePosition.Z / stageDistance);
        stageCamera.Node.Position = beforePosition with { Z = 0 } * (lean - 1) * MathF.Sqrt(Math.Max(beforePosition.Z, 0) / FocusDepth);
        if (GvgBattleUiManager.Instance is { } hud && GvgBattlePlayManager.Instance is { } stage) KeepHudOnStage(hud, stage);
    }

    static void KeepHudOnStage(GvgBattleUiManager hud, GvgBattlePlayManager stage)
    {
        foreach (var entry in stage.StageCharacterDataList)
        {
            if (Members.FindByUserId(entry.userId) is not { } member) continue;
            var standPoint = stage.GetStandPosition(entry.charActionView.StandMapNumber, member);
            hud.StatusPartsList.FindByUserId(entry.userId)?.UpdatePosition(standPoint);
        }
        hud.SiegeModeUiView?.UpdatePosition();
    }
}
