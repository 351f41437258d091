/*
 * Declares the callbacks through which ranking views report visits and choices of mode, period and
 * band to a controller.
 */
using Duzoru.Config.Guild;
using Duzoru.Config.Ranking;
using Duzoru.View.Common;

namespace Duzoru.EventHandler.Ranking;

/// <summary>
/// The scene name may be null or empty; RankingTopController then does nothing.
/// </summary>
public interface IRankingVisitEventHandler { void OnVisitRanking(string? transitionSceneName, int objectId); }
public interface IRankingGuildDetailEventHandler { void OnVisitGuild(int guildDataId); }
public interface IRankingGuildMasterEventHandler { void OnVisitProfile(int targetUserId); }

public interface IGuildRankingButtonEventHandler
{
    void OnGuildRankingModeButton(RankingConfig.GuildRankingMode guildRankingMode);
    void OnGuildRankingTypeButton(RankingConfig.GuildRankingPeriodType guildRankingPeriodType, PopupView? popupView);
    void OnGuildRankButton(GuildRankType guildRank, PopupView? popupView);
}

public interface IQuestRankingEventEventHandler
{
    /// <summary>
    /// The id may also be OwnRank (0) or Beyond (-1) of QuestEventRankingController, which belong
    /// to no band record.
    /// </summary>
    void OnChangeFilter(PopupView popupView, int rankingEventMstId);
    void OnVisitProfile(int targetUserId);
}
