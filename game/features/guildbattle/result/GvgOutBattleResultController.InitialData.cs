/*
 * Hands a battle's gvgDataId and battleNum to the result controller when it opens.
 */
using Duzoru.Controller.Common;

namespace Duzoru.Controller.GvgOutBattle;

public sealed partial class GvgOutBattleResultController
{
    public sealed record InitialData(int gvgDataId, int battleNum) : BaseController.BaseInitialData;
}
