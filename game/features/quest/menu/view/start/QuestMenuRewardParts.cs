using Duzoru.Model.Common;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>One of a stage's drops.</summary>
public sealed class QuestMenuRewardParts : Component
{
    [Authored] public RewardIcon Icon { get; private set; } = null!;

    /// <summary>With a picture that the caller has at hand.</summary>
    public void SetRewardSprite(int objectType, MixImageHolder holder) =>
        Icon.SetPicture(holder.ImageSprite, isTilted: new Reward(objectType, 0).IsCard);
}
