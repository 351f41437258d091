/*
 * Turns the series rows into models and finds them by id, with the factory's Create handed to the
 * base repository as the conversion.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.MedalTrade;

public sealed class MedalTradeSeriesMstModelFactory()
    : ModelFactory<MedalTradeSeriesMstModelFactory, MedalTradeSeriesMstRecord, MedalTradeSeriesMstModel>(static row => new(row));

/// <summary>
/// The second argument tells the base class which column is the key that Find searches by.
/// </summary>
public sealed class MedalTradeSeriesMstModelRepository()
    : MstModelRepository<MedalTradeSeriesMstModelRepository, MedalTradeSeriesMstRecord, MedalTradeSeriesMstModel>(
        MedalTradeSeriesMstModelFactory.Instance.Create, static row => row.medalTradeSeriesMstId)
{
    /// <summary>An empty one for an id that no series has.</summary>
    public MedalTradeSeriesMstModel GetBySeriesMstId(int medalTradeSeriesMstId) => Find(medalTradeSeriesMstId) ?? new(new());

    /// <summary>
    /// Empties the local table of series.
    /// </summary>
    [Spare] public void DebugDeleteMedalTradeSeriesMstRecord() => Rdb.Instance.DeleteAll<MedalTradeSeriesMstRecord>();
}
