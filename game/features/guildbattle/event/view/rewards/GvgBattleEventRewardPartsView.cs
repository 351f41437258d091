/*
 * Shows the rewards for one range of places, with a badge if the own place lies in it. Show writes
 * the range as a title, passes the rewards to SetData, which deals them out over the fixed rows,
 * and then sets the badge.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What the guilds between two places get.</summary>
public sealed class GvgBattleEventRewardPartsView : Component
{
    const int InARow = 2;

    [Authored] Text title = null!;
    [Authored] Node currentRankBadgeImage = null!;
    [Authored] GvgBattleEventRewardItemParts rewardItemParts = null!;

    /// <summary>Rows of two, of which the last takes whatever is left, and the lines between them.</summary>
    [Authored] Node[] rewardPartsParents = [], borderImages = [];

    public static ItemMstModel? GetItemMst(int itemMstId) => GvgBattleEventRewardScrollViewBase.GetItemMst(itemMstId);

    public static IEnumerator GetItemData(int type, int id, Action<Sprite?, string> callback) =>
        GvgBattleEventRewardScrollViewBase.GetItemData(type, id, callback);

    public void Show(int from, int to, GvgEventRewardList[]? rewards, int ownRank, bool isHideRankingView)
    {
        // Places 1 to 1 give "1位", 2 to 5 give "2〜5位". Missing rewards become an empty list, which
        // hides the rows.
        SetData(from == to ? from.Grouped() : $"{from.Grouped()}〜{to.Grouped()}", [.. rewards ?? []]);
        SetCurrentRankBadge(from, to, ownRank, isHideRankingView);
    }

    public void SetData(string rankText, List<GvgEventRewardList> rewards)
    {
        title.Content = rankText + "位";
        var last = rewardPartsParents.Length - 1;
        foreach (var (index, row) in rewardPartsParents.Index())
        {
            // With two rows and five rewards, row 0 skips none and takes two; row 1 skips two and
            // takes the remaining three.
            var left = rewards.Skip(index * InARow).Select(static one => new Reward(one.objectType, one.objectId, one.num)).ToList();
            row.Active = left.Count > 0;
            if (index > 0) borderImages[index - 1].Active = row.Active;
            Pictures.RunWithScene(rewardItemParts.Lay(row, index < last ? left.Take(InARow) : left, "× ", GetItemData));
        }
    }

    public void SetCurrentRankBadge(int fromRanking, int toRanking, int userEventRanking, bool isHideRankingView) =>
        currentRankBadgeImage.Active = !isHideRankingView && fromRanking <= userEventRanking && userEventRanking <= toRanking;
}
