using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>Makes the copy of a coach sing among the cut-ins, whenever it comes into sight.</summary>
public sealed class QuestTeamBurstSetSkeletonSettingView : Component
{
    const int sortingOrder = 1050;

    public void SettingSkeleton()
    {
        var avatar = Get<SkeletonAvatar>()!;
        avatar.SetSortingInfo(TeamBurstContainerView.Layer, sortingOrder);
        avatar.AnimatorPlay(nameof(CharacterState.TeamBurst2), 0, 0);
    }

    // an animator that has just woken would overrule it with its first state
    protected override void OnEnabled() => After(0.1f, SettingSkeleton);
}
