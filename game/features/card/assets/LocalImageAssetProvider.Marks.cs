using Duzoru.Model.Card;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Common;

public sealed partial class LocalImageAssetProvider
{
    // in the order of their numbers; roles begin at 1
    [Authored] Sprite[] attributeImage = [];
    [Authored] Sprite[] ringIconImage = [];

    public Sprite GetAttributeImage(CardAttribute attribute) => attributeImage[(int)attribute];
    public Sprite GetRoleTypeImage(JobRoleType roleType) => ringIconImage[(int)roleType - 1];
}
