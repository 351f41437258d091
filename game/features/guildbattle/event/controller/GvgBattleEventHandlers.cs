/*
 * Declares what the event's buttons call, in small interfaces, so that a view needs to know only
 * the one for its own button. GvgBattleEventGuideExtension answers for rewards, instructions and
 * reward tabs, and GvgBattleEventTopController for ranking, history, report, awarding, details,
 * graduation and the guild box.
 */
using Duzoru.View.GvgBattleEvent;

namespace Duzoru.EventHandler.GvgBattleEvent;

public interface IGvgBattleEventRewardButtonEventHandler
{
    void ShowRewardPopup();
}

public interface IGvgBattleEventShowAwardingButtonEventHandler
{
    void OnClickShowAwardingButton();
}

public interface IGvgBattleEventTapSkipButtonEventHandler
{
    void OnSkipAnimation();
}

public interface IGvgBattleEventDetailButtonEventHandler
{
    void OnClickDetailButton();
}

public interface IGvgBattleEventGraduatedInfoButtonEventHandler
{
    void OnShowGraduatedInfoPopup();
}

public interface IGvgBattleEventGuildBoxGachaEventButtonEventHandler
{
    void OnClickTransitionGuildBoxGachaEventButton();
}

public interface IGvgBattleEventHistoryButtonEventHandler
{
    void OnClickHistoryButton();
}

public interface IGvgBattleEventReportButtonEventHandler
{
    void OnClickReportButton();
}

public interface IGvgBattleEventHowToPlayButtonEventHandler
{
    void ShowHowToPlayPopup();
    /// <summary>
    /// Comes after ShowHowToPlayPopup, whose answer holds the pages that contentId counts.
    /// </summary>
    void ShowHowToPlayDetailPopup(int contentId);
}

public interface IGvgBattleEventRankingButtonEventHandler
{
    /// <summary>
    /// The ranking screen takes a kind above 0 as given, and looks up the stored one for 0.
    /// </summary>
    void OnClickRankingButton(int gvgWarmootEventType);
}

public interface IGvgBattleEventCategoryTabEventHandler
{
    void OnClickCategoryTab(GvgEventRewardTabViewType tabCategory, GvgBattleEventRewardPopupView view);
}
