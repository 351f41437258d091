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
    [Authored] Text title = null!;
    [Authored] Node currentRankBadgeImage = null!;
    [Authored] Node rewardPartsParent = null!;
    [Authored] GvgBattleEventRewardItemParts rewardItemParts = null!;

    public static ItemMstModel? GetItemMst(int itemMstId) => GvgBattleEventRewardScrollViewBase.GetItemMst(itemMstId);

    public static IEnumerator GetItemData(int type, int id, Action<Sprite?, string> callback) =>
        GvgBattleEventRewardScrollViewBase.GetItemData(type, id, callback);

    public void Show(int from, int to, GvgEventRewardList[]? rewards, int ownRank, bool isHideRankingView)
    {
        SetData(from == to ? from.Grouped() : $"{from.Grouped()}〜{to.Grouped()}", [.. rewards ?? []]);
        SetCurrentRankBadge(from, to, ownRank, isHideRankingView);
    }

    public void SetData(string rankText, List<GvgEventRewardList> rewards)
    {
        title.Content = rankText + "位";
        var all = rewards.Select(static one => new Reward(one.objectType, one.objectId, one.num));
        Pictures.RunWithScene(rewardItemParts.Lay(rewardPartsParent, all, "× ", GetItemData));
    }

    public void SetCurrentRankBadge(int fromRanking, int toRanking, int userEventRanking, bool isHideRankingView) =>
        currentRankBadgeImage.Active = !isHideRankingView && fromRanking <= userEventRanking && userEventRanking <= toRanking;
}
