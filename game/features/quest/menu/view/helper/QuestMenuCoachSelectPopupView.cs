/*
 * Lets the player choose helpers from a filtered, sorted and paged list. Show takes over the
 * earlier choice and makes one page's worth of panels, which every page then reuses.
 * SortFriendListRecord builds the list from the stored conditions, PageChange shows a part of it,
 * and the panels write ticks straight into the shared list of ids. The setting data gets the
 * choice only through RegisterJoinCoachList, so closing without it leaves the earlier choice
 * alone.
 */
using Duzoru.Config.Coach;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.QuestMenu;

/// <summary>Picks up to four helpers, ten candidates to a page. Who is chosen stays so on whatever page, and behind any filter.</summary>
public sealed class QuestMenuCoachSelectPopupView : PopupView, IReads<QuestMenuJoinStruggleSettingData>
{
    public enum ButtonType { Cancel, Accept }

    public const string CoachInfoPanelNameFormat = "{0:d3}CoachInfoPanel";
    const int PerPage = CoachConfig.MAX_VIEW_COUNT;

    readonly List<CoachPlayerInfoParts> coachPlayerInfoList = [];
    /// <summary>
    /// Ids rather than panels or rows, so a choice outlasts paging and filtering. Each panel holds
    /// this same list, so it is cleared and refilled but never replaced.
    /// </summary>
    readonly List<int> joinSelectPlayerList = [];
    QuestMenuJoinStruggleSettingData bridgeData = null!;
    List<FriendListRecord> friendList = [];

    [Authored] CoachPlayerInfoParts coachPlayerInfoParts = null!;
    [Authored] ScrollView scrollRect = null!;
    [Authored] PagingPartsView pagingPartsView = null!;
    [Authored] Text friendCountValueText = null!;
    [Authored] Text sortText = null!;
    [Authored] Text filterText = null!;
    [Authored] Node viewChangeButton = null!;
    [Authored] Node emptyMark = null!;

    ListEntrance Entrance => field ??= new(scrollRect);
    /// <summary>
    /// All candidates, before any filter. Empty as long as no answer has been stored.
    /// </summary>
    FriendListRecord[] Candidates => bridgeData.friendListRes?.friendList ?? [];

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMenuJoinStruggleSettingData given) return;
        bridgeData = given;
        // Keeps the earlier choice in its order, without those who are no longer candidates.
        // Otherwise they would take up places with no row to untick them.
        joinSelectPlayerList.AddRange(given.JoinFriendList.Select(static coach => coach.userId)
            .Intersect(Candidates.Select(c => c.userId)));
        base.Show(container, data, action);
        // The panels must exist before the sort below, which fills the first page with them.
        for (var i = 0; i < PerPage; i++)
            coachPlayerInfoList.Add(coachPlayerInfoParts.Node.Copy(scrollRect.Content).Get<CoachPlayerInfoParts>()!);
        SortFriendListRecord();
    }

    public override void PopupAnimation(Action? action, bool show)
    {
        // The avatars go before the closing animation starts, not after it.
        if (!show) coachPlayerInfoList.ForEach(static panel => panel.DisableAvatar());
        base.PopupAnimation(action, show);
    }

    /// <summary>By the stored conditions, from the first page on.</summary>
    public void SortFriendListRecord()
    {
        var conditions = CoachConditions.Stored;
        SetSortText(conditions.Sort, conditions.Order);
        SetFilterText(conditions.Filter);
        friendList = conditions.Apply(Candidates);
        viewChangeButton.Active = friendList.Count > 0;
        emptyMark.Active = friendList.Count == 0;
        PageChange(1);
    }

    public void SetSortText(CoachSortingType sort, CoachOrderType order) =>
        sortText.Content = $"{EnumString.ToLabel(sort)} ｜ {EnumString.ToLabel(order)}";

    public void SetFilterText(CoachFilteringType filter) => filterText.Content = EnumString.ToLabel(filter);

    public void PageChange(int pageIndex)
    {
        // Rounds up: with ten to a page, 21 candidates make (21 + 9) / 10 = 3 pages, and none make
        // 0. Pages count from 1, so page 3 begins at index 20.
        pagingPartsView.SetData((friendList.Count + PerPage - 1) / PerPage, isSkipButton: false, pageIndex, isInputText: false);
        SetCoachSelectCountText(joinSelectPlayerList.Count);
        Entrance.Refill(() => FillPage(firstIndex: (pageIndex - 1) * PerPage));
    }

    public void ChangeView() => coachPlayerInfoList.ForEach(static panel => panel.ChangeDisplay());

    public void ResetButton()
    {
        // Clears the choice in this popup only; the setting data keeps its own until the choice is
        // registered.
        joinSelectPlayerList.Clear();
        PageChange(1);
    }

    /// <summary>After a panel has ticked or unticked its coach: with four chosen, no other can be.</summary>
    public void UpdateJoinSelectPlayerList(FriendListRecord changed)
    {
        // Hidden panels on a short last page still hold an old record, or none, and are left out.
        foreach (var panel in coachPlayerInfoList.Where(static panel => panel.Node.Active)) panel.UpdateJoinButton();
        SetCoachSelectCountText(joinSelectPlayerList.Count);
    }

    public void RegisterJoinCoachList()
    {
        // The names and figures are looked up among all candidates, not in the filtered list, so a
        // chosen coach whom the filter hides is kept. The join follows the order in which they
        // were chosen.
        bridgeData.JoinFriendList.Clear();
        bridgeData.JoinFriendList.AddRange(joinSelectPlayerList.Join(Candidates, id => id, coach => coach.userId, (id, coach) =>
            new JoinFriendRecord { userId = id, name = coach.name, jobRoleType = coach.jobRoleType, totalPower = coach.totalPower }));
    }

    public void ExecuteCloseAction() => bridgeData.RunCloseAction();

    void FillPage(int firstIndex)
    {
        foreach (var (place, panel) in coachPlayerInfoList.Index())
        {
            var index = firstIndex + place;
            // Named by the place in the whole list: the fourth panel of page 2 has index 13 and is
            // named "013CoachInfoPanel".
            panel.Node.Name = CoachInfoPanelNameFormat.Filled(index);
            panel.Node.Active = index < friendList.Count;
            if (!panel.Node.Active) continue;
            panel.InitializeAvatarDisplay(isPage: true);
            // Passes the shared list itself, so that the panel can show and change the choice.
            panel.SetData(friendList[index], joinSelectPlayerList, CoachPlayerInfoParts.ViewType.Setting);
        }
    }

    void SetCoachSelectCountText(int n) =>
        friendCountValueText.Content = (n >= CoachConfig.MAX_SELECT_COUNT ? "<color=yellow>{0}</color>/{1}" : "{0}/{1}")
            .Filled(n, CoachConfig.MAX_SELECT_COUNT);
}
