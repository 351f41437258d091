/*
 * Brings the reward popup its contents. The repository asks the API, the factory turns the answer
 * into a model, and the callback gets that model; a failure goes to onError instead, and the
 * callback isn't run.
 */
using Duzoru.Data.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Zephan;

namespace Duzoru.Model.GvgBattleEvent;

/// <summary>What the event pays, in the server's order. Nothing of it is kept between two looks.</summary>
public sealed class GvgBattleEventRewardModel(GvgBattleEventRewardListRecord[]? gvgBattleEventRewardListRecord,
    GuildFavoriteMemberRewardListRecord[]? guildFavoriteMemberRewardList,
        GvgBattleEventParticipationRewardListRecord[]? participationRewardList,
    GvgWarMootEventParticipationRewardListRecord[]? eventParticipationRewardList, GvgBattleEventUserRewardStatusInfo userRewardStatusInfo,
    int eventType, DateTime rewardTime, bool isHideRankingView)
{
    /// <summary>
    /// Each read builds a new list, so adding or removing entries leaves the model alone, though
    /// the records themselves are shared. A null array reads as an empty list.
    /// </summary>
    public List<GvgBattleEventRewardListRecord> GvgBattleEventRewardListRecord => [.. gvgBattleEventRewardListRecord ?? []];
    public List<GuildFavoriteMemberRewardListRecord> GuildFavoriteMemberRewardList => [.. guildFavoriteMemberRewardList ?? []];
    /// <summary>
    /// Unlike the two lists above, null stays null here and in the next one, so a reader must check
    /// for it and can tell a list that wasn't sent from an empty one.
    /// </summary>
    public List<GvgBattleEventParticipationRewardListRecord>? ParticipationRewardList => participationRewardList?.ToList();
    public List<GvgWarMootEventParticipationRewardListRecord>? EventParticipationRewardList => eventParticipationRewardList?.ToList();
    public GvgBattleEventUserRewardStatusInfo UserRewardStatusInfo => userRewardStatusInfo;
    public int EventType => eventType;
    public DateTime RewardTime => rewardTime;
    public bool IsHideRankingView => isHideRankingView;
}

public sealed class GvgBattleEventRewardModelFactory : ZephanSingleton<GvgBattleEventRewardModelFactory>
{
    /// <summary>
    /// A missing userRewardStatusInfo becomes a new one, with rankings and participationNum of 0
    /// and no guildData, so readers of the model needn't check it for null.
    /// </summary>
    public GvgBattleEventRewardModel Create(GvgBattleEventApi.GetRewardListRes res) => new(res.eventRewardList,
        res.guildFavoriteMemberRewardList, res.participationRewardList, res.eventParticipationRewardList,
        res.userRewardStatusInfo ?? new(), res.eventType, res.rewardTime, res.isHideRankingView);
}

public sealed class GvgBattleEventRewardModelRepository : ZephanSingleton<GvgBattleEventRewardModelRepository>
{
    public void GetGvgBattleEventRewardList(Action<GvgBattleEventRewardModel> callback, Errors? onError) =>
        GvgBattleEventApi.GetRewardList(answer => callback(GvgBattleEventRewardModelFactory.Instance.Create(answer)), onError);
}
