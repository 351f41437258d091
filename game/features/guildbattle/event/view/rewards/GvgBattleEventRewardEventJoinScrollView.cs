/*
 * Shows what the battles of the box event pay, from one list of rows that holds two kinds of
 * reward told apart by rewardType. Initialize starts a routine for the rewards for entering, which
 * need pictures looked up, and hands the win and lose rewards to their view without waiting for
 * it.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What each battle of the box event pays.</summary>
public sealed class GvgBattleEventRewardEventJoinScrollView : GvgBattleEventRewardScrollViewBase
{
    public enum RewardType { VictoryOrDefeat = 1, JoinReward = 3 }

    [Authored] GvgBattleEventRewardItemParts rewardParts = null!;
    [Authored] Node joinRewardListTransform = null!;
    [Authored] GvgBattleEventRewardRankPartsView battleRewardParts = null!;

    public void Initialize(List<GvgWarMootEventParticipationRewardListRecord> rows)
    {
        Pictures.RunWithScene(SetJoinReward(rows));
        SetBattleReward(rows);
    }

    public IEnumerator SetJoinReward(List<GvgWarMootEventParticipationRewardListRecord> rows)
    {
        // The filter is lazy and is read only when the routine runs, so the rows must not be
        // changed before then.
        var forEntering = rows.Where(static row => row.rewardType == (int)RewardType.JoinReward)
            .Select(static row => new Reward(row.objectType, row.objectId, row.num));
        return rewardParts.Lay(joinRewardListTransform, forEntering, "×", GetItemData);
    }

    public void SetBattleReward(List<GvgWarMootEventParticipationRewardListRecord> rows) =>
        rows.FindAll(static row => row.rewardType == (int)RewardType.VictoryOrDefeat).ForEach(battleRewardParts.SetData);
}
