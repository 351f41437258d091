using Engine;

namespace Duzoru.View.Job;

/// <summary>Of the two buttons that turn the rows, shows the one for the other face.</summary>
public sealed class JobRoleTypeDetailParts : Component
{
    [Authored] Node jobDetailGroupChangeButton = null!, jobBonusStatusGroupChangeButton = null!;

    public void OnListChange() => (jobDetailGroupChangeButton.Active, jobBonusStatusGroupChangeButton.Active) =
        (jobBonusStatusGroupChangeButton.Active, jobDetailGroupChangeButton.Active);
}
