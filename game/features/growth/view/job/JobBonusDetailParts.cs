using Engine;

namespace Duzoru.View.Job;

/// <summary>What a level of a ring adds, in one line.</summary>
public sealed class JobBonusDetailParts : Component
{
    [Authored] Text jobLevelUpBonusValueText = null!;

    public void SetJobLevelUpBonusValueText(string label, int value) =>
        jobLevelUpBonusValueText.Content = $"{label}+{value.Grouped()}";
}
