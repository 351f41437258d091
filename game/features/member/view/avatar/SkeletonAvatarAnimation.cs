/*
 * Plays an attack clip in a loop and lays a blinking face over it. OnStarted puts on the head and
 * body textures and starts the clip; CreateAvatar sets isSetuped, and from then on OnFrame calls
 * ApplyEye. ApplyEye measures how long the eyes have been open or not, and moves eyeBlinkProcessId
 * along. The public Eye methods set a face and the step to go on from.
 */
using Engine;

namespace Duzoru.View.Avatar;

/// <summary>For whoever works on the rig: a figure that attacks over and over without an animator, and pulls faces on request.</summary>
public sealed class SkeletonAvatarAnimation : AvatarBodies
{
    const float OpenFor = 4.1f, ClosedFor = 0.1f;

    /// <summary>
    /// Open and Hold have no case in ApplyEye: Open ends once OpenFor has passed, while Hold lasts
    /// until another face is pulled.
    /// </summary>
    enum FaceStep { Open, Close, Reopen, Wince, Hold }

    [Authored] Texture headTexure = null!;
    [Authored(Optional = true)] bool isLeft;

    bool isSetuped;
    float eyeBlinkTime, eyeOpenTime;
    FaceStep eyeBlinkProcessId;

    SkeletonFigure skeletonAnimation => Get<SkeletonFigure>()!;

    public void CreateAvatar(Texture headTexure)
    {
        this.headTexure = headTexure;
        Direction(isLeft);
        isSetuped = true;
    }

    public void Direction(bool isLeftCheck)
    {
        skeletonAnimation.Skin = isLeftCheck ? "Left" : "Right";
        Wear(isLeftCheck);
    }

    public void SetBodyTexire(Texture left, Texture right)
    {
        (leftBodyTexure, rightBodyTexure) = (left, right);
        Wear(isLeft);
    }

    /// <summary>
    /// The body is taken from index 1 of the textures in use, so Wear must have run before.
    /// </summary>
    [Spare]
    public void SetHeadTexire(Texture texture) =>
        skeletonAnimation.Textures = [headTexure = texture, skeletonAnimation.Textures[1]];

    public void ApplyEye()
    {
        // Any eye but the opened one counts as shut, so a held face keeps eyeOpenTime at 0 and
        // isn't cut short by a blink.
        var isOpen = skeletonAnimation.Shown(AvatarFace.Eye) == AvatarFace.Opened;
        (eyeOpenTime, eyeBlinkTime) = isOpen ? (eyeOpenTime + World.Delta, 0f) : (0f, eyeBlinkTime + World.Delta);
        if (eyeOpenTime > OpenFor) eyeBlinkProcessId = FaceStep.Close;
        switch (eyeBlinkProcessId)
        {
            case FaceStep.Close:
                ShowEye(AvatarFace.Closed, FaceStep.Reopen);
                break;
            case FaceStep.Reopen when eyeBlinkTime > ClosedFor:
                // A head start of up to 1 s varies the pace: from 0.6 the next blink comes after
                // about 3.5 s instead of 4.1.
                eyeOpenTime = World.Dice.NextSingle();
                ShowEye(AvatarFace.Opened, FaceStep.Open);
                break;
            case FaceStep.Wince:
                ShowEye("Eye_Dmg", FaceStep.Hold);
                break;
        }
    }

    public void EyeOpen() => Pull(null, "Eyebrow_N", "Mouth_N", FaceStep.Reopen);
    [Spare] public void EyeDamage() => Pull(null, "Eyebrow_N", "Mouth_Dmg", FaceStep.Wince);
    [Spare] public void EyeWin() => Pull("Eye_Win", "Eyebrow_Win", "Mouth_Win", FaceStep.Hold);
    [Spare] public void EyeLose() => Pull("Eye_Lose", "Eyebrow_Lose", "Mouth_Lose", FaceStep.Hold);

    protected override void OnStarted()
    {
        CreateAvatar(headTexure);
        Direction(!isLeft);
        SetBodyTexire(Body.Left, Body.Right);
        skeletonAnimation.Heard.Add(static heard => Log.Debug(heard.Name));
        skeletonAnimation.Play("NoramalAttack1", loop: true);
    }

    protected override void OnFrame()
    {
        if (isSetuped) ApplyEye();
    }

    void Wear(bool left) => skeletonAnimation.Textures = [headTexure, left ? leftBodyTexure : rightBodyTexure];

    void ShowEye(string eye, FaceStep next)
    {
        skeletonAnimation.Show(AvatarFace.Eye, eye);
        eyeBlinkProcessId = next;
    }

    void Pull(string? eye, string eyebrow, string mouth, FaceStep next)
    {
        AvatarFace.Show(skeletonAnimation, eye, eyebrow, mouth);
        eyeBlinkProcessId = next;
    }
}
