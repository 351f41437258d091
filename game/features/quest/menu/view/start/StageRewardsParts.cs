using Duzoru.Config;
using Duzoru.Model.Common;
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
        Show(firstReward, new(stage.clearRewardObjectType, stage.clearRewardObjectId, stage.clearRewardNum), info.FirstRewardSprite);
        firstRewardGetImage.Active = stage.clearCount > 0;

        stampNoDataImage.Active = sheet.Length == 0;
        stampReward.Node.Active = stampBookButton.Node.Active = sheet.Length > 0;
        stampCompleateImage.Active = sheet.Length > 0 && stage.clearCount >= sheet.Length;
        var place = Math.Min(stage.clearCount, sheet.Length - 1);
        if (sheet.ElementAtOrDefault(place) is { } next)
            Show(stampReward, new(next.objectType, next.objectId, next.num), info.StageRewardSpriteList.ElementAtOrDefault(place));
        stampBookButton.SetData(info);

        foreach (var (index, (drop, picture)) in OrderedDrops(info).Take(dropItemMaxViewNum).Index())
        {
            var copy = questMenuRewardParts.Node.Copy(dropRewardList);
            copy.Name = $"Drop{index + 1}";
            var tile = copy.Get<QuestMenuRewardParts>()!;
            tile.ShowFrame(!drop.IsCard);
            Show(tile.Icon, drop, picture);
        }
    }

    /// <summary>What the list has loaded is there at once; but of a card that is only the back, and here it shows its face.</summary>
    static void Show(RewardIcon icon, Reward reward, Sprite? loaded)
    {
        icon.Show(reward);
        if (loaded != null && !reward.IsCard) icon.SetPicture(loaded, isTilted: false);
    }

    /// <summary>Each thing once: members' cards, then other cards, then the rest, and among those the rarest first.</summary>
    static IEnumerable<(Reward, Sprite?)> OrderedDrops(StageSelectButtonInfo info) =>
        from drop in info.dropRewardList.Index().DistinctBy(static drop => (drop.Item.objectType, drop.Item.objectId))
        let reward = new Reward(drop.Item.objectType, drop.Item.objectId)
        orderby reward.Type != ObjectType.Card ? 2 : reward.Card?.QiraMemberMstId > 0 ? 0 : 1, drop.Item.rarity descending
        select (reward, info.DropRewardSpriteList.ElementAtOrDefault(drop.Index));
}
