/*
 * Wraps the rows of medal trade counts in models. The repository reads the rows and has the
 * factory's Create turn each into a MedalTradeDataModel.
 */
using Duzoru.Data.MedalTrade;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MedalTrade;

public sealed record MedalTradeDataModel(MedalTradeDataRecord? Record);

public sealed class MedalTradeDataModelFactory()
    : ModelFactory<MedalTradeDataModelFactory, MedalTradeDataRecord, MedalTradeDataModel>(static row => new(row));

public sealed class MedalTradeDataModelRepository()
    : ModelRepository<MedalTradeDataModelRepository, MedalTradeDataRecord, MedalTradeDataModel>(MedalTradeDataModelFactory.Instance.Create)
{
    /// <summary>
    /// A trade without a row still gives a model, one whose Record is null, so callers test Record
    /// and not the model.
    /// </summary>
    public MedalTradeDataModel GetByMedalMstId(int medalTradeMstId) =>
        Read(row => row.medalTradeMstId == medalTradeMstId).FirstOrDefault() ?? new(Record: null);

    public MedalTradeDataModel GetByRecord(MedalTradeDataRecord record) => MedalTradeDataModelFactory.Instance.Create(record);

    /// <summary>
    /// Empties the table, whatever user or trade its rows belong to.
    /// </summary>
    public void DebugDeleteMedalTradeDataRecord() => Rdb.Instance.DeleteAll<MedalTradeDataRecord>();
}
