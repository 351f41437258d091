/*
 * Fills the row of one rank: SetData puts each reward into a line for wins or losses, copies a
 * cell there and runs SetRewardData, which loads the picture and fills the cell. SetRewardData is
 * static because the reward popup fills its own cells with it too.
 */
using System.Collections;
using Duzoru.Model.GvgOutBattle;
using Duzoru.View.GvgOutBattle;
using Duzoru.View.Item;
using Engine;
using static Duzoru.Model.GvgOutBattle.GvgRewardMstModel;

namespace Duzoru.View.GvgBattle;

/// <summary>What a win and a loss pay at one rank.</summary>
public sealed class GvgBattleRewardRankListPartsView : Component
{
    const int WinsInFirstLine = 2;

    [Authored] Node currentRankBadgeImage = null!, rewardItemParts = null!;
    [Authored] Node winRewardPartsParentOne = null!, winRewardPartsParentSecond = null!, loseRewardPartsParent = null!;

    /// <summary>The cell is empty until its picture has come.</summary>
    public static IEnumerator SetRewardData(GvgRewardItemParts parts, GvgRewardMstModel model) => model.GetObjectData((picture, _) =>
    {
        // Runs when the picture is handed over, so picture, amount and the target of the detail
        // button arrive together.
        parts.SetData(picture, $"×{model.Num.Grouped()}");
        parts.Get<ItemDetailButton>()!.SetData(model.ObjectType, model.ObjectId);
    });

    public void SetCurrentRankingBadge(bool currentRankBool) => currentRankBadgeImage.Active = currentRankBool;

    // These only check what they are given: the cells come from SetData.
    [Spare]
    public void SetWinReward(string? settingImageString, string? settingRewardTextString) =>
        Check(settingImageString, settingRewardTextString);

    [Spare]
    public void SetLoseReward(string? settingImageString, string? settingRewardTextString) =>
        Check(settingImageString, settingRewardTextString);

    public void SetData(IEnumerable<GvgRewardMstModel>? modelList, bool isCurrentRankBadge)
    {
        // A null list adds no cells, but the badge is still set. Cells are added and none removed,
        // so the row should be empty before the call.
        foreach (var reward in modelList ?? [])
        {
            var line = (GvgResult)reward.Result switch
            {
                GvgResult.Win =>
                    winRewardPartsParentOne.Children.Count < WinsInFirstLine ? winRewardPartsParentOne : winRewardPartsParentSecond,
                GvgResult.Lose => loseRewardPartsParent,
                _ => null,
            };
            // A result that is neither a win nor a loss gets no cell.
            if (line != null) Run(SetRewardData(rewardItemParts.Copy(line).Get<GvgRewardItemParts>()!, reward));
        }
        SetCurrentRankingBadge(isCurrentRankBadge);
    }

    /// <summary>
    /// Logs one error at most: a missing image hides a missing text.
    /// </summary>
    static void Check(string? image, string? words)
    {
        if (image == null) Log.Error("画像が存在しない");
        else if (words == null) Log.Error("値が存在しない");
    }
}
