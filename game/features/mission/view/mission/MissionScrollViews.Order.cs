/*
 * Arranges the rows of a mission list, with or without headings, and shows a text when there are
 * none. Reorganize sorts one flat list; ReorganizeForHeaderTitle makes the headings anew and puts
 * each group below its own. Both replace missionPartsList and then move the nodes in the same
 * order, so that list and screen agree. Rows that are added or removed elsewhere don't trigger
 * this, so one of the two, or at least EmptyTextCheck, has to follow.
 */
using Duzoru.Model.Mission;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Mission;

public sealed partial class MissionScrollViews
{
    /// <summary>
    /// The missionTitleMstId whose heading becomes TutorialTargetHeader.
    /// </summary>
    const int FirstMissionsTitle = 1;
    const string DailyTitle = "デイリーミッション";

    readonly List<MissionTitleHeaderView> missionTitleHeaderList = [];

    [Authored] MissionTitleHeaderView missionTitleHeader = null!;

    public MissionTitleHeaderView? TutorialTargetHeader { get; private set; }

    /// <summary>What is cleared first, then by priority; equals keep their order.</summary>
    public static List<MissionParts> SortMissionList(IEnumerable<MissionParts> list) =>
        [.. list.OrderByDescending(static row => row.IsClear).ThenByDescending(static row => row.Priority)];

    public void Reorganize()
    {
        // Indexes taken with IndexOf before this may point to other rows afterwards.
        missionPartsList = SortMissionList(missionPartsList);
        // Moving every row in turn leaves the nodes in the order of the list.
        foreach (var row in missionPartsList) row.Node.MoveToFront();
        EmptyTextCheck();
    }

    /// <summary>In groups, each below its heading. A group whose title isn't known has none.</summary>
    public void ReorganizeForHeaderTitle(List<MissionTitleMstModel> missionTitleMstList)
    {
        // The headings are built again below, so the old ones would otherwise stand there twice.
        RemoveAllHeader();
        // OrderBy is stable, so within a title the cleared rows stay first, then by priority. Rows
        // with title 0, which have no heading of their own, come before the others.
        missionPartsList = [.. SortMissionList(missionPartsList).OrderBy(static row => row.MissionTitleMstId)];
        foreach (var group in missionPartsList.GroupBy(static row => row.MissionTitleMstId))
        {
            // The heading is added before its rows are moved, which puts it above them. Find gives
            // null for an unknown title, and then none is added.
            AddEventTitleHeader(missionTitleMstList.Find(title => title.missionTitleMstRecord.missionTitleMstId == group.Key));
            foreach (var row in group) row.Node.MoveToFront();
        }
        EmptyTextCheck();
    }

    public void AddEventTitleHeader(MissionTitleMstModel? titleMstModel)
    {
        if (titleMstModel?.missionTitleMstRecord is not { } title) return;
        var heading = AddHeading(title.missionTitleMstId, title.title, title.endTime);
        missionTitleHeaderList.Add(heading);
        if (title.missionTitleMstId == FirstMissionsTitle) TutorialTargetHeader = heading;
    }

    /// <summary>
    /// This heading isn't entered in missionTitleHeaderList, so RemoveAllHeader leaves it in place.
    /// Its end is the latest time of today.
    /// </summary>
    public void AddDailyTitleHeader() => AddHeading(0, DailyTitle, DateUtil.GetTodayLatestTime());

    public void RemoveAllHeader()
    {
        while (missionTitleHeaderList is [.., var last]) DestroyHeader(last);
    }

    public void DestroyHeader(MissionTitleHeaderView heading)
    {
        // RemoveAllHeader loops until the list is empty, so without this removal it wouldn't end.
        missionTitleHeaderList.Remove(heading);
        heading.Node.DestroyNow();
    }

    public void EmptyTextCheck()
    {
        resultEmptyText.Content = emptyText;
        resultEmpty.Active = missionPartsList.Count == 0;
        // Goes back to the top before scrolling is switched off, so the empty text isn't left out
        // of sight.
        if (resultEmpty.Active) scrollRect.Position = System.Numerics.Vector2.UnitY;
        scrollRect.Enabled = !resultEmpty.Active;
    }

    /// <summary>
    /// Copies the authored heading into the list's node. Keeping track of the copy is up to the
    /// caller.
    /// </summary>
    MissionTitleHeaderView AddHeading(int id, string? title, DateTime end)
    {
        var heading = missionTitleHeader.Node.Copy(missionList).Get<MissionTitleHeaderView>()!;
        heading.SetUI(id, title, end);
        return heading;
    }
}
