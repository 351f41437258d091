/*
 * Lets a viewer turn an avatar round, change its body and open its eyes. Turn has the avatar
 * choose its skin and body texture for the new side, and Face then mirrors its object and rewrites
 * the label to name the next turn.
 */
using System.Numerics;
using Engine;

namespace Duzoru.View.Avatar;

/// <summary>What three buttons of the gallery do to an avatar.</summary>
public sealed class SkeletonAvatarSample : AvatarBodies
{
    [Authored] SkeletonAvatar skeletonAvatar = null!;
    [Authored] Text turnLabel = null!;
    [Authored(Optional = true)] bool isLeft = true;

    public void Turn()
    {
        isLeft = !isLeft;
        skeletonAvatar.Direction(isLeft);
        Face();
    }

    public void EyeOpen() => skeletonAvatar.ChangeEyeAnimateState(SkeletonAvatar.EyeState.Open);

    public void ChangeBody()
    {
        // Goes round 1, 2, 3 and back to 1, as 3 % 3 + 1 = 1.
        bodyId = bodyId % 3 + 1;
        skeletonAvatar.SetBodyTexture(Body.Left, Body.Right);
    }

    protected override void OnStarted() => Face();

    void Face()
    {
        skeletonAvatar.Node.Scale = new Vector3(isLeft ? -1 : 1, 1, 1);
        turnLabel.Content = isLeft ? "Turn Right" : "Turn Left";
    }
}
