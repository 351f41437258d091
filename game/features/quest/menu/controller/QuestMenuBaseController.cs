using Duzoru.Controller.Common;

namespace Duzoru.Controller.QuestMenu;

public partial class QuestMenuBaseController
{
    /// <summary>The area whose stages are shown, and the event that it belongs to.</summary>
    public sealed record InitialData(int questAreaMstId = 1, int questEventMstId = 0) : BaseController.BaseInitialData;
}

public partial class QuestMenuEventQuestController
{
    /// <param name="selectType">The tab to show.</param>
    public sealed record InitialData(int selectType) : BaseController.BaseInitialData;
}
