/*
 * Serves the stored lottery groups as read-only models, from which the top page makes its tabs.
 */
using Duzoru.Data.Gacha;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Gacha;

/// <summary>A tab of the top page.</summary>
public sealed class GachaGroupModel(GachaGroupRecord group)
{
    /// <summary>
    /// The top page casts this to GachaMenuType, so the numbers have to agree with that enum.
    /// </summary>
    public int GachaGroupId => group.gachaGroupId;
    public string Name => group.name ?? "";
    /// <summary>
    /// Lower numbers come first on the top page.
    /// </summary>
    public int Priority => group.priority;
}

public sealed class GachaGroupModelFactory()
    : ModelFactory<GachaGroupModelFactory, GachaGroupRecord, GachaGroupModel>(static row => new(row));

public sealed class GachaGroupModelRepository()
    : ModelRepository<GachaGroupModelRepository, GachaGroupRecord, GachaGroupModel>(GachaGroupModelFactory.Instance.Create!)
{
    [Spare] public void DebugDeleteGachaGroupRecord() => Rdb.Instance.DeleteAll<GachaGroupRecord>();
}
