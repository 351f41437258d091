/*
 * Fills the lists of rewards for the number of battles entered, for the battles of the box event
 * and for ordinary guild battles. Each Initialize writes what is known at once and starts the
 * look-up of names and pictures through Pictures.RunWithScene, so those may come in later. Rewards
 * for entering are laid out by GvgBattleEventRewardItemParts.Lay, while battle rewards go straight
 * to the rank views.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.Common;
using Duzoru.Model.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Rewards by the number of battles that she has entered.</summary>
public sealed class GvgBattleEventRewardJoinNumRewardScrollView : GvgBattleEventRewardScrollViewBase
{
    const string GotAllRewardText = "全ての報酬を獲得しました";

    List<GvgBattleEventParticipationRewardListRecord> participationRewardList = [];

    [Authored] GvgBattleEventTotalPointRewardCell rewardParts = null!;
    [Authored] Node scrollView = null!;
    [Authored] Text battleJoinNumtext = null!;
    [Authored] Text nextRewardText = null!;

    public void Initialize(List<GvgBattleEventParticipationRewardListRecord> rows, int userParticipationNum)
    {
        // Stored before SetData is called, since SetData reads the next reward from it.
        participationRewardList = rows;
        SetData(userParticipationNum);
        foreach (var row in rows)
        {
            // The cell is made before its look-up starts, so the cells keep the order of the rows
            // whichever look-up ends first. A reward counts as reached at exactly its number of
            // battles.
            var (cell, isReached) = (rewardParts.Make(scrollView), userParticipationNum >= row.participationNum);
            Pictures.RunWithScene(GetItemData(row.objectType, row.objectId, (picture, name) =>
            {
                // The answer may come after the cell has been destroyed, and is then dropped.
                if (cell.IsAlive())
                    cell.SetData(row.participationNum, picture, $"{name}× {row.num.Grouped()}", isReached, row.objectType, row.objectId);
            }));
        }
    }

    /// <summary>The next reward is found by its position: there is a row for every number of battles.</summary>
    public void SetData(int participationNum)
    {
        battleJoinNumtext.Content = GvgBattleEventTotalPointRewardCell.Times(participationNum);
        // Index 0 is the reward for the first battle, so after 3 battles index 3 gives the one for
        // the fourth. This needs the rows in ascending order. Past the last row the result is null
        // and the closing text is shown.
        nextRewardText.Content = participationRewardList.ElementAtOrDefault(participationNum) is { } next
            ? new Reward(next.objectType, next.objectId).Name
            : GotAllRewardText;
    }
}

/// <summary>What each battle of the box event pays.</summary>
public sealed class GvgBattleEventRewardEventJoinScrollView : GvgBattleEventRewardScrollViewBase
{
    /// <summary>
    /// Compared with the rewardType of the rows; a row with any other number appears in neither
    /// part.
    /// </summary>
    public enum RewardType { VictoryOrDefeat = 1, JoinReward = 3 }

    [Authored] GvgBattleEventRewardItemParts rewardParts = null!;
    [Authored] Node joinRewardListTransform = null!;
    [Authored] GvgBattleEventRewardRankPartsView battleRewardParts = null!;

    public void Initialize(List<GvgWarMootEventParticipationRewardListRecord> rows)
    {
        Pictures.RunWithScene(SetJoinReward(rows));
        SetBattleReward(rows);
    }

    /// <summary>
    /// Returns a routine that makes its items only while it runs, so calling it without running it
    /// shows nothing.
    /// </summary>
    public IEnumerator SetJoinReward(List<GvgWarMootEventParticipationRewardListRecord> rows)
    {
        var forEntering = rows.Where(static row => row.rewardType == (int)RewardType.JoinReward)
            .Select(static row => new Reward(row.objectType, row.objectId, row.num));
        return rewardParts.Lay(joinRewardListTransform, forEntering, "×", GetItemData);
    }

    /// <summary>
    /// One view takes all these rows, one SetData call for each.
    /// </summary>
    public void SetBattleReward(List<GvgWarMootEventParticipationRewardListRecord> rows) =>
        rows.FindAll(static row => row.rewardType == (int)RewardType.VictoryOrDefeat).ForEach(battleRewardParts.SetData);
}

/// <summary>What guild battles pay in any week.</summary>
public sealed class GvgBattleEventRewardNormalRewardScrollView : GvgBattleEventRewardScrollViewBase
{
    /// <summary>
    /// Equal to no rank that can index the list below, so no rank is marked as the own one.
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
        // The two routines are started one after the other, and neither waits for the other's
        // pictures.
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
        // The views run from the highest rank down while the rank numbers run up, hence the index
        // from the end: rank 0 takes ^1, the last view, and rank 2 takes ^3. The flags tell a view
        // whether it is the own rank and whether there is a guild at all.
        foreach (var (rank, rewards) in battleReward)
            battleRewardPartsList[^((int)rank + 1)].SetData(rewards, (int)rank == guildRank, guildRank != NoGuild);
    }

    /// <summary>
    /// Shared by both grids; each call makes its own copies of rewardParts under the grid it is
    /// given.
    /// </summary>
    IEnumerator Lay(Node grid, IEnumerable<GvgRewardMstModel> rows) =>
        rewardParts.Lay(grid, rows.Select(static row => row.Reward), "×", GetObjectData);
}
