/*
 * Shows a skill's name with a badge and a colour that depend on whether the card has the skill and
 * whether the evolution brings it.
 */
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>The name of a skill, which stands out when the evolution brings it.</summary>
public sealed class EvolutionSkillInfoParts : Component
{
    [Authored] Node evolutionBadge = null!;
    [Authored] Text skillNameText = null!;

    public void SetView(bool hasSkill, string? skillName, bool isEvolution)
    {
        evolutionBadge.Active = hasSkill && isEvolution;
        skillNameText.Content = hasSkill ? skillName ?? "" : CardSkill.None;
        // A missing skill is light blue even when isEvolution is set, just as its badge stays off.
        Labels.Paint(skillNameText, !hasSkill ? TextColor.LightBlue : isEvolution ? TextColor.Yellow : TextColor.White);
    }
}
