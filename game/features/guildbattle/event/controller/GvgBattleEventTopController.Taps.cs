/*
 * Answers the buttons of the event's top: most lead to another scene, while history, graduation
 * and details open over this one. They work with the answer the top was built from, and only the
 * history is asked for on the tap. Awarding and graduation repeat what otherwise comes up once,
 * without looking at the stored records.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Controller.Guild;
using Duzoru.Controller.Ranking;
using Duzoru.EventHandler.Guild;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.Model.User;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

public sealed partial class GvgBattleEventTopController : IGvgBattleEventDetailButtonEventHandler, IGvgBattleEventRankingButtonEventHandler,
    IGvgBattleEventHistoryButtonEventHandler, IGvgBattleEventReportButtonEventHandler, IGvgBattleEventShowAwardingButtonEventHandler,
    IGvgBattleEventGraduatedInfoButtonEventHandler, IGvgBattleEventGuildBoxGachaEventButtonEventHandler, IGuildTransitionEventHandler
{
    /// <summary>
    /// Filled with the user's id first and the announcement's second, so the order of the arguments
    /// must match.
    /// </summary>
    const string AnnouncePage = "/web/announce/body?userId={0}&announceMstId={1}&isHideBackButton=1";

    static readonly Popup<GvgBattleEventWarRecordPopup.InitData> WarRecord = new(GvgBattleEventConfig.HistoryPopupName);

    public void OnClickRankingButton(int gvgWarmootEventType) =>
        GoTo(SceneType.GvgBattleEventRanking, new GvgBattleEventRankingController.InitialData(gvgWarmootEventType));

    public void OnClickHistoryButton() => GvgBattleEventApi.GetHistory(answer => Open(WarRecord, new(answer)), OnShowErrorPopup);
    public void OnClickReportButton() => OnTransitionSceneStart(SceneType.GvgBattleEventRealIncentive);
    /// <summary>
    /// The ceremony that starts by itself passes false here.
    /// </summary>
    public void OnClickShowAwardingButton() => ShowAwarding(isNextSceneBattleEventTop: true);
    public void OnShowGraduatedInfoPopup() => GraduatedPopup();
    public void OnClickTransitionGuildBoxGachaEventButton() => OnTransitionSceneStart(SceneType.GuildBoxGachaEvent);
    /// <summary>
    /// The data is that of a guild's top whatever the scene, so sceneType must be one that takes
    /// it.
    /// </summary>
    public void OnClickTransition(int guildDataId, SceneType sceneType) =>
        GoTo(sceneType, new GuildTopController.InitialData(guildDataId));

    public void OnClickDetailButton()
    {
        // Only the first reward's announcement is shown. Without a list, or with an empty one, the
        // tap does nothing.
        if (getTopRes.gvgWarmootRealRewardInfo is not [var reward, ..]) return;
        var page = AnnouncePage.Filled(UserModelRepository.Instance.GetOwn()?.UserId, reward.announceMstId);
        OnShowWebView(CommonWebViewPopupWithTitlePartsName, page, null, "");
    }
}
