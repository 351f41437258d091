using Duzoru.Config.Coach;
using LumoCommon.Core.Local;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

// Not among the data that an account reset deletes: they tell how the lists are shown, whoever plays.
namespace Duzoru.View.QuestMenu;

// The map on which the player last chose an area, in the difficulty she had it in.
public class LastViewQuestMapValue : ExcludeDeleteStoredValueBase
{
    public int lastViewQuestMapMstId { get; set; } = 1;
    public int mapGroupLv { get; set; } = (int)QuestMapGroupLv.Normal;
}

// The tab of the events that was shown last.
public class QuestMenuTabValue : ExcludeDeleteStoredValueBase
{
    public QuestEventTabType type { get; set; } = QuestEventTabType.EventQuest;
}

public class CoachSortConditionsValue : ExcludeDeleteStoredValueBase
{
    public int coachSortingType { get; set; } = (int)CoachSortingType.Level;
    public int coachOrderType { get; set; } = (int)CoachOrderType.Descending;
}

public class CoachFilterConditionsValue : ExcludeDeleteStoredValueBase
{
    public int coachFilteringType { get; set; } = (int)CoachFilteringType.Off;
}
