using Engine;

namespace Duzoru.View.Avatar;

/// <summary>A member seen through a window of any shape.</summary>
public sealed class MaskedSkeletonAvatar : SkeletonAvatar
{
    [Authored] Texture mask = null!;

    /// <summary>Where the window lies, in the units of the member's drawings, from the ground between her feet.</summary>
    [Authored] Rect maskFrame;

    protected override void CreateAvatar(Texture headTexture)
    {
        (skeletonAnimator.Mask, skeletonAnimator.MaskFrame) = (mask, maskFrame);
        base.CreateAvatar(headTexture);
    }
}
