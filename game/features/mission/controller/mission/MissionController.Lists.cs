/*
 * Builds a list of missions for each tab and shows the open one. BuildLists throws the old lists
 * away, copies the template once for each MissionType, deals out the due steps and has each list
 * arranged. ShowOpenList then activates the list at tabIdx alone and waits for its entrance.
 * BuildLists has to run first, as OpenList fails on an empty scrollers.
 */
using System.Collections;
using Duzoru.Model.Mission;
using Duzoru.View.Mission;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.Controller.Mission;

public sealed partial class MissionController
{
    /// <summary>Longer names end their line.</summary>
    const int paragraphNum = 12;

    const string nomalEmptyText = "現在ミッションはありません";
    const string eventEmptyText = "現在イベントミッションはありません";
    const string mainEmptyText = "現在メインミッションはありません";
    const string dailyEmptyText = "本日のデイリーミッションは達成済みです";

    /// <summary>One for each tab.</summary>
    readonly List<MissionScrollViews> scrollers = [];

    [Authored] MissionScrollViews scrollView = null!;
    [Authored] Node contentsPart = null!;

    bool isFirstViewEnter;

    MissionScrollViews OpenList => scrollers[tabIdx];

    public static string ContentNameChecker(MissionMstModel mission) => Broken(mission.Reward.Name);

    /// <summary>
    /// The name isn't cut: one of 13 characters gets a line break after it, one of 12 stays as it
    /// is.
    /// </summary>
    static string Broken(string name) => name.Length > paragraphNum ? name + "\n" : name;

    static string EmptyTextOf(MissionType tab) => tab switch
    {
        MissionType.EVENT => eventEmptyText,
        MissionType.MAIN => mainEmptyText,
        MissionType.DAILY => dailyEmptyText,
        _ => nomalEmptyText,
    };

    void BuildLists()
    {
        listedAt = ServerTime.Now;
        scrollers.ForEach(static list => list.Node.Destroy());
        scrollers.Clear();
        // GetValues sorts by number, and lists are looked up by the number of their tab. Both
        // agree only while the values of MissionType run from 0 without a gap.
        foreach (var tab in Enum.GetValues<MissionType>())
        {
            // Created inactive; ShowOpenList decides which one is seen.
            var list = scrollView.Node.Copy(contentsPart).Get<MissionScrollViews>()!;
            (list.Node.Name, list.Node.Active) = ($"{tab}", false);
            list.SetEmptyText = EmptyTextOf(tab);
            list.SetTargetButtonMissionMstId = targetButtonMissionMstId;
            scrollers.Add(list);
        }
        foreach (var (step, progress, tab) in MissionMstModelRepository.Instance.GetDueSteps(missionDataList))
        {
            // A step whose tab number has no list is passed over, as ElementAtOrDefault gives null
            // for it.
            scrollers.ElementAtOrDefault(tab)?.SetUI(step, progress, ContentNameChecker(step), isNew: false);
        }
        // Added once the daily steps are in and before Arrange, so the header is there when the
        // list is put in order.
        scrollers[(int)MissionType.DAILY].AddDailyTitleHeader();
        scrollers.ForEach(Arrange);
    }

    void Arrange(MissionScrollViews list)
    {
        // Event missions are grouped under their titles, so this list alone needs the title
        // masters.
        if (list == scrollers[(int)MissionType.EVENT]) list.ReorganizeForHeaderTitle(MissionTitleMstModelRepository.Instance.GetAll());
        else list.Reorganize();
    }

    IEnumerator ShowOpenList()
    {
        // The mask stays on until the entrance has ended, which keeps input away from a list that
        // is still coming in.
        eventShutDownMask.Active = true;
        foreach (var list in scrollers) list.Node.Active = list == OpenList;
        yield return OpenList.Enter();
        isFirstViewEnter = true;
        eventShutDownMask.Active = false;
    }
}
