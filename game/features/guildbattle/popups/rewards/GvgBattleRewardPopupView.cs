/*
 * Fills a popup with the rewards for taking part, for the statue and for each rank. Show stores
 * the data, and the callback of base.Show fills the three parts before it runs the caller's
 * action. The first two get copies of rewardItemParts, while each rank row builds its own cells.
 */
using Duzoru.Model.GvgOutBattle;
using Duzoru.View.Common;
using Duzoru.View.GvgOutBattle;
using Engine;
using Rank = Duzoru.Model.GvgOutBattle.GvgRewardMstModelRepository.Rank;

namespace Duzoru.View.GvgBattle;

/// <summary>"GvgRewardPopup": what a battle pays. Its scene needs a <see cref="RewardDetailExtension"/>.</summary>
public sealed class GvgBattleRewardPopupView : PopupView
{
    public sealed record InitialData(Dictionary<Rank, IEnumerable<GvgRewardMstModel>> battleReward,
        IEnumerable<GvgRewardMstModel> destructionReward, IEnumerable<GvgRewardMstModel> participationReward, int myRank);

    [Authored] Node rewardItemParts = null!, joinRewardListTransform = null!, goddessRewardTransform = null!;

    /// <summary>The highest rank first.</summary>
    [Authored] GvgBattleRewardRankListPartsView[] battleRewardPartsList = [];

    InitialData initialData = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData rewards) return;
        // Has to be set before base.Show, whose callback reads it.
        initialData = rewards;
        base.Show(container, data, () =>
        {
            SetJoinReward();
            SetStatueReward();
            SetBattleReward();
            action?.Invoke();
        });
    }

    void SetJoinReward() => Fill(joinRewardListTransform, initialData.participationReward);
    void SetStatueReward() => Fill(goddessRewardTransform, initialData.destructionReward);

    void SetBattleReward()
    {
        // The rows begin with the highest rank but the numbers with the lowest, hence the
        // reversal: of three rows the last is rank 0 and the first rank 2. myRank counts the same
        // way. A rank without an entry passes null, which leaves its row without new cells.
        foreach (var (rank, row) in Enumerable.Reverse(battleRewardPartsList).Index())
            row.SetData(initialData.battleReward.GetValueOrDefault((Rank)rank), rank == initialData.myRank);
    }

    void Fill(Node line, IEnumerable<GvgRewardMstModel> rewards)
    {
        // Each cell is placed at once and loads in a routine of its own, so a slow picture changes
        // neither the order nor the other cells.
        foreach (var reward in rewards)
            Run(GvgBattleRewardRankListPartsView.SetRewardData(rewardItemParts.Copy(line).Get<GvgRewardItemParts>()!, reward));
    }
}
