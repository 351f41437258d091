/*
 * Shows one step of points with its reward, and a stamp if the player has reached it. The band's
 * type decides between a single step and a repeating one, which changes the wording, the height of
 * the text and whether a stamp is possible. SetData comes first and SetSprite after it, as the
 * inner reward cell needs.
 */
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>A number of points and what it gives: once, or again at every such step.</summary>
public sealed class TotalPointRewardCell : Component
{
    public const string PointTextFormat = "<color=#fff600>{0}</color>Pt";

    const string PointLoopTextFormat = "<color=#fff600>{0}</color>Pt毎";
    const float PointTextPosY = -1, LoopPointTextPosY = -8;

    [Authored] Text pointText = null!;
    [Authored] Node pointLoopText = null!;
    [Authored] Text itemText = null!;
    [Authored] RewordCell reward = null!;
    [Authored] Node getStampImage = null!;

    public void SetData(QuestRankingMstModel rankingMst, QuestRankingRewardMstModel rewardMst, string rewardName, int selfPoint)
    {
        var isLoop = pointLoopText.Active = rankingMst.Type == (int)QuestRankingMstModel.QuestRankingType.PointLoop;
        pointText.Content = (isLoop ? PointLoopTextFormat : PointTextFormat).Filled(rankingMst.Value.Grouped());
        // Only Y is replaced; X stays as authored.
        pointText.Node.Area!.AnchoredPosition =
            pointText.Node.Area.AnchoredPosition with { Y = isLoop ? LoopPointTextPosY : PointTextPosY };
        itemText.Content = rewardMst.Num > 1 ? $"{rewardName}×{rewardMst.Num}" : rewardName;
        // The amount is already in the item text, so the cell is told 1 and writes none.
        reward.SetData(rewardMst.ObjectType, rewardMst.ObjectId, num: 1);
        // A repeating step is never stamped, as it has no final point. With 1000 points a single
        // step of 1000 is stamped and one of 1500 isn't.
        SetGetReward(!isLoop && selfPoint >= rankingMst.Value);
    }

    public void SetSprite(Sprite? picture) => reward.SetSprite(picture);
    public void SetGetReward(bool isGet) => getStampImage.Active = isGet;
}
