using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>A band of ranks with all that it gives. The first bands wear crowns.</summary>
public sealed class RankingRewordCell : Component
{
    readonly List<RewordCell> rewordCells = [];

    [Authored] Text titleText = null!;
    [Authored] Image titleImage = null!;
    [Authored] Sprite[] rankSprites = [];
    [Authored] Node grid = null!;
    [Authored] RewordCell rewordCellPrefab = null!;

    public void SetData(string rankString, IEnumerable<QuestRankingRewardMstModel> rewards, int index)
    {
        SetTitle(rankString);
        SetRewordItem(rewards);
        SetRankImage(index);
    }

    public void SetTitle(string rankString) => titleText.Content = rankString + "位";
    public void SetRankImage(int index) => titleImage.Enabled = (titleImage.Sprite = rankSprites.ElementAtOrDefault(index)) != null;

    public void SetRewordItem(IEnumerable<QuestRankingRewardMstModel> rewards)
    {
        foreach (var reward in rewards)
        {
            rewordCells.Add(rewordCellPrefab.Node.Copy(grid).Get<RewordCell>()!);
            rewordCells[^1].SetData(reward.ObjectType, reward.ObjectId, reward.Num);
        }
    }

    /// <summary>In place of the pictures that the rewards would load themselves.</summary>
    public void SetSprite(IEnumerable<Sprite?> pictures)
    {
        foreach (var (cell, picture) in rewordCells.Zip(pictures)) cell.SetSprite(picture);
    }
}

/// <summary>One reward of a band.</summary>
public sealed class RewordCell : Component
{
    [Authored] RewardIcon icon = null!;

    public void SetData(int type, int id, int num) => icon.Show(new(type, id, num));
    public void SetSprite(Sprite? picture) => icon.SetPicture(picture, icon.Reward.IsCard);

    public void OnClick() => Node.FindUp<QuestEventRewardListPopup>()?.OnOpenItemDetailPopup((int)icon.Reward.Type, icon.Reward.Id);
}
