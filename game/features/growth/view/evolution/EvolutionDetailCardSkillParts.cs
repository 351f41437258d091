/*
 * Writes one skill row of the detailed comparison: the name and badge through the
 * EvolutionSkillInfoParts on the same node, the highest level on its own label.
 */
using Duzoru.View.Card;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Evolution;

/// <summary>Adds the highest level to the <see cref="EvolutionSkillInfoParts"/> beside it.</summary>
public sealed class EvolutionDetailCardSkillParts : Component
{
    [Authored] Text maxLevelText = null!;

    public void SetView(bool hasSkill, string? skillName, bool isEvolution, int maxLevel)
    {
        Get<EvolutionSkillInfoParts>()!.SetView(hasSkill && skillName != null, skillName, isEvolution);
        // A skill without a name counts as missing for the name row, yet still takes this branch
        // and passes null on. Only a missing skill gets the grey dash.
        if (hasSkill) Labels.Write(maxLevelText, skillName == null ? null : $"最大Lv.{maxLevel}", Labels.NoName);
        else
        {
            maxLevelText.Content = "- ";
            maxLevelText.Color = GetRgbColor(TextColor.LightGray);
        }
    }
}
