using Duzoru.Controller.Common;

namespace Duzoru.View.QuestMenu;

/// <summary>An event, and the points that the player has in it.</summary>
public sealed class QuestEventRewardListPopupData(int questRankingEventMstId, int questRankingEventSelfPoint, BaseController controller)
{
    public int GetQuestRankingEventMstId() => questRankingEventMstId;
    public int GetQuestRankingEventSelfPoint() => questRankingEventSelfPoint;
    [Spare] public BaseController GetController() => controller;
}
