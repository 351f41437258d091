using System.Numerics;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Moves in on whoever matters, and shakes when the player is hit. A new move replaces the one that runs.</summary>
public sealed class QuestBattleStageCameraManager : SceneSingleton<QuestBattleStageCameraManager>
{
    const float perspectiveCameraFocusPositionZ = 20, orthographicCameraFocusScaleSize = 9, orthographicCameraOriginalScaleSize = 13;
    const float AutoBackTime = 0.3f;

    [Authored] Node punchRoot = null!;
    [Authored] List<Camera> orthographicCameras = [];

    Vector3 beforePosition;
    Tween? move, shake;

    /// <param name="durationTime">How long it holds, after it has arrived.</param>
    public void FocusPosition(Vector3 position, float transitionTime, float durationTime, bool isAutoBack)
    {
        var focus = Move(position with { Z = perspectiveCameraFocusPositionZ }, orthographicCameraFocusScaleSize, transitionTime);
        focus.Wait(durationTime);
        if (isAutoBack) focus.OnComplete(() => ResetCamerawork(AutoBackTime));
    }

    public void ResetCamerawork(float duration) => Move(Vector3.Zero, orthographicCameraOriginalScaleSize, duration);

    public void Punch()
    {
        ResetPunchRoot(0);
        shake = punchRoot.PunchPosition(new Vector3(0.5f), 0.1f).OnComplete(() => ResetPunchRoot(0));
    }

    public void ResetPunchRoot(float duration)
    {
        shake?.Stop();
        if (duration > 0) shake = punchRoot.MoveTo(Vector3.Zero, duration);
        else punchRoot.Position = Vector3.Zero;
    }

    protected override void OnStarted() => beforePosition = Node.WorldPosition;

    // late, when the tweens of this frame have moved it: the bars would otherwise trail a frame behind their figures
    protected override void OnLateFrame()
    {
        if (Node.WorldPosition != beforePosition) QuestBattleUiManager.Instance?.UpdateStatusPartsPosition();
        beforePosition = Node.WorldPosition;
    }

    Sequence Move(Vector3 to, float size, float seconds)
    {
        move?.Stop();
        var all = new Sequence().On(this).Append(Node.MoveToWorld(to, seconds));
        foreach (var camera in orthographicCameras) all.Join(Tween.Value(camera.Size, size, seconds, value => camera.Size = value));
        move = all;
        return all;
    }
}
