/*
 * Declares what the ranking's views call: choosing a type passes its popup along to be closed,
 * while changing the mode has none to close.
 */
using Duzoru.View.Common;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.EventHandler.GvgBattleEvent;

public interface IGvgBattleEventRankingTypeButtonEventHandler
{
    void OnClickGvgBattleEventRankingTypeButton(GuildBattleEventRankingType guildBattleEventRankingType, PopupView popupView);
    void OnClickGvgBattleEventRankingModeButton(GuildBattleEventRankingMode guildBattleEventRankingMode);
}

public interface IGvgBattleEventRankingDetailButtonEventHandler
{
    void OnClickVisitGuild(int guildDataID, bool isDeleted);
}
