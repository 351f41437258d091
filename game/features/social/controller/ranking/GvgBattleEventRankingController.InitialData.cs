using Duzoru.Controller.Common;

namespace Duzoru.Controller.Ranking;

public partial class GvgBattleEventRankingController
{
    /// <param name="objectId">The event.</param>
    public sealed record InitialData(int objectId) : BaseController.BaseInitialData;
}
