using System.Collections;
using Duzoru.Data.QuestMenu;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Banner;
using Duzoru.Model.Item;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.QuestMenu;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

/// <summary>The areas that are there for a time, in three tabs: events, practice hours, and what keys open.</summary>
public sealed partial class QuestMenuEventQuestController : QuestSceneController, IQuestMenuEventQuestBannerEventHandler,
    IQuestMenuEventCategoryTabEventHandler
{
    /// <param name="selectType">The tab to show.</param>
    public sealed record InitialData(int selectType) : BaseInitialData;

    EventAreas areas = null!;
    QuestMenuEventScrollType? shownPane;
    GetEventQuestRes? getEventQuestRes;
    Routine? effectRemainTimePollingCoroutine;
    bool isTap;

    [Authored] QuestMenuEventTabButton[] tabs = [];
    [Authored] QuestMenuEventScrollType[] scrollViewList = [];
    [Authored] QuestMenuEventBannerView bannerButtonPrefab = null!;
    [Authored] Node noDataTitle = null!;

    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData { selectType: var tab } && Enum.IsDefined((QuestEventTabType)tab)) KeepTab((QuestEventTabType)tab);
    }

    public override void OnTransitionSceneBackStart() => GoBack();

    public void OnSelectEventQuestDetailButton(int announceMstId) => ShowAnnouncement(announceMstId);

    public void OnClickCategoryTab(QuestEventTabType selectType)
    {
        if (!isTap) return;
        isTap = false;
        UpdateContentStatus(selectType);
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.QuestMenuTop);

    protected override void OnStarted() => Run(Begin());

    static void KeepTab(QuestEventTabType tab) => Kvs.Instance.SetData(new QuestMenuTabValue { type = tab });

    IEnumerator Begin()
    {
        List<ItemModel>? stock = null;
        yield return SetStage();
        yield return QuestOutBattleApi.GetEventQuest(answer => getEventQuestRes = answer, GiveUp);
        if (getEventQuestRes != null) yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(all => stock = all, GiveUp);
        if (stock != null) yield return BannerDataModelRepository.Instance.GetQuestBannerDataModelList(all => areas = new(all), GiveUp);
        if (areas == null) yield break;

        yield return LoadOpenItemSprite();
        isTap = true;
        UpdateContentStatus((Kvs.Instance.GetDataSync<QuestMenuTabValue>() ?? new()).type);
        StartTransitionInAnimation();
    }

    void UpdateContentStatus(QuestEventTabType selectType)
    {
        KeepTab(selectType);
        foreach (var tab in tabs) tab.SetChosen(tab.GetQuestEventTabType() == selectType);
        foreach (var pane in scrollViewList) pane.Node.Active = pane.GetQuestEventScrollType() == selectType;
        shownPane = Array.Find(scrollViewList, static pane => pane.Node.Active);
        if (shownPane != null) CreateEventQuestBannerList(shownPane);
    }

    void CreateEventQuestBannerList(QuestMenuEventScrollType pane) => pane.List.Refill(() =>
    {
        CheckQuestBannerTypeViewList(pane, pane.GetQuestEventScrollType());
        StopEffectRemainTimePolling();
        StartEffectRemainTimePolling();
    }, () => isTap = true);

    /// <summary>A tab keeps the banners that it got when it was first shown.</summary>
    void CheckQuestBannerTypeViewList(QuestMenuEventScrollType pane, QuestEventTabType tab)
    {
        if (pane.Banners.Count == 0)
            pane.Banners.AddRange(areas.Of(tab).Select(banner => CreateEventQuestBannerObject(pane, banner)));
        noDataTitle.Active = tab == QuestEventTabType.EventQuest && pane.Banners.Count == 0;
    }

    QuestMenuEventBannerView CreateEventQuestBannerObject(QuestMenuEventScrollType pane, BannerDataModel banner)
    {
        var (area, view) = (banner.ObjectId, pane.List.Add(bannerButtonPrefab, $"{banner.ObjectId:d3}ButtonBanner"));
        view.Setup(UserModelRepository.Instance.GetOwn()!, banner, EventAreas.LockOf(area) != null,
            QuestEventMstModelRepository.Instance.GetByQuestAreaMstId(area), getEventQuestRes!, openItemSprite,
            isEndEventQuest: pane.GetQuestEventScrollType() == QuestEventTabType.EventQuest && EventAreas.HasEnded(area));
        return view;
    }

    void StartEffectRemainTimePolling() => effectRemainTimePollingCoroutine = Run(EffectRemainTimePolling());
    void StopEffectRemainTimePolling() => effectRemainTimePollingCoroutine?.Stop();

    IEnumerator EffectRemainTimePolling()
    {
        while (true)
        {
            UpdateBannerStatus();
            yield return Wait.Seconds(1);
        }
    }

    void UpdateBannerStatus()
    {
        foreach (var view in shownPane?.Banners ?? [])
        {
            var (state, keys) = (areas.StateOf(view.QuestAreaMstId), EventAreas.LockOf(view.QuestAreaMstId));
            var limit = state.SecondsLeft is { } seconds ? $"あと{QuestMenuMiscUtil.SecondToString(seconds)}" : "";
            view.UpdateStatus(state.IsOpen, limit, keys != null, state.IsOpenedByKey, keys == null
                ? 0 : Key(keys).Held, keys?.RequiredNum ?? 0);
        }
    }
}
