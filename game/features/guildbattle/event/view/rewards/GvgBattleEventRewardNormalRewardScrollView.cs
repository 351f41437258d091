/*
 * Fills the list of ordinary guild battle rewards: those for taking part, those for destruction,
 * and those for a win or a loss at each guild rank. The first two go through Lay into their own
 * grids as coroutines, while the third is handed to the parts already placed for the ranks.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Model.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What guild battles pay in any week.</summary>
public sealed class GvgBattleEventRewardNormalRewardScrollView : GvgBattleEventRewardScrollViewBase
{
    /// <summary>
    /// Stands in for the rank of a player without a guild; SetBattleReward then shows no badge.
    /// </summary>
    public const int NoGuild = -1;

    [Authored] GvgBattleEventRewardItemParts rewardParts = null!;
    [Authored] Node joinRewardListTransform = null!;
    [Authored] Node goddessRewardTransform = null!;

    /// <summary>From rank S down to E.</summary>
    [Authored] GvgBattleEventRewardRankListPartsView[] battleRewardPartsList = [];

    public void Initialize(int guildRank, Dictionary<GvgRewardMstModelRepository.Rank, IEnumerable<GvgRewardMstModel>> battleReward,
        IEnumerable<GvgRewardMstModel> participationReward, IEnumerable<GvgRewardMstModel> destructionReward)
    {
        Pictures.RunWithScene(SetJoinReward(participationReward));
        Pictures.RunWithScene(SetStatueReward(destructionReward));
        SetBattleReward(battleReward, guildRank);
    }

    public IEnumerator SetJoinReward(IEnumerable<GvgRewardMstModel> participationReward) =>
        Lay(joinRewardListTransform, participationReward);

    public IEnumerator SetStatueReward(IEnumerable<GvgRewardMstModel> destructionReward) =>
        Lay(goddessRewardTransform, destructionReward);

    public void SetBattleReward(Dictionary<GvgRewardMstModelRepository.Rank, IEnumerable<GvgRewardMstModel>> battleReward, int guildRank)
    {
        // The parts run from the highest rank down, so the rank's value counts from the end. With
        // six parts, value 0 takes index 5 and value 5 takes index 0. The array needs a part for
        // every rank in the dictionary.
        foreach (var (rank, rewards) in battleReward)
            battleRewardPartsList[^((int)rank + 1)].SetData(rewards, (int)rank == guildRank, guildRank != NoGuild);
    }

    IEnumerator Lay(Node grid, IEnumerable<GvgRewardMstModel> rows) =>
        rewardParts.Lay(grid, rows.Select(static row => row.Reward), "×", GetObjectData);
}
