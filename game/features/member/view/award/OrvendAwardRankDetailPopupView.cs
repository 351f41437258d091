/*
 * Opens a popup with the player's place on the graph and the time of the count, or a fixed text
 * when there is no such time.
 */
using Duzoru.Model.OrvendAward;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;
using static Duzoru.Config.OrvendAward.OrvendAwardConfig;

namespace Duzoru.View.OrvendAward;

/// <summary>The player's rank in the running award, as of its last count.</summary>
public sealed class OrvendAwardRankDetailPopupView : PopupView
{
    public sealed record InitData(string orvendAwardName, OrvendTopModel orvendTopModel);

    [Authored] Text orvendAwardNameText = null!, lastUpdateText = null!;
    [Authored] OrvendAwardRankGraph graph = null!;
    [Authored] Node calculatingBadge = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData(var name, var award)) return;
        // A default time and an infinite one are both treated as no count yet.
        var isCounted = award.AggregateTime != default && !DateUtil.IsInfinite(award.AggregateTime);
        orvendAwardNameText.Content = name;
        lastUpdateText.Content = isCounted ? RankDetailLastUpdateFormat.Filled(award.AggregateTime) : RankDetailLastUpdateText;
        calculatingBadge.Active = award.IsCalculating;
        graph.Show(award.Rank, award.JoinNum);
        base.Show(container, data, action);
    }

    /// <summary>
    /// The graph ignores a lowestRank of 0, and gives ranks beyond 10 as a percentage rounded up:
    /// 25 of 200 is (2500 + 199) / 200 = 13.
    /// </summary>
    public void UpdateRankText(int rank, int lowestRank) => graph.UpdateRankText(rank, lowestRank);
}
