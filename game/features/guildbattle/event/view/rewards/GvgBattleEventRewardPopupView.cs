/*
 * Runs the reward popup: Show keeps the data, sets up the tabs and texts, and opens on the event
 * rank list. ChangeContents shows the list whose category matches the chosen tab and has Fill load
 * it if that hasn't happened yet. Fill picks the data by the list's type, so the stored data must
 * be in place before any tab is chosen.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Model.GvgOutBattle;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>
/// The tabs and lists carry these values as their category; a tab reaches its list by having the
/// same one.
/// </summary>
public enum GvgEventRewardTabViewType { EventRank = 1, OshimenRank = 2, JoinNumReward = 3, EventJoin = 4, NormalReward = 5 }

/// <summary>What the event pays, in five lists. Each is filled when it is first chosen.</summary>
public sealed class GvgBattleEventRewardPopupView : PopupView
{
    public sealed record InitialData(List<GvgBattleEventRewardListRecord> gvgBattleEventRewardList,
        List<GuildFavoriteMemberRewardListRecord> guildFavoriteMemberRewardList,
        List<GvgBattleEventParticipationRewardListRecord>? participationRewardList,
        List<GvgWarMootEventParticipationRewardListRecord>? eventParticipationRewardList,
        GvgBattleEventUserRewardStatusInfo userRewardStatusInfo, int eventType, DateTime rewardTime, bool isHideRankingView);

    const string EventDistributionText = "※イベント順位報酬は", OshimenDistributionText = "※推しメン内順位報酬は";

    InitialData rewards = null!;

    [Authored] List<GvgBattleEventRewardTabViewBase> tabViewList = [];
    [Authored] List<GvgBattleEventRewardScrollViewBase> scrollViewList = [];
    [Authored] Text eventTimeDistributionText = null!;
    [Authored] Text oshimenTimeDistributionText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call before anything is set and before the base shows the
        // popup.
        if (data is not InitialData given) return;
        rewards = given;
        tabViewList.ForEach(tab => tab.Setup(given.eventType));
        var when = GvgBattleEventConfig.GetEventTimeDistributionText(given.rewardTime);
        eventTimeDistributionText.Content = EventDistributionText + when;
        oshimenTimeDistributionText.Content = OshimenDistributionText + when;
        // Comes after the data is stored, because filling the first list reads it.
        ChangeContents(GvgEventRewardTabViewType.EventRank);
        base.Show(container, data, action);
    }

    public void ChangeContents(GvgEventRewardTabViewType selectedTab)
    {
        foreach (var list in scrollViewList)
        {
            list.Node.Active = list.GetGvgEventRewardTabViewType() == selectedTab;
            // Filling makes new rows under the list, so without the flag every return to a tab
            // would add them again.
            if (!list.Node.Active || list.IsInitialized) continue;
            Fill(list);
            list.IsInitialized = true;
        }
    }

    // the guild is the one of the answer: the stored one may be whichever the player has visited last
    void Fill(GvgBattleEventRewardScrollViewBase list)
    {
        var status = rewards.userRewardStatusInfo;
        var isHidden = rewards.isHideRankingView;
        var master = GvgRewardMstModelRepository.Instance;
        switch (list)
        {
            case GvgBattleEventRewardEventRankScrollView ranks:
                ranks.Initialize(rewards.gvgBattleEventRewardList, status.ranking, isHidden);
                break;
            case GvgBattleEventRewardOshimenRankScrollView fans:
                // Without guild data the look-up is made with 0. If it finds no member, the list
                // shows its no-data visual in place of the portraits.
                var favorite = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(status.guildData?.favoriteQiraMember ?? 0);
                fans.Initialize(favorite, rewards.guildFavoriteMemberRewardList, status.guildFavoriteMemberRanking, isHidden);
                break;
            case GvgBattleEventRewardJoinNumRewardScrollView entered:
                // The answer may lack this list or the one for single battles; an empty list then
                // stands in for it.
                entered.Initialize(rewards.participationRewardList ?? [], status.participationNum);
                break;
            case GvgBattleEventRewardEventJoinScrollView battles:
                battles.Initialize(rewards.eventParticipationRewardList ?? []);
                break;
            case GvgBattleEventRewardNormalRewardScrollView usual:
                // A missing guild becomes NoGuild, which keeps the badge off while the rewards of
                // every rank are still listed.
                usual.Initialize(status.guildData?.guildRank ?? GvgBattleEventRewardNormalRewardScrollView.NoGuild,
                    master.GetResultRewardGroupByRank(), master.GetParticipationReward(), master.GetDestructionReward());
                break;
        }
    }
}
