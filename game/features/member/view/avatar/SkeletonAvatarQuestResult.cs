using Engine;

namespace Duzoru.View.Avatar;

/// <summary>Once it's switched on, the avatar beside it shines in the colours of a victory.</summary>
public sealed class SkeletonAvatarQuestResult : Component
{
    protected override void OnStarted() => Get<SkeletonAvatar>()?.SetExtremeColor();
}
