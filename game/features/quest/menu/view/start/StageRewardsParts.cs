using Duzoru.Config;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.Common;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

/// <summary>What a stage gives: for the first clear, for the next stamp, and from its chests.</summary>
public sealed class StageRewardsParts : Component
{
    [Authored] RewardIcon firstReward = null!;
    [Authored] Node firstRewardGetImage = null!;

    [Authored] RewardIcon stampReward = null!;
    [Authored] StampDetailOpenButton stampBookButton = null!;
    [Authored] Node stampCompleateImage = null!;
    [Authored] Node stampNoDataImage = null!;

    [Authored] Node dropRewardList = null!;
    [Authored] QuestMenuRewardParts questMenuRewardParts = null!;
    [Authored(Optional = true)] int dropItemMaxViewNum = 10;

    public void Show(StageSelectButtonInfo info)
    {
        var (stage, sheet) = (info.stageListData!, info.stageRewardList);
        firstReward.Show(new(stage.clearRewardObjectType, stage.clearRewardObjectId, stage.clearRewardNum));
        firstRewardGetImage.Active = stage.clearCount > 0;

        stampNoDataImage.Active = sheet.Length == 0;
        stampReward.Node.Active = stampBookButton.Node.Active = sheet.Length > 0;
        stampCompleateImage.Active = sheet.Length > 0 && stage.clearCount >= sheet.Length;
        if (sheet.ElementAtOrDefault(Math.Min(stage.clearCount, sheet.Length - 1)) is { } next)
            stampReward.Show(new(next.objectType, next.objectId, next.num));
        stampBookButton.SetData(info);

        foreach (var (index, drop) in Ordered(info.dropRewardList).Take(dropItemMaxViewNum).Index())
        {
            var icon = questMenuRewardParts.Node.Copy(dropRewardList);
            icon.Name = $"Drop{index + 1}";
            icon.Get<QuestMenuRewardParts>()!.Show(drop);
        }
    }

    /// <summary>Each thing once: members' cards, then other cards, then the rest, and among those the rarest first.</summary>
    static IEnumerable<Reward> Ordered(DropRewardListRecord[] drops) =>
        from drop in drops.DistinctBy(static drop => (drop.objectType, drop.objectId))
        let reward = new Reward(drop.objectType, drop.objectId)
        orderby reward.Type != ObjectType.Card ? 2 : reward.Card?.QiraMemberMstId > 0 ? 0 : 1, drop.rarity descending
        select reward;
}

/// <summary>One of a stage's drops. A card stands free, all else on a place.</summary>
public sealed class QuestMenuRewardParts : Component
{
    [Authored] RewardIcon icon = null!;

    public void Show(Reward drop) => icon.Show(drop);

    /// <summary>With a picture that the caller has at hand.</summary>
    public void SetRewardSprite(int objectType, MixImageHolder holder) =>
        icon.SetPicture(holder.ImageSprite, isTilted: new Reward(objectType, 0).IsCard);
}
