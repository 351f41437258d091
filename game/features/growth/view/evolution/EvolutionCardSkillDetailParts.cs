using Duzoru.View.CardDetail;
using Engine;
using static Duzoru.View.CardDetail.SkillDetailPartsView;

namespace Duzoru.View.Evolution;

/// <summary>One skill of the comparison, written on the <see cref="SkillDetailPartsView"/> beside it.</summary>
public sealed class EvolutionCardSkillDetailParts : Component
{
    /// <param name="data">Nothing when the card has no skill in this place.</param>
    public void SetView(EvolutionCardSkillPopUp.SkillDetailData? data)
    {
        var skill = data ?? new(roleType: 0, TextNone, "- / -", TextHyphen, $"{TextNone}\n", isNewSkill: false);
        Get<SkillDetailPartsView>()!.SetView(data != null, skill.roleType, skill.name, skill.spString, skill.description,
            TextSkillLevelHeading, skill.levelString, skill.isNewSkill);
    }
}
