/*
 * Fills two popups from the member master list instead of from an answer of the server, and opens
 * them through the base controller. Graduated members are left out.
 */
using Duzoru.Controller.Common;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>Plays the event's presentations that no screen opens, with sample data.</summary>
public sealed class GuildEventGalleryController : BaseController
{
    /// <summary>
    /// The popup is found by the class's name, so renaming the class changes the name asked for.
    /// </summary>
    static readonly Popup<GvgBattleEventRankingResultParts.InitData> Presentation = new(nameof(GvgBattleEventRankingResultParts));
    static readonly Popup<GvgBattleEventOpeningParts.InitData> Opening = new(nameof(GvgBattleEventOpeningParts));

    static List<QiraMemberMstModel> Members => QiraMemberMstModelRepository.Instance.GetWithoutGraduated();

    public void ShowOpening() => Open(Opening, new(Members[0], "森のこだま大祭、はじまるよ！"));

    /// <summary>
    /// With fewer than ten members the list is just shorter.
    /// </summary>
    public void ShowPresentation() => Open(Presentation, new(
        [.. Members.Take(10).Select(static member => new GvgBattleEventRankingResultParts.MemberData(member, "こもれび合唱団", "応援ありがとう！"))],
        "ことしも、森がまぶしかったっす！"));
}
