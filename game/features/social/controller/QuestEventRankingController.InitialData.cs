/*
 * Hands the ranking screen the id of its quest event.
 */
using Duzoru.Controller.Common;

namespace Duzoru.Controller.Ranking;

public partial class QuestEventRankingController
{
    public sealed record InitialData(int questEventMstId) : BaseController.BaseInitialData;
}
