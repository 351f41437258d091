using System.Collections;
using System.Numerics;
using Engine;
using LumoCommon;
using LumoCommon.Util;

namespace Duzoru.Manager.GvgBattle;

public enum CharacterPositionMap { NormalOurFront = 0, NormalOurBack, Recovery, NormalEnemyFront, NormalEnemyBack, SeigeStatue }

/// <summary>The stage is three screens wide. The camera rests at one of them, and leans in for a moment when the player acts.</summary>
public sealed class GvgBattleStageCameraManager : SceneSingleton<GvgBattleStageCameraManager>
{
    public enum DirectionType { Left = -1, Center = 0, Right = 1 }

    const float Stop = 16, TallStop = 14.5f, MoveTime = 0.2f, ReturnTime = 0.3f;

    /// <summary>Only a little: she acts every few seconds, and the others' bars must stay in view.</summary>
    const float FocusPull = 0.12f, FocusZoom = 0.94f;

    [Authored] Camera stageCamera = null!;

    Routine? move;
    float restSize;

    public DirectionType Direction { get; private set; }

    public Vector3 GetCurrentPosition() => new((int)Direction * (PlatformUtil.IsTallerThanBaseResolution() ? TallStop : Stop), 0, 0);

    public void MoveTo(DirectionType direction)
    {
        Direction = direction;
        Move();
    }

    public void MoveRelative(DirectionType direction) => MoveTo((DirectionType)Math.Clamp((int)Direction + (int)direction, -1, 1));

    public void Move()
    {
        // nobody is over there during a siege
        if (Direction == DirectionType.Right && GvgBattlePlayManager.Instance!.Statue != null) Direction = DirectionType.Center;
        ResetFocus(MoveTime);
    }

    public void FocusPosition(Vector3 position, float transitionTime, float durationTime)
    {
        if (Direction == DirectionType.Center) Replace(Focus(position, transitionTime, durationTime));
    }

    public void ResetFocus(float duration) => Replace(Glide(GetCurrentPosition(), restSize, duration));

    protected override void OnStarted() => restSize = stageCamera.Size;

    void Replace(IEnumerator next)
    {
        move?.Stop();
        move = Run(next);
    }

    IEnumerator Focus(Vector3 position, float transitionTime, float durationTime)
    {
        yield return Glide(position * FocusPull, restSize * FocusZoom, transitionTime);
        if (durationTime == 0) yield break;
        yield return Wait.Seconds(durationTime);
        yield return Glide(GetCurrentPosition(), restSize, ReturnTime);
    }

    IEnumerator Glide(Vector3 to, float size, float seconds)
    {
        var (from, fromSize) = (Node.Position, stageCamera.Size);
        for (var time = 0f; ; time += World.Delta)
        {
            var part = time < seconds ? time / seconds : 1;
            part *= part * (3 - 2 * part);
            (Node.Position, stageCamera.Size) = (Vector3.Lerp(from, to, part), float.Lerp(fromSize, size, part));
            GvgBattleUiManager.Instance?.FollowCamera();
            if (time >= seconds) yield break;
            yield return null;
        }
    }
}
