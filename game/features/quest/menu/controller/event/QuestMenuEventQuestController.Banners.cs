/*
 * Fills a tab's pane with banners and keeps those of the shown pane up to date once a second.
 * CheckQuestBannerTypeViewList builds only into an empty parent, so a tab that is shown again
 * keeps its banners, and DestroyQuestBannerObject is how a rebuild is brought about. The polling
 * loop reads shownPane and areas afresh on each round, so it follows a change of tab or of
 * openings without being told.
 */
using System.Collections;
using Duzoru.Model.Banner;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.QuestMenu;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.Controller.QuestMenu;

// The banners of a tab: made when it is first shown, and kept up with the clock while it is.
public sealed partial class QuestMenuEventQuestController
{
    Routine? effectRemainTimePollingCoroutine;

    [Authored] QuestMenuEventBannerView bannerButtonPrefab = null!;
    [Authored] Node noDataTitle = null!;

    static string SecondToString(int second) => QuestMenuMiscUtil.SecondToString(second);

    static void DestroyQuestBannerObject(Node bannerParent)
    {
        // The array is a snapshot, so destroying a banner can't disturb the walk through Children.
        foreach (var banner in bannerParent.Children.ToArray()) banner.DestroyNow();
    }

    void CheckQuestBannerTypeViewList(Node bannerParent, QuestEventTabType type)
    {
        var isEvents = type == QuestEventTabType.EventQuest;
        if (bannerParent.Children.Count == 0)
        {
            if (isEvents) AddQuestEventBannerList(areas.Of(type), bannerParent, EventAreas.Ended());
            else AddQuestLimitedTimeQuestBannerList(areas.Of(type), bannerParent);
        }
        // Only the event tab announces that it is empty; on the other two the title is switched
        // off even with no banners.
        noDataTitle.Active = isEvents && bannerParent.Children.Count == 0;
    }

    /// <summary>Banners are named after their areas.</summary>
    void AddQuestEventBannerList(IEnumerable<BannerDataModel> banners, Node bannerParent, List<int> endedAreaIds)
    {
        foreach (var banner in banners)
            CreateEventQuestBannerObject(banner.ObjectId, banner, bannerParent, endedAreaIds.Contains(banner.ObjectId));
    }

    /// <summary>Practice hours and key quests come again, so none of them is marked as ended.</summary>
    void AddQuestLimitedTimeQuestBannerList(IEnumerable<BannerDataModel> banners, Node bannerParent) =>
        AddQuestEventBannerList(banners, bannerParent, endedAreaIds: []);

    QuestMenuEventBannerView CreateEventQuestBannerObject(int index, BannerDataModel banner, Node parent, bool isEndEventQuest)
    {
        var view = bannerButtonPrefab.Node.Copy(parent).Get<QuestMenuEventBannerView>()!;
        // Area 7 becomes "007ButtonBanner"; an id of four digits keeps them all.
        view.Node.Name = $"{index:d3}ButtonBanner";
        var needsKeys = EventAreas.LockOf(banner.ObjectId) != null;
        var running = QuestEventMstModelRepository.Instance.GetByQuestAreaMstId(banner.ObjectId);
        view.Setup(UserModelRepository.Instance.GetOwn()!, banner, needsKeys, running, getEventQuestRes!, openItemSprite, isEndEventQuest);
        return view;
    }

    /// <summary>
    /// Overwrites the field without stopping the routine in it, so StopEffectRemainTimePolling has
    /// to come first, or two loops would run.
    /// </summary>
    void StartEffectRemainTimePolling() => effectRemainTimePollingCoroutine = Run(EffectRemainTimePolling());
    void StopEffectRemainTimePolling() => effectRemainTimePollingCoroutine?.Stop();

    IEnumerator EffectRemainTimePolling()
    {
        while (true)
        {
            // With no pane shown the round does nothing and the loop goes on. The update comes
            // before the wait, so banners needn't stand a second without a status.
            foreach (var view in shownPane?.Banners ?? []) UpdateBannerStatus(view, ServerTime.Now);
            yield return Wait.Seconds(1);
        }
    }

    void UpdateBannerStatus(QuestMenuEventBannerView view, DateTime nowTime)
    {
        var state = areas.StateOf(view.QuestAreaMstId, nowTime);
        var keys = EventAreas.LockOf(view.QuestAreaMstId);
        var limit = state.SecondsLeft is { } seconds ? $"あと{SecondToString(seconds)}" : "";
        // An area without a lock reports 0 of 0 keys. Held is read again on each round, so a
        // changed stock reaches the banners with the next one.
        var (held, required) = keys == null ? (0, 0) : (Key(keys.ItemMstId).Held, keys.RequiredNum);
        view.UpdateStatus(state.IsOpen, limit, keys != null, state.IsOpenedByKey, held, required);
    }
}
