using Duzoru.Controller.Common;

namespace Duzoru.Controller.QuestOutBattleResult;

public sealed partial class QuestOutBattleResultController
{
    /// <summary>The battle hands over only its number: the result asks the server how it ended.</summary>
    public sealed record InitialData(int QuestDataId) : BaseController.BaseInitialData;
}
