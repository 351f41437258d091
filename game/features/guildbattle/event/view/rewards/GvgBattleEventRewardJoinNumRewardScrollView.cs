/*
 * Builds the list of rewards for the number of battles entered. Initialize stores the rows, lets
 * SetData write the count and the next reward above them, then makes a cell for each row and fills
 * it once its picture and name arrive. SetData reads the stored rows, so they must be assigned
 * before it is called.
 */
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Rewards by the number of battles that the player has entered.</summary>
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
        participationRewardList = rows;
        SetData(userParticipationNum);
        foreach (var row in rows)
        {
            var cell = rewardParts.Make(scrollView);
            // The bound is inclusive: after 3 battles the rows for 1, 2 and 3 are stamped and the
            // row for 4 is not.
            var isReached = userParticipationNum >= row.participationNum;
            Pictures.RunWithScene(GetItemData(row.objectType, row.objectId, (picture, name) =>
            {
                // The picture may come after the cell has been destroyed.
                if (cell.IsAlive())
                    cell.SetData(row.participationNum, picture, $"{name}× {row.num.Grouped()}", isReached, row.objectType, row.objectId);
            }));
        }
    }

    /// <summary>The next reward is found by its position: there is a row for every number of battles.</summary>
    public void SetData(int participationNum)
    {
        // With 3 battles entered, index 3 is the fourth row, the reward for the fourth battle.
        // This needs rows in ascending order from 1. An index past the end gives null, and so the
        // text that everything has been obtained.
        battleJoinNumtext.Content = GvgBattleEventTotalPointRewardCell.Times(participationNum);
        nextRewardText.Content = participationRewardList.ElementAtOrDefault(participationNum) is { } next
            ? new Reward(next.objectType, next.objectId).Name
            : GotAllRewardText;
    }
}
