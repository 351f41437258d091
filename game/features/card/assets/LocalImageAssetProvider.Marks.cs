/*
 * Looks up a role's icon by direct index, so a role without an entry in ringIconImage throws a
 * KeyNotFoundException.
 */
using Duzoru.Model.Card;
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Common;

public sealed partial class LocalImageAssetProvider
{
    [Authored] Dictionary<CardAttribute, Sprite> attributeImage = [];
    [Authored] Dictionary<JobRoleType, Sprite> ringIconImage = [];

    public Sprite GetRoleTypeImage(JobRoleType roleType) => ringIconImage[roleType];
}
