using Duzoru.Model.GvgOutBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgOutBattle.GvgRewardMstModel;

namespace Duzoru.View.GvgBattle;

/// <summary>What a win and a loss pay at one rank.</summary>
public sealed class GvgBattleRewardRankListPartsView : Component
{
    const int WinsInFirstLine = 2;

    [Authored] Node currentRankBadgeImage = null!, rewardItemParts = null!;
    [Authored] Node winRewardPartsParentOne = null!, winRewardPartsParentSecond = null!, loseRewardPartsParent = null!;

    public static void SetRewardData(Node parts, GvgRewardMstModel model) => parts.Get<RewardIcon>()!.Show(model.Reward);

    public void SetCurrentRankingBadge(bool currentRankBool) => currentRankBadgeImage.Active = currentRankBool;

    // These only check what they are given: the cells come from SetData.
    public void SetWinReward(string? settingImageString, string? settingRewardTextString) =>
        Check(settingImageString, settingRewardTextString);

    public void SetLoseReward(string? settingImageString, string? settingRewardTextString) =>
        Check(settingImageString, settingRewardTextString);

    public void SetData(IEnumerable<GvgRewardMstModel>? modelList, bool isCurrentRankBadge)
    {
        foreach (var reward in modelList ?? [])
        {
            var line = (GvgResult)reward.Result switch
            {
                GvgResult.Win =>
                    winRewardPartsParentOne.Children.Count < WinsInFirstLine ? winRewardPartsParentOne : winRewardPartsParentSecond,
                GvgResult.Lose => loseRewardPartsParent,
                _ => null,
            };
            if (line != null) SetRewardData(rewardItemParts.Copy(line), reward);
        }
        SetCurrentRankingBadge(isCurrentRankBadge);
    }

    static void Check(string? image, string? words)
    {
        if (image == null) Log.Error("画像が存在しない");
        else if (words == null) Log.Error("値が存在しない");
    }
}
