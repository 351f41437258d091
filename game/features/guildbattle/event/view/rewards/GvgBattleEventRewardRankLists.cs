/*
 * Holds the two lists of rewards by ranking, one for the whole event and one among guilds with the
 * same favourite. Both make one part for each row and give it the own place, from which the part
 * decides on its badge. The second also loads the favourite's face and name plate, or shows a
 * visual when there is none.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.QiraMember;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Rewards by the guild's place in the event.</summary>
public sealed class GvgBattleEventRewardEventRankScrollView : GvgBattleEventRewardScrollViewBase
{
    [Authored] GvgBattleEventRewardPartsView rewardParts = null!;
    [Authored] Node scrollView = null!;

    /// <summary>
    /// The own place goes to every row unchanged; the ranges must not overlap if only one row is to
    /// carry the badge.
    /// </summary>
    public void Initialize(List<GvgBattleEventRewardListRecord> rows, int userEventRanking, bool isHideRankingView) => rows.ForEach(row =>
        rewardParts.Make(scrollView).Show(row.fromRanking, row.toRanking, row.rewardList, userEventRanking, isHideRankingView));
}

/// <summary>Rewards by the guild's place among those with the same favourite.</summary>
public sealed class GvgBattleEventRewardOshimenRankScrollView : GvgBattleEventRewardScrollViewBase
{
    [Authored] GvgBattleEventRewardPartsView rewardParts = null!;
    [Authored] Node scrollView = null!;
    [Authored] Node noDataVisual = null!;
    [Authored] Image memberImage = null!;
    [Authored] Image memberNameImage = null!;

    public void Initialize(QiraMemberMstModel? member, List<GuildFavoriteMemberRewardListRecord> rows, int guildFavoriteMemberRanking,
        bool isHideRankingView)
    {
        // Only the pictures depend on the member. The reward rows below are made in either case.
        if (member == null) SetNoData();
        else
        {
            Pictures.RunWithScene(SetMemberImage(member));
            Pictures.RunWithScene(SetMemberNameImage(member));
        }
        foreach (var row in rows)
            rewardParts.Make(scrollView).Show(row.fromRanking, row.toRanking, row.rewardList,
                guildFavoriteMemberRanking, isHideRankingView);
    }

    public IEnumerator SetMemberImage(QiraMemberMstModel member) => memberImage.LoadFace(member.QiraMemberMstId);
    public IEnumerator SetMemberNameImage(QiraMemberMstModel member) => memberNameImage.LoadNamePlate(member.QiraMemberMstId);
    /// <summary>
    /// Only switches the visual on; nothing in this class switches it off again.
    /// </summary>
    public void SetNoData() => noDataVisual.Active = true;
}
