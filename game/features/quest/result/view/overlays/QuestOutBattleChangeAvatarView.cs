using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>Beside the animator of the curtain call, whose clip calls it.</summary>
public sealed class QuestOutBattleChangeAvatarView : Component
{
    public void Bow() => Node.FindDown<SkeletonAvatar>()?.AnimatorPlay("Bow", 0, 0);

    public void EndAnimation() =>
        BaseController.Tell<IQuestOutBattleChangeAvatarEventHandler>(static scene => scene.EndAvatarChangeAnimation());
}
