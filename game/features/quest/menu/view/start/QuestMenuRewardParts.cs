using Duzoru.Model.Common;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>One of a stage's drops.</summary>
public sealed class QuestMenuRewardParts : Component
{
    [Authored] public RewardIcon Icon { get; private set; } = null!;
    [Authored] Image rewardFrameImage = null!;

    /// <summary>With a picture that the caller has at hand.</summary>
    [Spare]
    public void SetRewardSprite(int objectType, MixImageHolder holder)
    {
        var isCard = new Reward(objectType, 0).IsCard;
        ShowFrame(!isCard);
        Icon.SetPicture(holder.ImageSprite, isCard);
    }

    /// <summary>Cards have one of their own. Unseen, it still catches the tap.</summary>
    public void ShowFrame(bool isShown) => rewardFrameImage.Color = isShown ? Color.White : Color.White with { A = 0 };
}
