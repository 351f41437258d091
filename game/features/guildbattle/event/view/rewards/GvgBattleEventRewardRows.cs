/*
 * Holds the parts that make up a reward row: one for a range of places, one for the outcome of a
 * battle, and one that adds a rank badge to the latter. The ranking part lays its rewards under a
 * single parent. The outcome parts go through Add, which chooses the win or the lose parent, makes
 * an item there and starts its picture load.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.Common;
using Duzoru.Model.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What the guilds between two places get.</summary>
public sealed class GvgBattleEventRewardPartsView : Component
{
    [Authored] Text title = null!;
    [Authored] Node currentRankBadgeImage = null!;
    [Authored] Node rewardPartsParent = null!;
    [Authored] GvgBattleEventRewardItemParts rewardItemParts = null!;

    public void Show(int from, int to, GvgEventRewardList[]? rewards, int ownRank, bool isHideRankingView)
    {
        // A single place is written once, as in "3位", and a range with both ends, as in "4〜10位".
        // Null rewards are laid out as an empty list.
        SetData(from == to ? from.Grouped() : $"{from.Grouped()}〜{to.Grouped()}", [.. rewards ?? []]);
        SetCurrentRankBadge(from, to, ownRank, isHideRankingView);
    }

    public void SetData(string rankText, List<GvgEventRewardList> rewards)
    {
        title.Content = rankText + "位";
        // The whole list goes to one parent, and the item parts spread it there, so the number of
        // rewards isn't tied to a number of rows.
        rewardItemParts.Lay(rewardPartsParent, rewards.Select(static one => new Reward(one.objectType, one.objectId, one.num)), "× ",
            GvgBattleEventRewardScrollViewBase.GetItemData, spreads: true);
    }

    /// <summary>
    /// Both ends count: for places 4 to 10 the badge shows at 4 and at 10. A hidden ranking keeps
    /// it off, since it would give the own place away.
    /// </summary>
    public void SetCurrentRankBadge(int fromRanking, int toRanking, int userEventRanking, bool isHideRankingView) =>
        currentRankBadgeImage.Active = !isHideRankingView && fromRanking <= userEventRanking && userEventRanking <= toRanking;
}

/// <summary>What a win and a loss bring. A draw isn't listed.</summary>
public class GvgBattleEventRewardRankPartsView : Component
{
    [Authored] Node winRewardPartsParent = null!;
    [Authored] Node loseRewardPartsParent = null!;
    [Authored] GvgBattleEventRewardItemParts rewardItemParts = null!;

    /// <summary>
    /// Add returns null for a result that isn't listed, and the single-line setting is then
    /// skipped.
    /// </summary>
    public void SetData(GvgWarMootEventParticipationRewardListRecord record) =>
        Add(record.result, new(record.objectType, record.objectId, record.num))?.SetSingleLine();

    public static IEnumerator SetRewardData(GvgBattleEventRewardItemParts item, Reward reward) =>
        item.Load(reward, "×", GvgBattleEventRewardScrollViewBase.GetObjectData);

    /// <summary>
    /// Checks the result before making anything, so an unlisted one leaves no empty item behind.
    /// The item is returned while its picture may still be loading.
    /// </summary>
    protected GvgBattleEventRewardItemParts? Add(int result, Reward reward)
    {
        var isWin = result == (int)GvgRewardMstModel.GvgResult.Win;
        if (!isWin && result != (int)GvgRewardMstModel.GvgResult.Lose) return null;
        var item = rewardItemParts.Make(isWin ? winRewardPartsParent : loseRewardPartsParent);
        Pictures.RunWithScene(SetRewardData(item, reward));
        return item;
    }
}

/// <summary>The same for the guilds of one rank.</summary>
public sealed class GvgBattleEventRewardRankListPartsView : GvgBattleEventRewardRankPartsView
{
    [Authored] Node currentRankBadgeImage = null!;

    /// <summary>
    /// An overload beside the inherited one for a single record: it adds an item for each win or
    /// loss among the models. It needs a list, as null isn't caught here.
    /// </summary>
    public void SetData(IEnumerable<GvgRewardMstModel> models, bool isCurrentRankBadge, bool isJoinGuild)
    {
        foreach (var model in models) Add(model.Result, model.Reward);
        // The rank comparison is the caller's; here it only counts if the player is in a guild.
        SetCurrentRankingBadge(isJoinGuild && isCurrentRankBadge);
    }

    public void SetCurrentRankingBadge(bool isShown) => currentRankBadgeImage.Active = isShown;
}
