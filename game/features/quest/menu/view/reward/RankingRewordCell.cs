/*
 * Shows one band of ranks as a title, an optional crown and a grid of reward cells. SetData makes
 * the cells without pictures, and SetSprite fills them later, so SetData has to come first.
 */
using Duzoru.Model.QuestOutBattle;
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
    /// <summary>
    /// With three sprites, indexes 0 to 2 show one, and from 3 on the lookup gives null and the
    /// image is switched off.
    /// </summary>
    public void SetRankImage(int index) => titleImage.Enabled = (titleImage.Sprite = rankSprites.ElementAtOrDefault(index)) != null;

    /// <summary>
    /// Adds to the cells that are there and clears none, so it is meant for a fresh copy of the
    /// row.
    /// </summary>
    public void SetRewordItem(IEnumerable<QuestRankingRewardMstModel> rewards)
    {
        foreach (var reward in rewards)
        {
            rewordCells.Add(rewordCellPrefab.Node.Copy(grid).Get<RewordCell>()!);
            rewordCells[^1].SetData(reward.ObjectType, reward.ObjectId, reward.Num);
        }
    }

    /// <summary>In the order of the rewards.</summary>
    public void SetSprite(IEnumerable<Sprite?> pictures)
    {
        // Pairs by position and stops at the shorter side, so a picture left out in the middle
        // would shift all that follow.
        foreach (var (cell, picture) in rewordCells.Zip(pictures)) cell.SetSprite(picture);
    }
}
