/*
 * Reads the stored seasons of the award and looks them up by orvendMstId. The repository sends a
 * miss to the factory with null, so a caller gets a model that reads as 0 and empty text and needs
 * no null check.
 */
using Duzoru.Config.OrvendAward;
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.OrvendAward;

/// <summary>One season's award. Without a row it has no name and no year.</summary>
public sealed class OrvendMstModel(OrvendMstRecord? record)
{
    public int OrvendMstId => record?.orvendMstId ?? 0;
    public string Name => record?.name ?? "";
    public int Year => record?.year ?? 0;

    /// <summary>
    /// Year is passed before Name, an order that the format in the config has to follow. Without a
    /// row it is filled with 0 and empty text.
    /// </summary>
    public string FullName => OrvendAwardConfig.OrvendAwardNameFormat.Filled(Year, Name);
}

public sealed class OrvendMstModelFactory : ZephanSingleton<OrvendMstModelFactory>
{
    public OrvendMstModel Create(OrvendMstRecord? record) => new(record);
}

public sealed class OrvendMstModelRepository()
    : MstModelRepository<OrvendMstModelRepository, OrvendMstRecord, OrvendMstModel>(static row => new(row), static row => row.orvendMstId)
{
    public OrvendMstModel GetByOrvendMstId(int orvendMstId) => Find(orvendMstId) ?? OrvendMstModelFactory.Instance.Create(null);

    [Spare] public void DebugDeleteOrvendMstRecord() => Rdb.Instance.DeleteAll<OrvendMstRecord>();
}
