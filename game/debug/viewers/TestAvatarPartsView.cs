/*
 * Shows one avatar and its shadow for a test scene. CreateAvatar hides both, has the avatar set
 * itself up and reveals them in its local Show, which then calls the caller back. Face and Play
 * turn and animate whatever avatar is there.
 */
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.Development.View;

/// <summary>An avatar on her shadow. Neither is seen before she is dressed.</summary>
public sealed class TestAvatarPartsView : Component
{
    public const int AvatarSortingId = 2, AvatarShadowSortingId = 1;

    [Authored] public SkeletonAvatar Avatar { get; private set; } = null!;
    [Authored] SpriteRenderer avatarShadow = null!;

    public void CreateAvatar(int qiraMemberMstId, int costumeMstId, string drawLayer, Action? callback)
    {
        Avatar.skeletonAnimator.Enabled = avatarShadow.Enabled = Avatar.isLeft = false;
        avatarShadow.SortingLayer = Layers.Index(drawLayer);
        avatarShadow.Order = AvatarShadowSortingId;
        // Member 0 has nothing to load, so the avatar is shown at once, as it is, and the callback
        // runs before this method returns.
        if (qiraMemberMstId == 0) Show();
        else Avatar.Setup(qiraMemberMstId, costumeMstId, Show);

        void Show()
        {
            // The set-up can end after this view was destroyed, as when another member is picked
            // meanwhile; then the callback is dropped too.
            if (!this.IsAlive()) return;
            Avatar.SetSortingInfo(drawLayer, AvatarSortingId);
            Avatar.skeletonAnimator.Enabled = avatarShadow.Enabled = true;
            callback?.Invoke();
        }
    }

    public void Face(bool isLeft)
    {
        // CopySign keeps the size and sets only the sign, so repeated calls don't flip her back:
        // 1.5 turned left is -1.5, however often it is asked for.
        Node.Scale = Node.Scale with { X = MathF.CopySign(Node.Scale.X, isLeft ? -1 : 1) };
        Avatar.Direction(Avatar.isLeft = isLeft);
        Avatar.ResetDuplicateAvatar();
    }

    public void Play(string state, int layer)
    {
        Avatar.SetAnimatorLayerWeight(layer, 1);
        Avatar.AnimatorPlay(state, layer, 0);
    }
}
