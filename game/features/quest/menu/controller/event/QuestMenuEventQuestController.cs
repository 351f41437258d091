/*
 * Loads the areas and switches between their tabs. Begin sets the stage, waits for Initialize to
 * fetch openings, items and banners in turn, and then starts the transition. UpdateContentStatus
 * shows a tab: it stores the choice, marks the buttons, activates the pane and runs the coroutine
 * that fills it and restarts the polling. A tap on a tab clears isTap, and the coroutine sets it
 * again once the list has entered, so taps in between are dropped.
 */
using System.Collections;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Banner;
using Duzoru.Model.Item;
using Duzoru.Model.QuestOutBattle;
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

    /// <summary>
    /// Null until the banner list has arrived. Initialize takes a null after the request as its
    /// failure, and isTap keeps the tabs from being tapped before that.
    /// </summary>
    EventAreas areas = null!;
    QuestMenuEventScrollType? shownPane;
    GetEventQuestRes? getEventQuestRes;
    bool isTap;

    [Authored] QuestMenuEventTabButton[] tabs = [];
    [Authored] QuestMenuEventScrollType[] scrollViewList = [];

    /// <summary>
    /// Begin starts the transition itself after the loading, also when Initialize has ended early.
    /// </summary>
    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        // The tab is only stored here; Initialize reads it back at its end. A number that is no
        // tab is ignored, and the tab stored last is shown.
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
        yield return SetStage();
        yield return Initialize();
        StartTransitionInAnimation();
    }

    IEnumerator Initialize()
    {
        List<OpenItemQuestListModel>? opened = null;
        List<ItemModel>? stock = null;
        yield return GetOpenItemQuestList(running => opened = running);
        if (opened == null) yield break;
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(all => stock = all, GiveUp);
        if (stock == null) yield break;
        // Openings are handed over as areas is made, which is why they are fetched first.
        yield return BannerDataModelRepository.Instance.GetQuestBannerDataModelList(all => areas = new(all) { Openings = opened }, GiveUp);
        if (areas == null) yield break;

        openItemCountParts.Active = areas.FirstLock != null;
        // Awaited before the first tab is shown, because banners are given openItemSprite when
        // they are made. Without a lock the sprite stays null and the count is hidden.
        if (areas.FirstLock is { } keys) yield return LoadOpenItemSprite(keys.ItemMstId);
        isTap = true;
        UpdateContentStatus((Kvs.Instance.GetDataSync<QuestMenuTabValue>() ?? new()).type);
    }

    void UpdateContentStatus(QuestEventTabType selectType)
    {
        KeepTab(selectType);
        foreach (var tab in tabs) tab.SetChosen(tab.GetQuestEventTabType() == selectType);
        foreach (var pane in scrollViewList) pane.Node.Active = pane.GetQuestEventScrollType() == selectType;
        // Looks for the pane just activated, so it must follow the loop above. If no pane has this
        // type, shownPane is null and the polling has nothing to update.
        shownPane = Array.Find(scrollViewList, static pane => pane.Node.Active);
        if (shownPane?.Get<ScrollView>() is { } list) Run(CreateEventQuestBannerList(list, list.Content, selectType));
    }

    IEnumerator CreateEventQuestBannerList(ScrollView scrollView, Node bannerParent, QuestEventTabType type)
    {
        yield return scrollView.Get<QuestMenuEventScrollType>()!.List.Enter(() =>
        {
            CheckQuestBannerTypeViewList(bannerParent, type);
            // Stopping first keeps it to a single loop; starting anew updates the new pane without
            // waiting for the old loop's second to pass.
            StopEffectRemainTimePolling();
            StartEffectRemainTimePolling();
        });
        isTap = true;
    }
}
